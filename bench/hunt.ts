import { Animation, loader, type Sprite } from '../src/engine/index.ts';
import { TestClock } from '../src/engine/testClock.ts';
import { GachaTenEffect } from '../src/shop/gacha/GachaTenEffect.ts';
import { ELITE } from '../src/shop/gacha/hunts.ts';
import { scenery } from '../src/shop/gacha/scenery.ts';
import { HeroVo } from '../src/state/index.ts';
import { ConfigManager } from '../src/tables/index.ts';
import { LayerManager } from '../src/ui/index.ts';
import { againstBareScene, filesArrive, startQuarter } from './bareScene.ts';
import type { Times } from './measurements.ts';

/** Short enough for the hunt to last as long as the measurement. */
const FRAME = 10;

const tables = ['pet_type', 'pet_quality'].map((name) => `res/config/${name}.xml`);

const filmsIn = (node: Sprite): Animation[] =>
  node instanceof Animation ? [node] : node.children.flatMap((child) => filmsIn(child));

/** Starts a hunt for ten dragons, three of which show their eyes in the cage. */
export async function beginHunt(): Promise<TestClock> {
  await startQuarter();
  LayerManager.ins.init();
  await new Promise<void>((done) => loader.load([...tables, ...scenery, 'res/atlas/gacha.atlas'], { done }));
  ConfigManager.ins.parseAll();
  const clock = new TestClock();
  const configId = ConfigManager.ins.heroTypeDic.values[0]?.sid;
  const prizes = Array.from({ length: 10 }, (_, i) => Object.assign(new HeroVo(), { configId, qualityId: 10005 + i }));
  new GachaTenEffect(LayerManager.ins.uiLayer, prizes, ELITE, () => {}).open();
  const isReady = (films: Animation[]) => films.length > 0 && films.every(({ frameCount }) => frameCount > 0);
  while (!isReady(filmsIn(LayerManager.ins.uiLayer))) {
    clock.step(0);
    await filesArrive();
  }
  return clock;
}

/** Frames of a hunt for ten dragons, from start to end, against a plain scene of the same pictures. */
export async function tenCages(): Promise<Times> {
  const clock = await beginHunt();
  return againstBareScene(() => clock.step(FRAME));
}
