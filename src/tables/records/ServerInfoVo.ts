/** A game server in the list of the gate. */
export class ServerInfoVo {
  serverId = 0;
  serverName = '';
  ip = '';
  port = 0;
  state = 0;
}
