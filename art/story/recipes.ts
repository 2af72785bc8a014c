/*
 * Registers the story's scenes as figures CG1 to CG4, all with the same plane and bleed.
 */
import { figure } from '../figures/export.ts';
import { awakening, departure, hatching, together } from './scenes.ts';
import { BLEED, PLANE } from './stage.ts';

/**
 * The position in this list gives the file number, so reordering the scenes renames their files.
 */
export default [together, awakening, hatching, departure].map((draw, i) =>
  figure(`res/outside/spine/cg/CG${i + 1}.sk`, draw, { turned: false, plane: PLANE, bleed: BLEED }),
);
