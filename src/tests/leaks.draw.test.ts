import { beforeAll, expect, test, vi } from 'vitest';
import { EventManager, LoopManager } from '../core';
import { stage, timers } from '../engine';
import { WebSocketManager } from '../net';
import * as ui from '../ui';
import { allScreens, type Open } from './allScreens';
import { nodes, play, prepareScreens, waitForView } from './visits';

beforeAll(prepareScreens);

/** The first visits fill pools and caches, and are not counted. */
const FIRST = 3;
const MORE = 12;

const left = () => ({
  listeners: EventManager.ins.count,
  handlers: WebSocketManager.ins.handlerCount,
  loops: LoopManager.ins.count,
  timers: timers.count,
  nodes: nodes(stage),
});

/** Opens a screen, runs some frames, closes it, and waits for pending callbacks. */
async function visit(name: string, open: Open): Promise<void> {
  const screen = await waitForView(name, open);
  play(150);
  screen?.dispose();
  ui.ModuleManager.ins.dispose();
  play(1000);
}

/** On a busy machine the last visits' files arrive late, and their callbacks still have to run. */
async function leavesNoMoreThan(before: ReturnType<typeof left>, name: string): Promise<void> {
  const grown = () => Object.entries(left()).filter(([kind, count]) => count > before[kind as keyof typeof before]);
  await vi.waitFor(
    () => {
      play(50);
      expect(grown(), name).toEqual([]);
    },
    { timeout: 10_000 },
  );
}

test('no screen leaks listeners, timers or nodes', async () => {
  for (const [name, open] of allScreens()) {
    for (let i = 0; i < FIRST; i++) await visit(name, open);
    const before = left();
    for (let i = 0; i < MORE; i++) await visit(name, open);
    await leavesNoMoreThan(before, name);
  }
}, 300_000);
