import type { Messages } from '../net/messages';
import { handlerOf, type SocketHandler } from '../net/SocketHandler';

export type ChangeHandler<Out> = new (
  caller?: object | null,
  callBack?: ((made: Out) => unknown) | null,
) => SocketHandler<Out>;

/**
 * A handler whose message changes the state. One stands for the whole run and as many as there are open screens beside
 * it; a frame reaches them all with the same body. The first one makes the change, and every owner gets what was made.
 */
export function changeOf<K extends keyof Messages, Out = void>(
  name: K,
  change: (message: Messages[K]) => Out,
): ChangeHandler<Out> {
  const made = new WeakMap<Uint8Array, { out: Out }>();
  return class extends handlerOf(name)<Out> {
    private body: Uint8Array | undefined;

    override explain(body?: Uint8Array, cmd?: number): void {
      this.body = body;
      super.explain(body, cmd);
    }

    override success(message: Messages[K]): void {
      const result = (this.body && made.get(this.body)) ?? { out: change(message) };
      if (this.body) made.set(this.body, result);
      super.success(result.out);
    }
  } as unknown as ChangeHandler<Out>;
}
