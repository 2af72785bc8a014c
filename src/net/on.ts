import { type HandlerClass, handlerOf, type Message, type MessageId } from './SocketHandler';

/**
 * Creates a handler class for a message that changes the state. One instance stays registered for the whole run, and
 * each open screen may register its own; all receive the same body. Only the first instance applies the change, and the
 * callbacks of all instances get its result.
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
