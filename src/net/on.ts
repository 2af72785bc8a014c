import { type HandlerClass, handlerOf, type Message, type MessageId } from './SocketHandler';

/**
 * A handler class for a message that changes the state. One instance listens for the whole run, and each open screen may
 * add its own; a frame reaches all of them with the same body. The first one applies the change, and every owner gets its
 * result.
 */
export function on<Id extends MessageId, Out = void>(id: Id, change: (message: Message<Id>) => Out): HandlerClass<Out> {
  const results = new WeakMap<Uint8Array, { out: Out }>();
  return class extends (handlerOf(id) as HandlerClass<any>) {
    private body: Uint8Array | undefined;

    override explain(body?: Uint8Array, cmd?: number): void {
      this.body = body;
      super.explain(body, cmd);
    }

    override success(message: Message<Id>): void {
      const result = (this.body && results.get(this.body)) ?? { out: change(message) };
      if (this.body) results.set(this.body, result);
      super.success(result.out);
    }
  } as unknown as HandlerClass<Out>;
}
