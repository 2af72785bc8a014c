import { readdirSync } from 'node:fs';
import { join } from 'node:path';
import { pathToFileURL } from 'node:url';
import type { Player } from './Player.ts';
import type { DecidedFight } from './PlayerState.ts';
import type { Doors, Requests } from './requests.ts';
import type { World } from './World.ts';
import type { RequestId } from './wire.ts';

/** What a file in `modules/` can bring to the server: it only has to export it under one of these names. */
export interface ServerModule {
  /** What players in the game can ask for. */
  requests?: Requests;
  /** What clients that are not yet in the game can ask for. */
  doors?: Doors;
  /** What only a server that was started for it answers. */
  forGameMasters?: Requests;
  /** Tells a client what it has to know after its login. */
  greet?(player: Player): void;
  /** What fights bring, by `BattleType`, once the client has shown them. */
  endings?: Partial<Record<number, (player: Player, fight: DecidedFight) => void>>;
  /**
   * What happens to each player by itself between two moments, in milliseconds. Most seconds change nothing, so that one who
   * is changed has to be asked for with `edit`.
   */
  pass?(player: Player, from: number, to: number): void;
  /** What a resident does of their own accord; asked every second. */
  live?(resident: Player): void;
  /** What happens once between two moments, whoever is there. */
  turn?(world: World, from: number, to: number): void;
}

/** All modules, in the order of their names. */
export const modules: ServerModule[] = [];

const FOLDER = join(import.meta.dirname, 'modules');

export async function loadModules(): Promise<void> {
  if (modules.length > 0) return;
  const files = readdirSync(FOLDER, { recursive: true, encoding: 'utf8' }).filter((file) =>
    /(?<!\.test)\.ts$/.test(file),
  );
  const addresses = files.sort().map((file) => pathToFileURL(join(FOLDER, file)).href);
  const found = await Promise.all(addresses.map((address) => import(/* @vite-ignore */ address)));
  if (modules.length === 0) modules.push(...found);
}

/** What answers a request; one that nobody answers has none. */
export function handlerOf(kind: 'requests' | 'doors' | 'forGameMasters', id: number): unknown {
  const [found] = modules.flatMap((module) => module[kind]?.[id as RequestId] ?? []);
  return found;
}
