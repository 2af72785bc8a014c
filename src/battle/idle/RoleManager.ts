import { type BaseRoleVo, GameDataManager } from '../../state';
import { LayerManager } from '../../ui';
import { RoleSpineAinName } from '../../ui/roles';
import type { BaseRole, Enemy, Hero } from '../display';
import type { FightLogInfo } from '../log/FightLogInfo';
import { borrowEnemy, borrowHero, giveBack } from './figures';

const { STAND, MOVE } = RoleSpineAinName;
/** Dragons are drawn looking to the left. */
const MIRRORED = -1;
/** The rows of the battle tab lie closer together than those of the fight screens. */
const SIZE = 0.8;

/** The figures on the battle tab: the player's own, the dragons that walk with it, and whom they meet. */
export class RoleManager {
  heroRoles: Hero[] = [];
  enemyRoles: Enemy[] = [];

  get playerRole(): Hero | undefined {
    return this.heroRoles.find(({ isPlayer }) => isPlayer);
  }

  get dragons(): Hero[] {
    return this.heroRoles.filter(({ isPlayer }) => !isPlayer);
  }

  /** The lineup as it is now walks. Whoever walked before keeps the figure, also after having fallen in a played fight. */
  initHeros(): void {
    const { playerRoleVo, upHeroVos } = GameDataManager.ins.selfPlayerData;
    this.walk([...(playerRoleVo ? [playerRoleVo] : []), ...upHeroVos], playerRoleVo);
  }

  /** The dragons with which a new player learns to fight. */
  initNewPlayerHeros(log: FightLogInfo): void {
    this.walk(log.challengePetList);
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

  /** The dragons stay where they are and take the strength that the log gives them. */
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

  private walk(values: readonly BaseRoleVo[], player?: BaseRoleVo): void {
    const before = new Set(this.heroRoles);
    this.heroRoles = values.map((value, index) => {
      const known = [...before].find((role) => shows(role, value));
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
const shows = ({ baseRoleVo }: BaseRole, { roleId, modelId }: BaseRoleVo): boolean =>
  baseRoleVo?.roleId === roleId && baseRoleVo.modelId === modelId;

/** The nearer rows stand before the farther ones, and who comes later before those who are there. */
function showByRow(roles: BaseRole[]): void {
  roles.sort((a, b) => (a.baseRoleVo?.gridY ?? 0) - (b.baseRoleVo?.gridY ?? 0));
  for (const role of roles) {
    Object.assign(role, { scaleX: SIZE, scaleY: SIZE });
    LayerManager.ins.addToLayer(role, LayerManager.ROLE_LAYER, false, true, false);
  }
}
