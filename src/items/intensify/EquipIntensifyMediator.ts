/*
 * Runs the screen on which a piece is raised level by level for gold and materials, with luck
 * stones as an option. `refresh` is the hub: it finds the current record, derives the step to the
 * next level, redraws, clears the chosen stones and reports the record to the opener. A tap sends
 * a request; its answer reaches `onAttempt`, which starts an animation and refreshes. The button
 * needs both `canIntensify` and `aniEnd`, so a change of either must be followed by
 * `updateButton`.
 */
import { BagItemType, EventManager, fire, SoundsManager } from '../../core';
import { ClientSender } from '../../net';
import { CollectionDataManager, type EquipVo, GameDataManager, moduleEvents, ownedCount, pages } from '../../state';
import { ClientComData, type EquipIntensifyConfig, goodsIn } from '../../tables';
import { Screen } from '../../ui';
import { FrameAnimation } from '../../ui/roles';
import { type Attribute, attributeName } from '../attributes';
import { ResEquipAttAddHandler } from '../handlers';
import { COLORS } from '../smithy/forge';
import { EquipIntensifyUI } from './EquipIntensifyUI';
import { IntensifySucceedMediator } from './IntensifySucceedMediator';
import { canAddStone, luckBonus, stepOf } from './steps';

const LUCK_STONE = 409991201;
/** Horizontal offset of the left card when there is no next level. */
const SINGLE_CARD_X = 194;

/**
 * What `ResEquipAttAddHandler` returns for an answer. `piece` is undefined if the handler finds no
 * piece for the ids in it.
 */
interface Attempt {
  readonly piece: EquipVo | undefined;
  readonly addValue: number;
  readonly att: Attribute | undefined;
}

/** Raises a piece by one level at a time. Luck stones improve the success rate. */
export class EquipIntensifyMediator extends Screen<EquipIntensifyUI> {
  protected override readonly page = pages.MEDIATOR_EQUIP_INTENSIFY;
  /**
   * The step from the current level to the next. Undefined at the level limit or without a config
   * row; then no attempt is possible and no stone can be added.
   */
  private step: EquipIntensifyConfig | undefined;
  private luckStones = 0;
  private canIntensify = false;
  /** The animation of the last attempt has finished. */
  private aniEnd = true;

  constructor(
    private equipVo: EquipVo,
    /** The dragon that wears the piece; 0 for a piece in the bag. */
    private readonly petId = 0n,
    /** Called with the latest record of the piece. */
    private readonly refreshed: (piece: EquipVo) => unknown = () => {},
  ) {
    super();
  }

  protected initView(): void {
    const view = this.show(new EquipIntensifyUI());
    this.closeWith(view.btn_Close);
    this.tap(view.btn_Intensify, this.onIntensify);
    this.tapWithSound(view.btn_AddLS, 'add_click', () => this.setLuckStones(this.luckStones + 1));
    // Neither tap checks a range. `setLuckStones` keeps the count within its bounds by disabling
    // the button that would leave them.
    this.tapWithSound(view.btn_ReduceLS, 'lower_click', () => this.setLuckStones(this.luckStones - 1));
    this.answer(ResEquipAttAddHandler, this.onAttempt);
    this.refresh();
  }

  /** The animation has finished, so the next attempt is possible. */
  setAniEnd(): void {
    this.aniEnd = true;
    this.updateButton();
  }

  /** The server's answers may have replaced the record of the piece. */
  private findPiece(): EquipVo {
    const { ins } = GameDataManager;
    const { equipId } = this.equipVo;
    // `equipId` is what an old and a new record of the piece share. The hero is searched first,
    // then the bag, and the known record is the last resort, so there is always a result.
    const worn = ins.getHeroVoByHeroId(this.petId)?.equipList.find((piece) => piece.equipId === equipId);
    return worn ?? ins.getBagItem(BagItemType.EQUIP, equipId) ?? this.equipVo;
  }

  private refresh(): void {
    this.equipVo = this.findPiece();
    const { configId, addLv } = this.equipVo;
    const row = stepOf(configId, addLv);
    // At the limit a row can still exist, but it only supplies the number for the display. With a
    // limit of 10, level 9 has a step and level 10 has none.
    this.step = row && addLv < row.lvLimit ? row : undefined;
    this.showPiece(row?.lvLimit ?? addLv);
    const { box_Now, box_Next, spr_Cost, lab_LimitTip } = this.view;
    box_Now.x = this.step ? 0 : SINGLE_CARD_X;
    box_Next.visible = this.step !== undefined;
    spr_Cost.visible = this.step !== undefined;
    lab_LimitTip.visible = this.step === undefined;
    this.canIntensify = this.step !== undefined && this.showStep(this.step);
    // Chosen stones do not carry over to the next attempt. This has to follow `showStep`, because
    // the bonus is placed next to the success rate written there.
    this.setLuckStones(0);
    this.updateButton();
    this.refreshed(this.equipVo);
  }

  private showPiece(limit: number): void {
    const { view, equipVo } = this;
    const { configId, addLv, att } = equipVo;
    const { type = 0, value = 0 } = att ?? {};
    view.view_EquipIcon.setData(BagItemType.EQUIP, { id: configId }, true, true);
    view.lab_Name.text = equipVo.getEquipConfig()?.name;
    view.lab_Intensify.text = `当前强化等级(${addLv}/${limit})`;
    view.lab_lv.text = `等级 ${addLv}`;
    // The row of a level holds the bonus reached by the step out of it, so the bonus of a piece at
    // level 5 is in the row of level 4. Level 0 has no earlier row and shows +0.
    const bonus = addLv > 0 ? stepOf(configId, addLv - 1)?.getIntensifyVal(value) : 0;
    view.lab_curProperty.text = `${attributeName(type)}+${bonus ?? 0}`;
  }

  /** Shows the next level and returns whether the player can pay for it. */
  private showStep(step: EquipIntensifyConfig): boolean {
    const { view } = this;
    const { type = 0, value = 0 } = this.equipVo.att ?? {};
    view.lab_nextLv.text = `等级 ${step.lv + 1}`;
    view.lab_nextProperty.text = `${attributeName(type)}+${step.getIntensifyVal(value)}`;
    // `prob` is in hundredths of a percent: 9500 reads 95.0%.
    view.lab_curSR.text = `${(step.prob / 100).toFixed(1)}%`;
    const { gold = 0n } = GameDataManager.ins.selfPlayerData;
    view.lab_Gold.text = step.cost;
    view.lab_Gold.color = gold < step.cost ? COLORS.shortCost : COLORS.cost;
    // `showMaterials` must stand first: it also draws the slots, and `&&` would skip it if the
    // gold check came before it and failed.
    return this.showMaterials(goodsIn(step.prop)) && gold >= step.cost;
  }

  private showMaterials(materials: readonly { id: number; num: number }[]): boolean {
    const { view } = this;
    const slots = [view.Materia_0, view.Materia_1, view.Materia_2];
    const counts = [view.MateriaNum_0, view.MateriaNum_1, view.MateriaNum_2];
    // Goes through the three slots and not the materials, so slots that the previous step used and
    // this one does not are hidden and their counts emptied.
    for (const [i, slot] of slots.entries()) {
      const material = materials[i];
      const count = counts[i];
      slot.visible = material !== undefined;
      if (!count) continue;
      count.text = material ? `${ownedCount(material.id)}/${material.num}` : '';
      if (!material) continue;
      const color = ownedCount(material.id) < material.num ? COLORS.short : COLORS.ink;
      slot.setData(BagItemType.GOODS, { id: material.id }, true, false, color);
      slot.lblName.stroke = 0;
      count.color = color;
    }
    // Tests the whole list, so a material without a slot would still block the attempt. An empty
    // list passes.
    return materials.every(({ id, num }) => ownedCount(id) >= num);
  }

  private setLuckStones(count: number): void {
    const { view, step } = this;
    this.luckStones = count;
    const owned = Number(ownedCount(LUCK_STONE));
    view.view_LuckStar.setData(BagItemType.GOODS, { id: LUCK_STONE }, true, false, COLORS.ink);
    view.view_LuckStar.lblName.stroke = 0;
    view.view_LuckStar.setNum(owned);
    view.LuckStarNum.text = `${count}/${ClientComData.luckyLimitNum}`;
    // The bonus has the same unit as `prob`, so 500 reads (+5.0%).
    view.lab_AddSR.text = count > 0 ? `(+${(luckBonus(count) / 100).toFixed(1)}%)` : '';
    view.lab_AddSR.x = view.lab_curSR.x + view.lab_curSR.textWidth + 3;
    // Depends on the count as well as the step: at a rate of 9500 the first stone is accepted, and
    // with it chosen the button is disabled.
    view.btn_AddLS.disabled = !step || !canAddStone(step.prob, count, owned);
    view.btn_ReduceLS.disabled = count === 0;
  }

  private updateButton(): void {
    this.view.btn_Intensify.disabled = !this.canIntensify || !this.aniEnd;
  }

  private onIntensify(): void {
    const { petId, luckStones } = this;
    const { equipId, configId, addLv } = this.equipVo;
    if (!this.canIntensify) return;
    // The level is not raised here; the handler does that when a successful answer arrives.
    ClientSender.reqEquipAttAdd(petId, equipId, luckStones);
    // An id of 0 is falsy and means the bag: `type1_414100011_3_2` is a bag piece at level 3,
    // tried with two stones.
    const data = [petId ? 'type2' : 'type1', configId, addLv, luckStones].join('_');
    CollectionDataManager.ins.moduleEventSend(moduleEvents.ID_EQUIP_STRENGTHEN, data);
  }

  /** The piece already has its new level. */
  private onAttempt({ piece, addValue, att }: Attempt): void {
    // Skips answers about other pieces. An undefined `piece` fails the comparison too, so the code
    // below can rely on having one.
    if (piece?.equipId !== this.equipVo.equipId) return;
    // Cleared before `refresh`, whose `updateButton` then keeps the button disabled until
    // `setAniEnd` is called.
    this.aniEnd = false;
    if (addValue > 0) this.openChild(new IntensifySucceedMediator(piece, att, this.whileOpen(this.setAniEnd)));
    else this.showFailure();
    this.refresh();
    fire(EventManager.EQUIP_INTENSIFY_SUCCESSED);
    this.guideStepDone();
  }

  private showFailure(): void {
    SoundsManager.ins.playEffect('equipment_strengthen_fail');
    // The callback at the end of the animation releases the button after a failure; after a
    // success, the child screen receives the same callback.
    new FrameAnimation(this.view.spr_AniPos).playAni('IntensifyDef', false, this, this.whileOpen(this.setAniEnd));
  }
}
