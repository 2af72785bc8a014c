/*
 * Handles what happens before a game server is chosen: registration, login by name or by channel,
 * and the list of servers. Both logins obtain a code from the accounts and pass it to `welcome`,
 * which sends it with the notice and the list. The client presents this code again when it logs in
 * to a server.
 */
import { Protocol } from '../../src/net/Protocol.ts';
import type { Connection } from '../Connection.ts';
import type { EntryRequests, Realm } from '../requests.ts';

enum State {
  SUCCESS = 1,
  NO_NAME = 2,
  WRONG = 7,
}

/** The game servers in the gate's list. All refer to this server, except the one under maintenance. */
export const SERVERS = [
  { serverId: 1, serverName: '晨曦之地', state: 2 },
  { serverId: 2, serverName: '龙语森林', state: 1 },
  { serverId: 3, serverName: '无尽沙漠', state: 0 },
] as const;

const NOTICE = {
  title: '欢迎来到龙之大陆',
  content: [
    '驯龙师，你来了！',
    '小龙们已经在龙舍里等你了。',
    '',
    '【第一天】',
    '跟着指引打赢第一场战斗，',
    '再去孵化属于你的第一枚龙蛋。',
    '',
    '【每一天】',
    '记得签到，在线还能领取奖励。',
    '喂饱你的宠物，它们会越来越强！',
    '',
    '祝你冒险愉快！',
  ].join('\n'),
};

/** Accounts, notice and server list. */
export const entryRequests: EntryRequests = {
  [Protocol.REQ_USER_REGISTER](realm, _connection, { userName, userPass }) {
    // Phone keyboards add a space after a word.
    return realm.accounts.register(userName.trim(), userPass);
  },

  async [Protocol.REQ_USER_LOGIN](realm, connection, { userName, userPass }) {
    // Trimmed just as at registration, so the same typed name leads to the same account.
    const name = userName.trim();
    const code = await realm.accounts.login(name, userPass);
    if (code) welcome(realm, connection, code);
    else connection.answer(Protocol.RESP_USER_LOGIN, { state: name ? State.WRONG : State.NO_NAME });
  },

  [Protocol.REQ_USER_QUICK_LOGIN](realm, connection, { agentId, channelId, channelUid }) {
    const isKnown = channelUid !== '';
    // Agent and channel form one key, such as "3-12", so equal user ids from different channels
    // stay apart. An empty user id identifies nobody and is answered like a missing name.
    if (isKnown) welcome(realm, connection, realm.accounts.loginByChannel(`${agentId}-${channelId}`, channelUid));
    else connection.answer(Protocol.RESP_USER_LOGIN, { state: State.NO_NAME });
  },
};

function welcome(realm: Realm, connection: Connection, code: string): void {
  connection.answer(Protocol.RESP_USER_LOGIN, { state: State.SUCCESS, code });
  if (isNew(realm, code)) connection.answer(Protocol.RESP_NOTICE_BOARD, { noticeInfo: NOTICE });
  // The host comes from the client's own connection, so the list points to an address this client
  // has already reached.
  const address = { ip: connection.host, port: realm.port };
  connection.answer(Protocol.RESP_SERVER_LIST, {
    serverInfoList: SERVERS.map((server) => ({ ...server, ...address })),
  });
}

/** The welcome notice is shown until the account has a player. */
function isNew(realm: Realm, code: string): boolean {
  const userId = realm.accounts.userOf(code);
  // A player on any of the servers is enough; the notice does not return for a second server.
  return !realm.world.all.some(({ state }) => state.userId === userId);
}
