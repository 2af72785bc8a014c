import { fromText, toText } from './json.ts';
import type { Store } from './Store.ts';

/** State shared by all players. Each module has its own section. */
export class Common {
  private readonly sections: Record<string, object> = {};
  /** Sections that this request has used and may have changed. */
  private readonly used = new Set<string>();

  constructor(private readonly store: Store) {
    for (const name of store.commonNames) this.load(name);
  }

  /** Loads a section if necessary, and returns all of them. The caller may change it: it is saved with the request. */
  use(name: string): Record<string, object> {
    if (!this.sections[name]) this.load(name);
    this.used.add(name);
    return this.sections;
  }

  save(): void {
    for (const name of this.used) this.store.saveCommon(name, toText(this.sections[name]));
    this.used.clear();
  }

  /** Drops the sections that the request has used. They are read again from the database when needed. */
  undo(): void {
    for (const name of this.used) delete this.sections[name];
    this.used.clear();
  }

  private load(name: string): void {
    const saved = this.store.common(name);
    if (saved === undefined) return;
    try {
      this.sections[name] = fromText(saved);
    } catch (cause) {
      throw new Error(`The saved state of "${name}" is damaged. Repair or delete its row in the table "common".`, {
        cause,
      });
    }
  }
}
