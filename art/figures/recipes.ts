import { MONSTERS as MONSTER_NAMES, type MonsterKey } from '../../scripts/tables/names/monsters.ts';
import { AVATARS, LOOKS, SPECIES } from '../../scripts/tables/names/species.ts';
import { BOSSES, CLAN_BOSSES } from '../../scripts/tables/world/bosses.ts';
import { picture, SCALE } from '../pipeline/pictures.ts';
import type { Recipe } from '../pipeline/recipe.ts';
import { drawDragon } from './dragon.ts';
import { figure, motions } from './export.ts';
import type { Build } from './joints.ts';
import { drawKeeper } from './keepers.ts';
import { kindOf } from './kinds.ts';
import { MONSTERS } from './monsters.ts';
import { MOTIONS } from './motions.ts';
import { portrait } from './portrait.ts';
import type { Figure } from './rig.ts';
import { inLook } from './species.ts';

const FOLDER = 'res/outside/spine/role';
const model = (name: string) => `${FOLDER}/${name}.sk`;

/** Giant beasts are shown at three times their size in fights and need more pixels. */
const beasts = new Set(
  [...BOSSES, ...CLAN_BOSSES].map(({ modelId, image }) => `${modelId}${Number.parseInt(image, 10)}`),
);

/**
 * Fights show the hit point bar at the same height for all figures. Tall builds are scaled down so that it doesn't
 * cover their eyes.
 */
const SIZES: Record<Build, number> = { wyrmling: 0.94, biped: 0.86, quadruped: 0.94, serpent: 0.86, upright: 1 };

/** A figure with its head as an icon. The first look also has a small icon for the HP panel of fights. */
function withIcons(name: string, draw: () => Figure, size = 1): Recipe[] {
  return [
    figure(model(name), draw, { size, sharpness: beasts.has(name) ? 2 : SCALE, motions: 'shared' }),
    picture(`res/outside/icons/heros/${name}.png`, () => portrait(draw(), 90), { scale: 1.4 }),
    ...(name.endsWith('11') ? [picture(`res/outside/icons/herosbattle/${name}.png`, () => portrait(draw(), 46))] : []),
  ];
}

const dragons = SPECIES.flatMap(({ art, model: stem, number }) =>
  LOOKS.flatMap((image) =>
    withIcons(`${stem}${image}`, () => drawDragon(inLook(kindOf(art), image), number, 'd'), SIZES[kindOf(art).build]),
  ),
);

const monsters = (Object.keys(MONSTERS) as MonsterKey[]).flatMap((name) =>
  ([0, 1, 2] as const).flatMap((look) =>
    withIcons(`${MONSTER_NAMES[name].model}${look + 1}1`, () => MONSTERS[name](look)),
  ),
);

/** Keepers are shown at a tenth of their size in fights, and at a fifth on screens. */
const keepers = AVATARS.flatMap(({ model: name, art }) => [
  figure(model(name), () => drawKeeper(art), { size: 5.2, sharpness: 0.8 }),
  figure(model(`${name}_idle`), () => drawKeeper(art), { size: 3.6, sharpness: 1.3, motions: ['wait', 'z_jineng1'] }),
]);

const builds = (Object.keys(MOTIONS) as Build[]).map((build) => motions(FOLDER, build));

export default [...builds, ...dragons, ...monsters, ...keepers];
