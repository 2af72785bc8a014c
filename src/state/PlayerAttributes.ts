import { RoleAttributeType } from '../core/enums';

/**
 * The player's numeric attributes. Undefined means that the server has not sent the value yet, which differs from 0.
 */
export class PlayerAttributes {
  force?: bigint;
  exp?: bigint;
  gold?: bigint;
  equipSmelt?: bigint;
  arenaCoin?: bigint;
  clanCoin?: bigint;
  expeditionCoin?: bigint;
  dragonFriendshopCoin?: bigint;
  level?: bigint;
  /** The current map and the highest unlocked one. */
  mapId?: bigint;
  mapMaxId?: bigint;
  /** The gate of the idle fight and the highest gate reached. All gates below the latter are cleared. */
  mapSceneId?: bigint;
  mapSceneMaxId?: bigint;
  /** Server times of the next free draws, in milliseconds; 0 if one is available. */
  gachaGemsFreeTime?: bigint;
  gachaGoldFreeTime?: bigint;
  /** Quick adventures in total and today. */
  fightSpeedTotalNum?: bigint;
  fightSpeedNum?: bigint;
  /** Remaining sweeps, and sweeps bought today. */
  sweepNum?: bigint;
  sweepBuyNum?: bigint;
  /** Draws until the next special reward. */
  gachaGemsFreeNum?: bigint;
  gachaGoldFreeNum?: bigint;
  /** Crafting mastery. */
  masteryLv?: bigint;
  masteryExp?: bigint;
  fashionBody?: bigint;
  fashionHand?: bigint;
  fashionBorder?: bigint;
  /** Duels fought today. */
  pkGoldNum?: bigint;
  pkGemsNum?: bigint;
  shopMysteryEndTime?: bigint;
  guideId?: bigint;
  money?: bigint;
  /** Row id in the VIP table. The displayed level is one lower. */
  vipId?: bigint;
  vipExp?: bigint;
  clanId?: bigint;
  vip_today_award?: bigint;
  firstPay?: bigint;
  GemToGoldTime?: bigint;
  gems?: bigint;
}

/** The field of each attribute type. */
export const attributeFields: Partial<Record<number, keyof PlayerAttributes>> = {
  [RoleAttributeType.FORCE]: 'force',
  [RoleAttributeType.EXP_HERO]: 'exp',
  [RoleAttributeType.GOLD]: 'gold',
  [RoleAttributeType.EQUIP_SMELT]: 'equipSmelt',
  [RoleAttributeType.ARENA_COIN]: 'arenaCoin',
  [RoleAttributeType.CLAN_COIN]: 'clanCoin',
  [RoleAttributeType.EXPEDITION_COIN]: 'expeditionCoin',
  [RoleAttributeType.DRAGON_FRIENDSHIP_COIN]: 'dragonFriendshopCoin',
  [RoleAttributeType.LV]: 'level',
  [RoleAttributeType.MAP_ID]: 'mapId',
  [RoleAttributeType.MAP_MAX_ID]: 'mapMaxId',
  [RoleAttributeType.MAP_SCENEID]: 'mapSceneId',
  [RoleAttributeType.MAP_SCENE_MAX_ID]: 'mapSceneMaxId',
  [RoleAttributeType.GACHA_GEMS_FREE_TIME]: 'gachaGemsFreeTime',
  [RoleAttributeType.GACHA_GOLD_FREE_TIME]: 'gachaGoldFreeTime',
  [RoleAttributeType.FIGHT_SPEED_TOTAL_NUM]: 'fightSpeedTotalNum',
  [RoleAttributeType.FIGHT_SPEED_NUM]: 'fightSpeedNum',
  [RoleAttributeType.SWEEP_NUM]: 'sweepNum',
  [RoleAttributeType.SWEEP_BUY_NUM]: 'sweepBuyNum',
  [RoleAttributeType.GACHA_GEMS_FREE_NUM]: 'gachaGemsFreeNum',
  [RoleAttributeType.GACHA_GOLD_FREE_NUM]: 'gachaGoldFreeNum',
  [RoleAttributeType.EQUIP_MAKE_LV]: 'masteryLv',
  [RoleAttributeType.EQUIP_MAKE_EXP]: 'masteryExp',
  [RoleAttributeType.FASHION_BODY]: 'fashionBody',
  [RoleAttributeType.FASHION_HAND]: 'fashionHand',
  [RoleAttributeType.FASHION_BORDER]: 'fashionBorder',
  [RoleAttributeType.PK_GOLD_NUM]: 'pkGoldNum',
  [RoleAttributeType.PK_GEMS_NUM]: 'pkGemsNum',
  [RoleAttributeType.SHOP_MYSTERY_END_TIME]: 'shopMysteryEndTime',
  [RoleAttributeType.GUIDEID]: 'guideId',
  [RoleAttributeType.MONEY]: 'money',
  [RoleAttributeType.VIP]: 'vipId',
  [RoleAttributeType.VIP_EXP]: 'vipExp',
  [RoleAttributeType.CLAN_ID]: 'clanId',
  [RoleAttributeType.VIP_TODAY_AWARD]: 'vip_today_award',
  [RoleAttributeType.FIRSTPAY]: 'firstPay',
  [RoleAttributeType.GEM_TO_GOLD_TIME]: 'GemToGoldTime',
  [RoleAttributeType.GEMS]: 'gems',
};
