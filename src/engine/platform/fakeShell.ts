import type { Shell, ShellObject, UpdateEvent } from './shell';

/** A shell for tests. It records all calls and returns prepared answers. */
export class FakeShell implements Shell {
  /** Class name, method name and arguments of each call. */
  readonly calls: unknown[][] = [];
  /** Answers by method name. */
  readonly answers: Record<string, unknown> = {};
  loadingPercent = 0;
  awake = false;
  alerts = true;
  /** The last call of `updateByZip`. */
  update: { url: string; event: (kind: UpdateEvent, share: number) => unknown; done: () => unknown } | undefined;

  constructor(readonly os: string) {}

  create(className: string): ShellObject {
    return {
      call: (name, ...args) => {
        this.calls.push([className, name, ...args]);
        return this.answers[name];
      },
    };
  }

  loading(percent: number): void {
    this.loadingPercent = percent;
  }

  keepAwake(on: boolean): void {
    this.awake = on;
  }

  errorAlerts(on: boolean): void {
    this.alerts = on;
  }

  updateByZip(url: string, event: (kind: UpdateEvent, share: number) => unknown, done: () => unknown): void {
    this.update = { url, event, done };
  }

  /** Sends an event to the page, as the real shell does. */
  send(event: object): void {
    (globalThis as { jsCallBack?: (event: object) => void }).jsCallBack?.(event);
  }
}
