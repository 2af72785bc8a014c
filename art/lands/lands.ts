import { glow, outline } from '../kit/fills.ts';
import { at, circle, type Drawing, ellipse, mirrored, path, scene, stack } from '../kit/svg.ts';
import { chance, range } from '../scenery/shapes.ts';
import { echoCanyon, endlessDesert } from './battle/deserts.ts';
import { autumnWood, whisperWood } from './battle/forests.ts';
import { greyHills, windPath } from './battle/hills.ts';
import type { Land } from './battle/land.ts';
import { barrens, starfall, wingedOutpost } from './battle/mountains.ts';
import { borderland, coast, hunterPlain } from './battle/plains.ts';
import { boneyard } from './battle/swamps.ts';
import { ground } from './strips/ground.ts';
import { tuft } from './strips/growth.ts';
import { WIDTH } from './strips/joining.ts';

/** By the `sid` of the map. */
export const LANDS: Record<number, Land> = {
  1001: borderland,
  1002: whisperWood,
  1003: autumnWood,
  1004: greyHills,
  1005: hunterPlain,
  1006: windPath,
  1007: echoCanyon,
  1008: coast,
  1009: wingedOutpost,
  1010: barrens,
  1011: boneyard,
  1012: starfall,
  1013: endlessDesert,
};

const middle = (land: Land, horizon = 480, bottom = 880): Drawing => [
  ground(horizon, bottom, land.ground),
  land.back(horizon),
];

/** How far objects extend past the edges of a strip. */
const BLEED = 400;

export const far = (land: Land) => scene(WIDTH, 560, BLEED, land.far());
export const behind = (land: Land) => scene(WIDTH, 880, BLEED, middle(land));
export const before = (land: Land) => scene(WIDTH, 300, BLEED, land.near());

/** A region as shown on the battle tab, 880 high. */
export const composed = (land: Land) => stack(land.far(), middle(land), at(0, 580, land.near()));

/** Offset of the fight screens' still pictures in the strips. */
const FROM = 100;

/** Horizon of the fight screens. The feet of the foremost fighters are at y = 290, well inside the clearing. */
const HIGH = 160;
/** Top of the clearing. */
const CLEARING = HIGH + 50;

/** Background of the fight screens, 750 × 1334: the same region from higher up, with a clearing between two banks. */
export function backdrop(land: Land): string {
  const { colors, lane, tufts, seed } = land.ground;
  const random = chance(seed);
  const shore = (y: number) => 34 + 16 * Math.sin(y / 70 + seed) + 10 * Math.sin(y / 31);
  const edge = range(44, (i) => `${shore(CLEARING + i * 26)} ${CLEARING + i * 26}`).join('L');
  const bank = (side: number) =>
    mirrored(
      side < 0 ? 0 : 750,
      0,
      -side,
      path(`M-20 ${CLEARING}L${edge}L-20 1334Z`, {
        fill: colors[1],
        stroke: lane[2],
        strokeWidth: 9,
        strokeOpacity: 0.5,
      }),
      range(50, (i) =>
        at(
          shore(CLEARING + 10 + i * 21) - 26 * random(),
          CLEARING + 10 + i * 21,
          tuft(tufts, 14 + 12 * random(), random, 5),
        ),
      ),
    );
  return scene(
    750,
    1334,
    BLEED * 2,
    at(-FROM, 0, at(0, HIGH - 480, land.far()), middle(land, HIGH, 1334)),
    circle(375, 640, 420, { fill: glow('cream'), opacity: 0.4 }),
    ellipse(375, 720, 270, 190, outline(lane[2] ?? '', 22, { opacity: 0.4 })),
    ellipse(375, 720, 236, 164, outline(lane[0] ?? '', 6, { opacity: 0.8 })),
    bank(-1),
    bank(1),
  );
}

/** Foreground at the lower edge of the fight screens, 750 × 300. */
export const foreground = (land: Land) => scene(750, 300, BLEED * 2, at(-FROM, 0, land.near()));
