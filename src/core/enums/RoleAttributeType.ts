/** Attributes of the player, including currencies. Shared by the server, tables and item lists. */
export enum RoleAttributeType {
  /** The player's power. */
  FORCE = 100,
  EXP_HERO = 101,
  GOLD = 102,
  EQUIP_SMELT = 105,
  ARENA_COIN = 106,
  CLAN_COIN = 107,
  EXPEDITION_COIN = 108,
  DRAGON_FRIENDSHIP_COIN = 109,
  LV = 201,
  /** The current map. */
  MAP_ID = 202,
  /** The highest map opened. */
  MAP_MAX_ID = 203,
  /** The current gate. */
  MAP_SCENEID = 204,
  /** The highest gate reached. */
  MAP_SCENE_MAX_ID = 205,
  GACHA_GEMS_FREE_TIME = 206,
  GACHA_GOLD_FREE_TIME = 207,
  FIGHT_SPEED_TOTAL_NUM = 208,
  /** Quick fights done today. */
  FIGHT_SPEED_NUM = 209,
  /** Sweeps left today. */
  SWEEP_NUM = 210,
  /** Sweeps bought today. */
  SWEEP_BUY_NUM = 211,
  /** Draws left until the next special reward. */
  GACHA_GEMS_FREE_NUM = 213,
  GACHA_GOLD_FREE_NUM = 214,
  EQUIP_MAKE_LV = 215,
  EQUIP_MAKE_EXP = 216,
  FASHION_BODY = 217,
  FASHION_HAND = 218,
  /** The head frame. */
  FASHION_BORDER = 219,
  /** Duels fought today. */
  PK_GOLD_NUM = 220,
  PK_GEMS_NUM = 221,
  /** End time of the mystery shop, in server time. */
  SHOP_MYSTERY_END_TIME = 222,
  /** The same end time under its name in the login record. */
  SHOP_MYSTERY_END_TIM = SHOP_MYSTERY_END_TIME,
  /** The guide step saved on the server. */
  GUIDEID = 223,
  /** Money recharged. */
  MONEY = 300,
  /** Row of the VIP table: the VIP level + 1. */
  VIP = 301,
  VIP_EXP = 302,
  /** 0 without a clan. */
  CLAN_ID = 303,
  /** 1 after today's VIP award was claimed. */
  VIP_TODAY_AWARD = 304,
  /** 1 after the first-recharge award was claimed. */
  FIRSTPAY = 307,
  /** Gem-to-gold exchanges today. */
  GEM_TO_GOLD_TIME = 308,
  GEMS = 999,
}
