import { guarded } from '../engine';

export interface Disposable {
  dispose(): void;
}

/** Groups of open screens that are closed together. */
export type ScreenGroup = 'UIObjs' | 'commonUIObjs' | 'battleUIObjs' | 'tabUIObjs';

/** Closes the screens of a group, the newest first. Errors in one don't keep the others open. */
function disposeAll(screens: Set<Disposable>, except?: Disposable): void {
  for (const screen of [...screens].reverse()) {
    if (screens.has(screen) && screen !== except) guarded(screen.dispose, screen);
  }
}

export class UIManager {
  static readonly ins = new UIManager();

  /** Closed when the login scene is entered. */
  readonly UIObjs = new Set<Disposable>();
  /** Closed when the battle tab is selected. */
  readonly commonUIObjs = new Set<Disposable>();
  /** Closed when another bottom tab is selected. */
  readonly battleUIObjs = new Set<Disposable>();
  /** Screens above a tab's own screen. Closed when a tab is selected or another module opens. */
  readonly tabUIObjs = new Set<Disposable>();

  add(screen: Disposable, groups: readonly ScreenGroup[]): void {
    for (const group of groups) this[group].add(screen);
  }

  remove(screen: Disposable): void {
    for (const screens of [this.UIObjs, this.commonUIObjs, this.battleUIObjs, this.tabUIObjs]) screens.delete(screen);
  }

  clearAllUIS(): void {
    disposeAll(this.UIObjs);
    this.UIObjs.clear();
  }

  clearCommonUIs(): void {
    disposeAll(this.commonUIObjs);
  }

  clearBattleUIs(): void {
    disposeAll(this.battleUIObjs);
  }

  clearTabUIs(except?: Disposable): void {
    disposeAll(this.tabUIObjs, except);
  }
}
