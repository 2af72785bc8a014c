import { join } from 'node:path';
import { tablesFromDisk } from '../src/tables/fromDisk.ts';
import { Accounts } from './Accounts.ts';
import type { Chance } from './Chance.ts';
import { World } from './World.ts';

/** The gate's accounts and the game server's world, in one process at one port. */
export class Realm {
  readonly accounts: Accounts;
  readonly world: World;
  port = 0;

  constructor(
    folder: string,
    chance: Chance,
    now: () => number,
    /** Whether players may type game-master lines. */
    readonly hasGameMaster: boolean,
  ) {
    this.accounts = new Accounts(join(folder, 'accounts.json'));
    this.world = new World(join(folder, 'players'), tablesFromDisk(), chance, now);
  }
}
