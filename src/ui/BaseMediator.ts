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

export interface ShowOptions {
  /** Adds the layer's shade, which dims and blocks everything beneath. A layout with a `cover` has its own shade. */
  mask?: boolean;
  /** Adds the view on top of the layer's single view instead of replacing it. */
  many?: boolean;
  /** `false` keeps the view's own position. */
  center?: boolean;
}

/**
 * Base of all screens. The constructor only stores its arguments, `open()` loads the assets and builds the view, and
 * `dispose()` removes all listeners, timers, tweens, views and child screens that were added through this class.
 */
export abstract class BaseMediator<V extends Sprite = Sprite> implements Disposable {
  /** Set by `show` in `initView`. */
  protected view!: V;
  protected readonly subMediators: Disposable[] = [];
  /** Groups of open screens that this one belongs to. */
  protected readonly groups: readonly ScreenGroup[] = [];
  /** `false` marks locked entries only once, when the screen opens. */
  protected readonly followsLocks: boolean = true;

  private readonly undo: (() => void)[] = [];
  private readonly placed = new Set<Sprite>();
  private isDisposed = false;
  private isBuilt = false;
  /** Data of a repeated call to open the screen, received before it was built. */
  private pendingData: [datas: unknown] | undefined;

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
   * Implemented by screens with a single instance: opening the screen again moves the open one to the front and passes
   * it the new data.
   */
  refill?(datas?: any): void;

  /** Called when the screen is opened again while it is open or still loading. */
  reopen(datas?: unknown): void {
    if (!this.isBuilt) {
      this.pendingData = [datas];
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

  /** Opens the queued module of a jump from a quest. */
  jumpModuleHandler(): void {}

  /** Assets to load before the view is built. Without any, the view is built synchronously. */
  protected assets(): readonly (string | Resource)[] | undefined {
    return undefined;
  }

  /** Builds and shows the view, and binds its listeners. */
  protected abstract initView(): void;

  /** Called once the view is built and locked entries are greyed out. */
  protected opened(): void {}

  /** Cleanup of the screen's own state. The view still exists. */
  protected closing(): void {}

  /** Greys out the entries of this module that the player has not unlocked yet. */
  moduleOpenUpdate(): void {
    if (this.moduleConfig && this.view) lockEntries(this.view, this.moduleConfig);
  }

  /** Sets the screen's own view and adds it to a layer or to another view. */
  protected show(view: V, where: number | Sprite = LayerManager.UI_LAYER, options?: ShowOptions): V {
    this.view = view;
    return this.place(view, where, options);
  }

  /** Adds a further view, which is destroyed by `removeView` or when the screen closes. */
  protected place<T extends Sprite>(view: T, where: number | Sprite, options: ShowOptions = {}): T {
    const { mask = false, many = false, center = true } = options;
    if (typeof where === 'number') LayerManager.ins.addToLayer(view, where, mask, many, center);
    else where.addChild(view);
    this.placed.add(view);
    return view;
  }

  /** Destroys a view added by `place`. */
  protected removeView(view: Sprite): void {
    if (this.placed.delete(view)) view.destroy();
  }

  /** Calls `fn`, by default closing the screen, on a tap beside its window. */
  protected closeBeside(fn: () => unknown = this.dispose): void {
    this.view.mouseThrough = true;
    this.listenTo(this.view, 'beside', fn);
  }

  /** Calls `fn` on each tap on a control, with `fixed` as its first argument if given. */
  protected tap(control: Sprite, fn: (event: StagePointerEvent) => unknown): void;
  protected tap<A>(control: Sprite, fn: (fixed: A, event: StagePointerEvent) => unknown, fixed: A): void;
  protected tap(control: Sprite, fn: (...args: any[]) => unknown, ...fixed: unknown[]): void {
    control.on('click', this, fn, fixed);
    this.undo.push(() => control.off('click', this, fn));
  }

  /** Listens to any event of a control. */
  protected listenTo<A extends unknown[]>(control: Sprite, type: string, fn: (...args: A) => unknown): void {
    control.on(type, this, fn as (...args: any[]) => unknown);
    this.undo.push(() => control.off(type, this, fn as (...args: any[]) => unknown));
  }

  /** Listens to an event of `EventManager`. */
  protected listen<Name extends string>(type: Name, fn: (data: Payload<Name>) => unknown): void {
    EventManager.ins.addEvent(type, this, fn);
  }

  /** Calls `fn` with each message of that id, or with the handler's result. */
  protected answer<Id extends MessageId>(id: Id, fn: (answer: Message<Id>) => unknown): void;
  protected answer<Out>(handler: HandlerClass<Out>, fn: (answer: Out) => unknown): void;
  protected answer(what: MessageId | HandlerClass<any>, fn: (answer: any) => unknown): void {
    const Handler = typeof what === 'number' ? handlerOf(what) : what;
    WebSocketManager.ins.registerHandler(Handler.id, new Handler(this, this.whileOpen(fn)));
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
      ...(done && { done: this.whileOpen(done) }),
      ...(progress && { progress: this.whileOpen(progress) }),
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

  /** Wraps a callback so that it does nothing once the screen has closed. */
  protected whileOpen<A extends unknown[]>(fn: (...args: A) => unknown): (...args: A) => void {
    return (...args) => {
      if (!this.isDisposed) fn.apply(this, args);
    };
  }

  /** Cached files arrive within this frame, so the loading view opens only in the next. */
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
    loader.load(assets, { done: this.whileOpen(done) });
  }

  private build(): void {
    try {
      if (this.followsLocks) this.listen(EventManager.MODULE_OPEN_UPDATE, this.moduleOpenUpdate);
      this.initView();
      this.isBuilt = true;
      if (!this.isDisposed) this.finishOpening();
    } catch (error) {
      reportError(error);
      this.dispose();
    }
    // The screen may have closed itself during `initView` and added listeners afterwards.
    if (this.isDisposed) this.release();
  }

  private finishOpening(): void {
    this.moduleOpenUpdate();
    this.opened();
    if (this.pendingData) this.reopen(...this.pendingData);
  }

  /** Removes all listeners, views, timers and tweens, in reverse order. */
  private release(): void {
    for (const step of this.undo.splice(0).reverse()) step();
    for (const view of [...this.placed].reverse()) this.removeView(view);
    timers.stopOwner(this);
    stopTweensOf(this);
    EventManager.ins.removeOwner(this);
  }
}

let onModuleClosed: (row: ModuleConfig) => void = () => {};

/** Sets the callback that returns to the parent module when a module's screen closes. */
export function whenModuleCloses(back: (row: ModuleConfig) => void): void {
  onModuleClosed = back;
}
