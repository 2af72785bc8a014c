import { SoundsManager } from '../../core';
import type { ComboBox } from '../../engine';
import type { HeroVo } from '../../state';
import { Screen } from '../../ui';
import { freeDragons, type Wish, wishedDragons } from './freeDragons';
import { TrainingInfoMedator } from './TrainingInfoMedator';
import { type DragonCell, TrainingSelectUI } from './TrainingSelectUI';

/** Chooses a free dragon for a place of the training ground. */
export class TrainingSelectMediator extends Screen<TrainingSelectUI> {
  private chosen: HeroVo | undefined;

  constructor(
    private readonly grid: number,
    private readonly wish: Wish,
  ) {
    super();
  }

  protected initView(): void {
    const view = this.show(new TrainingSelectUI());
    const { wish } = this;
    const kinds = [...new Map(freeDragons().map((hero) => [hero.configId, hero.name]))];
    view.box_DragonVar.labels = ['全部种类', ...kinds.map(([, name]) => name)].join(',');
    const ids = [0, ...kinds.map(([id]) => id)];
    this.chooseWith(view.isCheckType, wish.type, (i) => Object.assign(wish, { type: i }));
    this.chooseWith(view.box_DragonVar, Math.max(0, ids.indexOf(wish.configId)), (i) =>
      Object.assign(wish, { configId: ids[i] }),
    );
    this.chooseWith(view.isCheckAttribute, wish.quality + 1, (i) => Object.assign(wish, { quality: i - 1 }));
    this.chooseWith(view.isCheckSex, wish.sex, (i) => Object.assign(wish, { sex: i }));
    this.closeWith(view.btn_Close);
    this.tapWithSound(view.btn_sure, 'determine_click', this.onClickBtnSure);
    this.showAllHero();
  }

  private chooseWith(box: ComboBox, first: number, choose: (index: number) => unknown): void {
    box.selectedIndex = first;
    choose(first);
    this.tap(box, () => SoundsManager.ins.playEffect('list_expansion'));
    this.listenTo(box, 'change', (index: number) => {
      choose(index);
      this.chosen = undefined;
      this.showAllHero();
    });
  }

  private showAllHero(): void {
    const { panel_ShowHero, lab_tishi, btn_sure } = this.view;
    const heroes = wishedDragons(freeDragons(), this.wish);
    const draw = ({ icon, img_LightBox }: DragonCell, hero: HeroVo) => {
      icon.setGoodIdData(hero.configId, hero, true, true);
      img_LightBox.visible = hero === this.chosen;
    };
    this.fill(panel_ShowHero, heroes, draw, (hero) => {
      this.chosen = hero;
      btn_sure.disabled = false;
      panel_ShowHero.refresh();
    });
    btn_sure.disabled = !this.chosen;
    lab_tishi.visible = heroes.length === 0;
  }

  private onClickBtnSure(): void {
    if (this.chosen) this.openChild(new TrainingInfoMedator(this.grid, this.chosen));
  }
}
