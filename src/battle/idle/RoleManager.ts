import { type BaseRoleVo, GameDataManager } from '../../state';
import { LayerManager } from '../../ui';
import { RoleSpineAinName } from '../../ui/roles';
import { type BaseRole, borrowEnemy, borrowHero, type Enemy, giveBack, type Hero } from '../display';
import type { FightLogInfo } from '../log/FightLogInfo';

const { STAND, MOVE } = RoleSpineAinName;
/** Dragon models face left. */
const MIRRORED = -1;
/** Rows of the battle tab are closer together than those of fight screens. */
const SIZE = 0.8;

/** The figures of the battle tab: the player, the dragons and the enemies. */
export class RoleManager {
  heroRoles: Hero[] = [];
  enemyRoles: Enemy[] = [];

  get playerRole(): Hero | undefined {
    return this.heroRoles.find(({ isPlayer }) => isPlayer);
  }

  get dragons(): Hero[] {
    return this.heroRoles.filter(({ isPlayer }) => !isPlayer);
  }

  /** Shows the current lineup. Dragons that were in it before keep their figures, also if they died in a playback. */
  initHeros(): void {
    const { playerRoleVo, upHeroVos } = GameDataManager.ins.selfPlayerData;
    this.showHeroes([...(playerRoleVo ? [playerRoleVo] : []), ...upHeroVos], playerRoleVo);
  }

  /** The dragons of a new player's practice fight. */
  initNewPlayerHeros(log: FightLogInfo): void {
    this.showHeroes(log.challengePetList);
  }

  produceEnemy(values: readonly BaseRoleVo[], isTrueFight = false): void {
    this.clearEnemies();
    this.enemyRoles = values.map((value, index) => {
      const role = borrowEnemy();
      role.initRole(value, index, 1, undefined, false, false, isTrueFight);
      role.aniPlay(STAND);
      return role;
    });
    showByRow(this.enemyRoles);
  }

  /** The dragons keep their positions and take their attributes from the log. */
  produceBossEnemy({ challengePetList, toChallengePetList, fightType }: FightLogInfo): void {
    for (const role of this.heroRoles) {
      role.isTrueFight = true;
      const fighter = challengePetList.find(({ roleId }) => roleId === role.baseRoleVo?.roleId);
      if (!fighter) continue;
      fighter.lineupGrid = role.baseRoleVo?.lineupGrid ?? fighter.lineupGrid;
      fighter.initRowColPos(fightType);
      role.baseRoleVo = fighter;
    }
    this.produceEnemy(toChallengePetList, true);
  }

  enemyMoveByMap(way: number): void {
    for (const role of this.enemyRoles) role.moveByMap(way);
  }

  heroStand(): void {
    for (const role of this.heroRoles) role.aniPlay(STAND);
  }

  clearEnemies(): void {
    giveBack(this.enemyRoles.splice(0));
  }

  dispose(): void {
    this.clearEnemies();
    giveBack(this.heroRoles.splice(0));
  }

  private showHeroes(values: readonly BaseRoleVo[], player?: BaseRoleVo): void {
    const before = new Set(this.heroRoles);
    this.heroRoles = values.map((value, index) => {
      const known = [...before].find((role) => isSameFigure(role, value));
      if (known) before.delete(known);
      const role = known ?? borrowHero();
      role.initRole(value, index, value === player ? 1 : MIRRORED, undefined, false, value === player, false);
      role.baseRoleVo = value;
      role.isTrueFight = false;
      role.disposeBattleEndView();
      return role;
    });
    giveBack([...before]);
    showByRow(this.heroRoles);
    for (const role of this.heroRoles) role.aniPlay(MOVE);
  }
}

/** The same fighter in the same skin. */
const isSameFigure = ({ baseRoleVo }: BaseRole, { roleId, modelId }: BaseRoleVo): boolean =>
  baseRoleVo?.roleId === roleId && baseRoleVo.modelId === modelId;

/** Nearer rows are drawn over farther ones, later figures over earlier ones. */
function showByRow(roles: BaseRole[]): void {
  roles.sort((a, b) => (a.baseRoleVo?.gridY ?? 0) - (b.baseRoleVo?.gridY ?? 0));
  for (const role of roles) {
    Object.assign(role, { scaleX: SIZE, scaleY: SIZE });
    LayerManager.ins.addToLayer(role, LayerManager.ROLE_LAYER, false, true, false);
  }
}
