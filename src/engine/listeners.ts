import { guarded } from './errors';

/** The owner of a listener, timer or tween. Callbacks are called with it as `this`, and can be removed by it. */
export type Owner = object;

interface Binding {
  owner: Owner;
  fn: (...args: any[]) => unknown;
  args: unknown[];
  /** Removed, possibly during the dispatch of its event. */
  isRemoved?: boolean;
}

/** The number of nested dispatches. Nodes that are destroyed meanwhile keep their listeners until the last one ends. */
let dispatchDepth = 0;
const destroyedMeanwhile = new Set<Emitter>();

/** Listeners with owners, called in the order in which they were added. */
export abstract class Emitter {
  /** On a destroyed node all methods do nothing, and all properties return their defaults. */
  readonly destroyed: boolean = false;
  #bindings: Map<string, Binding[]> | undefined;

  /**
   * Adds a listener. Adding the same type, owner and function again replaces `args`. These are passed before the event.
   */
  on(type: string, owner: Owner, fn: (...args: any[]) => unknown, args: unknown[] = []): void {
    if (this.destroyed || isDestroyed(owner)) return;
    const list = this.#activeBindings(type);
    const existing = list.find((binding) => binding.owner === owner && binding.fn === fn);
    if (existing) existing.args = args;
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

  /** Calls the listeners of an event of this control, e.g. `change`, `input`, `loaded` or `end`. */
  emit(type: string, ...args: unknown[]): void {
    if (this.#bindings?.has(type) && !this.destroyed) dispatch([this], type, () => args);
  }

  protected dropListeners(): void {
    if (dispatchDepth) destroyedMeanwhile.add(this);
    else this.#bindings = undefined;
  }

  /** The listeners of a type, without those of destroyed owners. */
  #activeBindings(type: string): Binding[] {
    const list = this.#bindings?.get(type) ?? [];
    return list.some(({ owner }) => isDestroyed(owner)) ? list.filter(({ owner }) => !isDestroyed(owner)) : list;
  }

  #unbind(type: string, matches: (binding: Binding) => boolean): void {
    const list = this.#bindings?.get(type);
    if (!list?.some(matches)) return;
    for (const binding of list) if (matches(binding)) binding.isRemoved = true;
    const rest = list.filter((binding) => !binding.isRemoved);
    if (rest.length) this.#bindings?.set(type, rest);
    else this.#bindings?.delete(type);
  }

  /** Dispatches an event along a path of nodes. Listeners are collected before the first is called. */
  static dispatch(path: readonly Emitter[], type: string, argsFor: (current: Emitter) => unknown[]): void {
    const calls = path.map((node) => [node, [...node.#activeBindings(type)]] as const);
    dispatchDepth++;
    for (const [node, bindings] of calls) {
      for (const binding of bindings) {
        if (!binding.isRemoved) guarded(binding.fn, binding.owner, ...binding.args, ...argsFor(node));
      }
    }
    if (--dispatchDepth) return;
    for (const node of destroyedMeanwhile) node.dropListeners();
    destroyedMeanwhile.clear();
  }
}

const { dispatch } = Emitter;

/** Destroyed nodes can't own timers, tweens or listeners. */
export const isDestroyed = (owner: Owner): boolean => owner instanceof Emitter && owner.destroyed;
