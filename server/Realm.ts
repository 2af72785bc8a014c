import type { ConfigManager } from '../src/tables/ConfigManager.ts';
import { tablesFromDisk } from '../src/tables/fromDisk.ts';
import { Accounts } from './Accounts.ts';
import type { Chance } from './Chance.ts';
import type { Store } from './Store.ts';
import { World } from './World.ts';

/** Read once and shared by all servers of a process. */
let tables: ConfigManager | undefined;

/** The accounts of the gate and the world of the game server. Both run in one process on one port. */
export class Realm {
  readonly accounts: Accounts;
  readonly world: World;

  constructor(
    store: Store,
    readonly port: number,
    chance: Chance,
    now: () => number,
    /** Whether players can use game master commands in the chat. */
    readonly hasGameMaster: boolean,
  ) {
    this.accounts = new Accounts(store);
    tables ??= tablesFromDisk();
    this.world = new World(store, tables, chance, now);
  }
}
