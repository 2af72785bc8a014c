/*
 * Lets the player narrow down the free dragons with four filters, pick one and go on to the kinds
 * of training. The filter object belongs to the caller and is changed in place, so the choices are
 * still there when the list is opened again. Each change of a filter drops the picked dragon and
 * fills the list anew.
 */
import { SoundsManager } from '../../core';
import type { ComboBox } from '../../engine';
import type { HeroVo } from '../../state';
import { Screen } from '../../ui';
import { type DragonFilter, filterDragons, freeDragons } from './freeDragons';
import { TrainingInfoMedator } from './TrainingInfoMedator';
import { type DragonCell, TrainingSelectUI } from './TrainingSelectUI';

/** Lists the dragons that can start a training. */
export class TrainingSelectMediator extends Screen<TrainingSelectUI> {
  private chosen: HeroVo | undefined;

  constructor(
    private readonly grid: number,
    private readonly filter: DragonFilter,
  ) {
    super();
  }

  protected initView(): void {
    const view = this.show(new TrainingSelectUI());
    const { filter } = this;
    // The map keeps one entry per `configId`, so several dragons of a kind give one option.
    const kinds = [...new Map(freeDragons().map((hero) => [hero.configId, hero.name]))];
    view.box_DragonVar.labels = ['全部种类', ...kinds.map(([, name]) => name)].join(',');
    // Runs parallel to the labels, with 0 for all kinds in front: with ids 0, 7, 9, index 2
    // filters by 7's successor, 9.
    const ids = [0, ...kinds.map(([id]) => id)];
    this.bindFilter(view.isCheckType, filter.type, (i) => Object.assign(filter, { type: i }));
    // A kept kind may have no free dragon any more. `indexOf` then gives -1, which becomes index
    // 0, all kinds.
    this.bindFilter(view.box_DragonVar, Math.max(0, ids.indexOf(filter.configId)), (i) =>
      Object.assign(filter, { configId: ids[i] }),
    );
    // Quality starts at -1 for all, so it is one less than the index: index 4 means quality 3.
    this.bindFilter(view.isCheckAttribute, filter.quality + 1, (i) => Object.assign(filter, { quality: i - 1 }));
    this.bindFilter(view.isCheckSex, filter.sex, (i) => Object.assign(filter, { sex: i }));
    this.closeWith(view.btn_Close);
    this.tapWithSound(view.btn_sure, 'determine_click', this.onClickBtnSure);
    this.showAllHero();
  }

  private bindFilter(box: ComboBox, first: number, choose: (index: number) => unknown): void {
    box.selectedIndex = first;
    // Writes the start index back, so that the filter agrees with the box even after a fallback to
    // 0.
    choose(first);
    this.tap(box, () => SoundsManager.ins.playEffect('list_expansion'));
    this.listenTo(box, 'change', (index: number) => {
      choose(index);
      // The picked dragon might not pass the new filter, so it must not stay picked unseen.
      this.chosen = undefined;
      this.showAllHero();
    });
  }

  private showAllHero(): void {
    const { panel_ShowHero, lab_tishi, btn_sure } = this.view;
    const heroes = filterDragons(freeDragons(), this.filter);
    const draw = ({ icon, img_LightBox }: DragonCell, hero: HeroVo) => {
      icon.setGoodIdData(hero.configId, hero, true, true);
      img_LightBox.visible = hero === this.chosen;
    };
    this.fill(panel_ShowHero, heroes, draw, (hero) => {
      this.chosen = hero;
      btn_sure.disabled = false;
      // Redraws the cells, which moves the highlight to the picked dragon.
      panel_ShowHero.refresh();
    });
    btn_sure.disabled = !this.chosen;
    lab_tishi.visible = heroes.length === 0;
  }

  private onClickBtnSure(): void {
    if (this.chosen) this.openChild(new TrainingInfoMedator(this.grid, this.chosen));
  }
}
