// The valley at sunrise behind the login and character creation, 750 × 1334.
import { drawEgg, type EggElement } from '../figures/eggs.ts';
import { figure } from '../figures/stills.ts';
import { at, circle, type Drawing, glow, mirrored, stack, zoom } from '../kit/index.ts';
import * as land from '../scenery/index.ts';

/** The foreground meadow begins at y = `front`. `sights` are placed on the one behind it. */
export function valley(front: number, ...sights: Drawing[]): string {
  // Adds `front` to the y of each entry and passes the other numbers on unchanged, so the tables
  // below are relative to the edge of the meadow and the land moves as one piece. With `front` =
  // 900 the peak [70, -330, 170] becomes [70, 570, 170].
  const moved = <T extends readonly number[]>(points: T[]) =>
    points.map(([x, y, ...rest]) => [x, (y ?? 0) + front, ...rest] as unknown as T);
  const peaks = moved([
    [70, -330, 170],
    [300, -280, 150],
    [520, -310, 160],
    [720, -350, 190],
  ] as [number, number, number][]);
  const foothills = moved([
    [-10, -240, 130],
    [200, -220, 120],
    [430, -214, 110],
    [620, -236, 130],
  ] as [number, number, number][]);
  const far = moved([
    [-20, -146],
    [200, -160],
    [420, -150],
    [600, -164],
    [780, -150],
  ] as land.Point[]);
  const near = moved([
    [-20, -30],
    [160, -50],
    [375, -20],
    [600, -46],
    [780, -24],
  ] as land.Point[]);
  // Listed from near to far: the third number shrinks from 120 to 6, and the last point, at -146,
  // ends close to the line of `far`, so the road runs out at the far meadow.
  const road = moved([
    [375, 40, 120],
    [400, -40, 60],
    [330, -92, 34],
    [390, -130, 16],
    [376, -146, 6],
  ] as land.Way[]);
  // Painted from back to front, so the order of the arguments is the depth. `sights` come after
  // the far hill they stand on, but before the road and the near hill, which can cover their feet.
  return stack(
    land.sky(750, front + 40),
    at(375, 270, land.beams(18, 900, 46, ['#fff6cf'], 0.2), circle(0, 0, 330, { fill: glow('cream'), opacity: 0.9 })),
    land.cloud(90, 150, 1, 3),
    land.cloud(690, 120, 0.9, 6),
    land.cloud(640, 420, 1.1, 8),
    peaks.map((spot) => land.peak(...spot)),
    foothills.map((spot) => land.peak(...spot, { color: '#74bfae', snow: false })),
    at(94, 330, zoom(0.7, land.islet())),
    at(664, 300, zoom(0.56, land.islet())),
    land.forest(far, 17, ['leaf', 'moss', 'jade'], 3),
    land.hill(far, 200, 'meadow', 3),
    sights,
    land.roads(road),
    land.hill(near, 1334 - front, 'leaf', 6),
    land.wash(375, 1280, 460, 130),
    at(10, front + 30, land.flowers(70, 730, 1300 - front, 4)),
  );
}

/** A dragon or keeper on the meadow. */
export const standing = (who: string, x: number, y: number, size: number, side = 1) =>
  mirrored(x, y, side, land.footShadow(70 * size, 14 * size), zoom(size, figure(who, 'wait', 0.4)));

/**
 * Shadow and egg share one origin and both grow with `size`: at 0.5 the shadow measures 30 by 7.
 */
export const egg = (element: EggElement, quality: number, x: number, y: number, size: number) =>
  at(x, y, land.footShadow(60 * size, 14 * size), zoom(size, drawEgg(element, quality)));
