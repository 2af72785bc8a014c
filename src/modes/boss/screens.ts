import { provideBossManager } from '../../home/map/beasts';
import { GameDataManager } from '../../state';
import { BossManager } from './BossManager';
import { fightEnds } from './fightEnds';

export function join(): void {
  provideBossManager(() => new BossManager());
  GameDataManager.ins.hearAlways(fightEnds);
}
