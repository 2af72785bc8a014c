/** What this run has stored: it holds where the page forbids storage. */
const run = new Map<string, string>();

/** Runs one step on the page's storage; without one, or when it is full, the run's own memory holds. */
function attempt<T>(step: (store: Storage) => T): T | undefined {
  try {
    return step(globalThis.localStorage);
  } catch {
    return undefined;
  }
}

/** Texts by key; where the page forbids storage they last for the run. */
export const storage = {
  get(key: string): string | undefined {
    return run.get(key) ?? attempt((store) => store.getItem(key)) ?? undefined;
  },

  set(key: string, text: string): void {
    run.set(key, text);
    attempt((store) => store.setItem(key, text));
  },

  remove(key: string): void {
    run.delete(key);
    attempt((store) => store.removeItem(key));
  },
};
