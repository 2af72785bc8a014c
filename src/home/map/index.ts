export { type BossManager, provideBossManager } from './beasts';
