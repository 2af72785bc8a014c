/*
 * Opens the real feeding screen on a stage with hand-driven frames, taps its controls and records
 * the pieces in each request instead of sending it. The server's side is played by `leave` for the
 * bag, `gain` for the experience and `receive` for a refusal, so each test decides in which order
 * the answers arrive.
 */
import { afterEach, beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { EventManager } from '../../core';
import { frames, type Sprite, stage } from '../../engine';
import { tap } from '../../engine/testPointer';
import { ClientSender, Protocol } from '../../net';
import { receive } from '../../net/testHandlers';
import { GameDataManager, HeroVo } from '../../state';
import { readTables } from '../../tables/testTables';
import { LayerManager } from '../../ui';
import { HeroFeedMediator } from './HeroFeedMediator';

const UPDATED = 3;
/** Gives 150 experience. */
const MEAT = { propId: 5n, configId: 401011001 };

const hero = Object.assign(new HeroVo(), { heroId: 7n, configId: 110000001, qualityId: 10005, image: 11 });
const state = GameDataManager.ins;
/** Pieces in each request. */
let fed: (number | undefined)[];
let feeding: HeroFeedMediator;

beforeAll(async () => {
  await stage.start();
  await readTables();
  frames.manual();
  LayerManager.ins.init();
  state.InitBagInfo();
  state.selfPlayerData.heroVoDic.set(hero.heroId, hero);
  vi.spyOn(ClientSender, 'reqPetFeed').mockImplementation((_, meal) => void fed.push(...meal.map(({ num }) => num)));
});

beforeEach(() => {
  fed = [];
  // The tests share one dragon and change its level, so it starts anew each time.
  Object.assign(hero, { lv: 1, exp: 0 });
});

afterEach(() => feeding.dispose());

function open(pieces: number): void {
  state.onWebSocketResgetPropInfo({ type: 1, propInfo: { ...MEAT, num: pieces } });
  feeding = new HeroFeedMediator(hero).open();
  // 20 frames of 50 ms make one second, enough for the basket to slide in and for the close delay.
  for (let i = 0; i < 20; i++) frames.step(50);
}

function tapOn(control: Sprite | undefined, times = 1): void {
  const { x, y } = control?.toStage(control.width / 2, control.height / 2) ?? { x: 0, y: 0 };
  for (let i = 0; i < times; i++) tap(x, y);
}

/** The server answers with the new count, and then with the dragon's experience. */
const leave = (num: number) => state.onWebSocketResgetPropInfo({ type: UPDATED, propInfo: { ...MEAT, num } });

function gain(grown: Partial<HeroVo>): void {
  Object.assign(hero, grown);
  EventManager.ins.dispatchEvent(EventManager.PET_EXP_CHANGED);
}

test('quick taps on a food feed no more than there is', () => {
  open(3);
  // Looked up for each use, since the screen may have built new cells.
  const food = () => feeding.getView().spr_Grid.childAt(0);
  tapOn(food(), 4);
  expect(fed).toEqual([1, 1, 1]);
  leave(2);
  // One of three booked pieces is confirmed. Two stay booked against the two in the bag, so the
  // next tap feeds nothing.
  gain({ exp: 50, lv: 2 });
  tapOn(food());
  expect(fed).toHaveLength(3);
  receive(Protocol.RESP_OPREATE_FAIL, { code: 1 });
  // The refusal freed both pieces, so two of the three taps count.
  tapOn(food(), 3);
  expect(fed).toHaveLength(5);
});

test('a second tap feeds no second meal for the same level, even if the idle fight gives experience meanwhile', () => {
  open(99);
  const button = feeding.getView().btn_QuickFeed;
  tapOn(button);
  const [meal = 0] = fed;
  expect(meal).toBeGreaterThan(0);
  // The bag still holds 99, so this experience confirms nothing and the meal stays booked.
  gain({ exp: 1 });
  tapOn(button);
  leave(99 - meal);
  tapOn(button);
  expect(fed).toEqual([meal]);
  // Now the bag has shrunk by the whole meal, the booking goes, and the new level takes a meal of
  // its own.
  gain({ exp: 0, lv: 2 });
  tapOn(button);
  expect(fed).toHaveLength(2);
});
