/*
 * Gives the home map a factory for the boss stands.
 */
import { provideBossManager } from '../../home/map/beasts';
import { BossManager } from './BossManager';

export { alwaysOn } from './fightEnds';

export const join = (): void => provideBossManager(() => new BossManager());
