import { Emitter, type PointerType } from './listeners';
import { settle } from './placed';
import { pointer } from './pointer';
import { sight } from './sight';
import type { Sprite } from './sprite';
import { touched } from './touch';

/** What a pointer listener is told, after its fixed arguments. */
export interface PointerNews {
  readonly type: PointerType;
  /** The node that was hit; none for a dead click that only the stage hears. */
  readonly target: Sprite | undefined;
  /** The node that the handler is bound to. */
  readonly current: Sprite;
  readonly stageX: number;
  readonly stageY: number;
}

/** From the node that was hit up to the stage. */
type Road = readonly Sprite[];

interface Press {
  readonly id: number;
  readonly target: Sprite | undefined;
  /** Whether the target took the press, or is disabled or locked. */
  readonly live: boolean;
  /** What the pointer is over now. */
  over: Road;
  scrolled?: boolean;
}

let press: Press | undefined;

/** Something has begun to follow the finger: no click follows this press anywhere. */
export function scrollBegan(): void {
  if (press) press.scrolled = true;
}

/** Turns the pointer on the canvas into events for the nodes. One pointer counts at a time. */
export function listen(stage: Sprite, canvas: HTMLCanvasElement): void {
  const place = ({ clientX, clientY }: PointerEvent) => {
    const { left, top, width, height } = canvas.getBoundingClientRect();
    pointer.x = ((clientX - left) * stage.width) / width;
    pointer.y = ((clientY - top) * stage.height) / height;
  };
  const counts = ({ pointerId }: PointerEvent) => !press || press.id === pointerId;
  const abandon = () => press && up(stage, { ...press, scrolled: true });

  canvas.addEventListener('pointerdown', (event) => {
    // a new first finger: the page was never told that the last one was lifted
    if (event.isPrimary) abandon();
    if (press || event.button !== 0) return;
    place(event);
    down(stage, event.pointerId);
  });
  addEventListener('pointermove', (event) => {
    if (!counts(event)) return;
    place(event);
    if (press) move(stage, press);
  });
  addEventListener('pointerup', (event) => {
    if (!press || !counts(event)) return;
    place(event);
    up(stage, press);
  });
  addEventListener('pointercancel', (event) => counts(event) && abandon());
  addEventListener('blur', abandon);
  document.documentElement.addEventListener('pointerleave', (event) => counts(event) && abandon());
  document.addEventListener('visibilitychange', () => document.hidden && abandon());
  canvas.addEventListener('contextmenu', (event) => event.preventDefault());
}

function down(stage: Sprite, id: number): void {
  if (stage.mouseEnabled === false) return;
  const road = roadAt(stage);
  const [target] = road;
  const isSeen = sight.shows(road, pointer);
  press = { id, target, live: isSeen && !sight.isSecondTap(road, pointer) && road.every(takesTaps), over: road };
  send('press', isSeen ? awake(road) : [stage]);
}

function move(stage: Sprite, held: Press): void {
  if (stage.mouseEnabled === false) return;
  const road = roadAt(stage);
  const left = awake(held.over).filter((node) => !road.includes(node));
  held.over = road;
  for (const node of left) send('leave', [node]);
  send('move', awake(road));
}

function up(stage: Sprite, { target, live, scrolled }: Press): void {
  press = undefined;
  const road = stage.mouseEnabled === false ? [] : roadAt(stage);
  // Who waits on the stage for the end of his press hears it also when all input was shut out meanwhile.
  send('release', road.length ? awake(road) : [stage]);
  if (scrolled || road[0] !== target) return;
  if (live && road.every(takesTaps)) {
    sight.tapped(target, pointer);
    send('click', road);
  } else tell('click', [stage], undefined);
}

function roadAt(stage: Sprite): Road {
  settle();
  const road: Sprite[] = [];
  for (let node: Sprite | undefined = touched(stage, pointer) ?? stage; node; node = node.parent) road.push(node);
  return road;
}

const takesTaps = (node: Sprite): boolean => node.takesTaps;

/** The part of the road above all disabled and locked nodes. */
const awake = (road: Road): Road => road.slice(road.findLastIndex((node) => !node.takesTaps) + 1);

const send = (type: PointerType, road: Road): void => tell(type, road, road[0]);

function tell(type: PointerType, road: Road, target: Sprite | undefined): void {
  const { x: stageX, y: stageY } = pointer;
  Emitter.dispatch(road, type, (current) => [{ type, target, current, stageX, stageY }]);
}
