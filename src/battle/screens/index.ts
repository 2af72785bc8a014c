import { ModuleManager } from '../../ui';
import { BattleFailMediator } from './BattleFailMediator';
import { BattleSuccessMediator } from './BattleSuccessMediator';
import { MapBattleMediator } from './MapBattleMediator';

export { tabPanels } from './tabPanels';

/** Makes the battle tab and the results of fights known to those who open them. */
export function registerBattle(): void {
  ModuleManager.ins.register('MapBattleMediator', MapBattleMediator);
  ModuleManager.ins.register('BattleSuccessMediator', BattleSuccessMediator);
  ModuleManager.ins.register('BattleFailMediator', BattleFailMediator);
}
