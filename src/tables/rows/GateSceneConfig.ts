import { random } from '../../engine/clock';
import { drawIndex, weightedOf } from '../draws';

/** A gate of a chapter, of `scene.xml`. */
export class GateSceneConfig {
  sid = 0;
  gateName = '';
  mapId = 0;
  /** The recommended level. */
  level = 0;
  /** From and to of an attack in the idle fight. */
  atkValues = '';
  /** The idle fight's enemies with their weights. */
  hangUpMasters = '';
  /** How many of them are drawn. */
  masterCount = 0;
  masters = '';
  /** Item, count and weight of each; "0" for none. */
  awardsRandom_true = '';
  /** Gold an hour. */
  fakeMoney = 0;
  /** Experience an hour. */
  fakeExp = 0;
  /** The module that the gate's victory leads to; 0 for none. */
  moduleID = 0;

  // The server's own.
  nextId = 0;
  atkCount = 0;
  awardsRandom_false = '';
  awards_false = '';
  awardsRandom_offline = '';
  awards_offline = '';
  countMin_true = 0;
  countMax_true = 0;
  awards_true = '';
  firstAwards_true = '';

  getHangUpMastersAry(): string[] {
    return this.hangUpMasters.split(';');
  }

  getMastersAry(): string[] {
    return this.masters.split(',');
  }

  getRandowAtk(): number {
    const [low = 0, high = low] = this.atkValues.split(',').map(Number);
    return Math.ceil(low + (high - low) * random());
  }

  /** Draws enemies for the idle fight, none twice. */
  getRandowHandUpMasters(masterCount = this.masterCount): string[] {
    const left = weightedOf(this.hangUpMasters);
    const drawn: string[] = [];
    for (let pass = 0; pass < masterCount && left.length > 0; pass++) {
      const total = left.reduce((sum, { weight }) => sum + weight, 0);
      const index = drawIndex(left, total);
      if (index >= 0) drawn.push(...left.splice(index, 1).map(({ key }) => key));
    }
    return drawn;
  }
}
