/*
 * Connects the home scene, the quest entrance and the earnings screen to the shared managers once
 * `join` is called.
 */
import { GameDataManager, provideStateHooks } from '../state';
import { overlays, SceneMananger } from '../ui';
import { HookEarningsMediator } from './earnings/HookEarningsMediator';
import { QuestEnterView } from './entrances/QuestEnterView';
import { GameScene } from './GameScene';

function showEarnings(): void {
  const report = GameDataManager.ins.hookAwardInfo;
  if (report) new HookEarningsMediator(report).open();
}

/**
 * A second call would push the quest entrance into the overlays twice.
 */
export function join(): void {
  SceneMananger.ins.register(SceneMananger.GAME_SCENE, () => new GameScene());
  overlays.entrances.push(QuestEnterView.ins);
  provideStateHooks({ showEarnings });
}
