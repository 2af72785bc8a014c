import { GameDataManager } from '../../state';
import type { GateSceneConfig } from '../../tables';
import { ModuleManager, ModuleRegister } from '../../ui';

/** What the player can do at a gate. `beaten` allows nothing, because sweeping is still locked. */
export type GateState = 'locked' | 'challenge' | 'beaten' | 'sweep';

export function gateState({ sid }: GateSceneConfig): GateState {
  const state = GameDataManager.ins;
  if (state.getSceneIsChallenge(sid)) return 'challenge';
  if (!state.getSceneIsSweep(sid)) return 'locked';
  return ModuleManager.ins.getModuleOpenById(ModuleRegister.gateListMediator) ? 'sweep' : 'beaten';
}

/** The first four items that a sweep may bring. */
export function sweepGoods({ awardsRandom_true }: GateSceneConfig): number[] {
  const entries = awardsRandom_true.split(';').slice(0, 4);
  return entries.map((entry) => Number(entry.split(',')[0])).filter((id) => id > 0);
}
