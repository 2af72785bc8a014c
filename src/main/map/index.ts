import { ModuleManager } from '../../ui';
import { GateListMediator } from './GateListMediator';
import { MapWorldMediator } from './MapWorldMediator';

export { type BossManager, useBossManager } from './beasts';

export function registerMap(): void {
  ModuleManager.ins.register('MapWorldMediator', MapWorldMediator);
  ModuleManager.ins.register('GateListMediator', GateListMediator);
}
