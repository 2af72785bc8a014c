import { afterEach, beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { RoleAttributeType } from '../../core';
import { frames, Sprite, timers } from '../../engine';
import { point, tap } from '../../engine/testPointer';
import { EggInfoVo, GameDataManager } from '../../state';
import { ConfigManager } from '../../tables';
import { BaseMediator, ModuleManager, ModuleRegister, NewGuideManager } from '../../ui';
import { UISpine } from '../../ui/roles';
import { openStage } from '../testStage';
import { PlayerVillageMediator } from './PlayerVillageMediator';

/**
 * Module numbers of the building screens opened in the current test, in order.
 */
const opened: number[] = [];

/** Replaces the screen of any building. */
class BuildingScreen extends BaseMediator {
  /**
   * Draws nothing and records only which module was asked for. A screen without a module row is
   * recorded as 0.
   */
  protected initView(): void {
    opened.push(this.moduleConfig?.sid ?? 0);
  }
}

// The stage has to be ready before a village is shown. The village is registered with its real
// class, the building screens with the recording one.
beforeAll(async () => {
  await openStage();
  ModuleManager.ins.register('PlayerVillageMediator', PlayerVillageMediator);
  for (const name of ['HouseMainMediator', 'EquipCraftingMediator', 'ShopMediator'])
    ModuleManager.ins.register(name, BuildingScreen);
});

let village: PlayerVillageMediator;

// Level 30 and map 10010 are the starting point of each test. Tests about locks lower the map
// number and show the village again.
beforeEach(() => {
  // Emptied in place, because the recording screen keeps writing to this same array.
  opened.length = 0;
  const state = GameDataManager.ins;
  state.firstIntoMain = false;
  Object.assign(state.selfPlayerData, { level: 30n, mapSceneMaxId: 10010n });
  village = ModuleManager.ins.showModuleMediator(ModuleRegister.playerVillageMediator) as PlayerVillageMediator;
});

afterEach(() => {
  ModuleManager.ins.dispose();
  vi.restoreAllMocks();
});

/**
 * Steps of 20 ms, so 8000 ms are 400 frames. A time that is no multiple of 20 is rounded up to the
 * next step.
 */
const playFor = (ms: number) => {
  for (let i = 0; i < ms; i += 20) frames.step(20);
};

/**
 * Looked up on each call, since the village is replaced before each test and by some tests
 * themselves.
 */
const layer = () => village.getView().sprElements;

/** Presses at the first x and moves to the others, above all buildings. */
const drag = (first: number, ...places: number[]) => {
  // The finger is left down, so that a test can check the layer while it is held and then release
  // it where it likes.
  point('down', first, 100);
  for (const x of places) point('move', x, 100);
};

// The first 10 pixels of a drag don't move the layer: from -700, a finger going from 400 to 300
// holds it at -790, not -800. Under the finger the layer may leave its resting range, whose ends
// are -1156 and -270, but not go beyond 0: -270 + 400 - 10 would be 120. After release it returns
// to the nearer end or glides on, as after the flick that carries it from -730 to -1030.
test.each([
  { name: 'follows the finger and stays', from: -700, finger: [400, 350, 301, 300], held: -790, rests: -790 },
  { name: 'glides on after a flick', from: -700, finger: [400, 380, 360], held: -730, rests: -1030 },
  { name: 'stops at its end after a strong swipe', from: -500, finger: [100, 200, 300], held: -310, rests: -270 },
  { name: 'springs back from its right end', from: -1156, finger: [600, 500, 400], held: -1346, rests: -1156 },
  { name: 'springs back from its left end', from: -270, finger: [300, 500], held: -80, rests: -270 },
  { name: 'never moves past its end', from: -270, finger: [100, 500], held: 0, rests: -270 },
  {
    name: 'stays under a finger that returns from beyond its end',
    from: -270,
    finger: [100, 500, 300],
    held: -80,
    rests: -1156,
  },
])('the layer $name', ({ from, finger: [first = 0, ...places], held, rests }) => {
  layer().x = from;
  drag(first, ...places);
  expect(layer().x).toBe(held);
  point('up', places.at(-1) ?? first, 100);
  playFor(8000);
  expect(layer().x).toBe(rests);
});

test('the finger catches a layer that springs back, without a jump', () => {
  layer().x = -100;
  drag(300, 310);
  point('up', 310, 100);
  playFor(100);
  const caught = layer().x;
  // The layer was released beyond its end at -270 and is on its way back, so its position after
  // 100 ms isn't a round number. The next check is therefore relative to it.
  expect(caught).toBeLessThan(-90);
  drag(500, 530);
  // The finger moves 30 pixels, of which the first 10 don't count, so the layer follows by 20 from
  // where it was caught.
  expect(layer().x).toBeCloseTo(caught + 20);
  point('up', 520, 100);
});

/** The dragon house in a village at its first position. */
const DOOR = { x: 729 + 130 - 270, y: 545 + 80 };

// The two distances lie on either side of the 10 pixels that turn a press into a drag. 9 pixels
// leave the layer at -270 and open the house, while 11 move it by 1 to -269 and open nothing.
test.each([
  { name: 'a finger that drifts on a building opens it', by: 9, opens: [ModuleRegister.houseMainMediator], moves: 0 },
  { name: 'the shortest drag over a building opens nothing', by: 11, opens: [], moves: 1 },
])('$name; the village opens there next time', ({ by, opens, moves }) => {
  // Set to a value that neither case expects, so the last check proves that the position was
  // stored.
  GameDataManager.ins.villageCurPos = 0;
  layer().x = -270;
  point('down', DOOR.x, DOOR.y);
  point('move', DOOR.x + by, DOOR.y);
  point('up', DOOR.x + by, DOOR.y);
  expect(opened).toEqual(opens);
  expect(GameDataManager.ins.villageCurPos).toBe(-270 + moves);
});

test('while the guide points at a building the layer can’t be dragged, and a tap opens the building', () => {
  layer().x = -270;
  drag(300, 250);
  point('up', 250, 100);
  // Lets the movement after the first drag run out. Otherwise it could still change the layer's
  // position after it is set back to -270 below.
  playFor(8000);
  layer().x = -270;
  vi.spyOn(NewGuideManager.ins, 'isBtnGuiding', 'get').mockReturnValue(true);
  drag(300, 250);
  point('up', 250, 100);
  expect(layer().x).toBe(-270);
  tap(DOOR.x, DOOR.y);
  expect(opened).toEqual([ModuleRegister.houseMainMediator]);
});

// Positions outside the resting range of a drag, such as 0 and -1355, are allowed when the guide
// moves the layer.
test.each([
  { control: 'btnHunting', x: -315 },
  { control: 'btnTrain', x: -938 },
  { control: 'btnAltar', x: -1355 },
  { control: 'btnShoper', x: 0 },
] as const)('the guide brings $control into view', ({ control, x }) => {
  const view = village.getView();
  ModuleManager.ins.playerVillageMoveToComponet(view[control]);
  expect(view.sprElements.x).toBe(x);
  // The near background moves more slowly than the layer, in the ratio 1737 to 2130: with the
  // layer at -1355 it stands at about -1105.
  expect(view.imgBgNear.x).toBeCloseTo((x / 2130) * 1737);
});

// The dragon house opens between gates 10003 and 10004. The marks are expected in the locked cases
// too, so a lock doesn't suppress a reminder.
test.each([
  { building: 'btnDragonHouse', mark: 'img_dragon', gate: 10003n, isLocked: true },
  { building: 'btnDragonHouse', mark: 'img_dragon', gate: 10004n, isLocked: false },
  { building: 'btnHunting', mark: 'img_hunting', gate: 1n, isLocked: true },
] as const)('$building is marked at gate $gate; locked: $isLocked', ({ building, mark, gate, isLocked }) => {
  // One remaining draw and an egg in the bag make the reminders true. Both must be set before the
  // village is shown again below.
  Object.assign(GameDataManager.ins.selfPlayerData, { mapSceneMaxId: gate, gachaGemsFreeNum: 1n });
  GameDataManager.ins.bagEggDic.set(1n, new EggInfoVo());
  // Installed after the setup has shown its own village, so the recorded parents belong to the
  // village opened next.
  const shown = vi.spyOn(UISpine.prototype, 'addParent');
  village = ModuleManager.ins.showModuleMediator(ModuleRegister.playerVillageMediator) as PlayerVillageMediator;
  // The bag is shared by the tests, so the egg is removed before a check can fail and leave it
  // behind.
  GameDataManager.ins.bagEggDic.clear();
  const view = village.getView();
  expect(view[building].childNamed('imgName')?.childNamed('imgLock')?.visible).toBe(isLocked);
  expect(shown.mock.calls.map(([parent]) => parent)).toContain(view[mark]);
});

test('a level-up changes no colour in the village, nor on the entrances over it', () => {
  // At this gate the dragon house is locked, which makes it a building that could be greyed out.
  GameDataManager.ins.selfPlayerData.mapSceneMaxId = 10003n;
  village = ModuleManager.ins.showModuleMediator(ModuleRegister.playerVillageMediator) as PlayerVillageMediator;
  const { btnDragonHouse, noticeSpr } = village.getView();
  // The entrance is reachable both as a property and as a child, the two ways in which code can
  // find a button on a view.
  const entrances = noticeSpr.addChild(Object.assign(new Sprite(), { btn_friend: new Sprite() }));
  entrances.addChild(entrances.btn_friend);
  GameDataManager.ins.selfPlayerData.setAttribute(RoleAttributeType.LV, 31n);
  expect([btnDragonHouse.gray, entrances.btn_friend.gray]).toEqual([false, false]);
});

test('a quest opens a building’s screen in place of the village', () => {
  const market = ConfigManager.ins.getModuleConfig(ModuleRegister.shopBlackMediator);
  // The list holds one module and the index points at it, so the village finds a pending jump when
  // it opens.
  Object.assign(GameDataManager.ins, { jumpSubModuleConfigs: [market], jumpSubModuleConfigsInd: 0 });
  village = ModuleManager.ins.showModuleMediator(ModuleRegister.playerVillageMediator) as PlayerVillageMediator;
  playFor(40);
  expect(opened).toEqual([ModuleRegister.shopBlackMediator]);
  expect(village.disposed).toBe(true);
});

test('a village that closes at once leaves no timers', () => {
  // The village from the setup is closed first, so that its timers aren't part of the count
  // compared below.
  village.dispose();
  const before = timers.count;
  const early = ModuleManager.ins.showModuleMediator(ModuleRegister.playerVillageMediator);
  // Two frames pass before the village closes, and 400 ms after that give a late timer the chance
  // to show up in the count.
  playFor(40);
  early?.dispose();
  playFor(400);
  expect(timers.count).toBe(before);
});
