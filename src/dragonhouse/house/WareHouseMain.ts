/*
 * Lists the warehouse entries and shows the selected dragon, with its partner if there is one. A
 * tap sets `current`; an applying dragon then waits for the server to name its target, while a
 * registered one gets its partner from the list of applicants. Both ways meet in showPartner,
 * which stores `partner` and `locked` for the preview. Answers can arrive after the selection has
 * changed, so each handler compares the dragon's id and kind with `current` before it touches the
 * page.
 */
import { EventManager, TimerManager } from '../../core';
import type { Sprite } from '../../engine';
import {
  ClientSender,
  type PetOthersApplyInfo,
  Protocol,
  type ResPetMatingApplyList,
  type ResPetMatingApplyTarget,
} from '../../net';
import { CollectionDataManager, type HeroVo, pages } from '../../state';
import { COME_FROM } from '../COME_FROM';
import { ApplyList } from '../offers/ApplyList';
import { unbornPreviewMediator } from '../preview/unbornPreviewMediator';
import { HousePage } from './HousePage';
import { cancelButtonPositions, type WareHouseIcon, WareHouseMainUI } from './WareHouseMainUI';
import { drawEntry, type WarehouseEntry, warehouseEntries } from './warehouseEntries';

/** What was locked for a registration or an application, and its price. */
interface Locked {
  readonly lockNum: number;
  /**
   * Used here as a flag: 0n tells the preview that no skill is locked, any other id that one is.
   */
  readonly lockSkillPetId: bigint;
  readonly lockAttList: readonly number[];
}

/** The other player's dragon. */
interface Partner {
  readonly petId: bigint;
  readonly toQualityId: number;
}

/** The warehouse: registered dragons, dragons with an application, and eggs. */
export class WareHouseMain extends HousePage<WareHouseMainUI> {
  /** The selected dragon, and whether it applies to another one or is registered itself. */
  private current: { readonly kind: 'apply' | 'register'; readonly hero: HeroVo } | undefined;
  private partner: Partner | undefined;
  /**
   * Set together with `partner` but not cleared with it. `partner` alone decides whether a pair is
   * shown, and the next showPartner overwrites this value.
   */
  private locked: Locked | undefined;

  constructor(
    host: Sprite,
    /** Number of applications for a dragon. */
    private readonly countOf: (petId: bigint) => number,
  ) {
    super(host);
  }

  protected initView(): void {
    const view = this.show(new WareHouseMainUI());
    this.tap(view.btn_PreView, this.onPreView);
    this.tap(view.btn_OpenList, this.onOpenList);
    this.tapWithSound(view.btn_CloseRight, 'cancel_click', this.onCloseRight);
    this.tap(view.btn_CloseLeft, this.onCloseLeft);
    this.answer(Protocol.RES_PET_MATING_APPLY_TARGET, this.onWebSocketResMatingApplyTarget);
    this.answer(Protocol.RES_PET_MATING_APPLY_LIST, this.onWebSocketResPetMatingApplyList);
    this.showNewEggs(({ petId }) => this.isCurrent('register', petId));
    this.listen(EventManager.DRAGON_HOUSE_UPDATE, this.InitView);
    this.listen(EventManager.PET_REGISTER_CANCEL_SUCCESS, this.onRegisterCancelSuccess);
    this.InitView();
    this.showCurrent();
  }

  /**
   * Runs at the start and again on DRAGON_HOUSE_UPDATE. Entries are rebuilt against the current
   * server time, so dragons whose registration or application has run out drop off the list.
   * `draw` reads this.current whenever it is called, so a later redraw marks the newest selection;
   * eggs are not marked.
   */
  private InitView(): void {
    const entries = warehouseEntries(TimerManager.getServerMillisecond(), this.countOf);
    const draw = (cell: WareHouseIcon, entry: WarehouseEntry) =>
      drawEntry(cell, entry, entry.kind !== 'egg' && entry.hero === this.current?.hero);
    this.fill(this.view.pan_dragons, entries, draw, this.onIconClick);
    CollectionDataManager.ins.setCurrentPage(pages.MEDIATOR_DRAGON_WAREHOUSE);
  }

  /**
   * The old partner is dropped before anything is shown, or it would appear beside the newly
   * selected dragon. An egg leaves no selection and is opened, a registered dragon is shown at
   * once, and an applying one is shown when the server's answer arrives.
   */
  private onIconClick(entry: WarehouseEntry): void {
    this.partner = undefined;
    this.current = entry.kind === 'egg' ? undefined : entry;
    this.showCurrent();
    this.view.pan_dragons.refresh();
    if (entry.kind === 'egg') this.showEgg(entry.egg);
    else if (entry.kind === 'register') this.showOwn(entry.hero);
    else ClientSender.reqPetMatingApplyTarget(entry.hero.heroId);
  }

  private showOwn(hero: HeroVo): void {
    this.view.spr_left.visible = true;
    this.view.left_dragon.showByHeroVo(hero, true);
  }

  /** Shows the partner of the selected dragon and the available actions. */
  private showCurrent(): void {
    // Derives the buttons from `current` and `partner`, so callers set those fields first. A
    // registered dragon without a partner gets the list button and the large cancel button; with a
    // partner, the list button gives way to the preview and the cancel button moves to its small
    // position.
    const { view, current, partner } = this;
    const isAsked = current?.kind === 'register';
    view.spr_right.visible = partner !== undefined;
    view.btn_PreView.visible = partner !== undefined;
    view.btn_CloseRight.visible = isAsked;
    view.btn_OpenList.visible = isAsked && !partner;
    view.btn_CloseLeft.visible = isAsked;
    Object.assign(view.btn_CloseLeft, partner ? cancelButtonPositions.pair : cancelButtonPositions.alone);
    view.img_letters.visible = !partner;
  }

  /** Shows the player's dragon and the one that it applies to, unless another one was selected meanwhile. */
  private onWebSocketResMatingApplyTarget(answer: ResPetMatingApplyTarget): void {
    // An answer without info yields petId 0n and no registerInfo, and the next line then ignores
    // it.
    const { petId = 0n, registerInfo } = answer.info ?? {};
    if (!registerInfo || !this.current || !this.isCurrent('apply', petId)) return;
    this.showOwn(this.current.hero);
    this.showPartner(registerInfo, answer);
  }

  /**
   * False when nothing is selected, since the missing kind equals neither 'apply' nor 'register'.
   */
  private isCurrent(kind: 'apply' | 'register', petId: bigint): boolean {
    return this.current?.kind === kind && this.current.hero.heroId === petId;
  }

  private showPartner(partner: PetOthersApplyInfo, locked: Locked | undefined): void {
    this.partner = partner;
    this.locked = locked;
    this.showCurrent();
    this.view.right_dragon.showByPetRegisterInfoVo(partner, false);
    this.showWithSpin(this.view.btn_PreView);
  }

  private onOpenList(): void {
    if (this.current) ClientSender.reqPetMatingApplyList(this.current.hero.heroId);
  }

  private onWebSocketResPetMatingApplyList(answer: ResPetMatingApplyList): void {
    if (!this.current || !this.isCurrent('register', answer.petId)) return;
    // The lock values come from the answer that carried the list, not from the applicant, so they
    // are the same whichever applicant is chosen.
    const choose = this.whileOpen((applicant: PetOthersApplyInfo) => this.showPartner(applicant, answer));
    this.popUp(new ApplyList(this.current.hero, answer.applyList, choose));
  }

  /**
   * Drops the partner on this page without telling the server, then asks for the list again so
   * that another applicant can be chosen.
   */
  private onCloseRight(): void {
    this.partner = undefined;
    this.showCurrent();
    this.onOpenList();
  }

  /**
   * The selection stays until PET_REGISTER_CANCEL_SUCCESS arrives for this dragon, so an
   * unanswered request changes nothing on the page.
   */
  private onCloseLeft(): void {
    if (this.current) ClientSender.reqPetRegisterCancel(this.current.hero.heroId);
  }

  private onPreView(): void {
    const { current, partner, locked } = this;
    if (!current || !partner || !locked) return;
    const isAsked = current.kind === 'register';
    const comeFrom = isAsked ? COME_FROM.OTHER_APPLY : COME_FROM.MY_APPLY;
    const preview = new unbornPreviewMediator(comeFrom, current.hero, partner.petId, partner.toQualityId);
    this.popUp(preview).updateHavedView(locked.lockNum, locked.lockAttList, locked.lockSkillPetId !== 0n);
  }

  private onRegisterCancelSuccess(petId: bigint): void {
    if (!this.isCurrent('register', petId)) return;
    this.current = undefined;
    this.partner = undefined;
    this.view.spr_left.visible = false;
    this.showCurrent();
  }
}
