/*
 * Connects a client to its player on a chosen game server. A login checks the code and the server,
 * remembers both ids on the connection and then enters the game or reports why it cannot. Creating
 * a player relies on these remembered ids, so it works only after a login. `enter` replaces an
 * earlier connection of the same player, links player and connection in both directions and starts
 * the greetings.
 */
import { Protocol } from '../../src/net/Protocol.ts';
import type { Connection } from '../Connection.ts';
import type { Player } from '../Player.ts';
import { modules } from '../registry.ts';
import type { EntryRequests, Realm } from '../requests.ts';
import { cleanName } from '../rules/names.ts';
import { createPlayer } from '../rules/newPlayer.ts';
import { endFights } from './fights.ts';
import { SERVERS } from './gate.ts';
import { greetWithRecord, stopClocks } from './player.ts';

enum Fault {
  SERVER_CLOSED = 1,
  NOT_LOADED = 2,
  NOT_STORED = 3,
  NAME_TAKEN = 4,
  NO_ROLE = 5,
}

const NAME = /^[^<>&]{1,12}$/;

/** Login to the game server, creation of a player, and heartbeat. */
export const entryRequests: EntryRequests = {
  [Protocol.REQ_SERV_LOGIN](realm, connection, { code, serverId }) {
    const userId = realm.accounts.userOf(code);
    const isOpen = SERVERS.some((server) => server.serverId === serverId && server.state > 0);
    if (!userId) return fail(connection, Fault.NOT_LOADED);
    if (!isOpen) return fail(connection, Fault.SERVER_CLOSED);
    // A client that logs in again on the same connection first leaves its previous player, who
    // would otherwise still point to this connection.
    if (connection.player) leaveGame(connection.player);
    // Stored even if no player is found, as the request to create one reads these ids.
    Object.assign(connection, { userId, serverId, player: undefined });
    const player = realm.world.all.find(({ state }) => state.userId === userId && state.serverId === serverId);
    if (player) enter(realm, connection, player);
    else fail(connection, realm.world.hasPlayer(userId, serverId) ? Fault.NOT_LOADED : Fault.NO_ROLE);
  },

  [Protocol.REQ_CREATE_PLAYER](realm, connection, { gender, playerName }) {
    const { userId, serverId } = connection;
    const name = cleanName(playerName);
    // Refuses a client that has not logged in, a second player for the same user and server, and a
    // name that is empty, too long or has forbidden characters after cleaning.
    if (!userId || realm.world.hasPlayer(userId, serverId) || !NAME.test(name))
      return fail(connection, Fault.NOT_STORED);
    // Names are compared across all servers, which also lets the new player be found by name
    // below.
    if (realm.world.all.some(({ state }) => state.name === name)) return fail(connection, Fault.NAME_TAKEN);
    realm.world.runTransaction(undefined, () => {
      createPlayer(realm.world, { userId, serverId, gender: gender === 1 ? 1 : 0, name });
    });
    const player = realm.world.all.find(({ state }) => state.name === name);
    if (player) enter(realm, connection, player);
    else fail(connection, Fault.NOT_STORED);
  },

  [Protocol.REQ_SERV_HERT](realm, connection) {
    connection.answer(Protocol.RESP_SERV_HERT, { time: realm.world.seconds });
  },
};

function fail(connection: Connection, code: Fault): void {
  connection.answer(Protocol.RESP_SERV_ERROR, { code });
}

/** Sends the player's record first, then the login messages of all modules. */
function enter(realm: Realm, connection: Connection, player: Player): void {
  player.connection?.answer(Protocol.RESP_SUBSTITUTE, {});
  player.connection?.close();
  // Has to come before the new connection is assigned, as it clears `player.connection`. It also
  // ends fights left over from the earlier visit.
  leaveGame(player);
  player.connection = connection;
  connection.player = player;
  realm.world.runTransaction(player, () => greetWithRecord(player));
  // A separate transaction, so that attributes changed by a module are sent after the record.
  realm.world.runTransaction(player, () => {
    for (const { onLogin } of modules) onLogin?.(player);
  });
}

/** Ends everything that requires a connection. */
export function leaveGame(player: Player): void {
  player.connection = undefined;
  player.world.runTransaction(player, () => {
    endFights(player);
    // `enter` calls this for players who have already left too; their `leftAt` is set, so their
    // clocks are not stopped a second time.
    if (player.state.leftAt === 0) stopClocks(player);
  });
}
