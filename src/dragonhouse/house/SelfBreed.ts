/*
 * Keeps a pair of the player's dragons in a left and a right place and opens the preview for it.
 * Choosing sets leftHero or rightHero and taking down clears it; the checks, the list's unfit
 * test, the egg filter and the preview read these two fields when they run. The preview button
 * appears once both are set and goes away when either is taken down.
 */
import { now, type Sprite } from '../../engine';
import { type HeroVo, pages } from '../../state';
import { COME_FROM } from '../COME_FROM';
import { unbornPreviewMediator } from '../preview/unbornPreviewMediator';
import { type Check, PairPage } from './PairPage';
import { SelfBreedUI } from './SelfBreedUI';

const MALE = 1;

/**
 * An empty place rules nothing out: with `other` undefined the result is false, so the first
 * dragon can be of any kind.
 */
const isOtherKind = (hero: HeroVo, other: HeroVo | undefined): boolean =>
  other !== undefined && hero.configId !== other.configId;
const isSameGender = (hero: HeroVo, other: HeroVo | undefined): boolean => hero.gender === other?.gender;

/** Breeding two of the player's own dragons, of one kind and of different gender. */
export class SelfBreed extends PairPage<SelfBreedUI> {
  protected override readonly page = pages.MEDIATOR_DRAGON_BREED;
  private rightHero: HeroVo | undefined;

  protected readonly checks: readonly Check[] = [
    this.young,
    this.spent,
    this.busy,
    [(hero) => this.isChosen(hero), '已选中'],
    this.hatching,
    [() => this.isComplete, '已有两条龙'],
    [(hero) => isOtherKind(hero, this.leftHero ?? this.rightHero), '请选择同一类型的龙'],
    [(hero) => isSameGender(hero, this.leftHero ?? this.rightHero), '请选择不同性别的龙'],
  ];

  constructor(host: Sprite) {
    // BigInt throws a RangeError for a number with a fraction, so the time is truncated first.
    super(host, BigInt(Math.trunc(now())));
  }

  protected initView(): void {
    const view = this.show(new SelfBreedUI());
    this.tapWithSound(view.btn_closeLeft, 'cancel_click', () => this.takeDown('left'));
    this.tapWithSound(view.btn_closeRight, 'cancel_click', () => this.takeDown('right'));
    this.tap(view.btn_preview, this.onPreview);
    this.showNewEggs(({ petId }) => petId === this.leftHero?.heroId || petId === this.rightHero?.heroId);
    this.showDragons();
  }

  protected override isChosen(hero: HeroVo): boolean {
    return hero === this.leftHero || hero === this.rightHero;
  }

  protected isUnfit(hero: HeroVo): boolean {
    return [this.leftHero, this.rightHero].some((other) => isOtherKind(hero, other) || isSameGender(hero, other));
  }

  protected choose(hero: HeroVo): void {
    // Left is filled first. If the left dragon is taken down while the right one stays, the next
    // choice goes left again, so a side says nothing about gender.
    const side = this.leftHero ? 'right' : 'left';
    this[`${side}Hero`] = hero;
    this.view[`${side}_dragon`].showByHeroVo(hero, side === 'left');
    this.setPlace(side, true);
    this.view.img_noDragonTip.visible = false;
    if (this.isComplete) this.showWithSpin(this.view.btn_preview);
  }

  private get isComplete(): boolean {
    return this.leftHero !== undefined && this.rightHero !== undefined;
  }

  private takeDown(side: 'left' | 'right'): void {
    const { view } = this;
    this[`${side}Hero`] = undefined;
    this.setPlace(side, false);
    view.img_noDragonTip.visible = !this.leftHero && !this.rightHero;
    view.btn_preview.visible = false;
    view.pan_dragons.refresh();
  }

  /** The preview shows ranges relative to the father's attributes. */
  private onPreview(): void {
    // Roles go by gender, not by side: with gender 2 on the left and 1 on the right, the right
    // dragon is passed as father and the left one's heroId as mother.
    const { leftHero, rightHero } = this;
    if (!leftHero || !rightHero) return;
    const [father, mother] = leftHero.gender === MALE ? [leftHero, rightHero] : [rightHero, leftHero];
    this.popUp(new unbornPreviewMediator(COME_FROM.SELF_BREED, father, mother.heroId));
  }
}
