export type UpdateEvent = 'downloading' | 'downloadOK' | 'downloadError' | 'updating' | 'updateError';

/** An object of the native shell, created from its class name. */
export interface ShellObject {
  call(name: string, ...args: unknown[]): unknown;
}

/** The native shell around the page. It sets `nativeShell` on the page before the client starts. */
export interface Shell {
  /** The operating system: "android", "ios" or another. */
  readonly os: string;
  create(className: string): ShellObject;
  loading(percent: number): void;
  keepAwake(on: boolean): void;
  errorAlerts(on: boolean): void;
  updateByZip(url: string, event: (kind: UpdateEvent, share: number) => unknown, done: () => unknown): void;
}

let present = (globalThis as { nativeShell?: Shell }).nativeShell;

/** Undefined in a browser. The client must work without it. */
export function shell(): Shell | undefined {
  return present;
}

/** Replaces the shell, e.g. in tests. */
export function provideShell(shell: Shell | undefined): void {
  present = shell;
}
