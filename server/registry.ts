import { readdirSync } from 'node:fs';
import { join } from 'node:path';
import type { Player } from './Player.ts';
import type { DecidedFight } from './PlayerState.ts';
import type { EntryRequests, Requests } from './requests.ts';
import type { World } from './World.ts';
import type { RequestId } from './wire.ts';

/** The exports with which a file in `modules/` can extend the server. */
export interface ServerModule {
  /** Handles requests of players in the game. */
  requests?: Requests;
  /** Handles requests of clients that have not entered the game yet. */
  entryRequests?: EntryRequests;
  /** Handles requests that are available only with the game master option. */
  gameMasterRequests?: Requests;
  /** Sends messages after a login. */
  onLogin?(player: Player): void;
  /** Grant the rewards of fights once the client has finished showing them, by `BattleType`. */
  fightEndings?: Partial<Record<number, (player: Player, fight: DecidedFight) => void>>;
  /**
   * Called every second for each player, with the covered time span in milliseconds. As it rarely changes anything,
   * players must be marked with `edit` before changing them.
   */
  tickPlayer?(player: Player, from: number, to: number): void;
  /** Called at midnight for players who are online, to update what they have open. */
  onMidnight?(player: Player): void;
  /** Called every second for each resident. */
  tickResident?(resident: Player): void;
  /** Called every second, with the covered time span in milliseconds. */
  tickWorld?(world: World, from: number, to: number): void;
}

/** All modules, sorted by file name. */
export const modules: ServerModule[] = [];

export async function loadModules(): Promise<void> {
  const files = readdirSync(join(import.meta.dirname, 'modules')).filter((file) => /^\w+\.ts$/.test(file));
  const found = await Promise.all(files.sort().map((file) => import(/* @vite-ignore */ `./modules/${file}`)));
  modules.splice(0, modules.length, ...found);
}

/** Returns the handler of a request, if any module has one. */
export function handlerOf(kind: 'requests' | 'entryRequests' | 'gameMasterRequests', id: number): unknown {
  const [found] = modules.flatMap((module) => module[kind]?.[id as RequestId] ?? []);
  return found;
}
