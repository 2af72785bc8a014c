import { Protocol } from '../src/net/Protocol.ts';
import type { Connection } from './Connection.ts';
import type { Faults } from './faults.ts';
import { gameMaster } from './modules/gameMaster.ts';
import { gate } from './modules/gate.ts';
import { requests } from './modules/index.ts';
import { login } from './modules/login.ts';
import type { Player } from './Player.ts';
import type { Realm } from './Realm.ts';
import { Reason, refuse } from './Refusal.ts';
import { startDay } from './rules/days.ts';
import { questNews, tellQuestNews } from './rules/goals.ts';
import { type Request, readRequest } from './wire.ts';

type Door = (realm: Realm, connection: Connection, message: object | undefined) => void;
type Handler = (player: Player, message: object | undefined) => void;

const doors = new Map(Object.entries({ ...gate, ...login }) as [string, Door][]);
const handlers = new Map(Object.entries(requests) as [string, Handler][]);
const forGameMasters = new Map(Object.entries(gameMaster) as [string, Handler][]);

/** Answers one request. Throws on a body that cannot be read. */
export function answer(realm: Realm, connection: Connection, request: Request, faults: Faults): void {
  const message = readRequest(request);
  const id = String(request.id);
  const { player } = connection;
  const door = doors.get(id);
  if (faults.refuse !== undefined) {
    connection.answer(Protocol.RESP_OPREATE_FAIL, { code: faults.refuse });
    faults.refuse = undefined;
  } else if (door) door(realm, connection, message);
  else if (!player) connection.answer(Protocol.RESP_OPREATE_FAIL, { code: Reason.NOT_ALLOWED });
  else {
    const handler = handlers.get(id) ?? (realm.hasGameMaster ? forGameMasters.get(id) : undefined);
    realm.world.serve(player, () => {
      startDay(player);
      const before = questNews(player);
      if (handler) handler(player, message);
      else refuse(Reason.NOT_OPEN);
      tellQuestNews(player, before);
    });
  }
}
