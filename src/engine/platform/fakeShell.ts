import type { Shell, ShellObject, UpdateEvent } from './shell';

/** A shell for tests: it notes what it is asked, answers what it is told to, and sends news as a real one does. */
export class FakeShell implements Shell {
  /** Every call as it came: the class and call names, then the arguments. */
  readonly calls: unknown[][] = [];
  /** Answers by call name. */
  readonly answers: Record<string, unknown> = {};
  loadingPercent = 0;
  awake = false;
  alerts = true;
  /** The archive that the shell was asked for. */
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

  /** Calls the page the way the shell does. */
  send(news: object): void {
    (globalThis as { jsCallBack?: (news: object) => void }).jsCallBack?.(news);
  }
}
