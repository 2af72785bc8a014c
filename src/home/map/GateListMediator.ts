import { EventManager, GameButtomTabIndex, SoundsManager } from '../../core';
import { type Button, type Point, type StagePointerEvent, timers } from '../../engine';
import { ClientSender } from '../../net';
import { GameDataManager, pages } from '../../state';
import { ConfigManager, type GateSceneConfig, type ModuleConfig } from '../../tables';
import { LayerManager, NewGuideManager, Screen, TipsManager, UIManager } from '../../ui';
import { UIRole } from '../../ui/roles';
import { HookEarningsMediator } from '../earnings/HookEarningsMediator';
import { SweepBuyMediator } from '../earnings/SweepBuyMediator';
import { flyGains } from './flyGains';
import { GateListViewUI, type GateRow } from './GateListViewUI';
import { gateState, sweepGoods } from './gateState';

/** Time in ms before a sweep button can be used again. */
const SWEEP_PAUSE = 2000;
/** Rows that are visible without scrolling. */
const VISIBLE_ROWS = 4;

/** The gates of one map: challenge the next one, sweep a beaten one, or move the idle fight. */
export class GateListMediator extends Screen<GateListViewUI> {
  protected override readonly page = pages.MEDIATOR_MOP_UP;

  /** The enemy shown in each row. */
  private readonly uiRoles = new Map<GateRow, UIRole>();

  /** Position of the last sweep's button on the stage, until its report arrives. */
  private sweptGate: Point | undefined;

  /** The module's row is not passed on: the list closes with the map and returns to no parent module. */
  constructor(
    _row: ModuleConfig,
    private readonly mapId: number,
  ) {
    super();
  }

  protected initView(): void {
    const view = this.show(new GateListViewUI(), LayerManager.UI_LAYER, { mask: true });
    this.tap(view.btnClose, this.onBtnClose);
    this.closeBeside();
    this.listen(EventManager.SWEEP_RES_TIME_CHANGE, this.UpdateResSweepTime);
    this.UpdateResSweepTime();
    this.showGates();
    NewGuideManager.ins.initGuide();
  }

  private showGates(): void {
    const { lab_gateName, listGate } = this.view;
    lab_gateName.text = ConfigManager.ins.getMapConfig(this.mapId)?.name ?? '';
    listGate.renderHandler = (row, index) => this.listGateRender(row, index);
    listGate.mouseHandler = (event, index) => this.listMouseHandler(event, index);
    const gates = ConfigManager.ins.getGateScenesByMapId(this.mapId);
    listGate.array = gates;
    const next = gates.findIndex((gate) => gateState(gate) === 'challenge');
    if (next >= VISIBLE_ROWS) listGate.scrollTo(next - 1);
  }

  /** Runs after sweeps were bought, and after each sweep's report. */
  private UpdateResSweepTime(): void {
    this.view.lab_ResSweep.text = GameDataManager.ins.selfPlayerData.sweepNum ?? 0;
    const report = [...UIManager.ins.UIObjs].findLast((screen) => screen instanceof HookEarningsMediator);
    if (this.sweptGate && report) flyGains(report.getView().basePosition.children, this.sweptGate);
    if (report) this.sweptGate = undefined;
  }

  private onBtnClose(): void {
    SoundsManager.ins.playEffect('close_click');
    this.dispose();
  }

  // Rows

  private listGateRender(row: GateRow, index: number): void {
    const gate = this.view.listGate.array[index] as GateSceneConfig;
    const state = gateState(gate);
    row.lblName.text = gate.gateName;
    row.img_notice.visible = state === 'locked';
    row.disabled = state === 'locked';
    row.btnSweep.visible = state === 'sweep';
    row.btnChanllege.visible = state === 'challenge';
    row.img_hand.visible = GameDataManager.ins.selfPlayerData.mapSceneId === BigInt(gate.sid);
    this.showEnemy(row, gate);
    this.showGoods(row, gate);
  }

  private showEnemy(row: GateRow, gate: GateSceneConfig): void {
    const { imgIcon } = row;
    this.uiRoles.get(row)?.dispose();
    const enemy = new UIRole(Number(gate.getMastersAry()[0]), true);
    enemy.addParent(imgIcon, imgIcon.width / 2, imgIcon.height - 10, 0.5, 0.5);
    this.uiRoles.set(row, enemy);
  }

  private showGoods(row: GateRow, gate: GateSceneConfig): void {
    const goods = sweepGoods(gate);
    for (const [i, icon] of [row.goodView_0, row.goodView_1, row.goodView_2, row.goodView_3].entries()) {
      const id = goods[i];
      icon.visible = id !== undefined;
      if (id !== undefined) icon.setGoodIdData(id, { id, num: 0 }, true, true);
    }
  }

  // Taps

  /** A tap on a row outside its buttons moves the idle fight to that gate. */
  private listMouseHandler({ type, target }: StagePointerEvent, index: number): void {
    const gate: GateSceneConfig | undefined = this.view.listGate.array[index];
    const row = this.view.listGate.cellAt(index);
    if (type !== 'click' || !gate || !row) return;
    if (target === row.btnChanllege) this.challenge();
    else if (target === row.btnSweep) this.sweep(row.btnSweep, gate.sid);
    else this.moveIdleFight(gate.sid, target === row);
  }

  private challenge(): void {
    SoundsManager.ins.playEffect('common_click_2');
    ClientSender.reqMapSceneFight();
    this.dispose();
    this.goToBattle();
  }

  private sweep(btnSweep: Button, gateId: number): void {
    SoundsManager.ins.playEffect('common_click_2');
    if (btnSweep.gray) {
      TipsManager.ins.showCenterFloatMsg('2秒之后才能扫荡', 30);
      return;
    }
    btnSweep.gray = true;
    timers.once(SWEEP_PAUSE, this, this.timeEndCanScan, [btnSweep], { apart: true });
    if ((GameDataManager.ins.selfPlayerData.sweepNum ?? 0n) <= 0n) {
      new SweepBuyMediator().open();
      return;
    }
    this.sweptGate = btnSweep.toStage(0, 0);
    ClientSender.reqMapSweepFight(gateId);
  }

  private timeEndCanScan(btnSweep: Button): void {
    btnSweep.gray = false;
  }

  /** The battle tab opens when the server has confirmed the move, or at once if the idle fight is already there. */
  private moveIdleFight(gateId: number, isRow: boolean): void {
    SoundsManager.ins.playEffect('select_click');
    const isThere = GameDataManager.ins.selfPlayerData.mapSceneId === BigInt(gateId);
    GameDataManager.ins.isHandSwitchGate = !isThere;
    ClientSender.reqMapChangeScene(gateId);
    if (isThere && isRow) this.goToBattle();
  }

  private goToBattle(): void {
    EventManager.ins.dispatchEvent(EventManager.BOTTOM_BTN_SELECT, GameButtomTabIndex.BATTLE);
  }
}
