import { SoundsManager } from '../../core';
import { type Sprite, type StagePointerEvent, stage } from '../../engine';
import { GameDataManager, type HeroVo } from '../../state';
import { IconView, Page } from '../../ui';
import { DragonBoardUI } from './DragonBoardUI';
import { filtered, standardOrder } from './dragonOrder';
import { TOP_HEIGHT } from './HeroViewUI';

/** How far the board rises, and how much longer its list gets. */
const RISE = 400;
const LIST = { folded: { y: 52, height: 245 }, open: { y: 144, height: 570 } } as const;
const FOLDING = 180;

/** What the board tells the screen. */
interface Chooser {
  readonly choiceHeroVo: HeroVo | undefined;
  readonly topBoxView: Sprite;
  choose(hero: HeroVo): void;
  /** Whether there is a place to which a dragon can be carried. */
  lift(hero: HeroVo): boolean;
}

/** The player's dragons: a list that folds out and can be filtered. */
export class DragonBoard extends Page<DragonBoardUI> {
  private boardOpen = false;
  private speciesSelected = 0;
  /** Behind the labels of the species; 0 for all. */
  private species: readonly number[] = [];
  /** They keep their mark while the list is looked at. */
  private readonly newcomers = new Set<HeroVo>();
  /** The dragon on which the finger came down, and how far the list was scrolled then. */
  private held: { readonly hero: HeroVo; readonly scroll: number } | undefined;
  /** The dragon has been drawn out of the list, which does not scroll meanwhile. */
  private isLifted = false;

  constructor(
    host: Sprite,
    private readonly screen: Chooser,
  ) {
    super(host);
  }

  get heroes(): readonly HeroVo[] {
    return this.view.listIcon.array;
  }

  /** Lists the dragons that pass the filters, or all in their usual order. */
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

  /** Lists all dragons in their usual order. */
  private updateListIcon(): void {
    const { heroVoDic, upHeroVos } = GameDataManager.ins.selfPlayerData;
    this.list(standardOrder(heroVoDic.values, upHeroVos));
  }

  /** Draws the cells in view again. */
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
    this.held = hero && { hero, scroll: this.view.listIcon.scrollBar?.scrollValue ?? 0 };
  }

  /** A list that scrolls follows the finger beyond its edge, so a dragon leaves it only on the field. */
  private onMove({ stageY }: StagePointerEvent): void {
    const { held, view, screen } = this;
    if (!held) return;
    const scrolls = (view.listIcon.scrollBar?.max ?? 0) > 0;
    const edge = scrolls ? screen.topBoxView.toStage(0, TOP_HEIGHT) : view.toStage(0, view.listIcon.y);
    if (!this.isLifted && stageY < edge.y) this.isLifted = screen.lift(held.hero);
    this.keepStill();
  }

  private keepStill(): void {
    const { scrollBar } = this.view.listIcon;
    if (this.isLifted && this.held && scrollBar) scrollBar.scrollValue = this.held.scroll;
  }

  private onRelease(): void {
    this.keepStill();
    this.held = undefined;
    this.isLifted = false;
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

  /** Lists all dragons again. */
  dropFilters(): void {
    const { view } = this;
    view.isCheckSex.selectedIndex = 0;
    view.isCheckType.selectedIndex = 0;
    view.box_Species.selectedIndex = 0;
    view.box_Species.label = '物种';
    this.updateListIcon();
  }

  /** Offers the species of which the player has a dragon. */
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
