import { Emitter } from './listeners';
import { updateConstraints } from './placed';
import { pointer } from './pointer';
import { sceneChanges } from './sceneChanges';
import type { PointerType, Sprite } from './sprite';
import { touchTarget } from './touchTarget';

/** The event path: from the hit node up to the stage. */
type Path = readonly Sprite[];

interface Press {
  readonly id: number;
  readonly target: Sprite | undefined;
  /** Whether the press can become a click: the target is visible to the player, enabled and not locked. */
  readonly isClickable: boolean;
  /** The event path at the current position. */
  path: Path;
  hasScrolled?: boolean;
}

let press: Press | undefined;

/** Call it when content starts to scroll or is dragged: the current press then causes no click. */
export function scrollBegan(): void {
  if (press) press.hasScrolled = true;
}

/** Translates pointer events of the canvas into events of nodes. Only one pointer is tracked at a time. */
export function listen(stage: Sprite, canvas: HTMLCanvasElement): void {
  const movePointer = ({ clientX, clientY }: PointerEvent) => {
    const { left, top, width, height } = canvas.getBoundingClientRect();
    pointer.x = ((clientX - left) * stage.width) / width;
    pointer.y = ((clientY - top) * stage.height) / height;
  };
  const isTracked = ({ pointerId }: PointerEvent) => !press || press.id === pointerId;
  const cancel = () => press && up(stage, { ...press, hasScrolled: true });

  canvas.addEventListener('pointerdown', (event) => {
    // A new primary pointer means that the end of the previous press was never reported.
    if (event.isPrimary) cancel();
    if (press || event.button !== 0) return;
    movePointer(event);
    down(stage, event.pointerId);
  });
  addEventListener('pointermove', (event) => {
    if (!isTracked(event)) return;
    movePointer(event);
    if (press) move(stage, press);
  });
  addEventListener('pointerup', (event) => {
    if (!press || !isTracked(event)) return;
    movePointer(event);
    up(stage, press);
  });
  addEventListener('pointercancel', (event) => isTracked(event) && cancel());
  addEventListener('blur', cancel);
  document.documentElement.addEventListener('pointerleave', (event) => isTracked(event) && cancel());
  document.addEventListener('visibilitychange', () => document.hidden && cancel());
  canvas.addEventListener('contextmenu', (event) => event.preventDefault());
}

function down(stage: Sprite, id: number): void {
  if (stage.mouseEnabled === false) return;
  const path = pathAtPointer(stage);
  const isOnScreen = sceneChanges.isOnScreen(path, pointer);
  const isClickable = isOnScreen && !sceneChanges.isSecondTap(path, pointer) && path.every(takesTaps);
  press = { id, target: path[0], isClickable, path };
  dispatch('press', isOnScreen ? enabledPart(path) : [stage]);
}

function move(stage: Sprite, held: Press): void {
  if (stage.mouseEnabled === false) return;
  const path = pathAtPointer(stage);
  const left = enabledPart(held.path).filter((node) => !path.includes(node));
  held.path = path;
  for (const node of left) dispatch('leave', [node]);
  dispatch('move', enabledPart(path));
}

function up(stage: Sprite, { target, isClickable, hasScrolled }: Press): void {
  press = undefined;
  const path = stage.mouseEnabled === false ? [] : pathAtPointer(stage);
  // The stage gets `release` even if input was disabled during the press.
  dispatch('release', path.length ? enabledPart(path) : [stage]);
  if (hasScrolled || path[0] !== target) return;
  if (isClickable && path.every(takesTaps)) {
    sceneChanges.tapped(target, pointer);
    dispatch('click', path);
  } else dispatchWithTarget('click', [stage], undefined);
}

function pathAtPointer(stage: Sprite): Path {
  updateConstraints();
  const path: Sprite[] = [];
  for (let node: Sprite | undefined = touchTarget(stage, pointer) ?? stage; node; node = node.parent) path.push(node);
  return path;
}

const takesTaps = (node: Sprite): boolean => node.takesTaps;

/** The part of the path above all disabled and locked nodes. */
const enabledPart = (path: Path): Path => path.slice(path.findLastIndex((node) => !node.takesTaps) + 1);

const dispatch = (type: PointerType, path: Path): void => dispatchWithTarget(type, path, path[0]);

function dispatchWithTarget(type: PointerType, path: Path, target: Sprite | undefined): void {
  const { x: stageX, y: stageY } = pointer;
  Emitter.dispatch(path, type, (current) => [{ type, target, current, stageX, stageY }]);
}
