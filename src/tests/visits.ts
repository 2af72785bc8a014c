import { expect, vi } from 'vitest';
import { keepStateCurrent } from '../alwaysOn';
import { frames, type Sprite, stage } from '../engine';
import { WebSocketManager } from '../net';
import { registerScreens } from '../screens';
import { GameDataManager } from '../state';
import { readTables } from '../tables/testTables';
import * as ui from '../ui';
import { Skill } from '../ui/roles';
import type { Open } from './allScreens';

/** A small canvas, so that opening all screens many times takes seconds. */
const stamp = document.body.appendChild(document.createElement('div'));
stamp.style.cssText = 'width: 45px; height: 80px';

/** Sets up the whole client without a connection, for a player who has unlocked everything. */
export async function prepareScreens(): Promise<void> {
  await stage.start({ parent: stamp });
  await readTables();
  frames.manual();
  ui.LayerManager.ins.init();
  keepStateCurrent();
  ui.TipsManager.fillPool();
  Skill.fillPool();
  registerScreens();
  const player = { level: 30n, mapSceneId: 10030n, mapSceneMaxId: 10030n, mapId: 10012n, vipId: 1n };
  Object.assign(GameDataManager.ins.selfPlayerData, player);
  vi.spyOn(WebSocketManager.ins, 'connect').mockReturnValue();
}

export const nodes = (node: Sprite): number => node.children.reduce((sum, child) => sum + nodes(child), 1);

export const play = (ms: number): void => {
  for (let i = 0; i < ms; i += 50) frames.step(50);
};

/** Opens a screen and waits until its view is built. Other changes of the stage are ignored. */
export async function waitForView(name: string, open: Open): Promise<ui.Disposable | undefined> {
  const before = nodes(stage);
  const screen = open();
  const isBuilt = () => (screen instanceof ui.BaseMediator ? !!screen.getView() : nodes(stage) !== before);
  await vi.waitFor(() => expect(isBuilt(), name).toBe(true), { interval: 1, timeout: 60_000 });
  return screen;
}
