import { randomBytes, scrypt, timingSafeEqual } from 'node:crypto';
import { promisify } from 'node:util';
import type { Store } from './Store.ts';

/** Names of channel accounts begin with "channel ", so nobody can register one of them. */
const NAME = /^(?!channel ).{1,64}$/;
const PASSWORD = /^.{1,64}$/;

/** Deliberately slow, so it runs in another thread. */
const hashOf = (password: string, salt: string): Promise<Buffer> =>
  promisify<string, Buffer, number, Buffer>(scrypt)(password, Buffer.from(salt, 'hex'), 32);

/** Accounts and sessions. Passwords are stored only as salted hashes. */
export class Accounts {
  private readonly sessions = new Map<string, bigint>();

  constructor(private readonly store: Store) {}

  /** Does nothing if the name is taken. */
  async register(name: string, password: string): Promise<void> {
    if (!NAME.test(name) || !PASSWORD.test(password)) return;
    const salt = randomBytes(16).toString('hex');
    const hash = await hashOf(password, salt);
    if (!this.store.account(name)) this.store.addAccount(name, { salt, hash: hash.toString('hex') });
  }

  /** Returns a session code, or undefined if the name or password is wrong. */
  async login(name: string, password: string): Promise<string | undefined> {
    const account = this.store.account(name);
    if (!account?.salt || !account.hash || !PASSWORD.test(password)) return undefined;
    const isRight = timingSafeEqual(await hashOf(password, account.salt), Buffer.from(account.hash, 'hex'));
    return isRight ? this.open(account.id) : undefined;
  }

  /** Players of a channel are authenticated by the channel. This test server does not verify that. */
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
