import { entriesOf, integerOf } from '../lists';

/** A growth quest of `task_main.xml`. */
export class MainTaskConfig {
  sid = 0;
  /** The goal as shown. */
  target = '';
  /** The goal's kind, which decides how progress is shown. */
  targetType = 0;
  targetValue = 0;
  /** The modules on the way to it; "0" for none. */
  targetUI = '';
  award = '';

  // The server's own.
  nextId = 0;
  name = '';

  arr_Award: { configId: number; num: number }[] = [];

  parseAward(): void {
    this.arr_Award = entriesOf(this.award).map(([id, num]) => ({ configId: integerOf(id), num: integerOf(num) }));
  }
}
