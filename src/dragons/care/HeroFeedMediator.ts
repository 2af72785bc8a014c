import { BagItemType, EventManager, SoundsManager } from '../../core';
import { Image } from '../../engine';
import { ClientSender } from '../../net';
import { CollectionDataManager, GameDataManager, type HeroVo, moduleEvents, type PropVo } from '../../state';
import { ConfigManager } from '../../tables';
import { BagItem, iconOf, Screen, TipsManager } from '../../ui';
import { BASKET, HeroFeedViewUI } from './HeroFeedViewUI';
import { quickFeed } from './quickFeed';

const COMES = 500;
const GOES = 300;
/** Hurried taps on the way in don't put the basket away again. */
const SETTLES = 500;

/** In usage records, in the place of a food. */
const QUICK_FEED = 1000001;

/** Where the dragon snaps up what flies from the basket. */
const MOUTH = { x: 330, y: 260 } as const;
const FLIGHT = 260;

const qualityOf = (food: PropVo): number => food.getPropConfig()?.quality ?? 0;
const expOf = (food: PropVo): number => food.getPropConfig()?.number1 ?? 0;

/** The dragon eats: a tap on a food gives one of it, the button as many as lead to the next level. */
export class HeroFeedMediator extends Screen<HeroFeedViewUI> {
  private foods: PropVo[] = [];
  private readonly cells = new Map<bigint, BagItem>();
  /** It has come in, and has not begun to leave. */
  private popEnd = false;
  private isServed = false;

  constructor(private readonly heroVo: HeroVo) {
    super();
  }

  /** The dragon has grown; tells whether from food, for fights make it grow too. */
  swallow(): boolean {
    const { isServed } = this;
    this.isServed = false;
    return isServed;
  }

  protected initView(): void {
    const view = this.show(new HeroFeedViewUI());
    this.tap(view.img_Mask, this.leave);
    this.tap(view.btn_QuickFeed, this.onQuickFeed);
    this.listen(EventManager.FOOD_UPDATE, this.UpdatePanel);
    this.UpdatePanel();
    const arrived = () => {
      this.after(SETTLES, () => {
        this.popEnd = true;
      });
      this.guideStepDone();
    };
    this.move(view.img_Bg, { x: BASKET.in }, COMES, { ease: 'backInOut', done: arrived });
  }

  private leave(): void {
    if (!this.popEnd) return;
    this.popEnd = false;
    this.view.mouseEnabled = false;
    this.move(this.view.img_Bg, { x: BASKET.out }, GOES, { ease: 'backInOut', done: () => this.dispose() });
  }

  /** The best food first. Cells stay while the same foods are there, so that a quick finger never misses. */
  private UpdatePanel(): void {
    const foods = GameDataManager.ins.bagGoodsDic.values.filter(({ isFood }) => isFood);
    this.foods = foods.toSorted((a, b) => qualityOf(b) - qualityOf(a));
    const isSame = this.foods.length === this.cells.size && this.foods.every(({ propId }) => this.cells.has(propId));
    if (isSame) for (const { propId, num } of this.foods) this.cells.get(propId)?.UpdateCount(num);
    else this.layOut();
  }

  private layOut(): void {
    for (const cell of this.cells.values()) cell.dispose();
    this.cells.clear();
    for (const [i, food] of this.foods.entries()) {
      const cell = this.view.spr_Grid.addChild(new BagItem());
      cell.lineCount = 2;
      cell.InitItem(BagItemType.GOODS, food, i);
      cell.SetFoodTitleShow(true);
      cell.SetFoodTitleCount(expOf(food));
      cell.x += i % 2 ? 40 : 10;
      this.cells.set(food.propId, cell);
      this.tap(cell, this.onFeed, food);
    }
  }

  private onFeed(food: PropVo): void {
    if (!this.isHungry()) return;
    ClientSender.reqPetFeed(this.hero.heroId, [{ propId: food.propId, num: 1 }]);
    this.eat([food], food.configId);
  }

  private onQuickFeed(): void {
    if (!this.isHungry()) return;
    const { heroId, lv, exp } = this.hero;
    const foods = this.foods.map((food) => ({ propId: food.propId, num: food.num, exp: expOf(food) }));
    const meal = quickFeed(foods, (ConfigManager.ins.getHeroLvConfig(lv)?.exp ?? 0) - exp);
    this.guideStepDone();
    if (meal.length === 0 || !ClientSender.reqPetFeedOnce(heroId, meal)) return;
    const eaten = this.foods.filter(({ propId }) => meal.some((food) => food.propId === propId));
    this.eat(eaten, QUICK_FEED);
  }

  /** As the server last told. */
  private get hero(): HeroVo {
    return GameDataManager.ins.getHeroVoByHeroId(this.heroVo.heroId) ?? this.heroVo;
  }

  private isHungry(): boolean {
    SoundsManager.ins.playEffect('dragon_feeding');
    const canGrow = !!ConfigManager.ins.getHeroLvConfig(this.hero.lv)?.exp;
    if (!canGrow) TipsManager.ins.showCenterFloatMsg('宠物已满级');
    return canGrow;
  }

  private eat(foods: readonly PropVo[], what: number): void {
    const { qualityStr, configId } = this.hero;
    this.isServed = true;
    for (const food of foods) this.throwFood(food);
    CollectionDataManager.ins.moduleEventSend(moduleEvents.ID_FEED, `${what}_${qualityStr}_${configId}`);
  }

  private throwFood({ propId, configId }: PropVo): void {
    const cell = this.cells.get(propId);
    const icon = ConfigManager.ins.getPropConfig(configId)?.icon;
    if (!cell || !icon) return;
    const bite = this.view.addChild(new Image());
    const from = cell.toStage(cell.width / 2, cell.height / 2);
    Object.assign(bite, { skin: iconOf.prop(icon), anchorX: 0.5, anchorY: 0.5, ...from });
    this.move(bite, { ...MOUTH, scaleX: 0.5, scaleY: 0.5, rotation: -200 }, FLIGHT, { done: () => bite.destroy() });
  }
}
