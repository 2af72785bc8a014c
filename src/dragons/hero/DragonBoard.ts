/*
 * Shows the player's dragons as a grid of icons that unfolds upwards and then offers filters for
 * gender, profession and species. Choosing a filter leads to sortByDetail, which takes the dragons
 * from the player's state and hands the result to the list. A tapped icon is passed to the host,
 * which owns the selection; the board only reads it while drawing. The host therefore has to call
 * refresh after it changes the selection.
 */
import { SoundsManager } from '../../core';
import type { Sprite } from '../../engine';
import { GameDataManager, type HeroVo } from '../../state';
import { type IconView, Page } from '../../ui';
import { DragonBoardUI } from './DragonBoardUI';
import { filtered, standardOrder } from './dragonOrder';

/** How far the board moves up when it opens. */
const RISE = 400;
/**
 * The open list starts at 144, below the filter buttons, which end at 42 + 72 = 114.
 */
const LIST = { folded: { y: 52, height: 245 }, open: { y: 144, height: 570 } } as const;
const FOLDING = 180;

/** What the board needs from the dragon screen. */
interface BoardHost {
  /**
   * Read again for each icon drawn, so it must be up to date before a refresh.
   */
  readonly choiceHeroVo: HeroVo | undefined;
  choose(hero: HeroVo): void;
}

/** The list of the player's dragons. It can be enlarged and filtered. */
export class DragonBoard extends Page<DragonBoardUI> {
  private boardOpen = false;
  private speciesSelected = 0;
  /** Ids behind the labels of the species filter; 0 for all. */
  private species: readonly number[] = [];

  constructor(
    host: Sprite,
    private readonly screen: BoardHost,
  ) {
    super(host);
  }

  get heroes(): readonly HeroVo[] {
    return this.view.listIcon.array;
  }

  /** Lists the dragons that pass the filters, or all of them in standard order. */
  sortByDetail(): void {
    const { isCheckSex, isCheckType } = this.view;
    const filter = {
      gender: isCheckSex.selectedIndex,
      profession: isCheckType.selectedIndex,
      species: this.speciesSelected,
    };
    // Index 0 of each filter means no restriction. With all three at 0 the standard order applies;
    // gender 1 alone is enough to take the filtered path.
    if (filter.gender || filter.profession || filter.species)
      this.list(filtered(GameDataManager.ins.selfPlayerData.heroVoDic.values, filter));
    else this.updateListIcon();
  }

  /** Lists all dragons in standard order. */
  private updateListIcon(): void {
    const { heroVoDic, upHeroVos } = GameDataManager.ins.selfPlayerData;
    this.list(standardOrder(heroVoDic.values, upHeroVos));
  }

  /** Redraws the visible cells. */
  refresh(): void {
    this.view.listIcon.refresh();
  }

  protected initView(): void {
    const view = this.show(new DragonBoardUI());
    this.tapWithSound(view.btn_switchBoard, 'common_click_2', this.onSwitchBoard);
    this.listenTo(view.isCheckSex, 'change', this.sortByDetail);
    this.listenTo(view.isCheckType, 'change', this.sortByDetail);
    // The choices are rebuilt on the press, so they match the dragons owned at that moment.
    this.listenTo(view.box_Species, 'press', this.updateDragonVars);
    this.listenTo(view.box_Species, 'change', this.onVarLabClick);
    this.updateListIcon();
  }

  private list(heroes: HeroVo[]): void {
    this.fill(this.view.listIcon, heroes, this.listIconRender, (hero) => {
      SoundsManager.ins.playEffect('select_click');
      this.screen.choose(hero);
    });
  }

  private listIconRender(icon: IconView, hero: HeroVo): void {
    icon.setData(hero, true, true, true);
    icon.Choiced(hero.heroId === this.screen.choiceHeroVo?.heroId);
    icon.img_petNew.visible = hero.isNew;
    // Cleared as soon as the icon is drawn, so the mark lasts until the next redraw of that icon.
    // A dragon further down keeps its mark until it is scrolled into view.
    hero.isNew = false;
  }

  private onSwitchBoard(): void {
    this.boardOpen = !this.boardOpen;
    const { view, boardOpen } = this;
    const growth = boardOpen ? RISE : 0;
    view.img_btn.rotation = boardOpen ? 180 : 0;
    view.box_Filters.visible = boardOpen;
    view.img_dragonBoard.height = 346 + growth;
    Object.assign(view.listIcon, boardOpen ? LIST.open : LIST.folded);
    view.listIcon.scrollTo(0);
    // The view rises by as much as its background grows, so the lower edge stays in place: open,
    // it reaches from -400 to -400 + 746 = 346, the same end as when folded.
    this.move(view, { y: -growth }, FOLDING, { ease: 'expoOut' });
    // The filters are hidden when folded, so an active one would shorten the list with no visible
    // reason.
    if (!boardOpen) this.dropFilters();
  }

  /** Clears all filters. */
  dropFilters(): void {
    const { view } = this;
    view.isCheckSex.selectedIndex = 0;
    view.isCheckType.selectedIndex = 0;
    view.box_Species.selectedIndex = 0;
    view.box_Species.label = '物种';
    this.updateListIcon();
  }

  /** Offers the species of the player's dragons. */
  private updateDragonVars(): void {
    const { box_Species } = this.view;
    const { label } = box_Species;
    // The map keeps one entry per configId, in order of first appearance. Dragons with ids 7, 9, 7
    // give the species 0, 7, 9, so choosing index 2 filters by 9.
    const kinds = new Map(GameDataManager.ins.selfPlayerData.heroVoDic.values.map((hero) => [hero.configId, hero]));
    this.species = [0, ...kinds.keys()];
    // Labels and species must have the same order and length, because the chosen index is looked
    // up in species. A missing name is joined as an empty entry and so still holds its position.
    box_Species.labels = ['全部种类', ...[...kinds.values()].map((hero) => hero.getHeroTypeConfig()?.name)].join();
    // Puts back the caption read before the labels were replaced, so opening the choices does not
    // change the text shown.
    box_Species.label = label;
  }

  private onVarLabClick(index: number): void {
    // An index without a species counts as 0, which lists all species.
    this.speciesSelected = this.species[index] ?? 0;
    this.sortByDetail();
  }
}
