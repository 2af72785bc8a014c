import { LOOKS, SPECIES } from '../../scripts/tables/names/species.ts';
import { drawDragon } from './dragon.ts';
import { figure } from './export.ts';
import { kindOf } from './kinds.ts';
import { inLook } from './species.ts';

const model = (name: string) => `res/outside/spine/role/${name}.sk`;

export default SPECIES.flatMap(({ art, model: stem, number }) =>
  LOOKS.map((image) => figure(model(`${stem}${image}`), () => drawDragon(inLook(kindOf(art), image), number, 'd'))),
);
