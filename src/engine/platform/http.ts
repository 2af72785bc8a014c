export interface HttpOptions {
  header?: readonly [name: string, value: string];
  progress?: (share: number) => unknown;
  /** Exactly one of `done` and `failed` comes. */
  done?: (text: string) => unknown;
  failed?: (reason: string) => unknown;
}

/** GET with a text answer; given up after 10 seconds. */
export declare function httpGet(url: string, options?: HttpOptions): void;
