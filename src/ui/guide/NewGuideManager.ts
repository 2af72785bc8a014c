import { EventManager, GameButtomTabIndex, GameConfig } from '../../core';
import { type Sprite, timers } from '../../engine';
import { ClientSender } from '../../net/ClientSender';
import { GameDataManager, provideStateHooks } from '../../state';
import { ConfigManager, type NewGuideConfig } from '../../tables';
import { CommonUtil } from '../CommonUtil';
import { LayerManager } from '../LayerManager';
import { loopLookChild } from '../lookChild';
import { ModuleManager } from '../ModuleManager';
import { ModuleRegister } from '../ModuleRegister';
import type { GuideView } from './GuideView';
import { NewGuideBtnView } from './NewGuideBtnView';
import { NewGuideImgView, NewGuideTxtView } from './stillViews';

/** Until the table of its steps is read the guide counts as this long. */
const USUAL_LENGTH = 125;
/** What a step waits for whose control opens a screen. */
const MODULE_LOADED = 'GUIDE_MODULE_LOAD';
/** A screen that was just built may still move its controls. */
const SETTLING = 1;
/** The tap that ended a step must not reach the next one's control. */
const PAUSE = 100;
/** A control that isn't there may still come. */
const LOOK_AGAIN = 500;
const ROUND_STEP = 126;

/**
 * Leads a new player from step to step. Screens tell it what happens; it keeps the step that the server has saved.
 *
 * A step is drawn when its screen opens, and is over when the feature behind its control reports back.
 */
export class NewGuideManager {
  static readonly GUIDE_TYPE_BUTTON = 1;
  static readonly GUIDE_TYPE_IMAGE = 2;
  static readonly GUIDE_TYPE_TEXT = 3;

  static readonly ins = new NewGuideManager();

  /** Where the guide went on at the last login: what lies before it is only shown where it must be repeated. */
  curSaveGuideId = 0;
  curGuideId = 0;
  /** The step on a control that was drawn last: only that one can be completed. */
  curAddEventGuideId = 0;
  curGuideConfig: NewGuideConfig | undefined;
  /** The last step that the player has tried, or has left without trying it. */
  private triedAt = 0;
  private view: GuideView | undefined;

  /** From this step on the guide is over. */
  get maxGuideId(): number {
    return ConfigManager.ins.newGuideDic.length || USUAL_LENGTH;
  }

  get isEnd(): boolean {
    return this.curGuideId >= this.maxGuideId;
  }

  /** It points at a control: what can be dragged stays where it is. */
  get isBtnGuiding(): boolean {
    return this.view instanceof NewGuideBtnView && !this.view.destroyed && this.view.visible;
  }

  /** Finds the step with which the stretch begins that the player had not finished. */
  initGuideId(saved: number): void {
    this.curSaveGuideId = saved || 1;
    this.curGuideId = this.curSaveGuideId;
    this.curAddEventGuideId = 0;
    this.triedAt = 0;
    const row = this.row(this.curGuideId);
    if (this.isEnd || !row || row.judageTriggerModule(ModuleRegister.battleSuccessMediator)) return;
    if (this.curSaveGuideId === 1 && GameConfig.isNewPlayer) return;
    for (let sid = this.curGuideId; sid > 0; sid--) {
      if (!this.row(sid)?.isComplete) continue;
      this.curGuideId = sid + 1;
      return;
    }
  }

  /** A screen stands, or another reason to look whether the step can be shown. */
  initGuide(): void {
    if (GameDataManager.ins.isFirstHookEarningShow || !this.curGuideId || this.isEnd) return;
    this.curGuideConfig = this.row(this.curGuideId);
    const isAwaited = this.isDrawn && this.curGuideConfig?.endEvent === MODULE_LOADED;
    // The screen that stands now is the one behind the control.
    if (isAwaited) this.nextNewGuide();
    else timers.once(SETTLING, this, this.delayInitGuide);
  }

  /** A window has closed over the screen that the step may be waiting for. */
  comeBack(): void {
    if (!this.isDrawn) this.initGuide();
  }

  /** What a step waits for may have happened. */
  dispatchCompelteEvent(): void {
    if (this.curGuideConfig) EventManager.ins.dispatchEvent(this.curGuideConfig.endEvent);
  }

  /** The step is over whatever it waits for; one on a control only if it was drawn. */
  nextNewGuide(): void {
    if (!this.curGuideId) return;
    if (this.isEnd) this.endGuide();
    else if (this.row(this.curGuideId)?.type !== NewGuideManager.GUIDE_TYPE_BUTTON || this.isDrawn) this.advance();
  }

  /** A fight's result closes; the guide may have gone past the step that waited for it. */
  battleExceptionGuide(): void {
    if (!this.row(this.curGuideId - 1)?.judageTriggerModule(ModuleRegister.battleSuccessMediator)) return;
    this.curGuideConfig = this.row(this.curGuideId);
    if (this.curGuideConfig?.isTrigger()) this.drawGuideView();
  }

  /** The main screen goes, and with it all that the guide shows. */
  disposeView(): void {
    timers.stopOwner(this);
    this.clear();
  }

  /** Whether the present step stands, or stood, on its control. */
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
    if (this.curGuideConfig?.isTrigger()) this.log();
    this.drawOrLeadBack();
  }

  private drawOrLeadBack(): void {
    if (this.curGuideConfig?.isTrigger()) this.drawGuideView();
    else if (this.curGuideConfig) this.leadBack(this.curGuideConfig);
  }

  /**
   * The player has gone elsewhere in the middle of something. A step that was tried in vain is left out with all that
   * builds on it; else the guide leads back to it once, from where the next login would begin.
   */
  private leadBack(row: NewGuideConfig): void {
    if (!row.isReached() || row.judageTriggerModule(ModuleRegister.battleSuccessMediator)) return;
    const steps = ConfigManager.ins.newGuideDic.values;
    const saving =
      this.triedAt === row.sid
        ? steps.find(({ isSave }) => isSave > row.sid)
        : steps.findLast(({ sid, isSave }) => sid <= row.sid && isSave > 1);
    if (!saving || saving.isSave === row.sid) return;
    this.triedAt = row.sid;
    this.curGuideId = saving.isSave - 1;
    this.advance();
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
    timers.once(PAUSE, this, this.drawGuideView);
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
    else if (row) this.addStillGuide(row);
  }

  private addBtnGuide(row: NewGuideConfig): void {
    const target = this.find(row.value);
    if (!target) {
      this.lookAgain();
      return;
    }
    if (row.judageTriggerModule(GameButtomTabIndex.HOME)) ModuleManager.ins.playerVillageMoveToComponet(target);
    const view = new NewGuideBtnView(row, target, row.sid === ROUND_STEP);
    view.onTried = () => {
      this.triedAt = row.sid;
    };
    view.onLost = () => {
      this.curAddEventGuideId = 0;
      this.lookAgain();
    };
    this.show(view);
    this.addCompelteEvent(row);
    if (row.endType === 0) timers.once(row.endTime, this, this.endByTime);
  }

  private lookAgain(): void {
    timers.once(LOOK_AGAIN, this, this.drawOrLeadBack);
  }

  private addStillGuide(row: NewGuideConfig): void {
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
    timers.stop(this, this.drawOrLeadBack);
    this.view?.dispose();
    this.view = undefined;
  }
}

ModuleManager.ins.onReturn = () => NewGuideManager.ins.comeBack();
provideStateHooks({
  guideSaved: (step) => NewGuideManager.ins.initGuideId(step),
  guideStepDone: () => NewGuideManager.ins.dispatchCompelteEvent(),
});
