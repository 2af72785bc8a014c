/*
 * Lets the player pick dragons and passes them to a confirmation screen for release. The dragons
 * that can leave are collected once on opening. After that, a filter change only passes the
 * current array through sortByFilter, and a tap adds to or removes from the chosen dragons. Cells
 * take their mark from that second array, so the selection is independent of the order on screen.
 */
import { ShopType } from '../../core';
import { GameDataManager, type HeroVo, pages } from '../../state';
import type { ModuleConfig } from '../../tables';
import { ModuleManager, Screen, TipsManager } from '../../ui';
import { ALL_KINDS, kindsOf, namesOf } from '../offers/kinds';
import { BatchFreeUI } from './BatchFreeUI';
import type { FreeDragonIcon } from './FreeDragonIcon';
import { friendshipOf, type ReleaseFilter, sortByFilter } from './releases';
import { SureFreeMediator } from './SureFreeMediator';

const RULE = 11;

/**
 * One failed condition keeps a dragon off the list, even the one for which the screen was opened.
 */
const canLeave = (hero: HeroVo): boolean =>
  !hero.isLock &&
  !hero.isMatingTimeLock() &&
  !hero.isTraining &&
  !hero.isExpedition &&
  hero.equipList.length === 0 &&
  !GameDataManager.ins.selfPlayerData.isUp(hero.heroId);

/** Releases dragons for friendship coins. */
export class BatchFreeMediator extends Screen<BatchFreeUI> {
  protected override readonly page = pages.MEDIATOR_PET_FREE;
  /**
   * Changed in place, so a handler passes just the field that is new. Kind 0 stands for all kinds.
   */
  private readonly filter: ReleaseFilter = { type: 0, kind: 0, breeding: 0 };
  /**
   * Matches the labels of the drop-down index by index, so both have to be replaced together.
   */
  private kinds = kindsOf();
  private canChoseHeroArr: HeroVo[] = [];
  private readonly chosedHeroArr: HeroVo[] = [];

  constructor(
    _row: ModuleConfig | undefined,
    /** The dragon on whose page the player opened this screen. It comes first and is selected. */
    private readonly heroVo?: HeroVo,
  ) {
    super();
  }

  protected initView(): void {
    const view = this.show(new BatchFreeUI());
    this.tapWithSound(view.btn_Close, 'cancel_click', this.dispose);
    this.explainWith(view.btn_Rule, RULE);
    this.tapWithSound(view.btn_Sure, 'dragon_release', this.onSure);
    this.tapWithSound(view.btn_dragonShop, 'common_click_2', this.onDragonShop);
    view.box_DragonVar.labels = namesOf(this.kinds);
    this.listenTo(view.isCheckType, 'change', this.onTypeSelect);
    this.listenTo(view.box_DragonVar, 'change', (index: number) =>
      this.canChoseHeroSort({ kind: this.kinds[index]?.sid ?? 0 }),
    );
    this.listenTo(view.isCheckReproduce, 'change', (breeding: number) => this.canChoseHeroSort({ breeding }));
    view.lab_dragonVal.text = GameDataManager.ins.selfPlayerData.dragonFriendshopCoin ?? 0n;
    this.setCanChoseHero();
  }

  private setCanChoseHero(): void {
    const { heroVo, filter } = this;
    const dragons = GameDataManager.ins.selfPlayerData.heroVoDic.values.filter(canLeave);
    for (const dragon of dragons) dragon.calQualityData();
    const others = sortByFilter(dragons, filter).filter((dragon) => dragon !== heroVo);
    // The opening dragon is selected only if it can leave. If b opened the screen and the sorted
    // list is a, b, c, the result is b, a, c, with b listed once.
    const isFirst = heroVo !== undefined && dragons.includes(heroVo);
    if (isFirst) this.chosedHeroArr.push(heroVo);
    this.canChoseHeroArr = isFirst ? [heroVo, ...others] : others;
    this.updateView();
  }

  private updateView(): void {
    this.fill(this.view.pan_BatchFree, this.canChoseHeroArr, this.drawDragon, this.onIconChose);
    this.view.lab_None.visible = this.canChoseHeroArr.length === 0;
  }

  private drawDragon(cell: FreeDragonIcon, hero: HeroVo): void {
    cell.show(hero, this.chosedHeroArr.includes(hero));
  }

  private canChoseHeroSort(filter: Partial<ReleaseFilter>): void {
    Object.assign(this.filter, filter);
    // The opening dragon has no special place here, so the first change of a filter sorts it among
    // the rest.
    this.canChoseHeroArr = sortByFilter(this.canChoseHeroArr, this.filter);
    this.updateView();
    this.view.pan_BatchFree.scrollTo(0);
  }

  /** Limits the kinds to one class. The selected kind stays in the list, whatever its class. */
  private onTypeSelect(type: number): void {
    const { kind } = this.filter;
    const { box_DragonVar } = this.view;
    const chosen = this.kinds.find(({ sid }) => sid === kind) ?? ALL_KINDS;
    const kinds = kindsOf(type);
    // If kind 5 is selected and the new class lacks it, kind 5 is added at the end, so the box
    // still shows what the filter uses.
    this.kinds = kinds.some(({ sid }) => sid === kind) ? kinds : [...kinds, chosen];
    box_DragonVar.labels = namesOf(this.kinds);
    // Set after the labels, because the index refers to the new entries.
    box_DragonVar.selectedIndex = this.kinds.findIndex(({ sid }) => sid === kind);
    // The kind was read before the box was touched, so a change event raised on the way cannot
    // leave another one in the filter.
    this.canChoseHeroSort({ type, kind });
  }

  private onIconChose(hero: HeroVo): void {
    const place = this.chosedHeroArr.indexOf(hero);
    if (place < 0) this.chosedHeroArr.push(hero);
    else this.chosedHeroArr.splice(place, 1);
    // The listed dragons are the same, so redrawing the cells is enough to update the marks.
    this.view.pan_BatchFree.refresh();
  }

  private onSure(): void {
    const { chosedHeroArr } = this;
    if (chosedHeroArr.length === 0) TipsManager.ins.showCenterFloatMsg('请选择需要放生的恐龙');
    else this.openChild(new SureFreeMediator(chosedHeroArr, friendshipOf(chosedHeroArr), () => this.dispose()));
  }

  private onDragonShop(): void {
    const shop = ModuleManager.ins.showScreen('ShopMediator', ShopType.SHOP_DRAGON);
    // Opening the shop can yield nothing. A screen that did open is recorded among this screen's
    // children.
    if (shop) this.subMediators.push(shop);
  }
}
