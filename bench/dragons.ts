import { HeroMediator } from '../src/dragons/hero/HeroMediator.ts';
import { frames, type List, loader } from '../src/engine/index.ts';
import { GameDataManager, HeroVo } from '../src/state/index.ts';
import { AttAllInfo } from '../src/state/values/AttAllInfo.ts';
import { ClientComData, ConfigManager } from '../src/tables/index.ts';
import { LayerManager, TipsManager } from '../src/ui/index.ts';
import { filesArrive } from './bareScene.ts';
import type { Times } from './measurements.ts';
import { compare, startSmall } from './page.ts';

const MANY = 200;
const FEW = 5;
const FRAME = 16;
const FRAMES = 16;
/** Pixels a frame, as fast as a thumb throws a list: every fourth frame brings a new row. */
const SPEED = 30;

const atlases = ['comp', 'common', 'hero'].map((name) => `res/atlas/${name}.atlas`);
const tables = Object.keys(import.meta.glob('/res/config/*.xml')).map((path) => path.slice(1));

/** A dragon of every kind in turn. */
function dragon(i: number): HeroVo {
  const kinds = ConfigManager.ins.heroTypeDic.values;
  const attInfo = Object.assign(new AttAllInfo(), { hp: 900 + i, atk: 100, force: 5000 - i, sourceType: 1 });
  const about = { heroId: BigInt(i + 1), configId: kinds[i % kinds.length]?.sid, qualityId: 10001 + (i % 29) };
  return Object.assign(new HeroVo(), { ...about, attInfo, lv: 1 + (i % 60), image: 11 });
}

/** Opens the screen of a player with so many dragons, throws the list and closes it. */
function visit(count: number): () => void {
  const heroes = Array.from({ length: count }, (_, i) => dragon(i));
  return () => {
    const { heroVoDic } = GameDataManager.ins.selfPlayerData;
    heroVoDic.clear();
    for (const hero of heroes) heroVoDic.set(hero.heroId, hero);
    const screen = new HeroMediator().open();
    frames.step(FRAME);
    const { scrollBar } = listOf(screen);
    for (let frame = 0; frame < FRAMES; frame++) {
      if (scrollBar) scrollBar.scrollValue += SPEED;
      frames.step(FRAME);
    }
    screen.dispose();
  };
}

const listOf = (screen: HeroMediator): List => {
  const [board] = screen.getView().box_Board.children;
  return (board as unknown as { listIcon: List }).listIcon;
};

/** Opening the screen and scrolling its list with 200 dragons against five: milliseconds. */
export async function manyDragons(): Promise<Times> {
  await startSmall();
  LayerManager.ins.init();
  await new Promise<void>((done) => loader.load([...tables, ...atlases], { done }));
  ConfigManager.ins.parseAll();
  ClientComData.parseConfig();
  TipsManager.fillPool();
  const [many, few] = [visit(MANY), visit(FEW)];
  // Pictures arrive once; after that only the screen itself counts.
  for (let round = 0; round < 20; round++) {
    many();
    few();
    await filesArrive();
  }
  return compare(many, few, 81);
}
