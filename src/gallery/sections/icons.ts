/*
 * Shows item icons, dragon and player heads, equipment slots, grades and bag cells with sample
 * rows from the game tables. The constructor runs three builders, each filling its own box of the
 * layout, and all of them read the shared `#tables`. Heroes for the first two come from `#dragon`,
 * and `place` positions their icons, while bag cells receive only an index. Rows are picked by
 * position, so lookups allow for tables that are too short.
 */
import { BagItemType } from '../../core';
import { layout, type Sprite } from '../../engine';
import { EggInfoVo, EquipVo, HeroVo, PropVo } from '../../state';
import { tableFiles } from '../../tables/testTables';
import { BagItem, EquipIconUI, GoodsIcon, HeadIcon, HeroScore, IconView, iconOf } from '../../ui';
import { heading } from '../../ui/parts';
import { readTables } from '../gameTables';
import { PAGE, type Section } from '../section';

/**
 * Keeps rows 0, step, 2 × step and so on, up to `count`. With step 23 and count 6 these are rows
 * 0, 23, 46, 69, 92 and 115; a shorter table yields fewer.
 */
const every = <T>(rows: readonly T[], step: number, count: number): T[] =>
  rows.filter((_, i) => i % step === 0).slice(0, count);

class Page extends layout({
  type: 'View',
  props: PAGE,
  child: [
    heading('物品', 0),
    { type: 'Box', var: 'box_Goods', props: { y: 46 } },
    heading('宠物与玩家', 430),
    { type: 'Box', var: 'box_Dragons', props: { y: 476 } },
    heading('背包', 760),
    { type: 'Box', var: 'box_Bag', props: { x: 14, y: 800 } },
  ],
}) {
  /**
   * Field initialisers run after `super()` returns and before the rest of the constructor, so the
   * builders find the tables ready.
   */
  readonly #tables = readTables();

  constructor() {
    super();
    this.#showGoods();
    this.#showDragons();
    this.#showBag();
  }

  #showGoods(): void {
    const { propDic, equipDic, eggConfigDic } = this.#tables;
    // Amounts grow tenfold from 1 to 100000, giving number texts of one to six digits.
    const props = every(propDic.values, 23, 6).map(({ sid }, i) => ({ id: sid, num: 10 ** i }));
    const [equip] = equipDic.values.slice(40);
    const [egg] = eggConfigDic.values;
    // The loop below treats some positions specially, so order matters; fewer than six sampled
    // props would shift those cases to other entries. The bigint amount is 2^53 + 1, which a plain
    // number would round to 9007199254740992.
    const icons: [BagItemType, object][] = [
      ...props.map((goods): [BagItemType, object] => [BagItemType.GOODS, goods]),
      [BagItemType.GOODS, { id: 102, num: 9007199254740993n }],
      [BagItemType.GOODS, { id: 999, num: 50, isFirst: true }],
      [BagItemType.EQUIP, { id: equip?.sid, addLv: 7 }],
      [BagItemType.EGG, Object.assign(new EggInfoVo(), { configId: egg?.sid })],
      [BagItemType.DRAGON, this.#dragon(3)],
      [BagItemType.GOODS, { id: 1, num: 3 }],
    ];
    icons.forEach(([kind, goods], i) => {
      const icon = new GoodsIcon();
      icon.setData(kind, goods);
      if (i === 5) icon.getState();
      if (i < 2) icon.setNumberStr(i * 45, 40);
      // Five icons to a row: index 7 goes to x 260, y 126.
      place(this.box_Goods, icon, (i % 5) * 130, Math.floor(i / 5) * 126);
    });
  }

  #showDragons(): void {
    for (let i = 0; i < 4; i++) {
      const icon = new IconView();
      // The four icons use hero rows 0, 7, 14 and 21. The first is selected, the second is marked
      // through `Choiced`, and the last two get true as second argument.
      icon.setData(this.#dragon(i * 7), i > 1, true, true);
      icon.setSelect(i === 0);
      icon.Choiced(i === 1);
      place(this.box_Dragons, icon, i * 160, 0);
    }
    for (const gender of [0, 1]) {
      const head = new HeadIcon();
      head.setData(true, gender, gender ? 1 : -1);
      place(this.box_Dragons, head, gender * 130, 140);
    }
    const slot = new EquipIconUI();
    // Takes the 31st equipment row. If there is none, the frame index falls back to 0, yet the
    // level text still shows. The next slot is left untouched for comparison.
    const [equip] = this.#tables.equipDic.values.slice(30);
    slot.img_equip.skin = equip ? iconOf.equip(equip.icon) : '';
    slot.clip_qua.index = equip?.quality ?? 0;
    slot.font_equipLv.visible = true;
    slot.font_equipLv.value = '+12';
    place(this.box_Dragons, slot, 300, 160);
    place(this.box_Dragons, new EquipIconUI(), 400, 160);
    ['SSS-', 'EX', 'B+'].forEach((grade, i) => {
      const score = new HeroScore();
      score.setScore(grade);
      place(this.box_Dragons, score, 490, 140 + i * 50);
    });
  }

  #showBag(): void {
    const debris = this.#tables.propDic.values.filter(({ effect }) => effect === 7);
    // The default id also applies when a table row is missing, because an undefined `sid` triggers
    // it; such a prop gets id 0.
    const prop = (id = 0, num = 1) => Object.assign(new PropVo(), { id, configId: id, num });
    const cells: [BagItemType, PropVo | EquipVo | EggInfoVo][] = [
      [BagItemType.GOODS, prop(this.#tables.propDic.values[0]?.sid, 99)],
      [BagItemType.DEBRIS, prop(debris[0]?.sid, 5)],
      [BagItemType.DEBRIS, prop(debris[4]?.sid, 500)],
      [BagItemType.EQUIP, Object.assign(new EquipVo(), { configId: this.#tables.equipDic.values[9]?.sid, addLv: 3 })],
      [BagItemType.EGG, Object.assign(new EggInfoVo(), { configId: this.#tables.eggConfigDic.values[5]?.sid })],
      [BagItemType.GOODS, prop(1, 4)],
    ];
    cells.forEach(([kind, item], i) => {
      const cell = this.box_Bag.addChild(new BagItem());
      cell.InitItem(kind, item, i);
      cell.ShowNewIcon(i === 3);
      cell.SetFoodTitleShow(i === 0);
      cell.SetFoodTitleCount(1200);
    });
  }

  /**
   * The parameter hides the module function `place` inside this method. For 7 the hero gets level
   * 22 and quality 10008.
   */
  #dragon(place: number): HeroVo {
    const kind = this.#tables.getHeroTypeConfigs().values[place];
    return Object.assign(new HeroVo(), {
      ...{ configId: kind?.sid ?? 0, lv: 8 + place * 2, image: 11, qualityId: 10001 + place, skillCount: 1 },
    });
  }
}

function place(box: Sprite, node: Sprite, x: number, y: number): void {
  box.addChild(Object.assign(node, { x, y }));
}

const atlases = ['bag', 'hero', 'rolehead', 'equip/detail', 'mail', 'battlesuccess'].map(
  (name) => `res/atlas/${name}.atlas`,
);

export default { title: '图标', order: 60, files: [...tableFiles, ...atlases], page: Page } satisfies Section;
