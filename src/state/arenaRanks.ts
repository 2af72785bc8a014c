/** Arena ranks as last sent by the server: the player's own, and that of the opponent last viewed. */
export const arenaRanks = { SELF_RANK: 0, LOOK_PLAYER_RANK: 0 };
