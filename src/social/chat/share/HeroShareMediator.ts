/*
 * Fills the share screen with the player's dragons. The base class calls these overrides: it takes
 * the list once, has the cells drawn with the current selection, and asks for the card whenever a
 * dragon is chosen.
 */
import { GameDataManager, type HeroVo, pages } from '../../../state';
import { IconView } from '../../../ui';
import { HeroCard } from '../../cards/HeroCard';
import { ShareMediator } from './ShareMediator';

/** Lets the player choose a dragon to share. */
export class HeroShareMediator extends ShareMediator<HeroVo, IconView> {
  protected override readonly page = pages.MEDIATOR_SHARE_DRAGON;
  private card: HeroCard | undefined;

  protected things(): readonly HeroVo[] {
    return GameDataManager.ins.selfPlayerData.heroVoDic.values;
  }

  /** Negative, because the cells have transparent margins. */
  protected override readonly space = { x: -16, y: -7 };

  protected newCell(): IconView {
    return new IconView();
  }

  protected drawCell(cell: IconView, hero: HeroVo, isChosen: boolean): void {
    cell.setData(hero, false, true, true);
    cell.Choiced(isChosen);
  }

  protected showThing(hero: HeroVo): void {
    // Created when the first dragon is shown, so a player without dragons gets no card. Later
    // choices just update it.
    this.card ??= this.view.box_Card.addChild(Object.assign(new HeroCard(), { centerX: 0 }));
    this.card.updateInfo(hero);
  }
}
