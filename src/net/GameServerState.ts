/** States of the servers in the offline test list. The gate uses different values. */
export class GameServerState {
  static readonly GameServer_State_OFF = -1;
  static readonly GameServer_State_ON = 0;
  static readonly GameServer_State_Croding = 1;
  static readonly GameServer_State_FIRE = 2;
}
