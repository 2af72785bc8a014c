/*
 * Makes the main screen's modules reachable for code that does not import them: the mediators by
 * name, the quest entrance through the overlays, and the earnings report as a function handed to
 * the state.
 */
import { GameDataManager, tellState } from '../state';
import { ModuleManager, overlays } from '../ui';
import { HookEarningsMediator } from './earnings/HookEarningsMediator';
import { QuickAdventureMediator } from './earnings/QuickAdventureMediator';
import { QuestEnterView } from './entrances/QuestEnterView';
import { registerMap } from './map';
import { registerVillage } from './village';

export { GameScene } from './GameScene';

/**
 * Without a stored report the call does nothing.
 */
function showEarnings(): void {
  const report = GameDataManager.ins.hookAwardInfo;
  if (report) new HookEarningsMediator(report).open();
}

/** Makes the main screen's parts known to those who open them. */
export function registerMain(): void {
  registerVillage();
  registerMap();
  ModuleManager.ins.register('QuickAdventureMediator', QuickAdventureMediator);
  // The entrance is appended, so a second call of registerMain would list it twice.
  overlays.entrances.push(QuestEnterView.ins);
  tellState({ showEarnings });
}
