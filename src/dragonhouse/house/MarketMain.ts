/*
 * Pairs a dragon from the market list with one of the player's own. `MarketList` opens first and
 * its callback sets `rightHero`; only then is the player's list filled, because both the greying
 * and the checks compare a dragon with the partner. Choosing one brings up the preview button,
 * which needs both. Removing the left dragon keeps the partner, while removing the right one
 * clears both and reopens the market.
 */
import { now, type Sprite } from '../../engine';
import type { PetRegisterInfo } from '../../net';
import { type HeroVo, pages } from '../../state';
import { COME_FROM } from '../COME_FROM';
import { MarketList } from '../offers/MarketList';
import { unbornPreviewMediator } from '../preview/unbornPreviewMediator';
import { MarketMainUI } from './MarketMainUI';
import { type Check, PairPage } from './PairPage';

/** The breeding market: the player chooses another player's dragon first, then one of their own. */
export class MarketMain extends PairPage<MarketMainUI> {
  protected override readonly page = pages.MEDIATOR_DRAGON_MARKET;
  private rightHero: PetRegisterInfo | undefined;

  protected readonly checks: readonly Check[] = [
    [({ gender }) => gender === this.rightHero?.toGender, '性别不符合'],
    this.young,
    this.spent,
    this.busy,
    [() => this.leftHero !== undefined, '当前已选中一个目标'],
    this.hatching,
    [({ configId }) => configId !== this.rightHero?.configId, '请选择同类的龙'],
  ];

  constructor(host: Sprite) {
    // `BigInt` throws on a number with a fraction, hence the truncation.
    super(host, BigInt(Math.trunc(now())));
  }

  protected initView(): void {
    const view = this.show(new MarketMainUI());
    this.tapWithSound(view.btn_closeLeft, 'cancel_click', this.CloseLeft);
    this.tapWithSound(view.btn_closeRight, 'cancel_click', this.CloseRight);
    this.tap(view.btn_preview, this.onPreView);
    this.openMarketList();
  }

  /**
   * Repeats the first and last entries of `checks`, so that a dragon they refuse is also drawn
   * grey; the two places must change together. Without a partner no `configId` matches, and the
   * whole list is grey.
   */
  protected isUnfit({ gender, configId }: HeroVo): boolean {
    return gender === this.rightHero?.toGender || configId !== this.rightHero?.configId;
  }

  protected choose(hero: HeroVo): void {
    const { view } = this;
    this.leftHero = hero;
    this.setPlace('left', true);
    view.left_dragon.showByHeroVo(hero, true);
    view.img_ChoseLeftTip.visible = false;
    this.showWithSpin(view.btn_preview);
  }

  private openMarketList(): void {
    this.popUp(new MarketList(this.whileOpen(this.updateRightHero)));
  }

  private updateRightHero(partner: PetRegisterInfo): void {
    const { view } = this;
    this.rightHero = partner;
    this.setPlace('right', true);
    view.right_dragon.showByPetRegisterInfoVo(partner, false);
    view.img_ChoseLeftTip.visible = true;
    this.showDragons();
  }

  private onPreView(): void {
    const { leftHero, rightHero } = this;
    if (leftHero && rightHero)
      this.popUp(new unbornPreviewMediator(COME_FROM.MANUAL_SEARCH, leftHero, rightHero.petId));
  }

  private CloseLeft(): void {
    this.leftHero = undefined;
    this.setPlace('left', false);
    this.view.btn_preview.visible = false;
    this.view.pan_dragons.refresh();
  }

  private CloseRight(): void {
    // Cleared before `CloseLeft` runs, because the refresh there redraws the list through
    // `isUnfit`, which reads this field.
    this.rightHero = undefined;
    this.setPlace('right', false);
    this.CloseLeft();
    this.openMarketList();
  }
}
