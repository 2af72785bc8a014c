import { GameConfig } from '../../../core';
import { GameDataManager, type HeroVo, pages } from '../../../state';
import { CommonUtil, IconView } from '../../../ui';
import { inks } from '../../../ui/parts';
import { UIRole } from '../../../ui/roles';
import { ShareMediator } from './ShareMediator';

const SIZE = CommonUtil.getHeroScale(264, 197);

/** Picks one of the player's dragons. */
export class HeroShareMediator extends ShareMediator<HeroVo, IconView> {
  protected override readonly page = pages.MEDIATOR_SHARE_DRAGON;
  private figure: UIRole | undefined;

  protected things(): readonly HeroVo[] {
    return GameDataManager.ins.selfPlayerData.heroVoDic.values;
  }

  /** Their pictures leave room at the sides. */
  protected override readonly space = { x: -16, y: -7 };

  protected newCell(): IconView {
    return new IconView();
  }

  protected drawCell(cell: IconView, hero: HeroVo, isChosen: boolean): void {
    cell.setData(hero, false, true, true);
    cell.Choiced(isChosen);
  }

  protected showThing(hero: HeroVo): void {
    const { view } = this;
    hero.calQualityData();
    view.img_Ground.skin = `unpack/hero/ground_${hero.attInfo?.sourceType || 1}.jpg`;
    view.lab_Name.text = hero.getHeroTypeConfig()?.name;
    view.lab_Name.color = GameConfig.QUALITY_COLORS[hero.getShowQualityInd()] ?? inks.light;
    view.lab_About.text = `${hero.qualityStr.toUpperCase()}   ${hero.lv}级   战力 ${hero.attInfo?.force ?? 0}`;
    this.figure?.dispose();
    this.figure = new UIRole(hero.configId, false, hero.image);
    this.figure.addParent(view.box_Thing, 0, 0, SIZE, SIZE, true);
  }

  protected override closing(): void {
    this.figure?.dispose();
  }
}
