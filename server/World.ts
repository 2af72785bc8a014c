import { Protocol } from '../src/net/Protocol.ts';
import type { ConfigManager } from '../src/tables/ConfigManager.ts';
import { blankState, type Identity } from './blankState.ts';
import type { Chance } from './Chance.ts';
import { Common } from './Common.ts';
import { fromText, toText } from './json.ts';
import { Outbox } from './Outbox.ts';
import { Player } from './Player.ts';
import type { PlayerState } from './PlayerState.ts';
import { Reason, Refusal } from './Refusal.ts';
import type { Store } from './Store.ts';

/** The players of the game server, with the tables, clock and random generator used by the rules. */
export class World {
  readonly common: Common;
  /** All players, read-only. Use `edit` before changing one. */
  all: readonly Player[] = [];
  private readonly players = new Map<bigint, Player>();
  /** Players that this request may have changed, and players that receive messages from it. */
  edited = new Set<Player>();
  notified = new Set<Player>();
  private readonly outbox = new Outbox();
  /** Random numbers of timed events. */
  readonly clockChance: Chance;

  constructor(
    private readonly store: Store,
    readonly tables: ConfigManager,
    public chance: Chance,
    /** Returns the time in milliseconds. */
    readonly now: () => number,
  ) {
    this.common = new Common(store);
    this.clockChance = chance.another();
    store.transact(() => {
      for (const id of store.playerIds) this.load(id);
    });
    this.all = [...this.players.values()];
  }

  get online(): Player[] {
    return this.all.filter(({ connection }) => connection);
  }

  get seconds(): number {
    return Math.floor(this.now() / 1000);
  }

  /** Returns a player whose changes are saved with this request. */
  edit(id: bigint): Player | undefined {
    return this.players.get(id)?.edit();
  }

  /** Whether an account has a player on a server, even if the player's state is damaged. */
  hasPlayer(userId: bigint, serverId: number): boolean {
    return this.store.hasPlayer(userId, serverId);
  }

  /** Adds a player with an initial state. */
  add(identity: Omit<Identity, 'id'>): Player {
    const id = this.store.addPlayer(identity.userId, identity.serverId);
    const player = new Player(this, blankState(this, { ...identity, id }));
    this.players.set(id, player);
    this.all = [...this.all, player];
    return player.edit();
  }

  /**
   * Runs a request as one transaction. Messages are sent after the commit. If the request is refused or fails, all
   * changes are undone and the player gets the reason.
   */
  runTransaction(player: Player | undefined, work: () => void): void {
    this.edited = new Set(player && [player]);
    this.notified = new Set(player && [player]);
    try {
      this.store.transact(() => {
        work();
        for (const { id, state } of this.edited) this.store.savePlayer(id, toText(state));
        this.common.save();
      });
    } catch (error) {
      if (!(error instanceof Refusal)) console.error(error);
      this.undo();
      player?.send(Protocol.RESP_OPREATE_FAIL, { code: error instanceof Refusal ? error.code : Reason.FAULT });
    }
    for (const one of this.notified) {
      one.release();
      if (one.connection) this.outbox.add(one.connection);
    }
    player?.connection?.flush();
    this.outbox.send();
  }

  /** Runs a step of the clock. It has its own random numbers, so that those of requests don't depend on the time. */
  runTick(work: () => void): void {
    const { chance } = this;
    this.chance = this.clockChance;
    this.runTransaction(undefined, work);
    this.chance = chance;
  }

  /** Restores everything that this request may have changed from the database. */
  private undo(): void {
    this.common.undo();
    for (const one of this.notified) one.discard();
    for (const player of this.edited) {
      const state = this.read(player.id);
      if (state) player.state = state;
      else this.remove(player);
    }
  }

  private remove(player: Player): void {
    this.players.delete(player.id);
    this.all = this.all.filter((one) => one !== player);
    player.connection?.close();
  }

  private load(id: bigint): void {
    const known = this.read(id);
    if (!known) return;
    // Adds fields that did not exist when the player was saved.
    const blank = blankState(this, known);
    const state = { ...blank, ...known, today: { ...blank.today, ...known.today } };
    state.leftAt ||= this.seconds;
    this.store.savePlayer(id, toText(state));
    this.players.set(id, new Player(this, state));
  }

  /** Returns undefined if the player was never saved or the row is damaged. Damaged rows are kept for repair. */
  private read(id: bigint): PlayerState | undefined {
    try {
      const saved = this.store.player(id);
      if (saved === undefined) return undefined;
      const state = fromText<PlayerState>(saved);
      if (state.id !== id) throw new Error('it holds no state of this player');
      return state;
    } catch (error) {
      console.error(`Player ${id} is damaged and was skipped: ${error}`);
      return undefined;
    }
  }
}
