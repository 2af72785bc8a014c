import { tablesFromDisk } from '../src/tables/fromDisk.ts';
import { Accounts } from './Accounts.ts';
import type { Chance } from './Chance.ts';
import type { Store } from './Store.ts';
import { World } from './World.ts';

/** The gate's accounts and the game server's world, in one process at one port. */
export class Realm {
  readonly accounts: Accounts;
  readonly world: World;

  constructor(
    store: Store,
    readonly port: number,
    chance: Chance,
    now: () => number,
    /** Whether players may type game-master lines. */
    readonly hasGameMaster: boolean,
  ) {
    this.accounts = new Accounts(store);
    this.world = new World(store, tablesFromDisk(), chance, now);
  }
}
