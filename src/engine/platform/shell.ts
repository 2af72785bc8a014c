export type UpdateEvent = 'downloading' | 'downloadOK' | 'downloadError' | 'updating' | 'updateError';

/** An object of the native shell, made from its class name. */
export interface ShellObject {
  call(name: string, ...args: unknown[]): unknown;
}

/** What the native shell around the page offers; it stands on the page as `nativeShell` before the client starts. */
export interface Shell {
  /** The system under the shell: "android", "ios" or another. */
  readonly os: string;
  create(className: string): ShellObject;
  loading(percent: number): void;
  keepAwake(on: boolean): void;
  errorAlerts(on: boolean): void;
  updateByZip(url: string, event: (kind: UpdateEvent, share: number) => unknown, done: () => unknown): void;
}

let present = (globalThis as { nativeShell?: Shell }).nativeShell;

/** None in a browser; everything runs without it. */
export function shell(): Shell | undefined {
  return present;
}

/** Puts a shell in place, as tests do. */
export function provideShell(shell: Shell | undefined): void {
  present = shell;
}
