/*
 * Keeps the altar screen in step with the server. Opening it registers the answers and then asks
 * for the current altar. The reply to that request and the reply to a raise take the same path:
 * the id is looked up in the config table, and the row found fills the labels and is kept in
 * `row`. A press on the button only sends a request, so nothing on the screen moves before the
 * answer.
 */
import { ClientSender, Protocol } from '../../net';
import { CollectionDataManager, GameDataManager, moduleEvents, pages } from '../../state';
import { type AltarCoinfig, ConfigManager } from '../../tables';
import { Screen, showCost } from '../../ui';
import { AltarUI } from './AltarUI';

const RULE = 9;

/**
 * Weighted sum: hp 10, def 5, atk 2 and spd 1 give 10 + 10 + 12 + 3 = 35.
 */
const powerOf = ({ hp, def, atk, spd }: AltarCoinfig): number => hp + def * 2 + atk * 6 + spd * 3;

/** The old tree. Each level costs gold and materials and strengthens all dragons. */
export class AltarMediator extends Screen<AltarUI> {
  static readonly layout = AltarUI;
  protected override readonly page = pages.MEDIATOR_TREE;
  private row: AltarCoinfig | undefined;

  protected initView(): void {
    const view = this.show(new AltarUI());
    this.closeWith(view.btn_Close);
    this.explainWith(view.btn_Rule, RULE);
    this.tapWithSound(view.btn_Up, 'level_up', this.onUp);
    this.answer(Protocol.RES_ALTAR_INFO, this.resAltar);
    this.answer(Protocol.RES_ALTAR_UP, this.resAltar);
    ClientSender.reqAltarInfo();
  }

  private resAltar({ altarId }: { altarId: number }): void {
    const row = ConfigManager.ins.getAltarConfig(altarId);
    if (row) this.updateUIData(row);
  }

  private updateUIData(row: AltarCoinfig): void {
    const { view } = this;
    this.row = row;
    // Levels have consecutive ids; after the last one there is no row.
    const next = ConfigManager.ins.getAltarConfig(row.sid + 1);
    view.lab_X.text = `+${row.hp}`;
    view.lab_G.text = `+${row.atk}`;
    view.lab_F.text = `+${row.def}`;
    view.lab_S.text = `+${row.spd}`;
    view.lab_power.text = powerOf(row);
    view.font_lv.value = row.lv;
    view.lab_NeedGold.text = ` ${row.gold}`;
    // At the last level the row stands in for the next one, so the gain shown is 0.
    view.lab_GetForce.text = powerOf(next ?? row) - powerOf(row);
    const hasCost = showCost([view.spr_0, view.spr_1, view.spr_2], row.getProp());
    view.btn_Up.disabled = !next || !hasCost;
  }

  private onUp(): void {
    ClientSender.reqAltarUp();
    this.guideStepDone();
    const { level = 0n } = GameDataManager.ins.selfPlayerData;
    // `row` changes only with the answer, so this reports the level before the raise.
    CollectionDataManager.ins.moduleEventSend(moduleEvents.ID_ALTAR, `${level}_${this.row?.lv ?? 0}`);
  }
}
