/*
 * Checks that icons can be reused: whatever a cell showed before, a refill must leave it looking
 * like a new one. `refill` runs the pairs of fills and compares the results of `look`, which reads
 * properties of the nodes, not pixels. Each test only supplies the fills, chosen so that they
 * differ in the parts they show. The last test checks the letters of `HeroScore` directly.
 */
import { beforeAll, expect, test } from 'vitest';
import { BagItemType, PropType } from '../../core';
import { type Sprite, stage } from '../../engine';
import { serveFiles } from '../../engine/testFiles';
import { EggInfoVo, EquipVo, HeroSkillVo, HeroVo, PropVo } from '../../state';
import { ConfigManager } from '../../tables';
import { readTables } from '../../tables/testTables';
import { BagItem } from './BagItem';
import { type Goods, GoodsIcon } from './GoodsIcon';
import { HeroScore } from './HeroScore';
import { IconView } from './IconView';

/**
 * Taken before `beforeAll` reads the tables, so rows may only be looked up inside the tests.
 */
const tables = ConfigManager.ins;

beforeAll(async () => {
  await stage.start();
  await readTables();
  serveFiles({});
});

/** All visible properties of a cell, and whether it takes taps. */
function look(node: Sprite): unknown {
  // A property that a kind of node lacks is undefined in both cells and doesn't disturb the
  // comparison.
  const { skin, index, text, value, color } = node as unknown as Record<string, unknown>;
  // Hidden children are left out, so old values in them don't count as a difference.
  const shown = node.children.filter(({ visible }) => visible).map(look);
  return [{ skin, index, text, value, color, gray: node.gray, taps: node.hasListener('click') }, ...shown];
}

/** Refills one cell with every combination of two items: the result must equal that of a new cell. */
function refill<T extends Sprite>(make: () => T, fills: readonly ((cell: T) => void)[]): void {
  // One cell serves all pairs, while each comparison gets a fresh one. With 11 fills this makes
  // 121 comparisons, including each fill after itself.
  const used = make();
  for (const before of fills) {
    for (const fill of fills) {
      const fresh = make();
      before(used);
      fill(used);
      fill(fresh);
      expect(look(used)).toEqual(look(fresh));
    }
  }
}

/**
 * Takes the first prop with this effect, or id 0 if the table has none.
 */
const propOf = (kind: PropType) => tables.propDic.values.find(({ effect }) => effect === kind)?.sid ?? 0;
/**
 * `place` picks the table row and also sets level and quality: 3 gives level 3 and quality 10008.
 * `more` comes last and overrides these.
 */
const hero = (place: number, more: Partial<HeroVo> = {}) =>
  Object.assign(new HeroVo(), {
    ...{ configId: tables.heroTypeDic.values[place]?.sid, lv: place, image: 11, qualityId: 10005 + place },
    ...more,
  });

test('a refilled item icon equals a new one', () => {
  // Functions build the data anew for each fill, so a change made to one object can't reach the
  // next fill.
  const goods: [BagItemType | undefined, () => Goods][] = [
    [BagItemType.GOODS, () => ({ id: 102, num: 5000 })],
    [BagItemType.GOODS, () => ({ id: propOf(PropType.HERO_DEBRIS), num: 3n })],
    [BagItemType.GOODS, () => ({ id: propOf(PropType.MAKE_DRAWING) })],
    [BagItemType.GOODS, () => ({ id: propOf(PropType.ADD_EXP), isFirst: true })],
    [BagItemType.EQUIP, () => ({ id: tables.equipDic.values[0]?.sid, addLv: 7 })],
    [BagItemType.EQUIP, () => ({ id: tables.eggConfigDic.values[0]?.sid, num: 2 })],
    [BagItemType.DRAGON, () => hero(3)],
    [BagItemType.GOODS, () => ({ id: 1, num: 9 })],
    [undefined, () => ({ num: 9 })],
  ];
  // The state comes on top of a filled icon, so the next `setData` has to clear it.
  const claimed = (icon: GoodsIcon) => {
    icon.setData(BagItemType.GOODS, { id: 999, num: 1 });
    icon.getState();
  };
  // Replaces the count with 3 owned of 10 needed, as `showCost` does.
  const needed = (icon: GoodsIcon) => {
    icon.setData(BagItemType.GOODS, { id: 102 });
    icon.setNumberStr(3, 10);
  };
  const fills = goods.map(
    ([kind, data]) =>
      (icon: GoodsIcon) =>
        icon.setData(kind, data()),
  );
  refill(() => new GoodsIcon(), [...fills, claimed, needed]);
});

test('a refilled bag cell equals a new one', () => {
  const prop = (configId: number, num: number) => Object.assign(new PropVo(), { configId, num });
  const items: [BagItemType, () => PropVo | EquipVo | EggInfoVo][] = [
    [BagItemType.GOODS, () => prop(propOf(PropType.ADD_EXP), 99)],
    [BagItemType.GOODS, () => prop(propOf(PropType.MAKE_DRAWING), 1)],
    [BagItemType.DEBRIS, () => prop(propOf(PropType.HERO_DEBRIS), 1)],
    [BagItemType.DEBRIS, () => prop(propOf(PropType.HERO_DEBRIS), 999)],
    [BagItemType.EQUIP, () => Object.assign(new EquipVo(), { configId: tables.equipDic.values[0]?.sid, addLv: 3 })],
    [BagItemType.EGG, () => Object.assign(new EggInfoVo(), { configId: tables.eggConfigDic.values[0]?.sid })],
    [BagItemType.GOODS, () => prop(1, 5)],
  ];
  const fills = items.map(
    ([kind, item], i) =>
      (cell: BagItem) =>
        cell.InitItem(kind, item(), i),
  );
  refill(() => new BagItem(), fills);
});

test('a refilled dragon icon equals a new one, and marks a skill that can be learnt', () => {
  // Blank skills are enough, as the cases differ in the length of the list.
  const skills = (count: number) => Array.from({ length: count }, () => new HeroSkillVo());
  const heroes = [
    () => hero(0, { skillCount: 2, skillList: skills(5) }),
    () => hero(1, { skillCount: 2, skillList: skills(6) }),
    () => hero(2, { skillCount: 0 }),
    () => hero(3, { configId: 1 }),
  ];
  // All three flags are on, so name, level and the mark for a new skill take part in the
  // comparison.
  const fills = heroes.map((make) => (icon: IconView) => icon.setData(make(), true, true, true));
  refill(() => new IconView(), fills);
  // A single icon goes through all four dragons, so the mark set by the first must be cleared by
  // the second.
  const icon = new IconView();
  const dots = fills.map((fill) => {
    fill(icon);
    return icon.img_New.visible;
  });
  expect(dots).toEqual([true, false, false, false]);
});

test.each([
  ['SSS-', [6, 6, 6], 'comp/clip_abc2.png'],
  ['EX', [7, 8], undefined],
  ['B+', [2], 'comp/clip_abc1.png'],
])('the grade %s is composed of letters', (grade, letters, sign) => {
  const score = new HeroScore();
  // Fills two letters and the sign first: "B+" must then hide a letter, and "EX" the sign.
  score.setScore('SS+');
  score.setScore(grade);
  const { clipScroe2, clipScroe1, clipScroe0, clipOperator } = score;
  // Listed from left to right, so "EX" reads 7, 8 although its frames are stored from the right.
  const cells = [clipScroe2, clipScroe1, clipScroe0].filter(({ visible }) => visible);
  expect(cells.map(({ index }) => index)).toEqual(letters);
  expect(clipOperator.visible ? clipOperator.skin : undefined).toBe(sign);
});
