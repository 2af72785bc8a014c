import type { BaseRoleVo } from '../../state';

/** A figure and its fighter; dead fighters have no figure. */
export interface Fighter {
  readonly baseRoleVo: BaseRoleVo | undefined;
}

/** One attack. */
export interface BattleTurn<F extends Fighter> {
  readonly attacker: F;
  readonly target: F;
}

const isAlive = ({ baseRoleVo }: Fighter): boolean => baseRoleVo?.isDeath === false;

/** The rules of one wave of the idle fight. The sides attack in turns, dragons first, and a fighter dies after a number of hits. */
export class LoopBattleData<F extends Fighter> {
  private isHeroTurn = true;

  constructor(
    private readonly heroes: readonly F[],
    private readonly enemies: readonly F[],
  ) {
    for (const { baseRoleVo } of [...heroes, ...enemies])
      if (baseRoleVo) Object.assign(baseRoleVo, { battleDieAttTimes: baseRoleVo.dieAttTimes, isDeath: false });
  }

  get isEnd(): boolean {
    return !this.heroes.some(isAlive) || !this.enemies.some(isAlive);
  }

  /** All living fighters of the side attack the enemy in their row, or else the first one. */
  nextTurns(): BattleTurn<F>[] {
    const [attackers, foes] = this.isHeroTurn ? [this.heroes, this.enemies] : [this.enemies, this.heroes];
    this.isHeroTurn = !this.isHeroTurn;
    const targets = foes.filter(isAlive);
    return attackers.filter(isAlive).flatMap((attacker) => {
      const inRow = targets.find(({ baseRoleVo }) => baseRoleVo?.gridY === attacker.baseRoleVo?.gridY);
      const target = inRow ?? targets[0];
      return target ? { attacker, target } : [];
    });
  }

  /** Counts a hit and returns whether the target is dead. */
  hit({ baseRoleVo }: F): boolean {
    if (!baseRoleVo) return true;
    baseRoleVo.battleDieAttTimes--;
    baseRoleVo.isDeath = baseRoleVo.battleDieAttTimes <= 0;
    return baseRoleVo.isDeath;
  }
}
