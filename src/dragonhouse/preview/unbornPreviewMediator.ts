/*
 * Runs the offspring preview: it draws the ranges and skills, collects the locks, and sends the
 * request that fits the entry point. After initView has bound the buttons and events, a tap on a
 * lock changes the Locks object and showLocks redraws from it, while the main button goes through
 * onGo to publish, apply, breed or consent. The flag isGo marks a pending request. Success and
 * cancel events, updateHavedView and the withdrawal of an application change it, and lock taps are
 * ignored while it is set.
 */
import { EventManager, fire, GameConfig } from '../../core';
import { ClientSender } from '../../net';
import { CollectionDataManager, GameDataManager, type HeroVo, moduleEvents, ownedCount } from '../../state';
import { ClientComData, ConfigManager } from '../../tables';
import { CommonUtil, ConfirmationDialog, InfoTips, iconOf, Screen, TipsManager } from '../../ui';
import { buttonSkins, inks } from '../../ui/parts';
import { UIRole } from '../../ui/roles';
import { COMMON_QUALITY } from '../breedingStatus';
import { COME_FROM } from '../COME_FROM';
import { ResPetApplyMatingHandler } from '../handlers';
import { Locks } from './Locks';
import { ATTRIBUTES, rangeOf } from './ranges';
import { type SkillCell, STARS, unbornPreviewUI } from './unbornPreviewUI';

const { MARKET_HOOK, MANUAL_SEARCH, SELF_BREED, MY_APPLY, OTHER_APPLY } = COME_FROM;
const RULE = 15;
const MALE = 1;
const [OPEN, SHUT] = ['mating/icon_sd_1.png', 'mating/icon_yisuo.png'];
const [ENOUGH, TOO_FEW] = ['#fef488', '#ff1400'];
/**
 * Height of the skill row when there is no partner: halfway between the usual rows at 856 and 928.
 */
const ALONE_Y = 892;

/** Labels of the main button by entry point: for a new request, and while one is pending. */
const buttonLabels: Record<COME_FROM, readonly [go: string, back: string]> = {
  [MARKET_HOOK]: ['发布', '取消发布'],
  [MANUAL_SEARCH]: ['申请', '取消申请'],
  [MY_APPLY]: ['申请', '取消申请'],
  [SELF_BREED]: ['开始培育', '开始培育'],
  [OTHER_APPLY]: ['开始培育', '开始培育'],
};

/**
 * Names of view parts, indexed by the row number in ATTRIBUTES, so the three lists have to keep
 * that order. The spelling has to match the layout, lab_AtjLimit included.
 */
const floors = ['lab_HpFloor', 'lab_AtkFloor', 'lab_DefFloor', 'lab_SpdFloor'] as const;
const limits = ['lab_HpLimit', 'lab_AtjLimit', 'lab_DefLimit', 'lab_SpdLimit'] as const;
const letters = ['clip_Hp', 'clip_Atk', 'clip_Def', 'clip_Speed'] as const;
/**
 * Literal numbers let the compiler resolve names such as btn_Lock0 to members of the view.
 */
const ROWS = [0, 1, 2, 3] as const;

/**
 * Draws one place in a row of skills. A missing or unknown skill hides the icon and the stars, and
 * leaves the empty place visible.
 */
function drawSkill(cell: SkillCell, skillId: number | undefined): void {
  const row = ConfigManager.ins.getHeroSkillConfig(skillId);
  const rank = row?.rankLv ?? 0;
  cell.icon.visible = row !== undefined;
  if (row) cell.icon.skin = iconOf.skill(row.icon);
  for (const [i, name] of STARS.entries()) {
    cell[name].visible = i < rank;
    // Centres the visible stars in the cell, which is 64 wide: rank 2 puts them at 16 and 32, rank
    // 3 at 8, 24 and 40.
    cell[name].x = 32 + (i - rank / 2) * 16;
  }
}

/** Shows what a pair's offspring can inherit, lets the player lock parts of it, and starts the breeding. */
export class unbornPreviewMediator extends Screen<unbornPreviewUI> {
  /**
   * Looked up only when the player breeds two own dragons. Otherwise it is undefined, and the
   * right row of skills stays hidden.
   */
  private readonly partner: HeroVo | undefined;
  private readonly locks: Locks;
  /** A request is pending: it can be withdrawn, and its locks cannot be changed. */
  private isGo = false;
  private isAutoBreed = false;

  constructor(
    private readonly comeFrom: COME_FROM,
    /** The player's dragon. All ranges are relative to it. */
    private readonly heroVo: HeroVo,
    private readonly toHeroId?: bigint,
    private readonly toHeroQuaId?: number,
  ) {
    super();
    this.partner = comeFrom === SELF_BREED ? GameDataManager.ins.getHeroVoByHeroId(toHeroId) : undefined;
    // The id is one above the VIP level. A missing id counts as 1 and gives level 0, at which no
    // attribute can be locked.
    const { vipId = 1n } = GameDataManager.ins.selfPlayerData;
    this.locks = new Locks(heroVo, Number(vipId) - 1, comeFrom === SELF_BREED);
  }

  protected initView(): void {
    const view = this.show(new unbornPreviewUI());
    this.tapWithSound(view.btn_Close, 'close_click', this.onClose);
    this.explainWith(view.btn_Rule, RULE);
    this.tap(view.btn_Go, this.onGo);
    this.tap(view.btn_AutoBreed, this.onChangeAuto);
    for (const i of ROWS) this.tapWithSound(view[`btn_Lock${i}`], 'lock_click', () => this.onLockAtt(i));
    this.tapWithSound(view.btn_left, 'lock_click', () => this.onLockSkill(this.heroVo));
    this.tapWithSound(view.btn_right, 'lock_click', () => this.onLockSkill(this.partner));
    // Publishing and applying share one handler, since success means a pending request in both
    // cases.
    this.listen(EventManager.PET_REGISTER_SUCCESS, (petId) => this.onAnswer(petId, true));
    this.listen(EventManager.PET_APPLY_MATING_SUCCESS, (petId) => this.onAnswer(petId, true));
    this.listen(EventManager.PET_REGISTER_CANCEL_SUCCESS, (petId) => this.onAnswer(petId, false));
    this.answer(ResPetApplyMatingHandler, this.onApplyAnswer);
    this.updateView();
    this.showLocks();
    this.updateByComefrom();
  }

  /** Shows the locks of a pending request, and their price. */
  updateHavedView(lockNum: number, lockAttList: readonly number[], isLockedSkill: boolean): void {
    const { view } = this;
    // The request lists attribute codes, while Locks works with row numbers. Only the icons are
    // set here and the Locks object is untouched, so a later showLocks draws its own state again.
    for (const i of ROWS) view[`btn_Lock${i}`].skin = lockAttList.includes(ATTRIBUTES[i].code) ? SHUT : OPEN;
    view.btn_left.skin = isLockedSkill ? SHUT : OPEN;
    view.lab_count.text = lockNum;
    this.setGo(true);
  }

  /**
   * Draws what stays the same while the screen is open. Locks, price and button have their own
   * methods, because they change.
   */
  private updateView(): void {
    const { view, heroVo, partner } = this;
    const { attInfo, configId, image, qualityId, skillList } = heroVo;
    const kind = heroVo.getHeroTypeConfig();
    heroVo.calQualityData();
    view.lab_Name.text = kind?.name;
    view.lab_Name.color = GameConfig.QUALITY_COLORS[heroVo.getShowQualityInd()] ?? inks.light;
    view.clip_heroQua.index = CommonUtil.quaIdToNum(qualityId) ?? 0;
    // Source types count from 1 and frames from 0. A missing source gives -1.
    view.clip_Origin.index = (attInfo?.sourceType ?? 0) - 1;
    for (const i of ROWS) {
      const { now, fall, rise } = rangeOf(kind, heroVo, ATTRIBUTES[i]);
      view[letters[i]].value = CommonUtil.quaTovalue(heroVo[ATTRIBUTES[i].grade]);
      // A range of now 1014, fall 276 and rise 306 reads -276, 1014 and +306.
      view[floors[i]].text = `-${fall}`;
      view[limits[i]].text = `+${rise}`;
      view[`lab_Now${i}`].text = now;
    }
    this.fillSkills(view.left_skill, skillList);
    this.fillSkills(view.right_skill, partner?.skillList ?? []);
    view.spr_rightSkill.visible = partner !== undefined;
    if (!partner) view.spr_leftSkill.y = ALONE_Y;
    const size = CommonUtil.getHeroScale(252, 237) * 0.72;
    new UIRole(configId, false, image).addParent(view.spr_dragon, 0, 0, -size, size);
  }

  private fillSkills(list: unbornPreviewUI['left_skill'], skills: HeroVo['skillList']): void {
    // Pads the row to six places: two skills leave four empty cells, and a seventh skill would not
    // be shown.
    const places = Array.from({ length: 6 }, (_, i) => skills[i]?.skillId);
    this.fill(list, places, drawSkill, (skillId) => {
      const row = ConfigManager.ins.getHeroSkillConfig(skillId);
      // Empty places can be tapped as well, but have no table row and open no tip.
      if (row) InfoTips.ins.showBySkill(row);
    });
  }

  /** Updates the button and the stamp. */
  private updateByComefrom(): void {
    const { view, comeFrom, isGo } = this;
    // On the OTHER_APPLY entry the button keeps its normal label and gold skin even when isGo is
    // set, because consent has no way back here.
    const isBack = isGo && comeFrom !== OTHER_APPLY;
    const isMarket = comeFrom === MARKET_HOOK;
    view.btn_Go.label = buttonLabels[comeFrom][isBack ? 1 : 0];
    view.btn_Go.skin = isBack ? buttonSkins.coral : buttonSkins.gold;
    view.img_Tips.skin = isMarket ? 'mating/img_txt_yfb.png' : 'mating/img_txt_ysq.png';
    view.img_Tips.visible = isGo;
    view.spr_autoBreed.visible = isMarket;
  }

  private showLocks(): void {
    const { view, locks } = this;
    for (const i of ROWS) {
      const isLocked = locks.has(i);
      view[`btn_Lock${i}`].skin = isLocked ? SHUT : OPEN;
      // A locked attribute cannot fall, so its loss figure and the red background behind it
      // disappear together.
      view[floors[i]].visible = !isLocked;
      view[`img_Bg${i}`].visible = !isLocked;
    }
    const showSkillLock = (lock: typeof view.btn_left, parent: HeroVo | undefined) => {
      const isLocked = locks.skillPetId !== 0n && locks.skillPetId === parent?.heroId;
      lock.skin = isLocked ? SHUT : OPEN;
      // The parent whose skills are locked keeps an enabled button, so the lock can be released.
      // The other button is disabled until then, and with no skill lock both are enabled.
      lock.disabled = locks.skillPetId !== 0n && !isLocked;
    };
    showSkillLock(view.btn_left, this.heroVo);
    showSkillLock(view.btn_right, this.partner);
    this.updateExpend();
  }

  private updateExpend(): void {
    const { lab_count } = this.view;
    const { price } = this.locks;
    const potions = ownedCount(ClientComData.lockingProps);
    lab_count.text = `${potions}/${price}`;
    // A price equal to the stock still counts as enough: with 60 potions, 60 is fine and 61 turns
    // red.
    lab_count.color = price > potions ? TOO_FEW : ENOUGH;
  }

  private onLockAtt(row: number): void {
    if (!this.isGo) this.onLockToggled(this.locks.toggleAttribute(row));
  }

  private onLockSkill(parent: HeroVo | undefined): void {
    // The right button passes undefined when there is no partner, and the tap is then ignored.
    if (!this.isGo && parent) this.onLockToggled(this.locks.toggleSkills(parent));
  }

  private onLockToggled(refusal: string | undefined): void {
    if (refusal) TipsManager.ins.showCenterFloatMsg(refusal);
    else this.showLocks();
  }

  private onChangeAuto(): void {
    this.isAutoBreed = !this.isAutoBreed;
    this.view.img_check.visible = this.isAutoBreed;
  }

  private onGo(): void {
    const { comeFrom, toHeroId } = this;
    // Publishing comes first because it alone needs no second dragon. The branches after the check
    // for a missing id can rely on having one.
    if (comeFrom === MARKET_HOOK) this.onPublish();
    else if (toHeroId === undefined) CommonUtil.consoleLog('申请繁衍错误，来源:', comeFrom);
    else if (comeFrom === SELF_BREED) this.breed(toHeroId);
    else if (comeFrom === OTHER_APPLY) this.consent(toHeroId);
    else this.onApply(toHeroId);
  }

  private onPublish(): void {
    const { heroVo, isAutoBreed } = this;
    if (this.isGo) {
      // The flag stays set until the cancel event arrives, unlike in onApply.
      ClientSender.reqPetRegisterCancel(heroVo.heroId);
      return;
    }
    this.report(moduleEvents.ID_PUBLISH_APPLY, this.playerAndDragon);
    // The tick and the locks are read when this runs, which can be after the dialog, so the
    // request carries the state at that moment.
    const publish = this.whileOpen(() => {
      const { skillPetId, codes } = this.locks;
      ClientSender.reqPetRegister(heroVo.heroId, this.isAutoBreed, skillPetId, codes);
    });
    // The warning is limited to automatic breeding with a dragon above COMMON_QUALITY. Other cases
    // are sent at once.
    if (isAutoBreed && heroVo.getShowQualityInd() > COMMON_QUALITY)
      ConfirmationDialog.ins.show('自动培育可能会匹配到等级低于S的龙,请谨慎使用', publish);
    else publish();
  }

  private onApply(toHeroId: bigint): void {
    const { heroId } = this.heroVo;
    if (this.isGo) {
      ClientSender.reqPetApplyMatingCancel(heroId, toHeroId);
      // Cleared without waiting for an answer. onApplyAnswer depends on this, as it redraws the
      // locks only when the flag is already off.
      this.setGo(false);
      return;
    }
    // The success event sets the pending state later, not this method.
    ClientSender.reqPetApplyMating(heroId, toHeroId, this.locks.skillPetId, this.locks.codes);
    if (this.comeFrom === MY_APPLY) this.report(moduleEvents.ID_LOBBY_APPLY, this.playerAndDragon);
  }

  private breed(toHeroId: bigint): void {
    const { heroId, qualityStr } = this.heroVo;
    const { level = 0n } = GameDataManager.ins.selfPlayerData;
    this.report(moduleEvents.ID_SINGLE_BREED, [level, qualityStr, '']);
    ClientSender.reqPetMating(heroId, toHeroId, this.locks.skillPetId, this.locks.codes);
  }

  private consent(toHeroId: bigint): void {
    const { heroId, gender } = this.heroVo;
    ClientSender.ReqPetMatingConsent(heroId, toHeroId);
    const quality = ConfigManager.ins.getHeroQualityConfig(this.toHeroQuaId)?.name ?? '';
    // Gender is reported as 0 for male and 1 otherwise. The quality is the other dragon's name for
    // it, or empty if it has no table row.
    this.report(moduleEvents.ID_PUBLISHER_AGREES_APPLY, [gender === MALE ? 0 : 1, quality]);
  }

  private onAnswer(petId: bigint, isGo: boolean): void {
    // Answers about another dragon must not change this screen.
    if (petId === this.heroVo.heroId) this.setGo(isGo);
  }

  /** A withdrawn application has returned its potions, and ended the locks that the warehouse has passed. */
  private onApplyAnswer(petId: bigint): void {
    if (!this.isGo && petId === this.heroVo.heroId) this.showLocks();
  }

  /**
   * Every later change of the flag goes through here, which keeps the button and the stamp in step
   * with it.
   */
  private setGo(isGo: boolean): void {
    this.isGo = isGo;
    this.updateByComefrom();
  }

  private onClose(): void {
    // Listeners hear of the closing only while a request is pending, and before the screen is
    // disposed.
    if (this.isGo) fire(EventManager.PREVIEW_CLOSE);
    this.dispose();
  }

  private get playerAndDragon(): readonly (string | number | bigint)[] {
    const { level = 0n } = GameDataManager.ins.selfPlayerData;
    return [level, this.heroVo.gender, this.heroVo.qualityStr];
  }

  private report(event: number, values: readonly (string | number | bigint)[]): void {
    // The order of the values matters, as the joined text carries no names: level 5, gender 1 and
    // quality S become 5_1_S.
    CollectionDataManager.ins.moduleEventSend(event, values.join('_'));
  }
}
