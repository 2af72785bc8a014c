import type { ConfigManager } from '../src/tables/ConfigManager.ts';
import { tablesFromDisk } from '../src/tables/fromDisk.ts';
import { Accounts } from './Accounts.ts';
import type { Chance } from './Chance.ts';
import type { Store } from './Store.ts';
import { World } from './World.ts';

/** Read once for all servers of a process. */
let tables: ConfigManager | undefined;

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
    tables ??= tablesFromDisk();
    this.world = new World(store, tables, chance, now);
  }
}
