import { EventManager, type Payload } from '../core';
import {
  guarded,
  type LoadOptions,
  loader,
  type Resource,
  reportError,
  type Sprite,
  type StagePointerEvent,
  stopTweensOf,
  type Tween,
  type TweenOptions,
  timers,
  tween,
} from '../engine';
import { type HandlerClass, handlerOf, type Message, type MessageId, WebSocketManager } from '../net';
import type { ModuleConfig } from '../tables';
import { LayerManager } from './LayerManager';
import { lockEntries } from './lockEntries';
import { ModuleLoadingView } from './ModuleLoadingView';
import { type Disposable, type ScreenGroup, UIManager } from './UIManager';

export interface Placing {
  /** Stands on the layer's shade, which dims and blocks all beneath; a layout with a `cover` has a shade of its own. */
  mask?: boolean;
  /** Stands over the layer's single view instead of replacing it. */
  many?: boolean;
  /** Off keeps the view's own place. */
  center?: boolean;
}

/**
 * The life of a screen: `new Screen(…)` only keeps what it is given, `open()` loads what the screen needs and lets it
 * build its view, `dispose()` ends all that was bound, timed, moved, asked for and shown through this base.
 */
export abstract class BaseMediator<V extends Sprite = Sprite> implements Disposable {
  /** The screen's view; it stands from `show` in `initView` on. */
  protected view!: V;
  protected readonly subMediators: Disposable[] = [];
  /** The registries of open screens in which this one stands. */
  protected readonly groups: readonly ScreenGroup[] = [];
  /** Off marks locked entries only once, when the screen opens. */
  protected readonly followsLocks: boolean = true;

  private readonly undo: (() => void)[] = [];
  private readonly placed = new Set<Sprite>();
  private isDisposed = false;
  private isBuilt = false;
  /** The data with which it was opened again before it was built. */
  private early: [datas: unknown] | undefined;

  constructor(protected readonly moduleConfig?: ModuleConfig) {}

  get disposed(): boolean {
    return this.isDisposed;
  }

  getView(): V {
    return this.view;
  }

  open(): this {
    UIManager.ins.add(this, this.groups);
    const assets = this.assets();
    if (assets) this.buildWith(assets);
    else this.build();
    return this;
  }

  /**
   * A screen that has this method stands once: whoever opens it again, by its name or module, brings the one that stands
   * to the top and hands it the new data here.
   */
  refill?(datas?: any): void;

  /** Opened again while it stands, or still loads. */
  comeAgain(datas?: unknown): void {
    if (!this.isBuilt) {
      this.early = [datas];
      return;
    }
    this.view.parent?.addChild(this.view);
    this.refill?.(datas);
  }

  dispose(): void {
    if (this.isDisposed) return;
    this.isDisposed = true;
    for (const child of this.subMediators.splice(0)) guarded(child.dispose, child);
    guarded(this.closing, this);
    this.release();
    UIManager.ins.remove(this);
    if (this.moduleConfig) onModuleClosed(this.moduleConfig);
  }

  /** Opens the queued part of a jump from a quest. */
  jumpModuleHandler(): void {}

  /** What must be loaded before the view can be built; none builds it at once. */
  protected assets(): readonly (string | Resource)[] | undefined {
    return undefined;
  }

  /** Builds, shows and binds the view. */
  protected abstract initView(): void;

  /** The view stands, all is bound, and what the player has not reached is grey. */
  protected opened(): void {}

  /** What the screen has to end itself; its view still stands. */
  protected closing(): void {}

  /** Greys the entries of this module that the player has not reached yet. */
  moduleOpenUpdate(): void {
    if (this.moduleConfig && this.view) lockEntries(this.view, this.moduleConfig);
  }

  /** Makes `view` the screen's own view and puts it on a layer, or into another view. */
  protected show(view: V, where: number | Sprite = LayerManager.UI_LAYER, placing?: Placing): V {
    this.view = view;
    return this.place(view, where, placing);
  }

  /** Puts a further view there until it is taken off, or the screen closes. */
  protected place<T extends Sprite>(view: T, where: number | Sprite, placing: Placing = {}): T {
    const { mask = false, many = false, center = true } = placing;
    if (typeof where === 'number') LayerManager.ins.addToLayer(view, where, mask, many, center);
    else where.addChild(view);
    this.placed.add(view);
    return view;
  }

  /** Ends a view that was placed. */
  protected takeOff(view: Sprite): void {
    if (this.placed.delete(view)) view.destroy();
  }

  /** Closes the screen, or does what is given, on a tap beside its window. */
  protected closeBeside(fn: () => unknown = this.dispose): void {
    this.view.mouseThrough = true;
    this.hear(this.view, 'beside', fn);
  }

  /** Calls `fn` for each tap on a control, with a fixed value first where one is given. */
  protected tap(control: Sprite, fn: (news: StagePointerEvent) => unknown): void;
  protected tap<A>(control: Sprite, fn: (fixed: A, news: StagePointerEvent) => unknown, fixed: A): void;
  protected tap(control: Sprite, fn: (...args: any[]) => unknown, ...fixed: unknown[]): void {
    control.on('click', this, fn, fixed);
    this.undo.push(() => control.off('click', this, fn));
  }

  /** Hears any event of a control. */
  protected hear<A extends unknown[]>(control: Sprite, type: string, fn: (...args: A) => unknown): void {
    control.on(type, this, fn as (...args: any[]) => unknown);
    this.undo.push(() => control.off(type, this, fn as (...args: any[]) => unknown));
  }

  /** Hears an event of the client. */
  protected listen<Name extends string>(type: Name, fn: (data: Payload<Name>) => unknown): void {
    EventManager.ins.addEvent(type, this, fn);
  }

  /** Calls `fn` with each message that arrives under an id, or with what a handler makes of it. */
  protected answer<Id extends MessageId>(id: Id, fn: (answer: Message<Id>) => unknown): void;
  protected answer<Out>(handler: HandlerClass<Out>, fn: (answer: Out) => unknown): void;
  protected answer(what: MessageId | HandlerClass<any>, fn: (answer: any) => unknown): void {
    const Handler = typeof what === 'number' ? handlerOf(what) : what;
    WebSocketManager.ins.registerHandler(Handler.id, new Handler(this, this.late(fn)));
    this.undo.push(() => WebSocketManager.ins.unregisterHandler(Handler.id, this));
  }

  protected every(ms: number, fn: () => unknown): void {
    timers.every(ms, this, fn);
  }

  protected after(ms: number, fn: () => unknown): void {
    timers.once(ms, this, fn);
  }

  protected move<V extends Record<string, number>>(
    target: { [K in keyof V]: number | undefined },
    values: V,
    ms: number,
    options?: TweenOptions,
  ): Tween {
    return tween(target, values, ms, { ...options, owner: this });
  }

  protected load(entries: Parameters<typeof loader.load>[0], options: LoadOptions): void {
    const { done, progress } = options;
    loader.load(entries, {
      ...(done && { done: this.late(done) }),
      ...(progress && { progress: this.late(progress) }),
    });
  }

  /** Opens a child screen that closes with this one. */
  protected openChild<T extends Disposable & { open(): T }>(child: T): T {
    this.subMediators.push(child);
    return child.open();
  }

  protected closeChild(child: Disposable): void {
    const place = this.subMediators.indexOf(child);
    if (place >= 0) this.subMediators.splice(place, 1);
    child.dispose();
  }

  /** A callback that is dropped once the screen has closed. */
  protected late<A extends unknown[]>(fn: (...args: A) => unknown): (...args: A) => void {
    return (...args) => {
      if (!this.isDisposed) fn.apply(this, args);
    };
  }

  /** What is in memory is there before the next frame: nobody has to wait for it. */
  private buildWith(assets: readonly (string | Resource)[]): void {
    const loading = ModuleLoadingView.ins;
    const wait = () => loading.show(this);
    timers.onceFrames(1, this, wait);
    this.undo.push(() => loading.setProgress(1, this));
    const done = () => {
      timers.stop(this, wait);
      this.build();
      loading.setProgress(1, this);
    };
    loader.load(assets, { done: this.late(done) });
  }

  private build(): void {
    try {
      if (this.followsLocks) this.listen(EventManager.MODULE_OPEN_UPDATE, this.moduleOpenUpdate);
      this.initView();
      this.isBuilt = true;
      if (!this.isDisposed) this.stand();
    } catch (error) {
      reportError(error);
      this.dispose();
    }
    // It may have closed itself, and bound more after that.
    if (this.isDisposed) this.release();
  }

  private stand(): void {
    this.moduleOpenUpdate();
    this.opened();
    if (this.early) this.comeAgain(...this.early);
  }

  /** Ends all that was bound, timed, moved and shown, the last first. */
  private release(): void {
    for (const step of this.undo.splice(0).reverse()) step();
    for (const view of [...this.placed].reverse()) this.takeOff(view);
    timers.stopOwner(this);
    stopTweensOf(this);
    EventManager.ins.removeOwner(this);
  }
}

let onModuleClosed: (row: ModuleConfig) => void = () => {};

/** Tells who leads the player back when a module's screen has closed. */
export function whenModuleCloses(back: (row: ModuleConfig) => void): void {
  onModuleClosed = back;
}
