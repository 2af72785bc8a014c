// Pictures of the crusade targets: each chief with two followers, in the region of their gate.

import { MONSTERS, SPECIES } from '../../scripts/tables/names.ts';
import { CRUSADERS, crusadeInfo } from '../../scripts/tables/world/crusade.ts';
import { scene as gates } from '../../scripts/tables/world/gates.ts';
import { figure } from '../figures/stills.ts';
import { at, circle, ellipse, glow, mirrored, scene, zoom } from '../kit/index.ts';
import { composed, LANDS } from '../lands/lands.ts';
import { picture } from '../pipeline/pictures.ts';

/** Wide enough for both columns of the board, which are offset by 28. */
const [WIDTH, HEIGHT] = [398, 216];

/** The drawing of a model. */
const artOf = (model: string): string =>
  SPECIES.find((one) => one.model === model)?.art ??
  Object.entries(MONSTERS).find(([, one]) => one.model === model)?.[0] ??
  'sporecap';

/**
 * The figure is mirrored about its own x, with a shadow that scales along: at size 0.5 it is 65 by
 * 12 in half axes. Different times keep the three from holding the same moment of the waiting
 * pose.
 */
const stands = (who: string, x: number, y: number, size: number, time: number) => [
  ellipse(x + 6, y + 1, 130 * size, 24 * size, { fill: '#3a2440', opacity: 0.28 }),
  mirrored(x, y, -1, zoom(size, figure(who, 'wait', time))),
];

const view = ({ map, idGroup }: (typeof crusadeInfo.rows)[number], i: number) => {
  // A map without a gate gives NaN as the key and so no land; the view then leaves out the
  // backdrop.
  const land = LANDS[Number(gates.rows.find(({ sid }) => sid === Number(map))?.mapId)];
  // The third id of the group is skipped. An id without a crusader ends up as the fallback drawing
  // of artOf.
  const [chief = '', left = '', , right = ''] = String(idGroup)
    .split(',')
    .map((id) => artOf(String(CRUSADERS.find(({ sid }) => sid === Number(id))?.modelId)));
  // The chief comes last to overlap both followers. The backdrop shifts by 0, 70 or 140 with the
  // row, so neighbours in the same land show different parts.
  return scene(
    WIDTH,
    HEIGHT,
    400,
    land && at(-40 - (i % 3) * 70, -142, zoom(0.5, composed(land))),
    circle(190, 110, 150, { fill: glow('cream'), opacity: 0.55 }),
    stands(left, 74, 172, 0.36, 0.2),
    stands(right, 314, 174, 0.36, 0.6),
    stands(chief, 188, 196, 0.5, 0.4),
  );
};

export default crusadeInfo.rows.map((row, i) =>
  picture(`res/outside/icons/maps/${row.map}.png`, () => view(row, i), { scale: 1.5 }),
);
