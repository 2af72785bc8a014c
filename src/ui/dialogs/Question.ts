import { SoundsManager } from '../../core';
import type { Sprite } from '../../engine';
import { LayerManager } from '../LayerManager';
import { type Disposable, type ScreenGroup, UIManager } from '../UIManager';

const sounds = { yes: 'determine_click', no: 'cancel_click', close: 'cancel_click' };

/** Behaviour shared by modal dialogs: shows a dialog above a shade until it is answered. */
export class Question {
  private callbacks: { yes?: (() => unknown) | undefined; no?: (() => unknown) | undefined } = {};

  constructor(
    private readonly dialog: Sprite & Disposable,
    private readonly layer: number,
    private readonly groups: readonly ScreenGroup[] = [],
  ) {}

  /** Shows the dialog on top. If it is already open, the new callbacks replace the old ones. */
  ask(yes?: () => unknown, no?: () => unknown): void {
    this.callbacks = { yes, no };
    UIManager.ins.add(this.dialog, this.groups);
    LayerManager.ins.addToLayer(this.dialog, this.layer, true, true);
  }

  /** Closes the dialog before the callback runs, so that the callback can ask again. */
  answer(choice: 'yes' | 'no' | 'close'): void {
    SoundsManager.ins.playEffect(sounds[choice]);
    const callback = choice === 'close' ? undefined : this.callbacks[choice];
    this.dialog.dispose();
    callback?.();
  }

  /** Closes the dialog if it still asks for this callback. */
  withdraw(yes: () => unknown): void {
    if (this.callbacks.yes === yes) this.dialog.dispose();
  }

  close(): void {
    this.callbacks = {};
    UIManager.ins.remove(this.dialog);
    LayerManager.ins.removeToLayer(this.dialog, this.layer);
  }
}
