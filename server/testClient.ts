import { once } from 'node:events';
import { WebSocket } from 'ws';
import { ByteBuffer } from '../src/engine/platform/bytes.ts';
import { messageNames } from '../src/net/messages.ts';
import { PackageIn } from '../src/net/PackageIn.ts';
import { PackageOut } from '../src/net/PackageOut.ts';
import { Protocol } from '../src/net/Protocol.ts';
import { defineProtoClass } from '../src/net/schemas.ts';
import type { Fields, Message, MessageId } from './wire.ts';

interface Heard {
  id: number;
  message: unknown;
}

/** A client without screens, for tests. */
export class TestClient {
  readonly heard: Heard[] = [];
  /** Number of received WebSocket messages. */
  pieces = 0;
  isClosed = false;
  private readonly buffer = new ByteBuffer();
  private counter = 0;
  private wake = () => {};

  private constructor(private readonly socket: WebSocket) {
    socket.on('message', (data: Buffer) => this.read(data));
    socket.on('close', () => {
      this.isClosed = true;
      this.wake();
    });
    socket.on('error', () => {});
  }

  static async connect(port: number): Promise<TestClient> {
    const socket = new WebSocket(`ws://127.0.0.1:${port}`);
    const client = new TestClient(socket);
    await once(socket, 'open');
    return client;
  }

  send<Id extends MessageId>(id: Id, fields: Fields<Id> = {} as Fields<Id>): void {
    this.counter++;
    const frame = new PackageOut();
    frame.pack(id, defineProtoClass(messageNames[id])?.encode(fields as never), this.counter);
    this.sendBytes(frame.copy());
  }

  sendBytes(bytes: Uint8Array): void {
    this.socket.send(bytes);
  }

  /**
   * Returns the next message with this id, which may already have arrived. Throws if the server refuses the request.
   */
  async next<Id extends MessageId>(id: Id): Promise<Message<Id>> {
    for (;;) {
      const at = this.heard.findIndex((one) => one.id === id || one.id === Protocol.RESP_OPREATE_FAIL);
      const [found] = at < 0 ? [] : this.heard.splice(at, 1);
      if (found?.id === id) return found.message as Message<Id>;
      if (found) throw new Error(`refused with ${(found.message as { code: number }).code}`);
      await this.more();
    }
  }

  async something(): Promise<void> {
    while (this.heard.length === 0) await this.more();
  }

  async more(): Promise<void> {
    if (this.isClosed) throw new Error('the server has hung up');
    await new Promise<void>((resolve) => {
      this.wake = resolve;
    });
  }

  async ask<Id extends MessageId, Answer extends MessageId>(
    id: Id,
    fields: Fields<Id>,
    answer: Answer,
  ): Promise<Message<Answer>> {
    this.heard.length = 0;
    this.send(id, fields);
    return this.next(answer);
  }

  /** Sends a request that the server should refuse, and returns the reason. */
  async refused<Id extends MessageId>(id: Id, fields: Fields<Id>): Promise<number> {
    this.heard.length = 0;
    this.send(id, fields);
    // Answered after the request, so that a missing refusal is noticed at once.
    this.send(Protocol.REQ_SERV_HERT);
    while (!this.take(Protocol.RESP_SERV_HERT)) await this.more();
    const refusal = this.take(Protocol.RESP_OPREATE_FAIL);
    if (!refusal) throw new Error(`the server did not refuse ${messageNames[id]}`);
    return (refusal.message as { code: number }).code;
  }

  close(): void {
    this.socket.close();
  }

  private take(id: number): Heard | undefined {
    const at = this.heard.findIndex((one) => one.id === id);
    return at < 0 ? undefined : this.heard.splice(at, 1)[0];
  }

  private read(data: Uint8Array): void {
    this.pieces++;
    this.buffer.append(data);
    for (const frame = new PackageIn(); frame.read(this.buffer); ) {
      const message = defineProtoClass(messageNames[frame.cmd as MessageId])?.decode(frame.body);
      this.heard.push({ id: frame.cmd, message });
    }
    this.wake();
  }
}

/** Password of all test accounts. */
export const PASSWORD = 'secret';

/** Registers an account if necessary, logs in and returns the session code. */
export async function sessionOf(port: number, name: string): Promise<string> {
  const gate = await TestClient.connect(port);
  const account = { userName: name, userPass: PASSWORD };
  gate.send(Protocol.REQ_USER_REGISTER, account);
  const { code } = await gate.ask(Protocol.REQ_USER_LOGIN, account, Protocol.RESP_USER_LOGIN);
  gate.close();
  return code;
}

/** Logs in with a channel account. It needs no slow password hashing, so many can log in at once. */
export async function byChannel(port: number, name: string): Promise<string> {
  const gate = await TestClient.connect(port);
  const account = { agentId: 1, channelId: '1', channelUid: name };
  const { code } = await gate.ask(Protocol.REQ_USER_QUICK_LOGIN, account, Protocol.RESP_USER_LOGIN);
  gate.close();
  return code;
}

/** Enters the game. The player is created on first use. */
export async function enterGame(port: number, name: string, logIn = sessionOf): Promise<TestClient> {
  const client = await TestClient.connect(port);
  client.send(Protocol.REQ_SERV_LOGIN, { code: await logIn(port, name), serverId: 1 });
  await client.something();
  if (client.heard[0]?.id === Protocol.RESP_SERV_ERROR) {
    client.send(Protocol.REQ_CREATE_PLAYER, { gender: 1, playerName: name });
  }
  await client.next(Protocol.RES_FORCE_REWARD_INFO);
  // Further login messages follow. The answer to this request comes after the last one.
  client.send(Protocol.REQ_SERV_HERT);
  await client.next(Protocol.RESP_SERV_HERT);
  return client;
}
