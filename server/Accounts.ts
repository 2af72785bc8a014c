import { randomBytes, scryptSync, timingSafeEqual } from 'node:crypto';
import { fromText, loadFile, saveFile, toText } from './files.ts';

interface Account {
  id: bigint;
  /** Both in hexadecimal; a channel's accounts have none. */
  salt?: string;
  hash?: string;
}

/** No blanks: the names of channel accounts have some, and nobody can register one of those. */
const FIT = /^\S{1,64}$/;

const hashOf = (password: string, salt: string): Buffer => scryptSync(password, Buffer.from(salt, 'hex'), 32);

/** Who may come in. Passwords are kept only as salted hashes. */
export class Accounts {
  private readonly accounts: Map<string, Account>;
  private readonly sessions = new Map<string, bigint>();

  constructor(private readonly file: string) {
    this.accounts = new Map(fromText<[string, Account][]>(loadFile(file) ?? '[]'));
  }

  /** A name that is taken keeps its password. */
  register(name: string, password: string): void {
    if (!FIT.test(name) || !FIT.test(password) || this.accounts.has(name)) return;
    const salt = randomBytes(16).toString('hex');
    this.add(name, { salt, hash: hashOf(password, salt).toString('hex') });
  }

  /** The session code of a good login. */
  login(name: string, password: string): string | undefined {
    const account = this.accounts.get(name);
    if (!account?.salt || !account.hash || !FIT.test(password)) return undefined;
    const isRight = timingSafeEqual(hashOf(password, account.salt), Buffer.from(account.hash, 'hex'));
    return isRight ? this.open(account) : undefined;
  }

  /** A channel vouches for its own players; this server takes its word. */
  loginByChannel(channel: string, uid: string): string {
    const name = `channel ${channel} ${uid}`;
    return this.open(this.accounts.get(name) ?? this.add(name, {}));
  }

  userOf(session: string): bigint | undefined {
    return this.sessions.get(session);
  }

  private open({ id }: Account): string {
    const session = randomBytes(16).toString('hex');
    this.sessions.set(session, id);
    return session;
  }

  private add(name: string, secret: Omit<Account, 'id'>): Account {
    const account = { id: BigInt(this.accounts.size + 1), ...secret };
    this.accounts.set(name, account);
    saveFile(this.file, toText([...this.accounts]));
    return account;
  }
}
