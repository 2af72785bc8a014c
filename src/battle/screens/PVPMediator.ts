/*
 * Plays a fight in which the other side may be led by a player's figure. The own side is cast by
 * the base class; only the enemies and the buttons differ.
 */
import { BattleType } from '../../core';
import { RoleSpineAinName } from '../../ui/roles';
import { borrowEnemy, type Enemy } from '../display';
import { FightScreen } from './FightScreen';

/** A fight between two players and their dragons. */
export class PVPMediator extends FightScreen {
  protected readonly playerGrid = BattleType.PVP_FRIEND;

  protected override initView(): void {
    super.initView();
    // Duels can't be skipped or sped up.
    const isFree = this.log.fightType !== BattleType.PVP_PK;
    // The fight kind decides, not the class: arena fights use this screen too and keep both
    // buttons.
    this.view.btnTimes.visible = isFree;
    this.view.btnFast.visible = isFree;
  }

  protected override castEnemies(): Enemy[] {
    const { toChallenge, toChallengePetList } = this.log;
    const dragons = toChallengePetList.map((pet, index) => {
      const enemy = this.registerFigure(borrowEnemy());
      enemy.initPvpRole(pet, index, 1, this.view.sprRole, true);
      enemy.aniPlay(RoleSpineAinName.STAND);
      return enemy;
    });
    // The opposing player stands first, like the own player on the other side. A log without one
    // gives the dragons alone.
    return toChallenge ? [this.castPlayer(this.registerFigure(borrowEnemy()), toChallenge, true), ...dragons] : dragons;
  }
}
