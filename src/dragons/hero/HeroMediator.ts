/*
 * Runs the dragon screen: a view for the selected dragon above, a page for the chosen tab in the
 * middle and the board with all dragons below. A tap on the board comes in through choose, which
 * updates the selection, passes it to both open pages and redraws the board. Pages are exchanged
 * through replace, which closes the old one and gives the new one the current selection. Events
 * about experience, equipment, levels and released dragons lead back into the same update methods.
 */
import { EventManager, fire, SoundsManager } from '../../core';
import type { Sprite } from '../../engine';
import { GameDataManager, type HeroVo, pages } from '../../state';
import type { ModuleConfig } from '../../tables';
import { LayerManager, Screen, TabRow } from '../../ui';
import { HeroTabAttrMediator } from '../attributes/HeroTabAttrMediator';
import { HeroEquipMediator } from '../care/HeroEquipMediator';
import type { DragonHost, DragonView } from '../DragonView';
import { HeroTabFeatureMediator } from '../features/HeroTabFeatureMediator';
import { ResPetFreeHandler } from '../handlers';
import { LineupMediator } from '../lineup/LineupMediator';
import { HeroTabSkillMediator } from '../skillTab/HeroTabSkillMediator';
import { DragonBoard } from './DragonBoard';
import { HeroViewUI } from './HeroViewUI';

type Hosted = new (host: DragonHost, hero: HeroVo | undefined) => DragonView;

/** Pages of the tabs, from the left. */
const TABS: readonly Hosted[] = [HeroTabAttrMediator, HeroTabSkillMediator, HeroTabFeatureMediator];
/**
 * Has to match the place of HeroTabSkillMediator in TABS.
 */
const SKILLS = 1;

/** The player's dragons. The upper view and the tab's page show the selected one. */
export class HeroMediator extends Screen<HeroViewUI> implements DragonHost {
  static readonly layout = HeroViewUI;
  protected override readonly page = pages.MEDIATOR_PET;
  choiceHeroVo: HeroVo | undefined;
  private heroTopMediator: DragonView | undefined;
  private heroMiddleMediator: DragonView | undefined;
  private board!: DragonBoard;
  private tabs!: TabRow;

  constructor(
    row?: ModuleConfig,
    /** "FeedView" opens the feeding at once. */
    private readonly childName?: string,
  ) {
    super(row);
  }

  get topBoxView(): Sprite {
    return this.view.boxTopView;
  }

  get middleBoxView(): Sprite {
    return this.view.boxMiddleView;
  }

  showLineupMediator(): void {
    this.heroTopMediator = this.replace(this.heroTopMediator, LineupMediator);
  }

  showEquipMediator(): void {
    this.heroTopMediator = this.replace(this.heroTopMediator, HeroEquipMediator);
  }

  updateProperty(heroVo?: HeroVo): void {
    // Selecting the same dragon again does nothing. A call without an argument passes this check
    // and refreshes the current one.
    if (heroVo && heroVo.heroId === this.choiceHeroVo?.heroId) return;
    // Looks the dragon up again by its id, so the pages get the object now held in the state. If
    // it is gone, the selection becomes undefined and the pages are not updated.
    this.choiceHeroVo = GameDataManager.ins.getHeroVoByHeroId((heroVo ?? this.choiceHeroVo)?.heroId);
    if (this.choiceHeroVo) {
      this.heroMiddleMediator?.updateProperty(this.choiceHeroVo);
      this.heroTopMediator?.updateProperty(this.choiceHeroVo);
    }
    if (heroVo) this.updateHeroCell();
  }

  updateListIconSelect(): void {
    this.board.refresh();
  }

  choose(heroVo: HeroVo): void {
    this.updateProperty(heroVo);
    // Called even if the dragon was already selected, so the upper page can react to a repeated
    // tap.
    this.heroTopMediator?.onHeroTap(heroVo);
  }

  protected initView(): void {
    const view = this.show(new HeroViewUI(), LayerManager.UI_LAYER, { many: false });
    // The board comes first because opening it fills the list from which the first selection is
    // taken. The pages follow, since they receive the selection in their constructor. Without
    // dragons it is undefined.
    this.board = this.openChild(new DragonBoard(view.box_Board, this));
    this.choiceHeroVo = this.board.heroes[0];
    this.showEquipMediator();
    this.addTabs();
    this.listen(EventManager.PET_EXP_CHANGED, this.refresh);
    this.listen(EventManager.PET_EQUIP_CHANGE, this.refresh);
    this.listen(EventManager.PET_SKILL_COUNT_CHANGE, this.updateHeroCell);
    this.listen(EventManager.PET_LEVEL_UP, this.onLevelUp);
    this.answer(ResPetFreeHandler, this.resPetFree);
    // Fired after the pages are open, so listeners registered while they opened can receive it.
    if (this.childName === 'FeedView') fire(EventManager.OPEN_FEED_VIEW);
    this.updateHeroCell();
  }

  /** Tabs open even if their feature is still locked; they only look locked. */
  private addTabs(): void {
    const { btnAttr, btnSkill, btnSpecial } = this.view;
    const buttons = [btnAttr, btnSkill, btnSpecial];
    this.tabs = new TabRow(buttons, (index) => {
      const page = TABS[index];
      if (page) this.heroMiddleMediator = this.replace(this.heroMiddleMediator, page);
      if (index === SKILLS) this.guideStepDone();
    });
    for (const [i, tab] of buttons.entries()) this.tap(tab, this.onTab, i);
    // Takes the same path as a tap, so opening the screen plays the tab sound too. The tab row
    // must already be assigned.
    this.onTab(0);
  }

  private onTab(index: number): void {
    SoundsManager.ins.playEffect('cutover_click');
    // Tapping the current tab plays the sound but does not build its page again.
    if (index !== this.tabs.index) this.tabs.choose(index);
  }

  /**
   * The caller must store the result in the field it passed as old; otherwise the next exchange
   * would close the wrong page and leave this one open.
   */
  private replace(old: DragonView | undefined, next: Hosted): DragonView {
    if (old) this.closeChild(old);
    return this.openChild(new next(this, this.choiceHeroVo));
  }

  private refresh(): void {
    this.updateProperty();
  }

  private onLevelUp(): void {
    // Lists the dragons again, as a new level can change their order. Active filters are kept.
    this.board.sortByDetail();
    this.updateHeroCell();
  }

  private updateHeroCell(): void {
    // Without a selected dragon the dot is hidden.
    this.view.img_SkillNew.visible = this.choiceHeroVo?.canLearnSkill ?? false;
    this.board.refresh();
  }

  /** Dragons were released, perhaps the selected one. */
  private resPetFree(): void {
    // Lists the remaining dragons again before the first is read; the old list could still contain
    // released ones. The selection moves to that first dragon even if the former one was kept.
    this.board.dropFilters();
    const [first] = this.board.heroes;
    if (first) this.updateProperty(first);
  }
}
