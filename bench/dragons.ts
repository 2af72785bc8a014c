/*
 * Measures how the cost of the dragon screen grows with the number of dragons. Each visit replaces
 * the player's dragons with its own, opens the screen and throws the list.
 */
import { HeroMediator } from '../src/dragons/hero/HeroMediator.ts';
import type { List } from '../src/engine/index.ts';
import { GameDataManager, HeroVo } from '../src/state/index.ts';
import { AttAllInfo } from '../src/state/values/AttAllInfo.ts';
import { ConfigManager } from '../src/tables/index.ts';
import type { Times } from './measurements.ts';
import { compareVisits, startScreens, throwList } from './screens.ts';

const MANY = 200;
const FEW = 5;

/** Cycles through all kinds of dragons. */
function dragon(i: number): HeroVo {
  const kinds = ConfigManager.ins.heroTypeDic.values;
  const attInfo = Object.assign(new AttAllInfo(), { hp: 900 + i, atk: 100, force: 5000 - i, sourceType: 1 });
  // Ids start at 1, qualities run from 10001 to 10029 and then repeat. Dragon 29 has id 30 and
  // quality 10001 again.
  const about = { heroId: BigInt(i + 1), configId: kinds[i % kinds.length]?.sid, qualityId: 10001 + (i % 29) };
  return Object.assign(new HeroVo(), { ...about, attInfo, lv: 1 + (i % 60), image: 11 });
}

/** Opens the dragon screen with `count` dragons, scrolls the list and closes the screen. */
function visit(count: number): () => void {
  // Created once, outside the returned function, so repeated visits reuse the same dragons.
  const heroes = Array.from({ length: count }, (_, i) => dragon(i));
  return () => {
    const { heroVoDic } = GameDataManager.ins.selfPlayerData;
    // Without this, a visit with five dragons would still show those of a larger visit before it.
    heroVoDic.clear();
    for (const hero of heroes) heroVoDic.set(hero.heroId, hero);
    throwList(new HeroMediator().open(), listOf, count);
  };
}

const listOf = (screen: HeroMediator): List => {
  const [board] = screen.getView().box_Board.children;
  return (board as unknown as { listIcon: List }).listIcon;
};

/** Opening the dragon screen and scrolling 200 dragons, against five: milliseconds. */
export async function manyDragons(): Promise<Times> {
  await startScreens('hero');
  // `visit` reads the dragon tables as soon as it is called, so the screens must have started
  // first.
  return compareVisits(visit(MANY), visit(FEW));
}
