/*
 * Plays pointer gestures on a real stage with a board of 3 or 30 dragons, and checks drags,
 * scrolling and choices. The stage, tables and layers are set up once, while the player's state is
 * cleared before each case. Time is advanced by hand, so each movement gets its own frame.
 */
import { beforeAll, beforeEach, expect, test } from 'vitest';
import { frames, Sprite, stage } from '../../engine';
import { point, tap } from '../../engine/testPointer';
import { GameDataManager, HeroVo } from '../../state';
import { readTables } from '../../tables/testTables';
import { LayerManager } from '../../ui';
import { DragonBoard } from './DragonBoard';

/**
 * The same height at which the dragon screen places the board, so stage coordinates match the real
 * layout.
 */
const BOARD = 852;
const FIRST_ROW = BOARD + 100;
const [ABOVE_LIST, ON_FIELD] = [BOARD - 60, 400];

beforeAll(async () => {
  await stage.start();
  await readTables();
  frames.manual();
  LayerManager.ins.init();
});

beforeEach(() => GameDataManager.ins.clearAll());

test.each([
  ['leaves a short list at its edge', 3, ABOVE_LIST, { dragged: 1, scrolled: false }],
  ['stays in a long list, which scrolls', 30, ABOVE_LIST, { dragged: 0, scrolled: true }],
  ['leaves a long list on the field', 30, ON_FIELD, { dragged: 1, scrolled: false }],
])('a dragon that is dragged upwards %s, and is not chosen when it comes back', (_, count, end, expected) => {
  const { heroVoDic } = GameDataManager.ins.selfPlayerData;
  // Three dragons fit into one row of six. Thirty need five rows, more than the folded list can
  // show.
  for (let i = 1; i <= count; i++) {
    const hero = Object.assign(new HeroVo(), { heroId: BigInt(i), configId: 110000001, qualityId: 10005, image: 11 });
    heroVoDic.set(hero.heroId, hero);
  }
  const host = stage.addChild(Object.assign(new Sprite(), { y: BOARD }));
  const dragged: HeroVo[] = [];
  // push returns the new length, so this stub records the dragon and always answers true.
  const onHeroDrag = (hero: HeroVo) => dragged.push(hero) > 0;
  const chosen: HeroVo[] = [];
  const choose = (hero: HeroVo) => void chosen.push(hero);
  const screen = { choiceHeroVo: undefined, topBoxView: stage.addChild(new Sprite()), choose, onHeroDrag };
  const board = new DragonBoard(host, screen).open();
  frames.step(50);
  point('down', 90, FIRST_ROW);
  // Moves in steps of 30 instead of one jump. From 952 towards 792 that makes six moves, the last
  // at 802, which is above the board's top edge of 852.
  for (let y = FIRST_ROW; y >= end; y -= 30) {
    point('move', 90, y);
    frames.step(16);
  }
  const scroll = board.getView().listIcon.scrollBar?.scrollValue ?? 0;
  expect({ dragged: dragged.length, scrolled: scroll > 0 }).toEqual(expected);
  // The pointer returns to its starting point before it is released, so the release alone looks
  // like a tap.
  point('move', 90, FIRST_ROW);
  point('up', 90, FIRST_ROW);
  expect(chosen).toEqual([]);
  // A plain tap at the same point does choose a dragon, which shows that the empty result before
  // was not caused by missing the icon.
  tap(90, FIRST_ROW);
  expect(chosen).toHaveLength(1);
  // The stage is shared by all cases, so a board left here would lie under the next one.
  board.dispose();
  host.destroy();
});
