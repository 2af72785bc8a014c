/*
 * Lays out the single draw's scene, transparent at first, with the cage and the weather placed by
 * the same middle.
 */
import { layout } from '../../engine';
import { cover, STAGE } from '../../ui/parts';
import { forest, hangingCage, trees, weather } from './scenery';

const MIDDLE = 375;

/** The forest with one cage. */
export class GachaOneEffectUI extends layout({
  type: 'View',
  props: { ...STAGE, mouseEnabled: true, alpha: 0 },
  child: [cover('img_Dark', 1), forest, ...trees, hangingCage(MIDDLE), ...weather(MIDDLE)],
}) {}
