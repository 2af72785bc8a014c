import { random } from '../../engine/clock';
import { drawIndex, weightedOf } from '../draws';

/** A gate of a chapter, from `scene.xml`. */
export class GateSceneConfig {
  sid = 0;
  gateName = '';
  mapId = 0;
  /** Recommended level. */
  level = 0;
  /** Minimum and maximum damage of an attack in the idle fight. */
  atkValues = '';
  /** Enemies of the idle fight, with weights. */
  hangUpMasters = '';
  /** Number of enemies per wave. */
  masterCount = 0;
  masters = '';
  /** Item id, count and weight of each reward; "0" for none. */
  awardsRandom_true = '';
  /** Gold per hour. */
  fakeMoney = 0;
  /** Experience per hour. */
  fakeExp = 0;
  /** Module to open after clearing the gate; 0 for none. */
  moduleID = 0;

  // Used only by the server.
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

  /** Draws enemies for the idle fight, without duplicates. */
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
