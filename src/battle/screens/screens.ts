/*
 * Gathers the battle screens under their class names and prepares what they draw on: the figure
 * pools, then the grid map configuration.
 */
import { fillRolePools } from '../display';
import { MapManager } from '../map/MapManager';
import { BattleFailMediator } from './BattleFailMediator';
import { BattleSuccessMediator } from './BattleSuccessMediator';
import { MapBattleMediator } from './MapBattleMediator';

export default { BattleFailMediator, BattleSuccessMediator, MapBattleMediator };

export function join(): void {
  fillRolePools();
  MapManager.ins.initGridMapConfig();
}
