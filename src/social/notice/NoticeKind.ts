/** Rows of `broadcast_info.xml`; 0 is free text. */
export enum NoticeKind {
  DRAWN = 1,
  FORGED = 2,
  REGISTERED = 3,
  HATCHED = 4,
  CHAMPION = 5,
  RECRUITING = 6,
  BEAST = 7,
  CLAN_BEAST = 8,
  DUEL = 9,
  TAUNT_1 = 10,
  TAUNT_2 = 11,
  TAUNT_3 = 12,
}
