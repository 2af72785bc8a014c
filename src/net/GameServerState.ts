/** States of the servers in the offline test list; the gate's own states count differently. */
export class GameServerState {
  static readonly GameServer_State_OFF = -1;
  static readonly GameServer_State_ON = 0;
  static readonly GameServer_State_Croding = 1;
  static readonly GameServer_State_FIRE = 2;
}
