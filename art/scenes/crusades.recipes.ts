// Where the bands of the crusade board camp: a look into the land of each one's gate.
import { crusadeInfo } from '../../scripts/tables/world/crusade.ts';
import { scene as gates } from '../../scripts/tables/world/gates.ts';
import { at, scene, zoom } from '../kit/index.ts';
import { composed, LANDS } from '../lands/lands.ts';
import { picture } from '../pipeline/pictures.ts';

/** Wide enough for both columns of the board, which shift it by 28. */
const [WIDTH, HEIGHT] = [398, 210];

const view = (gate: number, i: number) => {
  const land = LANDS[Number(gates.rows.find(({ sid }) => sid === gate)?.mapId)];
  return scene(WIDTH, HEIGHT, 400, land && at(-40 - (i % 3) * 70, -92, zoom(0.42, composed(land))));
};

export default [...new Set(crusadeInfo.rows.map(({ map }) => Number(map)))].map((gate, i) =>
  picture(`res/outside/icons/maps/${gate}.png`, () => view(gate, i)),
);
