import { fire } from '../core/EventManager';
import { LG } from '../core/LG';
import { consoleLog } from '../core/log';
import { type Messages, messageNames } from './messages';
import { Protocol } from './Protocol';
import { defineProtoClass } from './schemas';

type Callback<Out> = (data: Out) => unknown;

const LOGGED_IN = 1;

/** Dispatched with the reason when the gate refuses a login. */
export const LOGIN_REFUSED = 'LOGIN_REFUSED';

/** Processes one type of answer and passes the result, of type `Out`, to its owner's callback. */
export class SocketHandler<Out = any> {
  constructor(
    readonly caller?: object | null,
    readonly callBack?: Callback<Out> | null,
  ) {}

  /** Called with the body and the message id; without arguments if the frame has no body. */
  explain(data?: unknown, cmd?: number): void {
    const state = cmd === Protocol.RESP_USER_LOGIN ? (data as Messages['ResUserCode']).state : 0;
    if (state && state !== LOGGED_IN) fire(LOGIN_REFUSED, LG.getTXT(`server.gate.login${state}`));
    else this.success(data as Out);
  }

  /** Calls the owner's callback, without an argument if the result is empty or 0. */
  success(data?: Out): void {
    if (!this.caller || !this.callBack) return;
    if (data) this.callBack.call(this.caller, data);
    else (this.callBack as () => unknown).call(this.caller);
  }
}

type Names = typeof messageNames;

export type MessageId = keyof Names;
/** The message sent under an id. */
export type Message<Id extends MessageId> = Messages[Names[Id]];

/** A handler class for one message id. The owner's callback receives the handler's result. */
export interface HandlerClass<Out> {
  readonly id: MessageId;
  new (caller?: object | null, callBack?: Callback<Out> | null): SocketHandler<Out>;
}

/**
 * Creates a handler class that decodes the message of an id. A frame without a body decodes to a message with defaults;
 * an invalid body is logged and dropped.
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
