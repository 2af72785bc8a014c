/*
 * Slides a basket with the bag's food in beside the dragon, turns taps into feed requests and
 * slides it out again. Both ways of feeding end in `feed`, which sends the request, books the
 * pieces in `sent` and lets the food fly. `FOOD_UPDATE` renews the list and its counts, and
 * `PET_EXP_CHANGED` then settles the booked pieces against that list, so the bag has to change
 * before the experience does.
 */
import { BagItemType, EventManager, SoundsManager } from '../../core';
import { Image } from '../../engine';
import { ClientSender, Protocol } from '../../net';
import { CollectionDataManager, GameDataManager, type HeroVo, moduleEvents, type PropVo } from '../../state';
import { ConfigManager } from '../../tables';
import { BagItem, iconOf, Screen, TipsManager } from '../../ui';
import { BASKET, HeroFeedViewUI } from './HeroFeedViewUI';
import { quickFeed } from './quickFeed';
import { SentFood } from './SentFood';

const ENTER_MS = 500;
const LEAVE_MS = 300;
/** Delay before taps beside the basket close it, so that a double tap on the feeding button does not. */
const CLOSE_DELAY = 500;

/** Sent to the usage records in place of a food's id. */
const QUICK_FEED = 1000001;

/** Where food that flies from the basket reaches the dragon. */
const MOUTH = { x: 330, y: 260 } as const;
const FLIGHT = 260;

const qualityOf = (food: PropVo): number => food.getPropConfig()?.quality ?? 0;
const expOf = (food: PropVo): number => food.getPropConfig()?.number1 ?? 0;

/** Feeds the dragon: a tap on a food gives one of it, the button as many as the next level needs. */
export class HeroFeedMediator extends Screen<HeroFeedViewUI> {
  private foods: PropVo[] = [];
  /**
   * By item id, one cell for each food in `foods`.
   */
  private readonly cells = new Map<bigint, BagItem>();
  private readonly sent = new SentFood();
  /** The basket has arrived and is not on its way out. */
  private popEnd = false;

  constructor(
    private readonly heroVo: HeroVo,
    private readonly bite: () => unknown = () => {},
  ) {
    super();
  }

  protected initView(): void {
    const view = this.show(new HeroFeedViewUI());
    this.tap(view.img_Mask, this.leave);
    this.tap(view.btn_QuickFeed, this.onQuickFeed);
    this.listen(EventManager.FOOD_UPDATE, this.UpdatePanel);
    this.listen(EventManager.PET_EXP_CHANGED, () => this.sent.confirm(this.foods));
    // The refused food is still in the bag, so dropping the bookings lets it be fed again.
    this.answer(Protocol.RESP_OPREATE_FAIL, () => this.sent.clear());
    this.UpdatePanel();
    // Only now can a tap beside the basket close it: 500 ms of sliding in plus 500 ms of delay, so
    // about a second after opening.
    const arrived = () => {
      this.after(CLOSE_DELAY, () => {
        this.popEnd = true;
      });
      this.guideStepDone();
    };
    this.move(view.img_Bg, { x: BASKET.in }, ENTER_MS, { ease: 'backInOut', done: arrived });
  }

  private leave(): void {
    // Resetting the flag also makes further taps during the way out do nothing, so that `dispose`
    // is called once.
    if (!this.popEnd) return;
    this.popEnd = false;
    this.view.mouseEnabled = false;
    this.move(this.view.img_Bg, { x: BASKET.out }, LEAVE_MS, { ease: 'backInOut', done: () => this.dispose() });
  }

  /** Best food first. Cells are reused while the kinds of food stay the same, so that quick taps always hit. */
  private UpdatePanel(): void {
    const foods = GameDataManager.ins.bagGoodsDic.values.filter(({ isFood }) => isFood);
    this.foods = foods.sort((a, b) => qualityOf(b) - qualityOf(a));
    // Equal size and known ids mean the same set of foods. A stack that ran out or a new food
    // changes the set, and then all cells are built anew.
    const isSame = this.foods.length === this.cells.size && this.foods.every(({ propId }) => this.cells.has(propId));
    if (isSame) for (const { propId, num } of this.foods) this.cells.get(propId)?.UpdateCount(num);
    else this.createCells();
  }

  private createCells(): void {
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
    // The bag's count lags behind quick taps, so the pieces on their way are subtracted before one
    // more is sent.
    if (this.checkCanGrow() && this.sent.leftOf(food) > 0) this.feed([{ propId: food.propId, num: 1 }], food.configId);
  }

  private onQuickFeed(): void {
    if (!this.checkCanGrow()) return;
    const { lv, exp } = this.hero;
    const foods = this.foods.map((food) => ({ propId: food.propId, num: this.sent.leftOf(food), exp: expOf(food) }));
    // Experience on its way counts as if it had arrived. With 500 for the level, 100 gained and
    // two pieces of 150 sent, 100 is missing. At 0 or less the meal is empty and no request goes
    // out.
    const meal = quickFeed(foods, (ConfigManager.ins.getHeroLvConfig(lv)?.exp ?? 0) - exp - this.sent.exp);
    this.guideStepDone();
    if (meal.length > 0) this.feed(meal, QUICK_FEED);
  }

  /** The latest record of the dragon. */
  private get hero(): HeroVo {
    return GameDataManager.ins.getHeroVoByHeroId(this.heroVo.heroId) ?? this.heroVo;
  }

  private checkCanGrow(): boolean {
    SoundsManager.ins.playEffect('dragon_feeding');
    // A level without a row, or with 0 experience to gain, is the last one.
    const canGrow = !!ConfigManager.ins.getHeroLvConfig(this.hero.lv)?.exp;
    if (!canGrow) TipsManager.ins.showCenterFloatMsg('宠物已满级');
    return canGrow;
  }

  private feed(meal: readonly { propId: bigint; num: number }[], recordedFood: number): void {
    const { heroId, qualityStr, configId } = this.hero;
    ClientSender.reqPetFeed(heroId, meal);
    this.bite();
    for (const food of this.foods) {
      const pieces = meal.find(({ propId }) => propId === food.propId)?.num;
      if (!pieces) continue;
      // Booked with the bag's count from before the server's answer, because `confirm` later
      // compares that count with the new one.
      this.sent.add({ propId: food.propId, num: food.num, exp: expOf(food) }, pieces);
      this.throwFood(food);
    }
    CollectionDataManager.ins.moduleEventSend(moduleEvents.ID_FEED, `${recordedFood}_${qualityStr}_${configId}`);
  }

  private throwFood({ propId, configId }: PropVo): void {
    const cell = this.cells.get(propId);
    const icon = ConfigManager.ins.getPropConfig(configId)?.icon;
    // Only the flight is skipped here; the food is already sent and booked.
    if (!cell || !icon) return;
    const piece = this.view.addChild(new Image());
    const from = cell.toStage(cell.width / 2, cell.height / 2);
    Object.assign(piece, { skin: iconOf.prop(icon), anchorX: 0.5, anchorY: 0.5, ...from });
    this.move(piece, { ...MOUTH, scaleX: 0.5, scaleY: 0.5, rotation: -200 }, FLIGHT, { done: () => piece.destroy() });
  }
}
