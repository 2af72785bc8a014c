import type { Connection } from './Connection.ts';
import type { Player } from './Player.ts';
import type { Realm } from './Realm.ts';
import type { Message, RequestId } from './wire.ts';

/** Request handlers by message id. */
export type Requests = { [Id in RequestId]?: (player: Player, request: Message<Id>) => void };

/**
 * Handlers for clients that have not entered the game yet. The next request waits until the current one is answered.
 */
export type EntryRequests = {
  [Id in RequestId]?: (realm: Realm, connection: Connection, request: Message<Id>) => void | Promise<void>;
};
