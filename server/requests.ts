import type { Accounts } from './Accounts.ts';
import type { Connection } from './Connection.ts';
import type { Player } from './Player.ts';
import type { World } from './World.ts';
import type { Message, RequestId } from './wire.ts';

/** The accounts of the gate and the world of the game server. Both run in one process on one port. */
export interface Realm {
  readonly accounts: Accounts;
  readonly world: World;
  readonly port: number;
  /** Whether players can use game master commands in the chat. */
  readonly hasGameMaster: boolean;
}

/** Request handlers by message id. */
export type Requests = { [Id in RequestId]?: (player: Player, request: Message<Id>) => void };

/**
 * Handlers for clients that have not entered the game yet. The next request waits until the current one is answered.
 */
export type EntryRequests = {
  [Id in RequestId]?: (realm: Realm, connection: Connection, request: Message<Id>) => void | Promise<void>;
};
