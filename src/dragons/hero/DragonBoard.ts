import { SoundsManager } from '../../core';
import { type Sprite, type StagePointerEvent, scrollBegan, stage } from '../../engine';
import { GameDataManager, type HeroVo } from '../../state';
import { IconView, Page } from '../../ui';
import { DragonBoardUI } from './DragonBoardUI';
import { filtered, standardOrder } from './dragonOrder';
import { TOP_HEIGHT } from './HeroViewUI';

/** How far the board moves up when it opens. */
const RISE = 400;
const LIST = { folded: { y: 52, height: 245 }, open: { y: 144, height: 570 } } as const;
const FOLDING = 180;

/** What the board needs from the dragon screen. */
interface BoardHost {
  readonly choiceHeroVo: HeroVo | undefined;
  readonly topBoxView: Sprite;
  choose(hero: HeroVo): void;
  /** Returns whether the dragon can be dragged out of the list. */
  onHeroDrag(hero: HeroVo): boolean;
}

/** The list of the player's dragons. It can be enlarged and filtered. */
export class DragonBoard extends Page<DragonBoardUI> {
  private boardOpen = false;
  private speciesSelected = 0;
  /** Ids behind the labels of the species filter; 0 for all. */
  private species: readonly number[] = [];
  /** New dragons. They keep their mark while this list is open. */
  private readonly newcomers = new Set<HeroVo>();
  /** The pressed dragon, and the scroll position at that moment. */
  private pressed: { readonly hero: HeroVo; readonly scroll: number } | undefined;
  /** A dragon was dragged out of the list, which does not scroll until the release. */
  private isDragging = false;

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
    this.listenTo(view.box_Species, 'press', this.updateDragonVars);
    this.listenTo(view.box_Species, 'change', this.onVarLabClick);
    this.listenTo(view.listIcon, 'press', this.onHold);
    this.listenTo(stage, 'move', this.onMove);
    this.listenTo(stage, 'release', this.onRelease);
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
    if (hero.isNew) this.newcomers.add(hero);
    hero.isNew = false;
    icon.img_petNew.visible = this.newcomers.has(hero);
  }

  private onHold({ target }: StagePointerEvent): void {
    const hero = target instanceof IconView ? target.heroVo : undefined;
    this.pressed = hero && { hero, scroll: this.view.listIcon.scrollBar?.scrollValue ?? 0 };
  }

  /** A scrollable list follows the finger beyond its edge, so there a drag only starts on the field above. */
  private onMove({ stageY }: StagePointerEvent): void {
    const { pressed, view, screen } = this;
    if (!pressed) return;
    const scrolls = (view.listIcon.scrollBar?.max ?? 0) > 0;
    const edge = scrolls ? screen.topBoxView.toStage(0, TOP_HEIGHT) : view.toStage(0, view.listIcon.y);
    if (!this.isDragging && stageY < edge.y && screen.onHeroDrag(pressed.hero)) {
      this.isDragging = true;
      scrollBegan();
    }
    this.keepStill();
  }

  private keepStill(): void {
    const { scrollBar } = this.view.listIcon;
    if (this.isDragging && this.pressed && scrollBar) scrollBar.scrollValue = this.pressed.scroll;
  }

  private onRelease(): void {
    this.keepStill();
    this.pressed = undefined;
    this.isDragging = false;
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
    this.move(view, { y: -growth }, FOLDING, { ease: 'expoOut' });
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
    const kinds = new Map(GameDataManager.ins.selfPlayerData.heroVoDic.values.map((hero) => [hero.configId, hero]));
    this.species = [0, ...kinds.keys()];
    box_Species.labels = ['全部种类', ...[...kinds.values()].map((hero) => hero.getHeroTypeConfig()?.name)].join();
    box_Species.label = label;
  }

  private onVarLabClick(index: number): void {
    this.speciesSelected = this.species[index] ?? 0;
    this.sortByDetail();
  }
}
