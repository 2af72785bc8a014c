import { areaOf, enter, hasSize, hit } from './hit';
import type { Area, Point } from './placed';
import type { Sprite } from './sprite';

/** 44 points on a phone that is 390 points wide: what a finger hits surely. */
const FINGER = 84.6;
/** A listening node as large as this is the ground of a screen, not a control. */
const GROUND = 300;

interface Near {
  readonly ground: Sprite | undefined;
  readonly point: Point;
  distance: number;
  control: Sprite | undefined;
}

/**
 * The node that a finger means: the one it hits, or a small control beside which it has hit nothing but the ground. So the
 * touch areas of small controls grow up to their neighbours, and the nearest wins.
 */
export function touched(stage: Sprite, point: Point): Sprite | undefined {
  const ground = hit(stage, point);
  if (ground && takesClicks(ground) && !isGround(areaOf(ground))) return ground;
  const near: Near = { ground, point, distance: Number.POSITIVE_INFINITY, control: undefined };
  search(stage, point, near);
  return near.control ?? ground;
}

/** Looks at all that lies above the ground, the topmost first; answers whether the ground was reached. */
function search(node: Sprite, inParent: Point, near: Near): boolean {
  const point = node.mouseEnabled === false ? undefined : enter(node, inParent);
  if (!point) return false;
  for (let i = node.childCount - 1; i >= 0; i--) {
    const child = node.childAt(i);
    if (child && search(child, point, near)) return true;
  }
  if (node === near.ground) return true;
  if (takesClicks(node) && hasSize(node)) offer(node, near);
  return false;
}

function offer(control: Sprite, near: Near): void {
  const area = areaOf(control);
  if (isGround(area)) return;
  const across = outside(near.point.x, area.x, area.width);
  const down = outside(near.point.y, area.y, area.height);
  if (across > (FINGER - area.width) / 2 && across > 0) return;
  if (down > (FINGER - area.height) / 2 && down > 0) return;
  const distance = Math.hypot(across, down);
  if (distance < near.distance) Object.assign(near, { control, distance });
}

/** How far a place lies outside a length. */
const outside = (at: number, start: number, length: number): number => Math.max(0, start - at, at - start - length);

const isGround = ({ width, height }: Area): boolean => width >= GROUND && height >= GROUND;

/** Buttons may leave it to their row to listen; panels only catch drags. */
const takesClicks = (node: Sprite): boolean => node.hasListener('click') || (node.catches && !node.scrollRect);
