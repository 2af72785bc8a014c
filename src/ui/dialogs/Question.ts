import { SoundsManager } from '../../core';
import type { Sprite } from '../../engine';
import { LayerManager } from '../LayerManager';
import { type Disposable, type ScreenGroup, UIManager } from '../UIManager';

const sounds = { yes: 'determine_click', no: 'cancel_click', close: 'cancel_click' };

/** The part of a dialog that stands on a dimmed layer until it is answered. */
export class Question {
  private callbacks: { yes?: (() => unknown) | undefined; no?: (() => unknown) | undefined } = {};

  constructor(
    private readonly dialog: Sprite & Disposable,
    private readonly layer: number,
    private readonly groups: readonly ScreenGroup[] = [],
  ) {}

  /** Puts the dialog up, over all that came since it was asked last; the new question takes the old one's place. */
  ask(yes?: () => unknown, no?: () => unknown): void {
    this.callbacks = { yes, no };
    UIManager.ins.add(this.dialog, this.groups);
    LayerManager.ins.addToLayer(this.dialog, this.layer, true, true);
  }

  /** Closes first, so that the callback may ask anew. */
  answer(choice: 'yes' | 'no' | 'close'): void {
    SoundsManager.ins.playEffect(sounds[choice]);
    const callback = choice === 'close' ? undefined : this.callbacks[choice];
    this.dialog.dispose();
    callback?.();
  }

  /** Takes a question back. One that has taken its place stays. */
  withdraw(yes: () => unknown): void {
    if (this.callbacks.yes === yes) this.dialog.dispose();
  }

  close(): void {
    this.callbacks = {};
    UIManager.ins.remove(this.dialog);
    LayerManager.ins.removeToLayer(this.dialog, this.layer);
  }
}
