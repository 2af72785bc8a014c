/** Arena ranks as the server last told them: the player's own, and that of the rival whose card was opened. */
export const arenaRanks = { SELF_RANK: 0, LOOK_PLAYER_RANK: 0 };
