import { LG } from '../core/LG';
import { consoleLog } from '../core/log';
import { type Messages, messageNames } from './messages';
import { notices } from './notices';
import { Protocol } from './Protocol';
import { defineProtoClass } from './schemas';

type Callback<Out> = (data: Out) => unknown;

const LOGGED_IN = 1;

/** Turns one kind of answer into an effect and calls its owner back; `Out` is what the owner gets. */
export class SocketHandler<Out = any> {
  constructor(
    readonly caller?: object | null,
    readonly callBack?: Callback<Out> | null,
  ) {}

  /** The dispatch gives the body, if the frame has one, and the message id. */
  explain(data?: unknown, cmd?: number): void {
    const state = cmd === Protocol.RESP_USER_LOGIN ? (data as Messages['ResUserCode']).state : 0;
    if (state && state !== LOGGED_IN) notices.loginRefused(LG.getTXT(`server.gate.login${state}`));
    else this.success(data as Out);
  }

  /** Calls the owner back: with an object, a text or a number that says something, else without an argument. */
  success(data?: Out): void {
    if (!this.caller || !this.callBack) return;
    if (data) this.callBack.call(this.caller, data);
    else (this.callBack as () => unknown).call(this.caller);
  }
}

type Names = typeof messageNames;

export type MessageId = keyof Names;
/** The message that travels under an id. */
export type Message<Id extends MessageId> = Messages[Names[Id]];

/** A handler class of one message. Its owner's callback gets what the handler makes of the message. */
export interface HandlerClass<Out> {
  readonly id: MessageId;
  new (caller?: object | null, callBack?: Callback<Out> | null): SocketHandler<Out>;
}

/**
 * A handler that decodes the message under an id. A frame without a body is the message with every field at its default;
 * a body that cannot be decoded is dropped.
 */
export function handlerOf<Id extends MessageId>(id: Id): HandlerClass<Message<Id>> {
  return class extends SocketHandler {
    static readonly id = id;

    override explain(body?: Uint8Array, cmd?: number): void {
      const message = decode(messageNames[id], body);
      if (message) super.explain(message, cmd);
    }
  };
}

function decode<K extends keyof Messages>(name: K, body: Uint8Array | undefined): Messages[K] | undefined {
  try {
    const message = defineProtoClass(name)?.decode(body);
    if (!message) consoleLog('no schema for', name, true);
    return message;
  } catch (error) {
    consoleLog(`dropped, not a ${name}`, error, true);
    return undefined;
  }
}
