import { entriesOf, integerOf } from '../lists';

/** A growth quest, from `task_main.xml`. */
export class MainTaskConfig {
  sid = 0;
  /** Displayed target. */
  target = '';
  /** Type of the target. Determines how progress is displayed. */
  targetType = 0;
  targetValue = 0;
  /** Modules to open to reach the target; "0" for none. */
  targetUI = '';
  award = '';

  // Used only by the server.
  nextId = 0;
  name = '';

  arr_Award: { configId: number; num: number }[] = [];

  parseAward(): void {
    this.arr_Award = entriesOf(this.award).map(([id, num]) => ({ configId: integerOf(id), num: integerOf(num) }));
  }
}
