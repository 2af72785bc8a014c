/*
 * Fills the earnings window from the report given to the constructor. `initView` creates the view
 * first, because the two show methods write into it: one sets the place, time and titles, the
 * other the amounts and items that `gainsOf` sorts out. After a quick adventure the Sure button
 * leads to the screen with the next offer. Closing the window while the first-show flag is set
 * starts the guide.
 */
import { EventManager, fire, SoundsManager, TimerManager } from '../../core';
import type { ResOffLineAwardInfo } from '../../net';
import { GameDataManager } from '../../state';
import { ConfigManager } from '../../tables';
import { LayerManager, NewGuideManager, Screen, showItems } from '../../ui';
import { HookEarningsUI } from './HookEarningsUI';
import { QuickAdventureMediator } from './QuickAdventureMediator';
import { gainsOf, ReportKind } from './report';

const COLUMNS = 4;
const ROW_GAP = 10;

/** Reports the earnings of the idle fight, on the top layer. */
export class HookEarningsMediator extends Screen<HookEarningsUI> {
  constructor(private readonly report: ResOffLineAwardInfo) {
    super();
  }

  protected initView(): void {
    SoundsManager.ins.playEffect('window_popup');
    const view = this.show(new HookEarningsUI(), LayerManager.TOP_LAYER);
    this.tap(view.btn_Sure, this.onBtn_Sure);
    this.showPlace();
    this.showGains();
    this.guideStepDone();
  }

  protected override closing(): void {
    const state = GameDataManager.ins;
    // The flag is cleared before the guide starts, so a later closing stops here.
    if (!state.isFirstHookEarningShow) return;
    state.isFirstHookEarningShow = false;
    NewGuideManager.ins.initGuide();
  }

  private showPlace(): void {
    const { view, report } = this;
    const isSweep = report.type === ReportKind.SWEEP;
    view.lab_HookMap.text = ConfigManager.ins.getGateSceneConfig(report.sceneId)?.gateName;
    view.lab_HookTime.text = TimerManager.toHourMin(report.offTime);
    view.lab_GainTitle.text = isSweep ? '本次扫荡获得:' : '本次挂机获得:';
    view.box_Time.visible = !isSweep;
    if (!isSweep) return;
    view.img_Title.skin = 'comp/img_txt_sdwc.png';
    view.lab_MapTitle.text = '扫荡地图:';
    // A sweep hides the time row, so the map row moves down into its place, from y 316 to 354.
    view.box_Map.y = view.box_Time.y;
  }

  private showGains(): void {
    const { gold, petExp, items } = gainsOf(this.report);
    const { view } = this;
    view.lab_Goldnum.text = gold;
    view.lab_Petexp.text = petExp;
    // Gold and pet experience are not part of `items`, so a report with gold alone still shows
    // this label.
    view.lab_wu.visible = items.length === 0 && this.report.type !== ReportKind.SWEEP;
    showItems(view.basePosition, items, { columns: COLUMNS, gapY: ROW_GAP });
    // `gold` is a bigint, and 0n is falsy, so a report without gold sends no update.
    if (gold) fire(EventManager.GOLD_UPDATE);
  }

  /** After a quick adventure the next one is offered. */
  private onBtn_Sure(): void {
    SoundsManager.ins.playEffect('determine_click');
    // The quick adventure screen calls `guideStepDone` in its own `initView`, so it is called here
    // only for the other kinds.
    if (this.report.type === ReportKind.QUICK) new QuickAdventureMediator().open();
    else this.guideStepDone();
    this.dispose();
  }
}
