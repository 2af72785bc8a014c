import { EventManager, fire, GameButtomTabIndex, GameConfig } from '../../core';
import { type Sprite, timers } from '../../engine';
import { ClientSender } from '../../net/ClientSender';
import { GameDataManager, provideStateHooks } from '../../state';
import { ConfigManager, type NewGuideConfig } from '../../tables';
import { CommonUtil } from '../CommonUtil';
import { LayerManager } from '../LayerManager';
import { loopLookChild } from '../lookChild';
import { ModuleManager } from '../ModuleManager';
import { ModuleRegister } from '../ModuleRegister';
import { NewGuideImgView, NewGuideTxtView } from './centredViews';
import type { GuideView } from './GuideView';
import { NewGuideBtnView } from './NewGuideBtnView';

/** Number of steps that is assumed until their table is loaded. */
const DEFAULT_LENGTH = 125;
/** End event of steps whose control opens a screen. */
const MODULE_LOADED = 'GUIDE_MODULE_LOAD';
/** Delay after a screen was built, because it may still move its controls. */
const OPEN_DELAY = 1;
/** Delay between steps, so that the tap that ended a step doesn't reach the next one's control. */
const STEP_DELAY = 100;
const ROUND_STEP = 126;

/**
 * Leads a new player from step to step. Screens report what happens, and the server stores the progress.
 *
 * A step is drawn when its screen opens, and completed when the feature behind its control reports back.
 */
export class NewGuideManager {
  static readonly GUIDE_TYPE_BUTTON = 1;
  static readonly GUIDE_TYPE_IMAGE = 2;
  static readonly GUIDE_TYPE_TEXT = 3;

  static readonly ins = new NewGuideManager();

  /** Step at which the guide resumed after the last login. Earlier steps are only shown if they must be repeated. */
  curSaveGuideId = 0;
  curGuideId = 0;
  /** Button step that was drawn last. Only this one can be completed. */
  curAddEventGuideId = 0;
  curGuideConfig: NewGuideConfig | undefined;
  private view: GuideView | undefined;

  /** The guide ends at this step. */
  get maxGuideId(): number {
    return ConfigManager.ins.newGuideDic.length || DEFAULT_LENGTH;
  }

  get isEnd(): boolean {
    return this.curGuideId >= this.maxGuideId;
  }

  /** Whether a step points at a control. Dragging is disabled meanwhile. */
  get isBtnGuiding(): boolean {
    return this.view instanceof NewGuideBtnView && !this.view.destroyed && this.view.visible;
  }

  /** Resumes at the beginning of the section that the player had not finished. */
  initGuideId(saved: number): void {
    this.curSaveGuideId = saved || 1;
    this.curGuideId = this.curSaveGuideId;
    this.curAddEventGuideId = 0;
    const row = this.row(this.curGuideId);
    if (this.isEnd || !row || row.judageTriggerModule(ModuleRegister.battleSuccessMediator)) return;
    if (this.curSaveGuideId === 1 && GameConfig.isNewPlayer) return;
    for (let sid = this.curGuideId; sid > 0; sid--) {
      if (!this.row(sid)?.isComplete) continue;
      this.curGuideId = sid + 1;
      return;
    }
  }

  /** Checks whether the current step can be shown. Called when a screen has opened. */
  initGuide(): void {
    if (GameDataManager.ins.isFirstHookEarningShow || !this.curGuideId || this.isEnd) return;
    this.curGuideConfig = this.row(this.curGuideId);
    const isAwaited = this.isDrawn && this.curGuideConfig?.endEvent === MODULE_LOADED;
    // The new screen is the one that the step's control opens.
    if (isAwaited) this.nextNewGuide();
    else timers.once(OPEN_DELAY, this, this.delayInitGuide);
  }

  /** Reports the event that the current step may wait for. */
  dispatchCompelteEvent(): void {
    if (this.curGuideConfig) fire(this.curGuideConfig.endEvent);
  }

  /** Completes the current step. A button step must have been drawn. */
  nextNewGuide(): void {
    if (!this.curGuideId) return;
    if (this.isEnd) this.endGuide();
    else if (this.row(this.curGuideId)?.type !== NewGuideManager.GUIDE_TYPE_BUTTON || this.isDrawn) this.advance();
  }

  /** Called when a fight's result closes. The guide may already have passed the step that waited for it. */
  battleExceptionGuide(): void {
    if (!this.row(this.curGuideId - 1)?.judageTriggerModule(ModuleRegister.battleSuccessMediator)) return;
    this.curGuideConfig = this.row(this.curGuideId);
    if (this.curGuideConfig?.isTrigger()) this.drawGuideView();
  }

  /** Closes the guide's view together with the main screen. */
  disposeView(): void {
    timers.stopOwner(this);
    this.clear();
  }

  /** Whether the current button step has been drawn. */
  private get isDrawn(): boolean {
    return this.curAddEventGuideId === this.curGuideId;
  }

  private row(sid: number): NewGuideConfig | undefined {
    return ConfigManager.ins.getNewGuideConfig(sid);
  }

  private delayInitGuide(): void {
    if (this.isPast(this.curGuideConfig)) {
      this.advance();
      return;
    }
    if (!this.curGuideConfig?.isTrigger()) return;
    this.drawGuideView();
    this.log();
  }

  private isPast(row: NewGuideConfig | undefined): boolean {
    return row !== undefined && row.sid < this.curSaveGuideId && row.isSave !== 1;
  }

  private advance(): void {
    do {
      if (this.isEnd) {
        this.endGuide();
        return;
      }
      this.curGuideId++;
      this.curGuideConfig = this.row(this.curGuideId);
    } while (this.isPast(this.curGuideConfig));
    if (!this.curGuideConfig?.isTrigger()) return;
    timers.once(STEP_DELAY, this, this.drawGuideView);
    this.log();
  }

  private log(): void {
    CommonUtil.consoleLog(`当前新手指导ID${'.'.repeat(21)}:${this.curGuideId}`);
  }

  private endGuide(): void {
    ClientSender.reqGuideUpdate(this.curGuideId);
    this.stopListening();
    this.clear();
  }

  private drawGuideView(): void {
    const row = this.curGuideConfig;
    this.clear();
    if (row?.type === NewGuideManager.GUIDE_TYPE_BUTTON) this.addBtnGuide(row);
    else if (row) this.addCentredGuide(row);
  }

  private addBtnGuide(row: NewGuideConfig): void {
    const target = this.find(row.value);
    if (!target) return;
    if (row.judageTriggerModule(GameButtomTabIndex.HOME)) ModuleManager.ins.playerVillageMoveToComponet(target);
    const view = new NewGuideBtnView(row, target, row.sid === ROUND_STEP);
    view.onLost = () => {
      this.curAddEventGuideId = 0;
    };
    this.show(view);
    this.addCompelteEvent(row);
    if (row.endType === 0) timers.once(row.endTime, this, this.endByTime);
  }

  private addCentredGuide(row: NewGuideConfig): void {
    this.stopListening();
    const view = row.type === NewGuideManager.GUIDE_TYPE_IMAGE ? new NewGuideImgView(row) : new NewGuideTxtView(row);
    view.onDone = () => this.nextNewGuide();
    this.show(view);
  }

  private endByTime(): void {
    this.clear();
    this.nextNewGuide();
  }

  private addCompelteEvent(row: NewGuideConfig): void {
    this.curAddEventGuideId = row.sid;
    this.stopListening();
    EventManager.ins.addEvent(row.endEvent, this, this.nextNewGuide);
  }

  private stopListening(): void {
    for (const name of ConfigManager.ins.endEventTypeDic) EventManager.ins.removeEvent(name);
  }

  private find(name: string): Sprite | undefined {
    const { uiLayer, topLayer, tipLayer } = LayerManager.ins;
    for (const layer of [uiLayer, topLayer, tipLayer]) {
      const found = loopLookChild(layer, name);
      if (found) return found;
    }
    return undefined;
  }

  private show(view: GuideView): void {
    this.view = view;
    view.show();
  }

  private clear(): void {
    timers.stop(this, this.endByTime);
    this.view?.dispose();
    this.view = undefined;
  }
}

provideStateHooks({
  guideSaved: (step) => NewGuideManager.ins.initGuideId(step),
  guideStepDone: () => NewGuideManager.ins.dispatchCompelteEvent(),
});
