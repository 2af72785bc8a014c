import { AndroidJSCallUtil } from '../core/AndroidJSCallUtil';
import { EventManager, fire } from '../core/EventManager';
import { RoleAttributeType } from '../core/enums';
import { GameConfig } from '../core/GameConfig';
import { Dictionary } from '../engine/platform/dictionary';
import type { LineupGridVo } from '../tables/records/LineupGridVo';
import { hooks } from './hooks';
import { attributeFields, PlayerAttributes } from './PlayerAttributes';
import { roleReport } from './roleReport';
import { BaseRoleVo } from './values/BaseRoleVo';
import type { HeroVo } from './values/HeroVo';

/** The lineup slot of the player's own figure. */
const AVATAR_SLOT = 5;

/** Events fired when an attribute changes, in addition to `UPDATE_PLAYER_INFO`. */
const changeEvents: Partial<Record<number, readonly string[]>> = {
  [RoleAttributeType.LV]: [EventManager.MODULE_OPEN_UPDATE],
  [RoleAttributeType.MAP_SCENE_MAX_ID]: [EventManager.MODULE_OPEN_UPDATE],
  [RoleAttributeType.SWEEP_BUY_NUM]: [EventManager.SWEEP_BUY_TIME_CHANGE, EventManager.SWEEP_RES_TIME_CHANGE],
};

/** The player's record, including dragons and lineup. */
export class PlayerData extends PlayerAttributes {
  userId = 0n;
  playerId = 0n;
  playerName = '';
  /** In seconds. */
  createTime = 0;
  /** 0 female, 1 male. */
  gender = 0;
  clansName = '';
  /** Recharge tiers already bought. */
  payList: number[] = [];
  /** VIP levels whose privilege reward is claimed. */
  vipAwardList: number[] = [];
  /** 1 if the player refuses duels. */
  isRejectPk = 0;

  readonly heroVoDic = new Dictionary<HeroVo>();
  heroLineupDic = new Dictionary<LineupGridVo>();
  /** The dragons in the lineup. */
  upHeroVos: HeroVo[] = [];
  /** The player's own figure in the idle fight. */
  playerRoleVo: BaseRoleVo | undefined;

  setAttribute(attrType: number, value: bigint): void {
    if (attrType === RoleAttributeType.LV && this.level !== undefined && value > this.level) this.levelUp(value);
    const field = attributeFields[attrType];
    if (field) this[field] = value;
    if (attrType === RoleAttributeType.GUIDEID) hooks.guideSaved(Number(value));
    this.fireChange(attrType);
  }

  setAttributeAdd(attrType: number, value: bigint): void {
    const field = attributeFields[attrType];
    if (field) this[field] = (this[field] ?? 0n) + value;
    this.fireChange(attrType);
  }

  /**
   * Assigns each dragon to its lineup cell, or to none. In the idle fight it takes over the state of the dragon that
   * was there before.
   */
  updateUpHeros(): void {
    const before = new Map(this.upHeroVos.map((hero) => [hero.lineupGrid, hero.loopBattleData()]));
    this.upHeroVos = [];
    for (const hero of this.heroVoDic.values) {
      hero.lineupGrid = -1;
      for (const { gridId } of this.heroLineupDic.values.filter(({ heroId }) => heroId === hero.heroId)) {
        hero.lineupGrid = gridId;
        hero.initRowColPos();
        hero.copyLoopBattleData(before.get(gridId));
        this.upHeroVos.push(hero);
      }
    }
  }

  isUp(petId: bigint): boolean {
    return this.upHeroVos.some(({ heroId }) => heroId === petId);
  }

  initPlayerRoleVo(): void {
    const avatar = new BaseRoleVo();
    avatar.roleId = String(this.playerId);
    avatar.modelId = GameConfig.DEFAULT_PLAYER_MODEL[this.gender === 1 ? 1 : 0];
    avatar.name = this.playerName;
    avatar.scale = 0.4;
    avatar.lineupGrid = AVATAR_SLOT;
    avatar.initRowColPos();
    this.playerRoleVo = avatar;
  }

  /** Notifies listeners while the record still has the old level. */
  private levelUp(level: bigint): void {
    fire(EventManager.ROLE_LEVEL_UP);
    AndroidJSCallUtil.jsCallAndroidSetRoleInfo(roleReport(this, hooks.currentServer(), { level }));
  }

  private fireChange(attrType: number): void {
    for (const type of changeEvents[attrType] ?? []) fire(type);
    fire(EventManager.UPDATE_PLAYER_INFO);
  }
}
