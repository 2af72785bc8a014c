/** All values set since the start, in case the browser blocks storage. */
const run = new Map<string, string>();

/** Accesses the browser's storage, which can be blocked or full. */
function attempt<T>(step: (store: Storage) => T): T | undefined {
  try {
    return step(globalThis.localStorage);
  } catch {
    return undefined;
  }
}

/** Persistent strings by key. If the browser blocks storage, they last until the page is closed. */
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
