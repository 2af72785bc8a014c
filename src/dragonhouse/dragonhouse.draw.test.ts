/*
 * Runs the breeding pages and the release screen on a real stage with the real tables, advancing
 * frames by hand. Before each test the game state is rebuilt from the named dragons below. Taps go
 * straight to the handler of the list, and floating tips are collected instead of shown, so that
 * each tap can be compared with its expected message.
 */
import { beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { frames, Sprite, stage } from '../engine';
import { EggInfoVo, GameDataManager, HeroVo } from '../state';
import { readTables } from '../tables/testTables';
import { LayerManager, TipsManager } from '../ui';
import { DragonBreed } from './house/DragonBreed';
import { SelfBreed } from './house/SelfBreed';
import { BatchFreeMediator } from './release/BatchFreeMediator';

const [DEER, RAM] = [110000001, 110000002];
const [FEMALE, MALE] = [0, 1];
const [COMMON, BEST] = [10005, 10029];
/**
 * An hour ahead in milliseconds, so the suitor's application is still active while the tests run.
 */
const LATER = BigInt(Date.now()) + 3_600_000n;

const able = { configId: DEER, gender: MALE, lv: 20, matingLimit: 1, qualityId: COMMON, image: 11 };
/**
 * Most entries change `able` in one respect. `elder` has used its single mating, and level 20 is
 * too low for the quality of `fawn`. `mother` is barred only by the egg that is put into the bag
 * for her.
 */
const dragons = {
  stag: able,
  rival: able,
  doe: { ...able, gender: FEMALE },
  ewe: { ...able, gender: FEMALE, configId: RAM },
  fawn: { ...able, qualityId: BEST },
  elder: { ...able, mating: 1 },
  suitor: { ...able, nextReqTime: LATER },
  mother: able,
};
type Name = keyof typeof dragons;
const names = Object.keys(dragons) as Name[];
/**
 * Ids follow the order of the table and start at 1: `stag` is 1n and `mother` 8n.
 */
const idOf = (name: Name): bigint => BigInt(names.indexOf(name) + 1);
const eggOf = (name: Name) => Object.assign(new EggInfoVo(), { eggId: idOf(name), petId: idOf(name) });

let tips: string[] = [];

beforeAll(async () => {
  await stage.start();
  await readTables();
  frames.manual();
  LayerManager.ins.init();
  vi.spyOn(TipsManager.ins, 'showCenterFloatMsg').mockImplementation((tip) => void tips.push(tip));
});

beforeEach(() => {
  const state = GameDataManager.ins;
  state.clearAll();
  for (const name of names) {
    const heroId = idOf(name);
    // Each test gets new objects, so a changed field does not reach the next one.
    state.selfPlayerData.heroVoDic.set(heroId, Object.assign(new HeroVo(), dragons[name], { heroId }));
  }
  state.bagEggDic.set(idOf('mother'), eggOf('mother'));
});

const barred: readonly (readonly [Name, string])[] = [
  ['fawn', '交配等级不足'],
  ['elder', '交配次数不足'],
  ['suitor', '请先前往仓库取消申请'],
  ['mother', '请先领取蛋'],
];

test.each([
  {
    tab: 'own pair',
    // The order matters, as the choice builds up. With `stag` chosen, `ewe` fails on type although
    // her sex would fit, and `rival` on sex. Once `doe` completes the pair, `rival` gets the
    // message that both places are taken.
    open: (host: Sprite) => new SelfBreed(host),
    taps: [
      ...barred,
      ['stag', ''],
      ['stag', '已选中'],
      ['ewe', '请选择同一类型的龙'],
      ['rival', '请选择不同性别的龙'],
      ['doe', ''],
      ['rival', '已有两条龙'],
    ] as const,
  },
  {
    tab: 'breeding with others',
    // Only one own dragon is needed here, so type and sex are not compared between taps.
    open: (host: Sprite) => new DragonBreed(host, { dispose() {} }),
    taps: [...barred, ['stag', ''], ['doe', ''], ['ewe', '']] as const,
  },
])('$tab: a dragon that can breed is chosen, a tap on another shows why it cannot', ({ open, taps }) => {
  const host = stage.addChild(new Sprite());
  const page = open(host).open();
  const list = page.getView().pan_dragons;
  for (const [name, tip] of taps) {
    tips = [];
    // Searched by id, because the page decides the order of its list.
    const index = list.array.findIndex(({ heroId }: HeroVo) => heroId === idOf(name));
    const cell = list.cellAt(index);
    list.mouseHandler?.({ type: 'click', target: cell, current: list, stageX: 0, stageY: 0 }, index);
    // An empty string means that no tip appeared. The name is compared along with it to show which
    // tap failed.
    expect([name, tips.join()]).toEqual([name, tip]);
    frames.step(50);
  }
  page.dispose();
  host.destroy();
});

test('a filter of the release screen scrolls to the matching dragons', () => {
  const { heroVoDic } = GameDataManager.ins.selfPlayerData;
  // A hundred more dragons make the list longer than its visible part.
  for (let heroId = 100n; heroId < 200n; heroId++) heroVoDic.set(heroId, Object.assign(new HeroVo(), able, { heroId }));
  const release = new BatchFreeMediator(undefined).open();
  const { isCheckReproduce, pan_BatchFree } = release.getView();
  pan_BatchFree.scrollTo(99);
  // Cells exist only near the visible part, so a cell at index 0 shows that the list has scrolled
  // back to the start.
  expect(pan_BatchFree.cellAt(0)).toBeUndefined();
  isCheckReproduce.selectedIndex = 2;
  expect(pan_BatchFree.cellAt(0)).toBeDefined();
  release.dispose();
});
