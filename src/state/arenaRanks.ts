/** Ranks in the arena as it last told them: the player's own, and that of the rival whose card was asked for. */
export const arenaRanks = { own: 0, rival: 0 };
