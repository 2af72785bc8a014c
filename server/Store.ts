import { mkdirSync } from 'node:fs';
import { join } from 'node:path';
import Database from 'libsql';

export interface Account {
  id: bigint;
  /** Both in hexadecimal. Null for channel accounts. */
  salt: string | null;
  hash: string | null;
}

/**
 * States are stored as JSON. `user_id` and `server_id` are also columns, so that a player with a damaged state still
 * belongs to an account.
 */
const SCHEMA = `
  CREATE TABLE accounts (
    id INTEGER PRIMARY KEY AUTOINCREMENT,
    name TEXT NOT NULL UNIQUE,
    salt TEXT,
    hash TEXT
  ) STRICT;
  CREATE TABLE players (
    id INTEGER PRIMARY KEY AUTOINCREMENT,
    user_id INTEGER NOT NULL,
    server_id INTEGER NOT NULL,
    state TEXT NOT NULL
  ) STRICT;
  CREATE INDEX roles ON players (user_id, server_id);
  CREATE TABLE common (name TEXT PRIMARY KEY, state TEXT NOT NULL) STRICT;
`;

/** Version of the schema. */
const VERSION = 1;

/** Short enough for players to type into the friend search. */
const FIRST_PLAYER = 10001n;

/** The database of accounts, players and shared state. */
export class Store {
  private readonly db: Database.Database;
  private readonly statements = new Map<string, Database.Statement>();

  /** Without a folder, all data is kept in memory only. `fill` imports initial data into a new database. */
  constructor(folder: string | undefined, fill: (store: Store) => void = () => {}) {
    if (folder) mkdirSync(folder, { recursive: true });
    this.db = new Database(folder ? join(folder, 'game.db') : ':memory:');
    try {
      this.prepare(fill);
    } catch (error) {
      const isTaken = (error as { code?: string }).code === 'SQLITE_BUSY';
      if (isTaken) throw new Error(`Another server uses the players in ${folder}.`, { cause: error });
      this.close();
      throw error;
    }
  }

  /** Runs `work` in a transaction. It is rolled back if `work` throws. */
  transact(work: () => void): void {
    this.db.exec('BEGIN');
    try {
      work();
      this.db.exec('COMMIT');
    } catch (error) {
      // Some errors, such as a full disk, have rolled back already.
      if (this.db.inTransaction) this.db.exec('ROLLBACK');
      throw error;
    }
  }

  /** Returns the id of the new account. */
  addAccount(name: string, { id, salt, hash }: Partial<Account> = {}): bigint {
    const values = [id ?? null, name, salt ?? null, hash ?? null];
    return this.run('INSERT INTO accounts (id, name, salt, hash) VALUES (?, ?, ?, ?)', ...values);
  }

  account(name: string): Account | undefined {
    const row = this.get<Account>('SELECT id, salt, hash FROM accounts WHERE name = ?', name);
    return row && { ...row, id: BigInt(row.id) };
  }

  /** Returns the id of the new player. */
  addPlayer(userId: bigint, serverId: number, state = '', id?: bigint): bigint {
    const values = [id ?? null, userId, serverId, state];
    return this.run('INSERT INTO players (id, user_id, server_id, state) VALUES (?, ?, ?, ?)', ...values);
  }

  hasPlayer(userId: bigint, serverId: number): boolean {
    return this.get('SELECT id FROM players WHERE user_id = ? AND server_id = ?', userId, serverId) !== undefined;
  }

  get playerIds(): bigint[] {
    const rows = this.statement('SELECT id FROM players ORDER BY id').all() as { id: number }[];
    return rows.map(({ id }) => BigInt(id));
  }

  player(id: bigint): string | undefined {
    return this.get<{ state: string }>('SELECT state FROM players WHERE id = ?', id)?.state;
  }

  savePlayer(id: bigint, state: string): void {
    this.run('UPDATE players SET state = ?1 WHERE id = ?2 AND state <> ?1', state, id);
  }

  get commonNames(): string[] {
    const rows = this.statement('SELECT name FROM common').all() as { name: string }[];
    return rows.map(({ name }) => name);
  }

  common(name: string): string | undefined {
    return this.get<{ state: string }>('SELECT state FROM common WHERE name = ?', name)?.state;
  }

  saveCommon(name: string, state: string): void {
    this.run(
      'INSERT INTO common VALUES (?, ?) ON CONFLICT DO UPDATE SET state = excluded.state WHERE state <> excluded.state',
      name,
      state,
    );
  }

  close(): void {
    // Merges the log into the database file and releases the lock. Otherwise prepared statements hold it until they are
    // garbage-collected.
    this.db.exec('PRAGMA journal_mode = DELETE');
    this.db.exec('PRAGMA locking_mode = NORMAL');
    this.db.exec('SELECT name FROM sqlite_schema');
    this.db.close();
  }

  private prepare(fill: (store: Store) => void): void {
    // The server also keeps the players in memory, so a second server on the same file would overwrite them.
    this.db.exec('PRAGMA locking_mode = EXCLUSIVE');
    this.db.exec('PRAGMA journal_mode = WAL');
    // Committed data survives a killed process. A power failure can lose the latest transactions, but never part of
    // one.
    this.db.exec('PRAGMA synchronous = NORMAL');
    const { user_version: version } = this.db.prepare('PRAGMA user_version').get() as { user_version: number };
    if (version > VERSION) throw new Error('The players were saved by a newer version of the server.');
    if (version === VERSION) return;
    this.transact(() => {
      this.db.exec(SCHEMA);
      this.run('INSERT INTO sqlite_sequence VALUES (?, ?)', 'players', FIRST_PLAYER - 1n);
      fill(this);
      this.db.exec(`PRAGMA user_version = ${VERSION}`);
    });
  }

  private statement(source: string): Database.Statement {
    const known = this.statements.get(source) ?? this.db.prepare(source);
    this.statements.set(source, known);
    return known;
  }

  private run(source: string, ...values: unknown[]): bigint {
    return BigInt(this.statement(source).run(...values).lastInsertRowid);
  }

  private get<T = unknown>(source: string, ...values: unknown[]): T | undefined {
    return this.statement(source).get(...values) as T | undefined;
  }
}
