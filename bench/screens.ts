import { frames, type List, loader } from '../src/engine/index.ts';
import { ClientComData, ConfigManager } from '../src/tables/index.ts';
import { type BaseMediator, LayerManager, TipsManager } from '../src/ui/index.ts';
import { filesArrive } from './bareScene.ts';
import type { Times } from './measurements.ts';
import { compare, startSmall } from './page.ts';

const FRAME = 16;
const FRAMES = 16;
/** Pixels per frame of a fast fling: a new row in every fourth frame. */
const SPEED = 30;

const tables = Object.keys(import.meta.glob('/res/config/*.xml')).map((path) => path.slice(1));

/** Loads all tables and the atlases that screens need. */
export async function startScreens(...atlases: string[]): Promise<void> {
  await startSmall();
  LayerManager.ins.init();
  const pictures = ['comp', 'common', ...atlases].map((name) => `res/atlas/${name}.atlas`);
  await new Promise<void>((done) => loader.load([...tables, ...pictures], { done }));
  ConfigManager.ins.parseAll();
  ClientComData.parseConfig();
  TipsManager.fillPool();
}

/**
 * Scrolls the list of a screen that has just opened, and closes the screen. Fails if the list has fewer than `count`
 * entries.
 */
export function throwList<S extends BaseMediator>(screen: S, listOf: (screen: S) => List, count: number): void {
  frames.step(FRAME);
  const { array, scrollBar } = listOf(screen);
  if (array.length < count) throw new Error(`${array.length} entries in the list instead of ${count}`);
  for (let frame = 0; frame < FRAMES; frame++) {
    if (scrollBar) scrollBar.scrollValue += SPEED;
    frames.step(FRAME);
  }
  screen.dispose();
}

/** Compares two visits to the same screen, after enough rounds for all pictures to be loaded. */
export async function compareVisits(many: () => void, few: () => void): Promise<Times> {
  for (let round = 0; round < 20; round++) {
    many();
    few();
    await filesArrive();
  }
  return compare(many, few, 81);
}
