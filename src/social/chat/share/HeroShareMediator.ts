import { GameDataManager, type HeroVo, pages } from '../../../state';
import { IconView } from '../../../ui';
import { HeroCard } from '../../cards/HeroCard';
import { ShareMediator } from './ShareMediator';

/** Picks one of the player's dragons. */
export class HeroShareMediator extends ShareMediator<HeroVo, IconView> {
  protected override readonly page = pages.MEDIATOR_SHARE_DRAGON;
  private card: HeroCard | undefined;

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
    this.card ??= this.view.box_Card.addChild(Object.assign(new HeroCard(), { centerX: 0 }));
    this.card.updateInfo(hero);
  }
}
