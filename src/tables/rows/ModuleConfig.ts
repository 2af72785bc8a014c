import { GameButtomTabIndex } from '../../core/enums';
import { LG } from '../../core/LG';
import { hooks } from '../hooks';

/** A screen or a part of one that can be opened or is still locked, of `module.xml`. */
export class ModuleConfig {
  sid = 0;
  name = '';
  /** The screen that shows it. */
  moduleName = '';
  /** The control that leads to it. */
  enterBtnName = '';
  /** The gate that has to be reached. */
  openScene = 0;
  openLv = 0;
  /** "0" for none. */
  parentSid = '';
  subSid = '';
  /** Replaces the current screen unless 0. */
  fullScreen = 0;

  // Read by nobody here.
  data1 = 0;

  /** Whether the player has come far enough. When a control was tapped and it is not so, the player learns why. */
  isOpen(compontObj?: object): boolean {
    const isGateReached = hooks.highestGate() >= this.openScene;
    const isOpen = isGateReached && hooks.playerLevel() >= this.openLv;
    if (!isOpen && compontObj) hooks.showReason(isGateReached ? this.levelReason() : this.gateReason());
    return isOpen;
  }

  /** The battle tab and the dragons are always moving. */
  isCacheAsBitmap(): boolean {
    return this.sid !== GameButtomTabIndex.BATTLE && this.sid !== GameButtomTabIndex.HERO;
  }

  /** Which gate opens it. */
  gateReason(): string {
    return LG.getTXT('module.open.tip2', [hooks.gate(this.openScene)?.gateName ?? '']);
  }

  private levelReason(): string {
    return LG.getTXT('module.open.tip1', [this.openLv]);
  }
}
