import { ConfirmationDialog, type Disposable } from '../ui';

/** A confirmation dialog as a child of a screen: it closes together with the screen. */
export class ChildConfirmation implements Disposable {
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
