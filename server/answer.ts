/*
 * Routes each decoded request to its handler. Entry requests work on the connection and need no
 * player; they may be asynchronous, and their promise goes back to the caller. All others need a
 * player and run inside `World.runTransaction`, framed by the start of the day and a comparison of
 * quest news.
 */
import { Protocol } from '../src/net/Protocol.ts';
import type { Connection } from './Connection.ts';
import type { Player } from './Player.ts';
import { Reason, refuse } from './Refusal.ts';
import { handlerOf } from './registry.ts';
import type { Realm } from './requests.ts';
import { startDay } from './rules/days.ts';
import { notifyOfQuests, questNews } from './rules/goals.ts';
import { type Request, readRequest } from './wire.ts';

type EntryHandler = (realm: Realm, connection: Connection, message: object | undefined) => Promise<void> | void;
/**
 * Must be synchronous: the transaction commits as soon as the handler returns, so changes made
 * after an `await` would escape both saving and undoing.
 */
type Handler = (player: Player, message: object | undefined) => void;

/** Handles a request. Throws if its body is invalid. */
export function answer(realm: Realm, connection: Connection, request: Request): Promise<void> | void {
  const message = readRequest(request);
  const { faults, player } = connection;
  const entryHandler = handlerOf('entryRequests', request.id) as EntryHandler | undefined;
  // Works once: the code is cleared after the answer, so the next request is handled normally.
  if (faults.refuse !== undefined) {
    connection.answer(Protocol.RESP_OPREATE_FAIL, { code: faults.refuse });
    faults.refuse = undefined;
  } else if (entryHandler) return entryHandler(realm, connection, message);
  else if (player) answerPlayer(realm, player, request.id, message);
  else connection.answer(Protocol.RESP_OPREATE_FAIL, { code: Reason.NOT_ALLOWED });
}

function answerPlayer({ world, hasGameMaster }: Realm, player: Player, id: number, message: object | undefined): void {
  const gameMasterHandler = hasGameMaster ? handlerOf('gameMasterRequests', id) : undefined;
  const handler = (handlerOf('requests', id) ?? gameMasterHandler) as Handler | undefined;
  world.runTransaction(player, () => {
    // Inside the transaction, so a refusal also undoes what this changed, and the next request
    // does it again.
    startDay(player);
    const before = questNews(player);
    if (handler) handler(player, message);
    else refuse(Reason.NOT_OPEN);
    notifyOfQuests(player, before);
  });
}
