/** Texts by key; where the page forbids storage they last for the run. */
export declare const storage: {
  get(key: string): string | undefined;
  set(key: string, text: string): void;
  remove(key: string): void;
};
