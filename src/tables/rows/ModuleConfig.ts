import { GameButtomTabIndex } from '../../core/enums';
import { LG } from '../../core/LG';
import { hooks } from '../hooks';

/** A screen, or part of one, that can be locked, from `module.xml`. */
export class ModuleConfig {
  sid = 0;
  name = '';
  /** Name of its screen. */
  moduleName = '';
  /** Name of the control that opens it. */
  enterBtnName = '';
  /** Gate that must be reached. */
  openScene = 0;
  openLv = 0;
  /** "0" for none. */
  parentSid = '';
  subSid = '';
  /** Unless 0, it replaces the current screen. */
  fullScreen = 0;

  // Not used.
  data1 = 0;

  /**
   * Whether the player has reached the required gate and level. With `compontObj`, the tapped control, a locked module
   * also shows the reason.
   */
  isOpen(compontObj?: object): boolean {
    const isGateReached = hooks.highestGate() >= this.openScene;
    const isOpen = isGateReached && hooks.playerLevel() >= this.openLv;
    if (!isOpen && compontObj) hooks.showReason(isGateReached ? this.levelReason() : this.gateReason());
    return isOpen;
  }

  /** Whether the screen can be cached as a bitmap. The battle tab and the dragon screen are always animated. */
  isCacheAsBitmap(): boolean {
    return this.sid !== GameButtomTabIndex.BATTLE && this.sid !== GameButtomTabIndex.HERO;
  }

  /** Message naming the gate that unlocks it. */
  gateReason(): string {
    return LG.getTXT('module.open.tip2', [hooks.gate(this.openScene)?.gateName ?? '']);
  }

  private levelReason(): string {
    return LG.getTXT('module.open.tip1', [this.openLv]);
  }
}
