import { mkdirSync, readdirSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { Protocol } from '../src/net/Protocol.ts';
import type { ConfigManager } from '../src/tables/ConfigManager.ts';
import { blankState } from './blankState.ts';
import type { Chance } from './Chance.ts';
import { Common } from './Common.ts';
import { fromText, loadFile } from './files.ts';
import { Player } from './Player.ts';
import type { PlayerState } from './PlayerState.ts';
import { Reason, Refusal } from './Refusal.ts';

/** Short enough to be typed into the friend search. */
const FIRST_ID = 10001n;

/** The game server's players, with the tables, the clock and the luck that the rules need. */
export class World {
  readonly common: Common;
  private readonly players = new Map<bigint, Player>();
  private touched = new Set<Player>();

  constructor(
    readonly folder: string,
    readonly tables: ConfigManager,
    readonly chance: Chance,
    /** In milliseconds. */
    readonly now: () => number,
  ) {
    mkdirSync(folder, { recursive: true });
    this.common = new Common(join(dirname(folder), 'common.json'));
    const files = readdirSync(folder).filter((file) => file.endsWith('.json'));
    for (const file of files) this.load(join(folder, file));
  }

  get seconds(): number {
    return Math.floor(this.now() / 1000);
  }

  /** Everybody, to look at. Whoever is to be changed is asked for with `edit`. */
  get all(): readonly Player[] {
    return [...this.players.values()];
  }

  /** A player who may be changed in this request. */
  edit(id: bigint): Player | undefined {
    const player = this.players.get(id);
    if (player) this.touched.add(player);
    return player;
  }

  get freeId(): bigint {
    return FIRST_ID + BigInt(this.players.size);
  }

  add(state: PlayerState): Player {
    const player = new Player(this, join(this.folder, `${state.id}.json`), state);
    this.players.set(state.id, player);
    this.touched.add(player);
    return player;
  }

  /**
   * Runs one request, or one step that the world takes by itself. Answers leave only when all that was changed is on
   * disk; a refusal or a fault undoes it for everybody and tells the player why.
   */
  serve(player: Player | undefined, work: () => void): void {
    this.touched = new Set(player ? [player] : []);
    try {
      work();
      for (const one of this.touched) one.save();
      this.common.save();
    } catch (error) {
      if (!(error instanceof Refusal)) console.error(error);
      this.common.undo();
      for (const one of this.touched) if (!one.undo()) this.players.delete(one.id);
      player?.send(Protocol.RESP_OPREATE_FAIL, { code: error instanceof Refusal ? error.code : Reason.FAULT });
    }
    for (const one of this.touched) one.flush();
  }

  private load(file: string): void {
    const saved = loadFile(file) ?? '';
    const known = fromText<PlayerState>(saved);
    // Those who played an earlier version get what has come since.
    const blank = blankState(this, known);
    const state = { ...blank, ...known, today: { ...blank.today, ...known.today } };
    const player = new Player(this, file, state, saved);
    player.state.leftAt ||= this.seconds;
    player.save();
    this.players.set(state.id, player);
  }
}
