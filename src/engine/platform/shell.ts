export type UpdateEvent = 'downloading' | 'downloadOK' | 'downloadError' | 'updating' | 'updateError';

/** An object of the native shell, made from its class name. */
export interface ShellObject {
  call(name: string, ...args: unknown[]): unknown;
}

/** What the native shell around the page offers. */
export interface Shell {
  create(className: string): ShellObject;
  loading(percent: number): void;
  keepAwake(on: boolean): void;
  errorAlerts(on: boolean): void;
  updateByZip(url: string, event: (kind: UpdateEvent, share: number) => unknown, done: () => unknown): void;
}

/** None in a browser; everything runs without it. */
export declare function shell(): Shell | undefined;
/** Puts a shell in place, as tests do. */
export declare function useShell(shell: Shell | undefined): void;
