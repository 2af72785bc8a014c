/** Why a request is refused; the client's language table has a text for each code. */
export enum Reason {
  NO_CELL = 1,
  NO_DRAGON = 2,
  CELL_CLOSED = 3,
  IN_LINEUP = 4,
  LAST_IN_LINEUP = 5,
  TOP_LEVEL = 6,
  BAG_FULL = 7,
  TOO_FEW_ITEMS = 8,
  NOT_USABLE = 9,
  NO_GATE = 15,
  GATE_CLOSED = 16,
  GATE_NOT_CLEARED = 17,
  NO_SWEEPS = 18,
  NO_QUICK_ADVENTURES = 19,
  TOO_YOUNG_TO_MATE = 20,
  OTHER_KIND = 21,
  SAME_GENDER = 22,
  NO_MATINGS = 23,
  DRAGON_LOCKED = 25,
  FREE_IN_LINEUP = 26,
  WEARS_EQUIPMENT = 29,
  NO_EGG = 31,
  EGGS_FULL = 32,
  NO_SKILL_POINTS = 33,
  NO_SKILL = 34,
  SKILL_TOP = 35,
  TOO_MANY_REGISTERED = 36,
  TOO_MANY_APPLICATIONS = 37,
  BUSY_MATING = 38,
  REGISTRATION_OVER = 39,
  NO_APPLICATION = 42,
  THEIR_APPLICATIONS_FULL = 43,
  BEFRIEND_SELF = 44,
  ALREADY_FRIENDS = 45,
  FRIENDS_FULL = 46,
  IS_BLOCKED = 47,
  BLOCKED_BY_THEM = 48,
  DID_NOT_APPLY = 49,
  THEIR_FRIENDS_FULL = 50,
  ALREADY_BLOCKED = 51,
  NOT_A_FRIEND = 52,
  BLACK_LIST_FULL = 53,
  NO_GIFTS_LEFT = 54,
  NO_FRIEND = 55,
  FRIEND_HAS_ALL_GIFTS = 56,
  BOUGHT_ALL = 59,
  GOAL_NOT_REACHED = 78,
  QUEST_NOT_DONE = 79,
  ALREADY_CLAIMED = 80,
  TOO_LITTLE_ACTIVITY = 81,
  BAD_GIFT_CODE = 105,
  GIFT_CODE_USED = 106,
  TOO_MANY_OF_KIND = 108,
  TOO_LITTLE = 1000,
  TOO_FEW_GEMS = 1001,
  TOO_LITTLE_GOLD = 1002,
  TOO_LITTLE_SMELT = 1003,
  TOO_FEW_ARENA_COINS = 1004,
  TOO_FEW_EXPEDITION_COINS = 1006,
  TOO_LITTLE_FRIENDSHIP = 1007,
  VIP_TOO_LOW = 1009,
  TOO_FEW_MATERIALS = 1010,
  BAD_REQUEST = 1011,
  /**
   * `answer` refuses with this when neither the ordinary handlers nor, where they are enabled, the
   * game master handlers know the id of the request.
   */
  NOT_OPEN = 1012,
  NO_PLAYER = 1014,
  /**
   * Also the answer to a connection without a player that sends anything but an entry request.
   */
  NOT_ALLOWED = 1019,
  BLOCKED_WORD = 1020,
  TOO_FEW_CLAN_COINS = 1023,
  SOLD_OUT = 1024,
  NO_REWARD = 1025,
  NOT_EARNED = 1026,
  NO_ACTIVITY = 1028,
  NO_MAIL = 1029,
  /**
   * `World.runTransaction` sends this for any error that is not a `Refusal`, after logging it.
   * Rules should refuse with a more specific code.
   */
  FAULT = 1030,
}

/** Ends a request; whatever it had changed by then is undone, and the player reads why. */
export class Refusal extends Error {
  constructor(readonly code: number) {
    // A numeric enum also maps values to names, so 7 gives "refused with BAG_FULL". A code outside
    // the enum is printed as the number.
    super(`refused with ${Reason[code] ?? code}`);
  }
}

/**
 * The return type `never` lets a call stand where a value is expected, as in `need`, and tells the
 * compiler that nothing runs after it.
 */
export function refuse(reason: Reason): never {
  throw new Refusal(reason);
}

/** Goes on only with something that is there. */
export function need<T>(value: T | undefined | null | false | 0, reason: Reason): T {
  // Tests truthiness, so 0n and NaN are refused too, although the parameter type does not name
  // them.
  return value || refuse(reason);
}
