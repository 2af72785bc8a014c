import { guarded } from './errors';
import type { PointerNews } from './input';

/** What a listener, timer or tween belongs to: it is called as `this` and can be released by it. */
export type Owner = object;

export type PointerType = 'press' | 'move' | 'release' | 'click' | 'leave';

interface Binding {
  owner: Owner;
  fn: (...args: any[]) => unknown;
  args: unknown[];
  /** Unbound, perhaps while its event is on the way. */
  off?: boolean;
}

const pointerTypes: readonly string[] = ['press', 'move', 'release', 'click', 'leave'] satisfies PointerType[];

/** Events still on their way; nodes destroyed meanwhile keep their listeners until the last is over. */
let underWay = 0;
const ended = new Set<Emitter>();

/** Listeners with owners, called in the order of binding. */
export abstract class Emitter {
  /** After `destroy()` every call does nothing and every read answers its default. */
  readonly destroyed: boolean = false;
  #bindings: Map<string, Binding[]> | undefined;

  /** Binds a listener; the same type, owner and function again replaces the earlier binding. Fixed arguments come first. */
  on(type: PointerType, owner: Owner, fn: (news: PointerNews) => unknown): void;
  on<A extends unknown[]>(
    type: PointerType,
    owner: Owner,
    fn: (...args: [...A, PointerNews]) => unknown,
    args?: A,
  ): void;
  on<A extends unknown[]>(type: string, owner: Owner, fn: (...args: [...A, ...any[]]) => unknown, args?: A): void;
  on(type: string, owner: Owner, fn: (...args: any[]) => unknown, args: unknown[] = []): void {
    if (this.destroyed || isOver(owner)) return;
    const list = this.#present(type);
    const known = list.find((binding) => binding.owner === owner && binding.fn === fn);
    if (known) known.args = args;
    else list.push({ owner, fn, args });
    this.#bindings = (this.#bindings ?? new Map()).set(type, list);
  }

  off(type: string, owner: Owner, fn: (...args: any[]) => unknown): void {
    this.#unbind(type, (binding) => binding.owner === owner && binding.fn === fn);
  }

  offOwner(owner: Owner): void {
    for (const type of [...(this.#bindings?.keys() ?? [])]) this.#unbind(type, (binding) => binding.owner === owner);
  }

  hasListener(type: string): boolean {
    return !this.destroyed && !!this.#bindings?.has(type);
  }

  /** Whether anybody waits for taps here. */
  get hearsPointer(): boolean {
    return !!this.#bindings && !this.destroyed && pointerTypes.some((type) => this.#bindings?.has(type));
  }

  /** Tells the listeners of one of the control's own events (`change`, `input`, `loaded`, `end` …). */
  emit(type: string, ...news: unknown[]): void {
    if (this.#bindings?.has(type) && !this.destroyed) dispatch([this], type, () => news);
  }

  protected dropListeners(): void {
    if (underWay) ended.add(this);
    else this.#bindings = undefined;
  }

  /** The bindings in force, without those of owners that were destroyed. */
  #present(type: string): Binding[] {
    const list = this.#bindings?.get(type) ?? [];
    return list.some(({ owner }) => isOver(owner)) ? list.filter(({ owner }) => !isOver(owner)) : list;
  }

  #unbind(type: string, matches: (binding: Binding) => boolean): void {
    const list = this.#bindings?.get(type);
    if (!list?.some(matches)) return;
    for (const binding of list) if (matches(binding)) binding.off = true;
    const rest = list.filter((binding) => !binding.off);
    if (rest.length) this.#bindings?.set(type, rest);
    else this.#bindings?.delete(type);
  }

  /** Calls the listeners of a road of nodes, all of them fixed before the first one runs. */
  static dispatch(road: readonly Emitter[], type: string, news: (current: Emitter) => unknown[]): void {
    const calls = road.map((node) => [node, [...node.#present(type)]] as const);
    underWay++;
    for (const [node, bindings] of calls) {
      for (const binding of bindings) {
        if (!binding.off) guarded(binding.fn, binding.owner, ...binding.args, ...news(node));
      }
    }
    if (--underWay) return;
    for (const node of ended) node.dropListeners();
    ended.clear();
  }
}

const { dispatch } = Emitter;

/** A destroyed node owns nothing any more: no timer, no tween, no listener elsewhere. */
export const isOver = (owner: Owner): boolean => owner instanceof Emitter && owner.destroyed;
