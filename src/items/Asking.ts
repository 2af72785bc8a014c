import { ConfirmationDialog, type Disposable } from '../ui';

/** A yes-or-no question that goes with the screen that asks it, as its child. */
export class Asking implements Disposable {
  constructor(
    private readonly question: string,
    private readonly yes: () => unknown,
  ) {}

  open(): this {
    ConfirmationDialog.ins.show(this.question, this.yes);
    return this;
  }

  dispose(): void {
    ConfirmationDialog.ins.withdraw(this.yes);
  }
}
