// The animated picture behind the login: dragons and keepers in the valley at sunrise.
import type { Area } from '../figures/area.ts';
import { bob, breathe, type Layers, moving } from '../figures/moving.ts';
import type { Figure } from '../figures/rig.ts';
import { at, clipped, rect, stack, zoom } from '../kit/index.ts';
import { ancientTree } from '../scenery/buildings.ts';
import { logo } from './logo.ts';
import { egg, standing, valley } from './valley.ts';

/** The origin is at (335, 667) of the stage. */
export const STAGE: Area = { left: -335, top: -667, width: 750, height: 1334 };

/** Name, position on the stage, size and direction. */
const crowd = [
  ['gustbeak', 78, 720, 0.6, 1],
  ['nightwisp', 664, 720, 0.64, -1],
  ['cloudneck', 350, 726, 0.7, 1],
  ['boy', 228, 724, 0.86, 1],
  ['girl', 524, 724, 0.86, -1],
  ['puddlepip', 92, 1250, 0.62, 1],
  ['leafling', 664, 1250, 0.62, -1],
] as const;

/**
 * Moves a drawing from stage coordinates to those around the origin: the boy's place (228, 724)
 * becomes (-107, 57).
 */
const onStage = (...drawing: string[]) => at(STAGE.left, STAGE.top, ...drawing);

export function gathering(): Figure {
  // The eggs belong to the ground's layer, so they stay still while the crowd breathes.
  const ground = stack(
    valley(720, at(646, 660, zoom(0.62, ancientTree()))),
    egg('water', 3, 247, 1232, 0.8),
    egg('light', 4, 503, 1232, 0.8),
    egg('fire', 5, 375, 1236, 1),
  );
  // Each figure breathes a seventh of a cycle after the one before, so the crowd doesn't move in
  // unison. `about` needs the same shift as the drawing, or a figure would swell about a point
  // away from its feet. The names become keys, so a name may occur only once in the crowd.
  const waiting = crowd.map(([who, x, y, size, side], i) => [
    who,
    {
      drawing: onStage(standing(who, x, y, size, side)),
      about: [x + STAGE.left, y + STAGE.top],
      move: breathe(0.016, 2, i / crowd.length),
    },
  ]);
  const layers: Layers = {
    ground: { drawing: onStage(clipped(rect(0, 0, 750, 1334), ground)) },
    ...Object.fromEntries(waiting),
    logo: { drawing: onStage(at(30, 78, logo())), move: bob(5) },
  };
  return moving(6, layers, { steps: 32 });
}
