/*
 * Registers the village's mediator under the name that opens it.
 */
import { ModuleManager } from '../../ui';
import { PlayerVillageMediator } from './PlayerVillageMediator';

export function registerVillage(): void {
  ModuleManager.ins.register('PlayerVillageMediator', PlayerVillageMediator);
}
