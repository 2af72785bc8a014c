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

type MessageName = keyof Messages;
type Names = typeof messageNames;

export type MessageId = keyof Names;
/** The message that travels under an id. */
export type Message<Id extends MessageId> = Messages[Names[Id]];

export interface AnswerHandler<M, Out> extends SocketHandler<Out> {
  explain(body?: Uint8Array, cmd?: number): void;
  /** Override it for effects of the message's own; `super.success(…)` then calls the owner back. */
  success(data?: M | Out): void;
}

interface AnswerHandlerClass<M> {
  new <Out = M>(caller?: object | null, callBack?: Callback<Out> | null): AnswerHandler<M, Out>;
}

/**
 * A handler that decodes one message. A frame without a body is the message with every field at its default; a body that
 * is no such message is dropped.
 */
export function handlerOf<K extends MessageName>(name: K): AnswerHandlerClass<Messages[K]> {
  return class extends SocketHandler {
    override explain(body?: Uint8Array, cmd?: number): void {
      const message = decode(name, body);
      if (message) super.explain(message, cmd);
    }
  } as AnswerHandlerClass<Messages[K]>;
}

/** A handler that only decodes what travels under an id. */
export const plainHandler = (id: MessageId) => handlerOf(messageNames[id]);

function decode<K extends MessageName>(name: K, body: Uint8Array | undefined): Messages[K] | undefined {
  try {
    const message = defineProtoClass(name)?.decode(body);
    if (!message) consoleLog('no schema for', name, true);
    return message;
  } catch (error) {
    consoleLog(`dropped, not a ${name}`, error, true);
    return undefined;
  }
}
