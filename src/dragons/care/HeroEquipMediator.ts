/*
 * Drives the upper part of the dragon screen: it shows the selected dragon with its level, power
 * and four equipment slots, and turns taps into requests or other screens. `updateProperty`
 * handles a new selection or a refresh, while changes of equipment and power arrive as events.
 * `slots` holds the equipment as last drawn and the tap handlers read it, so `UpdateHeroEquips`
 * has to run whenever the dragon or its equipment changes. Changed values do not appear at once
 * but wait in `tips` and `forceChanges`, to float up one after the other.
 */
import { EquipPosition, EventManager, fire, GameConfig, SoundsManager } from '../../core';
import { Label } from '../../engine';
import { ClientSender } from '../../net';
import { type AttAllInfo, CollectionDataManager, GameDataManager, type HeroVo, pages } from '../../state';
import { ConfigManager } from '../../tables';
import {
  CommonUtil,
  type Disposable,
  iconOf,
  ModuleManager,
  ModuleRegister,
  NewGuideManager,
  TextTips,
  TipsManager,
} from '../../ui';
import { FrameAnimation } from '../../ui/roles';
import { DragonView } from '../DragonView';
import { HeroLockHandler } from '../handlers';
import { attributeChanges, colorOf } from './attributeChanges';
import { DragonFigure } from './DragonFigure';
import { EXP_WIDTH, FEATURES, FORCE_CHANGE, HeroEquipViewUI } from './HeroEquipViewUI';
import { HeroFeedMediator } from './HeroFeedMediator';
import { type Slot, slotsOf } from './slots';

/**
 * Width of the experience bar at zero progress; progress fills the rest up to `EXP_WIDTH`.
 */
const MIN_BAR = 8;
/** Vertical offset of the figure's middle from its feet. */
const FIGURE_MIDDLE = -130;

/** Time between two floating texts. */
const PACE = 500;

/** The upper view of the selected dragon, with its equipment and the buttons for feeding and lineup. */
export class HeroEquipMediator extends DragonView<HeroEquipViewUI> {
  /**
   * The level last drawn, by which `updateProperty` tells a level-up from a plain refresh. It
   * starts at the level of the first dragon, so the first drawing celebrates nothing.
   */
  private shownLevel = this.heroVo?.lv ?? 0;
  /** Changed attributes that still have to float up: color by text. */
  private readonly tips = new Map<string, string>();
  /** Number of changes of power that still have to float up. */
  private forceChanges = 0;
  private slots: Slot[] = [];
  /**
   * Set in `initView` before the handlers that use it are registered.
   */
  private figure!: DragonFigure;
  /** The open card of a worn piece. */
  private equipDetail: Disposable | undefined;

  protected initView(): void {
    const view = this.show(new HeroEquipViewUI(), this.heroMediator.topBoxView);
    this.figure = new DragonFigure(view.boxRoleUI);
    // This order defines the slot number. `UpdateHeroEquips` lists its controls in the same order,
    // and `onEquipReplace` adds the number to `EquipPosition.HEAD`, so all of them must change
    // together.
    const slots = [view.equip_Head, view.equip_Back, view.equip_Leg, view.equip_Tail];
    for (const [i, slot] of slots.entries()) this.tapWithSound(slot, 'common_click_2', () => this.onEquipReplace(i));
    this.tap(view.btn_QuickUpEquip, this.onQuickUpEquip);
    this.tapWithSound(view.clip_LockHero, 'lock_click', this.onLock);
    this.tap(view.btnFeed, this.onBtnFeed);
    this.tapWithSound(view.btnLineup, 'cutover_click', this.onBtnLineup);
    this.tapWithSound(view.btnOpenFree, 'common_click_2', () => this.openByName('BatchFreeMediator', this.heroVo));
    this.listen(EventManager.OPEN_FEED_VIEW, this.onBtnFeed);
    this.listen(EventManager.HERO_FORCE_CHANGE, this.onHeroForceChange);
    this.listen(EventManager.EQUIP_INTENSIFY_SUCCESSED, this.UpdateHeroEquips);
    this.listen(EventManager.PET_EQUIP_CHANGE, this.onEquipChange);
    this.answer(HeroLockHandler, this.updateLock);
    this.every(PACE, this.floatNextChange);
    if (this.heroVo) {
      this.updateProperty(this.heroVo);
      // The dragon passed above is the one already held, so `updateProperty` takes it for a
      // refresh and skips the equipment. It has to be drawn here once.
      this.UpdateHeroEquips();
    }
    if (GameDataManager.ins.getJumpSubModuleConfig()?.sid === ModuleRegister.feeding) this.onBtnFeed();
  }

  override onHeroTap(): void {
    this.guideStepDone();
  }

  updateProperty(heroVo: HeroVo): void {
    // Compares the objects, not their ids. The same object going from level 5 to 8 counts as 3
    // levels gained, while a switch from a dragon of level 5 to one of level 20 counts as 0. Both
    // comparisons must come before the two fields are overwritten below.
    const isSame = heroVo === this.heroVo;
    const levels = isSame ? heroVo.lv - this.shownLevel : 0;
    this.heroVo = heroVo;
    this.shownLevel = heroVo.lv;
    this.showDragon(heroVo);
    this.showExperience(heroVo);
    this.figure.show(heroVo);
    if (!isSame) this.UpdateHeroEquips();
    if (levels > 0) this.showLevelUp(levels);
  }

  private showDragon(heroVo: HeroVo): void {
    const { view } = this;
    const kind = heroVo.getHeroTypeConfig();
    const { sourceType = 1, force = 0 } = heroVo.attInfo ?? {};
    const profession = (kind?.professionTypeKey ?? 1) - 1;
    heroVo.calQualityData();
    // The default of 1 above covers only a missing value. A source type of 0 passes through it,
    // and `||` then selects ground 1.
    view.img_Ground.skin = `unpack/hero/ground_${sourceType || 1}.jpg`;
    view.lblName.text = kind?.name;
    view.lblName.color = GameConfig.QUALITY_COLORS[heroVo.getShowQualityInd()] ?? '';
    view.clipOrigin.index = sourceType - 1;
    view.clip_TypeIcon.index = profession;
    view.clip_Type.index = profession;
    view.clip_qua.index = CommonUtil.quaIdToNum(heroVo.qualityId) ?? -1;
    view.imgGrend.index = heroVo.gender;
    view.lblForce.text = force;
    const eggs = [view.clipEgg0, view.clipEgg1, view.clipEgg2, view.clipEgg3, view.clipEgg4];
    for (const [i, egg] of eggs.entries()) {
      // With a limit of 3 and one mating, eggs 0 to 2 are visible and only egg 0 shows frame 1. A
      // limit above 5 still shows five eggs.
      egg.visible = (kind?.matingLimit ?? 0) > i;
      egg.index = i < heroVo.mating ? 1 : 0;
    }
    this.showFeatures(heroVo.featureList);
    this.updateLock();
  }

  /** Icons overlap if there are more than fit side by side. */
  private showFeatures(features: readonly number[]): void {
    // Ids without a table row are dropped, so the positions in `rows` match the cells of the list,
    // which the mouse handler below depends on.
    const rows = features.flatMap((id) => ConfigManager.ins.getHeroFeatureConfig(id) ?? []);
    const { listFeature } = this.view;
    listFeature.repeatX = rows.length;
    // Three icons would get (114 - 36) / 2 - 36 = 3, which is capped at 2. Four get 78 / 3 - 36 =
    // -10, so they overlap and the last one still ends at 114. `Math.max` prevents a division by
    // zero for a single icon.
    listFeature.spaceX = Math.min(2, (FEATURES.width - FEATURES.icon) / Math.max(1, rows.length - 1) - FEATURES.icon);
    this.fill(listFeature, rows, (cell, { icon }) => {
      cell.img_Icon.skin = iconOf.feature(icon);
    });
    // The handler keeps the `rows` of this call, so it has to be set again with each new dragon.
    listFeature.mouseHandler = ({ type }, index) => {
      const row = rows[index];
      if (type === 'press' && row) TextTips.ins.show(row.name);
    };
  }

  private showExperience({ lv, exp }: HeroVo): void {
    const { lblLv, lab_Exp, progressExp } = this.view;
    const row = ConfigManager.ins.getHeroLvConfig(lv);
    lblLv.text = lv;
    if (!row) return;
    lab_Exp.text = row.exp ? `${exp}/${row.exp}` : '已满级';
    // A level without required experience counts as the last one and gets a full bar. Otherwise
    // half the experience gives 8 + 0.5 * 244 = 130, and the cap keeps surplus experience from
    // stretching the bar beyond its full width.
    progressExp.width = MIN_BAR + (row.exp ? Math.min(1, exp / row.exp) : 1) * (EXP_WIDTH - MIN_BAR);
  }

  private showLevelUp(levels: number): void {
    this.figure.playCheer();
    // Each level gained starts its own effect, but the cheer, the sound and the event come once
    // per call.
    for (let i = 0; i < levels; i++) new FrameAnimation(this.view.boxRoleUI, 0, FIGURE_MIDDLE).playAni('heroLvUp');
    SoundsManager.ins.playEffect('level_up');
    fire(EventManager.PET_LEVEL_UP);
  }

  private onHeroForceChange([heroId, before, now]: readonly [bigint, number, number]): void {
    if (heroId !== this.heroVo?.heroId) return;
    this.forceChanges++;
    // The delay grows with the number of changes still waiting: one alone floats up after 499, and
    // a second that arrives at the same moment after 999, so the numbers don't cover each other.
    this.after(PACE * this.forceChanges - 1, () => this.floatForceChange(now - before));
  }

  private floatForceChange(change: number): void {
    this.forceChanges--;
    // A loss already carries its minus sign, so only a gain needs one added.
    const text = change > 0 ? `+${change}` : change;
    const number = this.view.addChild(Object.assign(new Label(), FORCE_CHANGE, { text, color: colorOf(change) }));
    // The number rises by 110 while it fades, and is then destroyed so that spent labels don't
    // pile up in the view.
    this.move(number, { y: FORCE_CHANGE.y - 110, alpha: 0 }, 2000, { done: () => number.destroy() });
  }

  private floatNextChange(): void {
    // A `Map` keeps the order of insertion, so this takes the text that has waited longest. One
    // call shows one text, and the timer set in `initView` sets the pace.
    const [next] = this.tips;
    if (!next) return;
    const [text, color] = next;
    this.tips.delete(text);
    TipsManager.ins.showCenterFloatMsg(text, 22, color);
  }

  // Equipment

  private UpdateHeroEquips(): void {
    const { view } = this;
    const bag = GameDataManager.ins.bagEquipDic.values;
    this.slots = slotsOf(this.heroVo?.equipList ?? [], bag);
    const cells = [view.equip_Head, view.equip_Back, view.equip_Leg, view.equip_Tail];
    const signs = [view.clip_Slot0, view.clip_Slot1, view.clip_Slot2, view.clip_Slot3];
    const hints = [view.img_Tip0, view.img_Tip1, view.img_Tip2, view.img_Tip3];
    for (const [i, { worn, better }] of this.slots.entries()) {
      const [cell, sign, hint] = [cells[i], signs[i], hints[i]];
      const row = worn?.getEquipConfig();
      if (!cell || !sign || !hint) continue;
      sign.visible = !row;
      hint.visible = better !== undefined;
      cell.clip_qua.visible = row !== undefined;
      cell.clip_qua.index = row?.quality ?? 0;
      cell.img_equip.skin = row ? iconOf.equip(row.icon) : '';
      cell.font_equipLv.visible = (worn?.addLv ?? 0) > 0;
      cell.font_equipLv.value = `+${worn?.addLv}`;
    }
  }

  private onEquipChange([heroId, before]: readonly [bigint, AttAllInfo]): void {
    // The card and the slots are renewed whichever dragon the event names, since the hints depend
    // on the shared bag too. Only the floating texts are limited to the dragon on view.
    this.equipDetail?.dispose();
    this.UpdateHeroEquips();
    const { heroVo } = this;
    if (heroId !== heroVo?.heroId || !heroVo.attInfo) return;
    // The text is the key, so a text that is still waiting is not added twice and keeps its place.
    for (const [text, color] of attributeChanges(before, heroVo.attInfo)) this.tips.set(text, color);
  }

  /** The bag may have changed since the hints were drawn. */
  private onQuickUpEquip(): void {
    NewGuideManager.ins.nextNewGuide();
    const { heroVo, slots } = this;
    // The hints as drawn decide whether there is anything to do; the pieces to request come from
    // the new comparison below, with one request for each slot that can improve.
    if (!heroVo || !slots.some(({ better }) => better)) return;
    for (const { better } of slotsOf(heroVo.equipList, GameDataManager.ins.bagEquipDic.values))
      if (better) ClientSender.reqEquipLoading(heroVo.heroId, better.equipId);
  }

  private onEquipReplace(slot: number): void {
    const petId = this.heroVo?.heroId;
    const equipvo = this.slots[slot]?.worn;
    const position = EquipPosition.HEAD + slot;
    if (!equipvo) {
      this.openByName('EquipChangeMediator', { petId, position });
      return;
    }
    // The usage records count only the first card.
    if (!this.equipDetail) CollectionDataManager.ins.setCurrentPage(pages.MEDIATOR_EQUIP_ATTRIBUTE);
    this.equipDetail = this.openByName('EquipDetailMediator', { equipvo, petId });
  }

  /** Opens a screen of another feature and closes it with this view. */
  private openByName(name: string, datas: unknown): Disposable | undefined {
    const screen = ModuleManager.ins.showScreen(name, datas);
    if (screen) this.subMediators.push(screen);
    return screen;
  }

  // Other buttons

  private onLock(): void {
    // Only sends the request. The icon changes later, when `updateLock` runs for the
    // `HeroLockHandler` answer or a refresh.
    if (this.heroVo) ClientSender.reqPetLock(this.heroVo.heroId);
  }

  private updateLock(): void {
    this.view.clip_LockHero.index = this.heroVo?.isLock ? 1 : 0;
  }

  private onBtnFeed(): void {
    const { btnFeed } = this.view;
    if (!this.heroVo || !ModuleManager.ins.getModuleOpenById(btnFeed.data, btnFeed)) return;
    // Played here and not by the tap, because an event or a jump can also lead here. Coming after
    // the check, it stays silent while feeding is not open.
    SoundsManager.ins.playEffect('common_click_2');
    // The feeding view gets a callback and not the figure itself, so the figure stays under the
    // control of this view.
    this.openChild(new HeroFeedMediator(this.heroVo, () => this.figure.playBite()));
  }

  private onBtnLineup(): void {
    this.heroMediator.showLineupMediator();
    this.guideStepDone();
  }
}
