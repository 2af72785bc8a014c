import { beforeAll, expect, test } from 'vitest';
import { keepStateCurrent } from './alwaysOn';
import { EventManager, LoopManager } from './core';
import { frames, loader, type Sprite, stage, timers } from './engine';
import { registerFeatures } from './features';
import { WebSocketManager } from './net';
import { GameDataManager } from './state';
import { ClientComData, ConfigManager } from './tables';
import { LayerManager, ModuleManager, TipsManager } from './ui';
import { Skill } from './ui/roles';

const TIMES = 50;

const load = (list: string[]) => new Promise<void>((done) => loader.load(list, { done }));

beforeAll(async () => {
  await stage.start();
  await load(Object.keys(import.meta.glob('/res/config/*.xml')).map((path) => path.slice(1)));
  frames.manual();
  LayerManager.ins.init();
  ConfigManager.ins.parseAll();
  ClientComData.parseConfig();
  keepStateCurrent();
  TipsManager.fillPool();
  Skill.fillPool();
  registerFeatures();
  Object.assign(GameDataManager.ins.selfPlayerData, { level: 30n, mapSceneMaxId: 10030n, mapId: 10012n, vipId: 1n });
});

const nodes = (node: Sprite): number => node.children.reduce((sum, child) => sum + nodes(child), 1);

const left = () => ({
  listeners: EventManager.ins.count,
  handlers: WebSocketManager.ins.handlerCount,
  loops: LoopManager.ins.count,
  timers: timers.count,
  nodes: nodes(stage),
});

/** Opens the screen, lets it live for some frames, closes it, and lets what was on its way arrive. */
async function visit(moduleId: number): Promise<void> {
  ModuleManager.ins.showModuleMediator(moduleId)?.dispose();
  ModuleManager.ins.dispose();
  for (let i = 0; i < 20; i++) frames.step(50);
}

test('every screen of a module leaves nothing behind, however often it is opened', async () => {
  const rows = ConfigManager.ins.moduleConfigDic.values.filter(({ moduleName }) => ModuleManager.ins.has(moduleName));
  expect(rows.length).toBeGreaterThan(4);
  for (const { sid, moduleName } of rows) {
    for (let i = 0; i < 3; i++) await visit(sid);
    const before = left();
    for (let i = 0; i < TIMES; i++) await visit(sid);
    expect({ moduleName, ...left() }).toEqual({ moduleName, ...before });
  }
}, 120_000);
