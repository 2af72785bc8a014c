import { EventManager, fire, GameButtomTabIndex, SoundsManager } from '../../core';
import { type Button, type StagePointerEvent, timers } from '../../engine';
import { ClientSender } from '../../net';
import { GameDataManager, pages } from '../../state';
import { ConfigManager, type GateSceneConfig, type ModuleConfig } from '../../tables';
import { LayerManager, NewGuideManager, Screen, TipsManager } from '../../ui';
import { UIRole } from '../../ui/roles';
import { SweepBuyMediator } from '../earnings/SweepBuyMediator';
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
    else this.moveIdleFight(gate.sid);
  }

  private challenge(): void {
    SoundsManager.ins.playEffect('common_click_2');
    ClientSender.reqMapSceneFight();
    this.dispose();
    fire(EventManager.BOTTOM_BTN_SELECT, GameButtomTabIndex.BATTLE);
  }

  private sweep(btnSweep: Button, gateId: number): void {
    SoundsManager.ins.playEffect('common_click_2');
    if (btnSweep.gray) {
      TipsManager.ins.showCenterFloatMsg('2秒之后才能扫荡', 30);
      return;
    }
    btnSweep.gray = true;
    timers.once(SWEEP_PAUSE, this, this.timeEndCanScan, [btnSweep], { apart: true });
    if ((GameDataManager.ins.selfPlayerData.sweepNum ?? 0n) > 0n) ClientSender.reqMapSweepFight(gateId);
    else new SweepBuyMediator().open();
  }

  private timeEndCanScan(btnSweep: Button): void {
    btnSweep.gray = false;
  }

  /** The battle tab opens when the server has confirmed the move. */
  private moveIdleFight(gateId: number): void {
    SoundsManager.ins.playEffect('select_click');
    GameDataManager.ins.isHandSwitchGate = true;
    ClientSender.reqMapChangeScene(gateId);
  }
}
