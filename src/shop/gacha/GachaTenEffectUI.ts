import { layout } from '../../engine';
import { cover, STAGE } from '../../ui/parts';
import { farCage, forest, hangingCage, trees, weather } from './scenery';

const FRONT = 430;

/** The forest with three cages, two of them in the background. */
export class GachaTenEffectUI extends layout({
  type: 'View',
  props: { ...STAGE, mouseEnabled: true, alpha: 0 },
  child: [
    cover('img_Dark', 1),
    forest,
    farCage(2, 640, 900),
    farCage(1, 300, 960),
    ...trees,
    hangingCage(FRONT),
    ...weather(FRONT),
  ],
}) {}
