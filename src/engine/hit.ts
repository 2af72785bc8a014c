import type { Area, Point } from './sprite';

export type HitShape =
  | { kind: 'rect'; area: Area }
  | { kind: 'circle'; x: number; y: number; radius: number }
  | { kind: 'polygon'; points: readonly Point[] };

/** Where a node answers; a point in `unhit` goes on to what lies below. */
export interface HitArea {
  hit?: HitShape | undefined;
  unhit?: HitShape | undefined;
}
