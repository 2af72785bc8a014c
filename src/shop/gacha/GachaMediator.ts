/*
 * Runs the screen where the player picks one of two hunts and pays for one draw or ten. A tab
 * changes the hunt field, slides the scenery and refreshes panel and prices. A buy button goes
 * through buy, which sends the request and notes its hunt in the module variable drawn. The reply
 * reaches servGachaResponse later, so that method reads drawn and not the open tab. It opens an
 * effect over the screen, whose callback closes it and may repeat the same draw.
 */
import { EventManager, fire, TimerManager } from '../../core';
import { loader } from '../../engine';
import { ClientSender } from '../../net';
import { CollectionDataManager, ownedCount, pages } from '../../state';
import { ConfigManager } from '../../tables';
import { CommonUtil, canPay, iconOf, Screen } from '../../ui';
import { FrameAnimation, UIRole } from '../../ui/roles';
import { ServerResGachaHandler } from '../handlers';
import { GachaOneEffect } from './GachaOneEffect';
import { GachaTenEffect } from './GachaTenEffect';
import { GachaViewUI } from './GachaViewUI';
import { ELITE, type Hunt, NORMAL, type Prize, secondsToFree, TICKET } from './hunts';
import { scenery } from './scenery';

/** The kinds of draws in requests. */
enum DrawType {
  FREE = 0,
  ONE = 1,
  TEN = 2,
}

/**
 * Indexed by professionTypeKey - 1: key 1 gives 'attack' and so the picture common/att_attack.png.
 */
const KINDS = ['attack', 'defence', 'speed', 'life'];

/** Positions of the dragon's panel: visible, and beyond the left edge. */
const [INFO_X, INFO_AWAY] = [4, -380];
/**
 * Both backgrounds travel this distance: they rest at 0 and 750 for the elite hunt, at -750 and 0
 * for the normal one.
 */
const WIDTH = 750;

/** The hunt of the last draw. Its results may arrive after the player has changed the tab or reopened the screen. */
let drawn = ELITE;

/** The dragon market, where new dragons and goods are drawn for gold or for gems. */
export class GachaMediator extends Screen<GachaViewUI> {
  static readonly layout = GachaViewUI;
  protected override readonly page = pages.MEDIATOR_EGG_MARKET;
  private hunt = ELITE;

  protected override assets(): readonly string[] {
    return ['unpack/gacha/elite.jpg', 'unpack/gacha/counter.jpg', 'unpack/gacha/shell_elite_0.png'];
  }

  protected initView(): void {
    const view = this.show(new GachaViewUI());
    // Nothing here waits for this load, so the buttons below are connected whether or not the
    // pictures have arrived.
    loader.load(scenery.map((url) => ({ url, priority: 3 })));
    this.tapWithSound(view.btnClose, 'close_click', this.dispose);
    this.tapWithSound(view.btnElites, 'cutover_click', () => this.onChangeBuyType(ELITE));
    this.tapWithSound(view.btnComom, 'cutover_click', () => this.onChangeBuyType(NORMAL));
    this.tapWithSound(view.btnBuyOne, 'common_click_2', this.onBtnBuyOne);
    this.tapWithSound(view.btnBuyTen, 'common_click_2', this.onBtnBuyTen);
    this.answer(ServerResGachaHandler, this.servGachaResponse);
    this.showDragons();
    this.showInfo(ELITE);
    this.updateConsume();
    this.every(1000, this.updateConsume);
  }

  /** Also ends the guide's step if the player leaves by a tab. Otherwise the guide would insist on a paid draw. */
  override dispose(): void {
    // Without this check a repeated call would report the guide's step as done again.
    if (this.disposed) return;
    super.dispose();
    this.guideStepDone();
  }

  // The two hunts

  private showDragons(): void {
    const { spr_DragonElites, spr_DragonNormal, spr_lineAni } = this.view;
    const size = CommonUtil.getHeroScale(387, 300);
    new UIRole(ELITE.dragon).addParent(spr_DragonElites, 0, 0, -size, size);
    new UIRole(NORMAL.dragon).addParent(spr_DragonNormal, 0, 0, -size, size);
    new FrameAnimation(spr_lineAni).playAni('bg_lineEffect', true);
  }

  /**
   * A tap on the open tab skips the slide but still refreshes the prices and completes the guide's
   * step.
   */
  private onChangeBuyType(hunt: Hunt): void {
    if (hunt !== this.hunt) this.switchAniPlay(hunt);
    this.updateConsume();
    this.guideStepDone();
  }

  /** Slides the panel out; it comes back with the new scene. */
  private switchAniPlay(hunt: Hunt): void {
    const { view } = this;
    const isElite = hunt === ELITE;
    // Set before the moves begin, because the arrival check below and the updateConsume call that
    // follows this method both read it.
    this.hunt = hunt;
    view.btnElites.index = isElite ? 0 : 1;
    view.btnComom.index = isElite ? 1 : 0;
    view.spr_lineAni.x = isElite ? 262 : 485;
    // The panel's sheet ends at 370 in its own coordinates, so at -380 its right edge lies at -10,
    // just out of sight.
    this.move(view.spr_dragonInfo, { x: INFO_AWAY }, 300);
    this.move(view.spr_rarity, { alpha: 0 }, 300);
    this.move(view.img_bg1, { x: isElite ? 0 : -WIDTH }, 800);
    // If the tab changes again within the 800 ms, a late callback of the earlier slide finds
    // another hunt and does nothing.
    const arrived = () => this.hunt === hunt && this.SwitchScend();
    this.move(view.img_bg2, { x: isElite ? WIDTH : 0 }, 800, { done: arrived });
  }

  /**
   * Replaces the panel's contents at the end of the slide. The panel needs only 300 of the 800 ms
   * to leave, so the change happens while it is away.
   */
  private SwitchScend(): void {
    const { spr_dragonInfo, spr_rarity, clip_Rarity } = this.view;
    this.showInfo(this.hunt);
    this.move(spr_dragonInfo, { x: INFO_X }, 300);
    spr_rarity.alpha = 1;
    Object.assign(clip_Rarity, { scaleX: 0, scaleY: 0 });
    this.move(clip_Rarity, { scaleX: 1, scaleY: 1 }, 300, { ease: 'elasticOut' });
  }

  /**
   * If the species or its skill has no table row, the panel keeps what it showed before.
   */
  private showInfo({ dragon }: Hunt): void {
    const { view } = this;
    const kind = ConfigManager.ins.getHeroTypeConfig(dragon);
    const skill = ConfigManager.ins.getHeroSkillConfig(kind?.skillKey);
    if (!kind || !skill) return;
    view.clip_Rarity.index = kind.rarity;
    view.heroName.text = kind.name;
    view.img_type.skin = `common/att_${KINDS[kind.professionTypeKey - 1]}.png`;
    view.clip_type.index = kind.professionTypeKey - 1;
    view.lab_skillName.text = skill.name;
    view.lab_skillDesc.text = skill.skillDesc;
    view.img_skillIcon.skin = iconOf.skill(skill.icon);
  }

  /** Updates prices and guarantee. */
  private updateConsume(): void {
    const { view, hunt } = this;
    // Only exactly 1 counts as certain. A count of 0, which also stands in for absent player data,
    // is shown as a number.
    const isSure = hunt.left === 1n;
    view.img_promise.skin = hunt.promise;
    view.fontQuality.value = hunt.quality;
    view.clipNum.visible = !isSure;
    view.clipNum.value = hunt.left;
    view.lblTimesDesc.text = isSure ? '本次必得' : '次后必得';
    // The text starts where the number ends, and that depends on its digits, so the value is set
    // before the width is read.
    view.lblTimesDesc.x = isSure ? 410 : view.clipNum.x + view.clipNum.width;
    view.imgTenProp.skin = hunt.coin;
    view.lblTenCost.text = hunt.ten;
    this.showPriceOfOne();
  }

  /**
   * A free draw takes precedence over tickets, and tickets over money. With 3 tickets the label
   * reads 1/3; without any it shows hunt.one. A remainder of 65.8 seconds is displayed as 65.
   */
  private showPriceOfOne(): void {
    const { view, hunt } = this;
    const left = secondsToFree(hunt);
    const tickets = ownedCount(hunt.ticket);
    const isFree = left <= 0;
    const price = tickets > 0 ? `1/${tickets}` : String(hunt.one);
    view.lblFreeTime.text = isFree ? '' : `下次免费:${TimerManager.toHourMinSecond(Math.floor(left))}`;
    view.imgOneProp.visible = !isFree;
    view.imgOneProp.skin = tickets > 0 ? TICKET : hunt.coin;
    view.lblOneCost.text = isFree ? '本次免费' : price;
    view.lblOneCost.x = isFree ? 90 : 106;
  }

  // Draws

  onBtnBuyOne(hunt = this.hunt): void {
    // Worked out anew at the tap, because the label is refreshed only once a second and may lag
    // behind.
    const isFree = secondsToFree(hunt) <= 0;
    this.buy(hunt, isFree ? DrawType.FREE : DrawType.ONE, isFree ? 0 : hunt.one);
  }

  onBtnBuyTen(hunt = this.hunt): void {
    this.buy(hunt, DrawType.TEN, hunt.ten);
  }

  /**
   * Changes drawn only after canPay and reqGacha have both agreed, so a refused draw leaves the
   * hunt of the earlier request in place.
   */
  private buy(hunt: Hunt, type: DrawType, price: number): void {
    if (!canPay(hunt.currency, price) || !ClientSender.reqGacha(hunt.type, type)) return;
    drawn = hunt;
    CollectionDataManager.ins.moduleEventSend(hunt.event, type === DrawType.TEN ? '0_1' : '0_0');
  }

  private servGachaResponse(prizes: readonly Prize[]): void {
    // Kept in a constant for the callback below, since a later request may change drawn.
    const hunt = drawn;
    // The number of results picks the animation: two or more open the one with three cages, one or
    // none the single cage.
    const isTen = prizes.length > 1;
    fire(EventManager.BOTTOM_BTN_VIEW_SHOW, false);
    const Effect = isTen ? GachaTenEffect : GachaOneEffect;
    // The callback uses effect, which is assigned only once the constructor has returned, so it
    // must not be called during construction.
    const effect = new Effect(this.view, prizes, hunt, (again) => {
      this.closeChild(effect);
      if (again && isTen) this.onBtnBuyTen(hunt);
      else if (again) this.onBtnBuyOne(hunt);
    });
    this.openChild(effect);
    this.updateConsume();
  }
}
