/** A game server as the gate lists it. */
export class ServerInfoVo {
  serverId = 0;
  serverName = '';
  ip = '';
  port = 0;
  state = 0;
}
