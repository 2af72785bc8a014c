import type { Connection } from './Connection.ts';
import type { Player } from './Player.ts';
import type { Realm } from './Realm.ts';
import type { Message, RequestId } from './wire.ts';

/** What a message module answers, by request id. */
export type Requests = { [Id in RequestId]?: (player: Player, request: Message<Id>) => void };

/** Requests of clients that are not yet in the game. The next one waits for the answer. */
export type Doors = {
  [Id in RequestId]?: (realm: Realm, connection: Connection, request: Message<Id>) => void | Promise<void>;
};
