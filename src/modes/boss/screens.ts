import { useBossManager } from '../../main/map/beasts';
import { GameDataManager } from '../../state';
import { BossManager } from './BossManager';
import { fightEnds } from './fightEnds';

export function join(): void {
  useBossManager(() => new BossManager());
  GameDataManager.ins.hearAlways(fightEnds);
}
