/*
 * Shows the kinds of dragons by profession, the skins and skills of the selected kind, and the
 * progress towards the next collection award. Taps on a kind or an award button mostly just send a
 * request; the answers update `skinStates`, `collected`, `withDueAward` and `claimed`, and the
 * view is drawn again from these. `curSkinId` ties the parts together, as the kind on display is
 * found through it.
 */
import { GameConfig, SoundsManager } from '../../core';
import { Box, Clip, type Sprite } from '../../engine';
import { ClientSender, type Message, Protocol, type SkinPetInfo } from '../../net';
import { ClientComData, ConfigManager, goodsIn, type HeroSkinConfig, type HeroTypeConfig } from '../../tables';
import { floatGains, GoodsIcon, gainsOf, InfoTips, iconOf, LayerManager, Screen } from '../../ui';
import { UIRole } from '../../ui/roles';
import { KindCell, type SkillCell } from './cells';
import { HandbookTypeAwardDialog } from './HandbookTypeAwardDialog';
import { HandbookViewUI } from './HandbookViewUI';
import { getNextAwardCount, kindsOf, Profession } from './kinds';

/**
 * Compared with the `state` that the server sends for a skin, so the numbers must stay as they
 * are. A skin without an entry counts as `UNKNOWN`.
 */
enum State {
  UNKNOWN = 0,
  DUE = 1,
  CLAIMED = 2,
}

/**
 * Joined to a kind's icon as text, not added: icon 12 becomes 1211.
 */
const PLAIN_LOOK = 11;
const COLUMNS = 6;
const CELL = { width: 117, height: 130 } as const;
const TITLE = 58;
const LINE = 30;

/** Floats up the items of a table's award, given as "id,count" separated by semicolons. */
const floatAward = (award = ''): void => floatGains(gainsOf(goodsIn(award), { times: 'x' }));

/**
 * The handbook of all kinds of dragons and their skins: which ones were owned, how to get them, and awards for the
 * collection.
 */
export class HandbookMediator extends Screen<HandbookViewUI> {
  /**
   * By skin id. Answers add to it, so the states of kinds seen earlier remain.
   */
  private readonly skinStates = new Map<number, State>();
  private collected = new Set<number>();
  private withDueAward = new Set<number>();
  /** Highest target whose award was claimed. */
  private claimed = 0;
  /**
   * 0 until the first skin is shown.
   */
  private curSkinId = 0;
  /**
   * By kind, for the chosen tab only.
   */
  private cells = new Map<number, KindCell>();
  private modelPet: UIRole | undefined;

  /** Opens at the given kind, or at the first one. */
  constructor(
    _row: undefined,
    private readonly typeId = 0,
  ) {
    super();
  }

  protected override assets(): readonly string[] {
    return ['unpack/handbook/library.jpg'];
  }

  protected initView(): void {
    const view = this.show(new HandbookViewUI(), LayerManager.TOP_LAYER);
    const { clip_all, clip_atk, clip_def, clip_speed, clip_hp } = view;
    this.closeWith(view.btn_close);
    this.closeForOthers();
    this.tapWithSound(view.btn_get, 'close_click', () => ClientSender.reqSkinAward(this.curSkinId));
    this.tapWithSound(view.clip_box, 'close_click', this.onTypeAwardGet);
    for (const cell of this.skills) this.tap(cell, () => this.showSkill(cell));
    for (const [i, cell] of view.skins.entries()) this.tap(cell.img_icon, () => this.onSkinIconClick(i));
    this.answer(Protocol.RES_SKIN_INFO, this.onRecvSkinInfo);
    this.answer(Protocol.RES_SKIN_PET_INFO, this.onRecvSkinPetInfo);
    this.answer(Protocol.RES_SKIN_AWARD, this.onRecvSkinAward);
    this.answer(Protocol.RES_SKIN_ACTIVATE_AWARD, this.onRecvSkinActivateAward);
    this.bindTabs([clip_all, clip_atk, clip_def, clip_speed, clip_hp], this.updateTypeList);
    // A `typeId` of 0 means none, so the first kind of the attack group is asked for.
    ClientSender.reqSkinInfo(this.typeId || (kindsOf(Profession.ATTACK)[0]?.kinds[0]?.sid ?? 0));
  }

  protected override closing(): void {
    this.modelPet?.dispose();
  }

  /**
   * The order matters: `changePetState` puts the inborn skill into the first cell and the
   * recommended ones into the rest.
   */
  private get skills(): readonly SkillCell[] {
    const { view } = this;
    return [
      ...[view.pnl_born_skill, view.pnl_skill_1, view.pnl_skill_2, view.pnl_skill_3],
      ...[view.pnl_skill_4, view.pnl_skill_5, view.pnl_skill_6],
    ];
  }

  // Kinds of dragons

  private updateTypeList(profession: Profession): void {
    const { list_skill } = this.view;
    // Walks over a copy, because destroying a group takes it out of `children`.
    for (const group of [...list_skill.children]) group.destroy();
    this.cells = new Map();
    let y = 0;
    for (const { profession: one, kinds } of kindsOf(profession)) {
      const group = list_skill.addChild(new Box());
      group.y = y;
      const title = group.addChild(new Clip());
      // Professions count from 1 and the frames of the clip from 0.
      Object.assign(title, { x: 6, skin: 'handbook/clip_img_type.png', clipY: 4, index: one - 1 });
      for (const [i, kind] of kinds.entries()) this.addKind(group, kind, i);
      // Eight kinds need two rows, so the next group starts 58 + 2 * 130 = 318 further down.
      y += TITLE + Math.ceil(kinds.length / COLUMNS) * CELL.height;
    }
  }

  private addKind(group: Sprite, kind: HeroTypeConfig, i: number): void {
    const cell = group.addChild(new KindCell());
    const quality = ConfigManager.ins.getHeroQualityConfig(kind.lowest)?.getShowQualityInd() ?? 0;
    // The kind at index 7 lands in the second column of the second row, at x 117 and y 188.
    cell.x = (i % COLUMNS) * CELL.width;
    cell.y = TITLE + Math.floor(i / COLUMNS) * CELL.height;
    cell.clip_frame.index = quality;
    cell.img_icon.skin = iconOf.dragon(`${kind.icon}${PLAIN_LOOK}`);
    cell.txt_pet_name.text = kind.name;
    cell.txt_pet_name.color = GameConfig.QUALITY_COLORS[quality] ?? cell.txt_pet_name.color;
    // Has to come before `drawMarks`, which looks the cell up here.
    this.cells.set(kind.sid, cell);
    this.drawMarks(kind.sid);
    this.tap(cell.img_icon, () => this.onTypeIconClick(kind.sid));
  }

  private drawMarks(kind: number): void {
    const cell = this.cells.get(kind);
    // The kind may belong to a tab that is not shown; its marks are drawn when `addKind` builds
    // the cell.
    if (!cell) return;
    cell.img_black_frame.visible = !this.collected.has(kind);
    cell.img_radio.visible = this.withDueAward.has(kind);
  }

  private onTypeIconClick(kind: number): void {
    SoundsManager.ins.playEffect('common_click_2');
    // The selection moves at once, while the details wait for the answer.
    for (const [sid, { img_selected }] of this.cells) img_selected.visible = sid === kind;
    ClientSender.reqSkinPetInfo(kind);
  }

  // The selected kind and its skins

  private skinsOf(kind: number): HeroSkinConfig[] {
    const ids = ConfigManager.ins.getHeroTypeConfig(kind)?.skins.split(',') ?? [];
    // Ids without a row are dropped. Drawing and tapping both take positions from this list, so
    // the tapped index fits the drawn skin.
    return ids.flatMap((id) => ConfigManager.ins.getHeroSkinConfigById(Number(id)) ?? []);
  }

  private changePetState(kindId: number, skinId?: number): void {
    const kind = ConfigManager.ins.getHeroTypeConfig(kindId);
    const skins = this.skinsOf(kindId);
    // Without a skin id, or with one of another kind, the first skin is shown.
    const skin = skins.find(({ sid }) => sid === skinId) ?? skins[0];
    if (!kind || !skin) return;
    const ids = [kind.skillKey, ...kind.recommendSkill.split(',').map(Number)];
    for (const [i, cell] of this.skills.entries()) {
      const skill = ConfigManager.ins.getHeroSkillConfig(ids[i] ?? 0);
      cell.data = skill;
      cell.img_frame.visible = i === 0;
      cell.img_skill.skin = skill ? iconOf.skill(skill.icon) : '';
      cell.txt_skill.text = skill?.name ?? '';
    }
    // Also takes away all selection marks, which `onSkinIconClick` sets again.
    for (const [i, one] of skins.entries()) this.drawSkin(i, kind, one);
    this.updatePetSkinInfo(kind, skin);
  }

  private showSkill({ data }: SkillCell): void {
    if (data) InfoTips.ins.showBySkill(data as Parameters<InfoTips['showBySkill']>[0]);
  }

  private onSkinIconClick(i: number): void {
    const shown = ConfigManager.ins.getHeroSkinConfigById(this.curSkinId);
    const kind = shown && ConfigManager.ins.getHeroTypeConfig(shown.petConfigId);
    const skin = shown && this.skinsOf(shown.petConfigId)[i];
    if (!kind || !skin) return;
    this.updatePetSkinInfo(kind, skin);
    for (const [at, { img_selected }] of this.view.skins.entries()) img_selected.visible = at === i;
  }

  private updatePetSkinInfo(kind: HeroTypeConfig, skin: HeroSkinConfig): void {
    const { view } = this;
    const state = this.skinStates.get(skin.sid) ?? State.UNKNOWN;
    const [award] = goodsIn(skin.award);
    // Has to be read before `curSkinId` changes. The model is built anew only for another skin, so
    // claiming an award does not restart it.
    const isOther = this.curSkinId !== skin.sid;
    this.curSkinId = skin.sid;
    view.txt_pet_name.text = kind.name;
    view.txt_from.text = skin.accessWay;
    // One line more than the text has: two lines give 3 * 30 = 90.
    view.img_from.height = (skin.accessWay.split('\n').length + 1) * LINE;
    // The button is disabled while the state is unknown, active while the award is due, and gives
    // way to a text once it is claimed.
    view.btn_get.visible = state !== State.CLAIMED;
    view.btn_get.disabled = state === State.UNKNOWN;
    view.txt_isget.visible = state === State.CLAIMED;
    for (const icon of [...view.sprite_award.children]) icon.destroy();
    // Only the first item gets an icon here, whereas `floatAward` shows all of them.
    if (award) view.sprite_award.addChild(new GoodsIcon()).setGoodIdData(award.id, award, false, true);
    if (!isOther) return;
    this.modelPet?.dispose();
    this.modelPet = new UIRole(kind.sid, false, skin.image);
    this.modelPet.addParent(view.sp_pet, 0, 0, -1, 1);
  }

  private drawSkin(i: number, { icon }: HeroTypeConfig, { sid, boxColor, image }: HeroSkinConfig): void {
    const cell = this.view.skins[i];
    // Skins beyond the cells of the view are not drawn.
    if (!cell) return;
    cell.clip_frame.index = boxColor;
    cell.img_icon.skin = iconOf.dragon(`${icon}${image}`);
    cell.img_selected.visible = false;
    cell.img_radio.visible = this.skinStates.get(sid) === State.DUE;
  }

  // Answers of the server

  private updateSkinStates(skins: readonly SkinPetInfo[]): void {
    for (const { skinId, state } of skins) this.skinStates.set(skinId, state);
  }

  private onRecvSkinInfo(answer: Message<typeof Protocol.RES_SKIN_INFO>): void {
    // The fields are set first, because the drawing below reads them.
    this.updateSkinStates(answer.skinList);
    this.collected = new Set(answer.activateList);
    this.withDueAward = new Set(answer.newMsgList);
    this.claimed = answer.awardCount;
    for (const kind of this.cells.keys()) this.drawMarks(kind);
    this.changePetState(answer.petConfigId);
    this.updateTypeAward();
  }

  private onRecvSkinPetInfo({ petConfigId, skinList }: Message<typeof Protocol.RES_SKIN_PET_INFO>): void {
    this.updateSkinStates(skinList);
    this.changePetState(petConfigId);
  }

  private onRecvSkinAward({ skinId }: Message<typeof Protocol.RES_SKIN_AWARD>): void {
    const skin = ConfigManager.ins.getHeroSkinConfigById(skinId);
    if (!skin) return;
    floatAward(skin.award);
    // The award still floats up for a skin whose state was never received, but there is nothing to
    // redraw.
    if (!this.skinStates.has(skinId)) return;
    this.skinStates.set(skinId, State.CLAIMED);
    // Checked after the new state is stored. If a kind has two due skins, its mark stays after the
    // first claim and goes with the second.
    const isDue = this.skinsOf(skin.petConfigId).some(({ sid }) => this.skinStates.get(sid) === State.DUE);
    if (!isDue) this.withDueAward.delete(skin.petConfigId);
    this.drawMarks(skin.petConfigId);
    // With the skin's id, or the view would jump back to the first skin.
    this.changePetState(skin.petConfigId, skinId);
  }

  // Awards for the number of kinds

  private get target(): number {
    return getNextAwardCount(ClientComData.handBookTypeTarget, this.claimed);
  }

  private updateTypeAward(): void {
    const { view, target } = this;
    const { size } = this.collected;
    view.txt_target_num.text = target;
    view.txt_pro_num.text = `${size}/${target}`;
    // Capped, since more kinds may be collected than the target asks for: 12 of 10 still gives 1.
    view.pro_award.value = Math.min(1, size / target);
    view.clip_box.index = size >= target ? 1 : 0;
  }

  private onTypeAwardGet(): void {
    const { target, collected, claimed } = this;
    // The second argument is true only if the target is reached and not yet claimed.
    this.openChild(new HandbookTypeAwardDialog(target, collected.size >= target && claimed < target));
  }

  private onRecvSkinActivateAward({ awardCount }: Message<typeof Protocol.RES_SKIN_ACTIVATE_AWARD>): void {
    const { handBookTypeTarget, handBookTypeAward } = ClientComData;
    // Set before the redraw, because `target` is derived from it.
    this.claimed = awardCount;
    this.updateTypeAward();
    // Both lists run in parallel: the box at a position belongs to the target at the same
    // position. A count that is not a target finds no box and falls back to id 0.
    const box = handBookTypeAward[handBookTypeTarget.indexOf(awardCount)];
    floatAward(ConfigManager.ins.getTreasureConfig(box ?? 0)?.fixedAwards);
  }
}
