/*
 * Runs the tab where the player picks one of their own dragons and finds it a partner elsewhere.
 * `choose` sets `leftHero`; from there the player starts a quick match, a search that returns
 * `rightHero`, or a market registration. `showPair` derives the visible parts from `leftHero`,
 * `rightHero` and `isMatching`, so it has to run after a change to them. `isMatching` is cleared
 * when the cancel event for this dragon arrives, not when the cancel request is sent.
 */
import { EventManager, TimerManager } from '../../core';
import { type Sprite, timers } from '../../engine';
import { ClientSender, type PetRegisterInfo } from '../../net';
import { CollectionDataManager, GameDataManager, type HeroVo, moduleEvents } from '../../state';
import { ConfirmationDialog, type Disposable, NewGuideManager } from '../../ui';
import { COMMON_QUALITY } from '../breedingStatus';
import { COME_FROM } from '../COME_FROM';
import { ManualSearch } from '../offers/ManualSearch';
import { unbornPreviewMediator } from '../preview/unbornPreviewMediator';
import { DragonBreedUI } from './DragonBreedUI';
import { limitReached } from './limits';
import { type Check, PairPage, refuse } from './PairPage';

/** Index of the dragon that the guide asks the player to choose. */
const GUIDED = 1;
const MAX_POINTS = 3;

/** Breeding with another player's dragon: by quick match, by search, or by a registration on the market. */
export class DragonBreed extends PairPage<DragonBreedUI> {
  private rightHero: PetRegisterInfo | undefined;
  /** From the request for a quick match until the player has withdrawn the dragon. */
  private isMatching = false;

  /**
   * The order decides which message the player sees when several conditions apply. The matching
   * check is a function so that it reads `isMatching` at the time of the tap.
   */
  protected readonly checks: readonly Check[] = [
    this.young,
    this.spent,
    this.busy,
    [() => this.isMatching, '正在匹配中'],
    this.hatching,
  ];

  constructor(
    host: Sprite,
    private readonly houseMainMed: Disposable,
  ) {
    super(host, TimerManager.getServerMillisecond());
  }

  protected initView(): void {
    const view = this.show(new DragonBreedUI());
    this.tap(view.btn_quickMatch, this.onQuickMatch);
    this.tap(view.btn_Search, this.onSearch);
    this.tap(view.btn_marketHook, this.onMarketHook);
    this.tap(view.btn_preview, this.onPreview);
    this.tap(view.btn_CloseMatch, this.onCloseMatch);
    this.tap(view.btn_close, () => this.houseMainMed.dispose());
    this.tapWithSound(view.btn_closeLeft, 'cancel_click', this.DownDragon);
    this.tapWithSound(view.btn_closeRight, 'cancel_click', this.onCloseRight);
    this.showNewEggs(({ petId }) => petId === this.leftHero?.heroId);
    this.listen(EventManager.PET_REGISTER_CANCEL_SUCCESS, this.onRegisterCancelled);
    this.showDragons();
    this.showPair();
    NewGuideManager.ins.initGuide();
  }

  protected isUnfit(): boolean {
    return false;
  }

  protected choose(hero: HeroVo): void {
    const isGuided = this.view.pan_dragons.array.indexOf(hero) === GUIDED;
    this.leftHero = hero;
    // A partner found for the previous dragon is dropped, because the search was made with that
    // dragon's id.
    this.rightHero = undefined;
    this.view.left_dragon.showByHeroVo(hero, true);
    this.showPair();
    if (isGuided) this.guideStepDone();
  }

  /** Shows the chosen dragons and the actions that are available for them. */
  private showPair(): void {
    const { view, leftHero, rightHero, isMatching } = this;
    this.setPlace('left', leftHero !== undefined);
    this.setPlace('right', rightHero !== undefined);
    view.img_noDragonTip.visible = !leftHero;
    view.spr_breedSelect.visible = leftHero !== undefined && !rightHero && !isMatching;
    view.spr_hooking.visible = isMatching;
    view.btn_preview.visible = rightHero !== undefined;
  }

  /**
   * The first obstacle wins: a full limit, then no dragon, then a question for a quality above
   * `COMMON_QUALITY`. The question's callback keeps the dragon it was asked about.
   */
  private onQuickMatch(): void {
    const { leftHero } = this;
    const full = limitReached('registered', 'applied');
    if (full) refuse(full);
    else if (!leftHero) refuse('请先选择你的龙');
    else if (leftHero.getShowQualityInd() > COMMON_QUALITY)
      ConfirmationDialog.ins.show(
        '快速匹配可能会匹配到等级低于S的龙,请谨慎使用',
        this.whileOpen(() => this.match(leftHero)),
      );
    else this.match(leftHero);
  }

  private match(hero: HeroVo): void {
    ClientSender.reqPetSpeedMating(hero.heroId);
    // Set at once, without waiting for a reply, so that the three choices vanish and further taps
    // on the list are refused.
    this.isMatching = true;
    this.showPair();
    this.every(500, this.pointsRun);
    const { level = 0n } = GameDataManager.ins.selfPlayerData;
    hero.calQualityData();
    const about = `${level}_${hero.gender}_${hero.qualityStr}`;
    CollectionDataManager.ins.moduleEventSend(moduleEvents.ID_QUICK_MATCHING, about);
  }

  private pointsRun(): void {
    const { lab_Points } = this.view;
    // Cycles through one, two and three dots: length 3 gives 3 % 3 + 1 = 1, length 1 gives 2,
    // length 2 gives 3.
    lab_Points.text = '.'.repeat((lab_Points.text.length % MAX_POINTS) + 1);
  }

  private onRegisterCancelled(petId: bigint): void {
    // The event may concern another dragon; then this pair and its timer stay as they are.
    if (petId !== this.leftHero?.heroId) return;
    this.isMatching = false;
    // Has to name the same method that `match` passed to `every`, or the dots would go on
    // changing.
    timers.stop(this, this.pointsRun);
    this.showPair();
    this.view.pan_dragons.refresh();
  }

  private onCloseMatch(): void {
    if (this.leftHero) ClientSender.reqPetRegisterCancel(this.leftHero.heroId);
  }

  /**
   * Only the limit on applications counts here, whereas a quick match is also bound by the one on
   * registrations. Without a chosen dragon nothing happens.
   */
  private onSearch(): void {
    const { leftHero } = this;
    const full = limitReached('applied');
    if (full) refuse(full);
    else if (leftHero) this.popUp(new ManualSearch(leftHero.heroId, this.whileOpen(this.updateRightDragon)));
  }

  /** Called with the partner found by the search, or without one if the player closed the search. */
  private updateRightDragon(partner?: PetRegisterInfo): void {
    this.rightHero = partner;
    this.showPair();
    if (!partner) return;
    this.view.right_dragon.showByPetRegisterInfoVo(partner, false);
    this.showWithSpin(this.view.btn_preview);
  }

  private onCloseRight(): void {
    // Calling it without a partner empties the right place first, so the old card is gone even if
    // the player leaves the new search without a choice.
    this.updateRightDragon();
    this.onSearch();
  }

  private onPreview(): void {
    const { leftHero, rightHero } = this;
    if (leftHero && rightHero)
      this.popUp(new unbornPreviewMediator(COME_FROM.MANUAL_SEARCH, leftHero, rightHero.petId));
  }

  /**
   * No partner id is passed to the preview, since a registration is made before a partner is
   * known.
   */
  private onMarketHook(): void {
    const full = limitReached('registered');
    if (full) refuse(full);
    else if (this.leftHero) this.popUp(new unbornPreviewMediator(COME_FROM.MARKET_HOOK, this.leftHero));
  }

  /** During a quick match nothing else can be done here, so the dragon house closes. */
  private DownDragon(): void {
    // Returns before the fields are cleared and sends no cancel request, so closing the house this
    // way does not withdraw the dragon.
    if (this.isMatching) {
      this.houseMainMed.dispose();
      return;
    }
    this.leftHero = undefined;
    this.rightHero = undefined;
    this.showPair();
    this.view.pan_dragons.refresh();
  }
}
