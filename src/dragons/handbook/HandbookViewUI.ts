/*
 * Lays out the handbook screen as one tree: the dragon's picture with its source and skin award
 * beside it, a strip of six skins, a row of seven skills, the progress towards the next award, and
 * five tabs above a scrolling panel. Small helpers build the repeated cells from an index, so
 * their spacing is kept in one place. Each named node becomes a field of the view, while the skin
 * cells have no names and are reached through a getter on their box.
 */
import { layout } from '../../engine';
import {
  banner,
  button,
  card,
  haze,
  inks,
  label,
  picture,
  plaque,
  roundButton,
  STAGE,
  titleStyle,
  tray,
  words,
} from '../../ui/parts';
import { digits } from '../parts';
import { SkillCell, SkinCell } from './cells';

/**
 * Cells are 100 wide and 101 apart, so index 6 starts at 24 + 606 = 630 and ends at 730. The const
 * type parameter keeps the name as a literal type; with a plain string the view would lose its
 * typed field for the cell.
 */
const skill = <const V extends string>(name: V, i: number) =>
  ({ type: 'View', var: name, runtime: SkillCell, props: { x: 24 + i * 101, y: 596 } }) as const;

/**
 * Has no var, because the cells are read by position. Index 5 starts at 525 and, at a width of 90,
 * ends at 615, which is exactly the width of list_pet.
 */
const skin = (i: number) => ({ type: 'View', runtime: SkinCell, props: { x: i * 105 } }) as const;

/**
 * Tabs are 138 wide with a gap of 5, so the fifth starts at 20 + 572 = 592 and ends at 730. A
 * sixth would not fit on the 750 wide stage. The caption is a child without a name, so only the
 * clip itself can be addressed.
 */
const tab = <const V extends string>(name: V, caption: string, i: number) =>
  ({
    type: 'Clip',
    var: name,
    props: {
      ...{ x: 20 + i * 143, y: 812, width: 138, height: 64, mouseEnabled: true },
      ...{ skin: 'common/btn_bg_klsx.png', clipY: 2, index: 1, sizeGrid: '30,30,20,30' },
    },
    child: [words(caption, { y: 12, width: 138, align: 'center', ...titleStyle(29) })],
  }) as const;

/** The handbook. It covers head bar and tabs. */
export class HandbookViewUI extends layout({
  type: 'View',
  props: STAGE,
  child: [
    picture('unpack/handbook/library.jpg', { mouseEnabled: true }),
    { type: 'Sprite', var: 'sp_pet', props: { x: 212, y: 414, scaleX: 0.86, scaleY: 0.86 } },
    ...banner('lab_title', '宠物图鉴', 4, 'middle'),
    roundButton('btn_close', 'common/btn_close.png', 668, 14, { name: 'btnClose' }),
    plaque(62, 96, 300, 56),
    label('txt_pet_name', {
      ...{ x: 72, y: 107, width: 280, align: 'center' },
      ...{ font: 'title', fontSize: 29, color: '#ffc24a' },
    }),
    {
      type: 'Image',
      var: 'img_from',
      props: { x: 424, y: 112, width: 302, height: 120, skin: 'common/card.png', sizeGrid: '22,22,26,22' },
      child: [
        words('获取途径：', { x: 18, y: 6, font: 'title', fontSize: 22, color: inks.head }),
        label('txt_from', { x: 18, y: 32, leading: 3, fontSize: 18 }),
      ],
    },
    {
      type: 'Box',
      var: 'pnl_skinaward',
      props: { x: 424, y: 290 },
      child: [
        card(0, 0, 302, 126),
        { type: 'Sprite', var: 'sprite_award', props: { y: 18 } },
        button('btn_get', '领取', 'gold', { x: 118, y: 22, width: 166, height: 84, disabled: true }),
        label('txt_isget', {
          ...{ x: 118, y: 46, width: 166, align: 'center', visible: false },
          ...titleStyle(30, '#8ff0b4'),
          text: '已领取',
        }),
      ],
    },
    tray(12, 452, 726, 136),
    {
      type: 'Box',
      var: 'list_pet',
      props: { x: 67, y: 462, width: 615, height: 125 },
      child: [skin(0), skin(1), skin(2), skin(3), skin(4), skin(5)],
    },
    haze(12, 584, 726, 112),
    skill('pnl_born_skill', 0),
    skill('pnl_skill_1', 1),
    skill('pnl_skill_2', 2),
    skill('pnl_skill_3', 3),
    skill('pnl_skill_4', 4),
    skill('pnl_skill_5', 5),
    skill('pnl_skill_6', 6),
    words('收集目标', { x: 26, y: 714, fontSize: 22, bold: true, color: inks.light }),
    label('txt_target_num', {
      ...{ x: 118, y: 707, width: 50, align: 'center' },
      ...{ fontSize: 30, color: '#ffe27a', ...digits },
    }),
    words('即可领取', { x: 172, y: 714, fontSize: 22, bold: true, color: inks.light }),
    {
      type: 'ProgressBar',
      var: 'pro_award',
      props: { x: 26, y: 750, width: 566, height: 34, skin: 'handbook/progress.png', sizeGrid: '15,17,15,17' },
    },
    label('txt_pro_num', {
      ...{ x: 26, y: 753, width: 566, align: 'center' },
      ...{ fontSize: 23, color: inks.light, stroke: 4, strokeColor: inks.ink, ...digits },
    }),
    {
      type: 'Clip',
      var: 'clip_box',
      props: { x: 614, y: 700, skin: 'handbook/clip_box.png', clipY: 3, mouseEnabled: true },
    },
    tab('clip_all', '全部', 0),
    tab('clip_atk', '攻击', 1),
    tab('clip_def', '防御', 2),
    tab('clip_speed', '速度', 3),
    tab('clip_hp', '生命', 4),
    tray(-2, 862, 754, 476),
    { type: 'Panel', var: 'list_skill', props: { x: 24, y: 884, width: 702, height: 430, vScrollBarSkin: '' } },
  ],
}) {
  /**
   * The cast holds only while list_pet has nothing but skin cells as children. Another kind of
   * child in that box would be returned as a SkinCell too, and would shift the indexes of the
   * cells after it.
   */
  get skins(): readonly SkinCell[] {
    return this.list_pet.children as SkinCell[];
  }
}
