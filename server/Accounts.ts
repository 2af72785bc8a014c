import { randomBytes, scrypt, timingSafeEqual } from 'node:crypto';
import { promisify } from 'node:util';
import type { Store } from './Store.ts';

/** No blanks: the names of channel accounts have some, and nobody can register one of those. */
const FIT = /^\S{1,64}$/;

/** Slow on purpose, so it runs in another thread. */
const hashOf = (password: string, salt: string): Promise<Buffer> =>
  promisify<string, Buffer, number, Buffer>(scrypt)(password, Buffer.from(salt, 'hex'), 32);

/** Who may come in. Passwords are kept only as salted hashes. */
export class Accounts {
  private readonly sessions = new Map<string, bigint>();

  constructor(private readonly store: Store) {}

  /** A name that is taken keeps its password. */
  async register(name: string, password: string): Promise<void> {
    if (!FIT.test(name) || !FIT.test(password)) return;
    const salt = randomBytes(16).toString('hex');
    const hash = await hashOf(password, salt);
    if (!this.store.account(name)) this.store.addAccount(name, { salt, hash: hash.toString('hex') });
  }

  /** The session code of a good login. */
  async login(name: string, password: string): Promise<string | undefined> {
    const account = this.store.account(name);
    if (!account?.salt || !account.hash || !FIT.test(password)) return undefined;
    const isRight = timingSafeEqual(await hashOf(password, account.salt), Buffer.from(account.hash, 'hex'));
    return isRight ? this.open(account.id) : undefined;
  }

  /** A channel vouches for its own players; this server takes its word. */
  loginByChannel(channel: string, uid: string): string {
    const name = `channel ${channel} ${uid}`;
    return this.open(this.store.account(name)?.id ?? this.store.addAccount(name));
  }

  userOf(session: string): bigint | undefined {
    return this.sessions.get(session);
  }

  private open(id: bigint): string {
    const session = randomBytes(16).toString('hex');
    this.sessions.set(session, id);
    return session;
  }
}
