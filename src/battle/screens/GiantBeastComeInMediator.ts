/*
 * Plays a fight against enlarged enemies on the common fight screen, with the speed and skip
 * buttons hidden.
 */
import { BattleType } from '../../core';
import type { Enemy } from '../display';
import { FightScreen } from './FightScreen';

const SIZE = 3;
const BAR_Y = -540;

/** A fight against a giant beast. It can't be skipped or sped up. */
export class GiantBeastComeInMediator extends FightScreen {
  protected readonly playerGrid = BattleType.PVE_GAINT;

  protected override initView(): void {
    super.initView();
    this.view.btnTimes.visible = false;
    this.view.btnFast.visible = false;
  }

  protected override castEnemies(): Enemy[] {
    // This changes the entries of the log itself, and before the figures are built from them: a
    // scale of 1 becomes 3.
    for (const beast of this.log.toChallengePetList) beast.scale *= SIZE;
    const beasts = super.castEnemies();
    for (const beast of beasts) beast.setBloodY(BAR_Y);
    return beasts;
  }
}
