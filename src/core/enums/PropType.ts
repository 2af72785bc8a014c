/** Uses of props. The table also contains types that the client doesn't use. */
export enum PropType {
  /** Experience food for dragons. */
  ADD_EXP = 1,
  /** Crafting material. */
  MAKE = 2,
  /** Intensifying material. */
  STRENGTHEN = 3,
  ALTAR_UP_LEVEL = 4,
  SKILL_RESET = 5,
  SKILL_AWAKEN = 6,
  /** Dragon fragments. */
  HERO_DEBRIS = 7,
  /** Crafting blueprint. */
  MAKE_DRAWING = 8,
  GACHA_TICKET = 9,
  CHEST = 14,
}
