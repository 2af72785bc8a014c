export { type BossManager, useBossManager } from './beasts';
