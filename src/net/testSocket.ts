/*
 * Lets a test play the server: sockets collect in `opened` and what they send in `sent`, while
 * `answer` encodes messages and hands them to `onmessage`. Nothing connects until the test calls
 * `open`.
 */
import { messageNames } from './messages';
import type { MessageId } from './SocketHandler';
import { defineProtoClass } from './schemas';

/** Replaces the browser's WebSocket in tests, which act as the server. */
export class TestSocket {
  static readonly OPEN = 1;
  static opened: TestSocket[] = [];
  readyState = 0;
  sent: Uint8Array[] = [];
  onopen = () => {};
  onclose = () => {};
  onmessage = (_news: { data: ArrayBuffer }) => {};

  constructor(readonly url: string) {
    TestSocket.opened.push(this);
  }
  open(): void {
    this.readyState = TestSocket.OPEN;
    this.onopen();
  }
  receive(bytes: Uint8Array): void {
    this.onmessage({ data: bytes.slice().buffer });
  }
  /** Receives these messages in a single chunk. */
  answer(...messages: [id: MessageId, fields: object][]): void {
    this.receive(Uint8Array.from(messages.flatMap(([id, fields]) => [...frame(id, fields)])));
  }
  /** The message ids of the sent frames. */
  get sentIds(): number[] {
    // Sent frames have their id at byte 8, unlike those built by `frame`, which have it at byte 4.
    return this.sent.map((bytes) => new DataView(bytes.buffer, bytes.byteOffset).getInt32(8));
  }
  send(bytes: Uint8Array): void {
    this.sent.push(bytes);
  }
  close(): void {
    this.readyState = 3;
  }
}

/**
 * The length counts the id but not itself: a body of 3 bytes gives 7, in a frame of 11. Without
 * loaded schemas the body is empty.
 */
function frame(id: MessageId, fields: object): Uint8Array {
  const body = defineProtoClass(messageNames[id])?.encode(fields as never) ?? new Uint8Array();
  const bytes = new Uint8Array(8 + body.length);
  const head = new DataView(bytes.buffer);
  head.setInt32(0, body.length + 4);
  head.setInt32(4, id);
  bytes.set(body, 8);
  return bytes;
}
