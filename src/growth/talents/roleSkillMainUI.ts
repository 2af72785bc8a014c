/*
 * Lays out a talent tree for the stage: line pictures, slots, four tabs, a detail panel and a box
 * in which one of two paths can be picked. The places of slots and lines are computed once, when
 * the module loads, from the tables in `tree.ts`; nothing here reads the state of a player. Lines
 * come before slots in the child list, so that the slots lie over the line ends. The lines and the
 * dark backdrop start hidden, and the code that shows the view has to reveal them.
 */
import { layout } from '../../engine';
import {
  banner,
  button,
  card,
  image,
  inks,
  label,
  picture,
  plaque,
  roundButton,
  STAGE,
  sheet,
  titleStyle,
  words,
} from '../../ui/parts';
import { skillIcon } from './skillIcon';
import { LINES, POSITIONS, placeOf } from './tree';

/**
 * The index in `POSITIONS` becomes the number in the variable name, so position 31 at index 8 is
 * `skill_8`. Reordering the table therefore moves the talents to other slots.
 */
const slots = POSITIONS.map((position, i) => {
  const [x, y] = placeOf(position);
  // `placeOf` gives the middle of a slot, while a view is placed by its top left corner, hence
  // half of the slot's size of 100. Position 22 has its middle at 232, 428, so its view goes to
  // 182, 378.
  return { type: 'View', runtime: skillIcon, var: `skill_${i}`, props: { x: x - 50, y: y - 50 } } as const;
});

/** Both pictures point to the left. Lines to the right are mirrored. */
const lines = LINES.map((name) => {
  const [from, to] = name.split('_').map((code) => placeOf(Number(code)));
  const [x = 0, y = 0] = from ?? [];
  const [toX = 0, toY = 0] = to ?? [];
  // Two places in the same row share their y exactly, as both come from the same formula.
  const isLevel = toY === y;
  // 132 is the distance from an outer column to its neighbour, 143 the distance from there to the
  // middle column. The added 30 carries the picture past the middle of the target slot.
  const reach = (isLevel ? 132 : 143) + 30;
  // A mirrored picture extends to the left of its x, so it is anchored at the far end. From 31 at
  // x 375, the line to 22 starts at 375 - 173 = 202, and the line to 42 is anchored at 375 + 173 =
  // 548.
  const position = toX < x ? { x: x - reach } : { x: x + reach, scaleX: -1 };
  return picture(`roleskill/line_${isLevel ? 'level' : 'down'}.png`, { name, y: y - 30, visible: false, ...position });
});

/** A tab. The first one is selected. */
const element = <const I extends number>(i: I) =>
  [
    {
      type: 'Clip',
      var: `clip_${i}`,
      props: { x: 36 + i * 171, y: 190, skin: `roleskill/clip_${i}.png`, clipY: 2, index: i && 1 },
    },
    {
      type: 'Clip',
      var: `clip_text${i}`,
      props: {
        ...{ x: 106 + i * 171, y: 190, skin: `roleskill/clip_text${i}.png` },
        ...{ clipY: 2, index: i && 1, mouseEnabled: false },
      },
    },
  ] as const;

/** One of the two paths on which a talent can advance. */
const choice = <const I extends 1 | 2>(i: I, x: number) =>
  [
    card(x, 94, 316, 500),
    picture('equip/papers/shine.png', { x: x + 158, y: 178, anchorX: 0.5, anchorY: 0.5, scaleX: 0.55, scaleY: 0.55 }),
    picture('roleskill/brGrid_hl.png', { x: x + 158, y: 180, anchorX: 0.5, anchorY: 0.5, scaleX: 1.25, scaleY: 1.25 }),
    image(`img_Adv${i}Icon`, { x: x + 126, y: 146, width: 64, height: 64 }),
    label(`lab_Adv${i}Name`, {
      ...{ x: x + 12, y: 264, width: 292, align: 'center' },
      ...{ font: 'title', fontSize: 31, color: inks.head },
    }),
    label(`lab_Adv${i}Desc`, { x: x + 26, y: 312, width: 266, height: 176, wordWrap: true, leading: 5, fontSize: 21 }),
    button(`btn_StudyAdv${i}`, '学习', 'jade', { x: x + 58, y: 496, width: 200, height: 80 }),
  ] as const;

/** The talent tree. */
export class roleSkillMainUI extends layout({
  type: 'View',
  props: STAGE,
  child: [
    picture('unpack/roleskill/roots.jpg', { mouseEnabled: true }),
    { type: 'Sprite', var: 'spr_Line', child: lines },
    { type: 'Sprite', var: 'spr_Slots', child: slots },
    ...banner('lab_title', '主角天赋', 98, 'small'),
    roundButton('btn_Close', 'common/btn_close.png', 668, 108, { name: 'btnClose' }),
    ...element(0),
    ...element(1),
    ...element(2),
    ...element(3),
    plaque(18, 288, 186, 52),
    picture('roleskill/txt_points.png', { x: 30, y: 294 }),
    label('lab_surPoint', {
      ...{ x: 126, y: 293, width: 66, align: 'center' },
      ...titleStyle(30, '#ffe27a'),
      ...{ font: 'digits', bold: true },
    }),
    roundButton('btn_UpFightSkill', 'roleskill/btn_fight.png', 560, 282),
    roundButton('btn_Rest', 'roleskill/btn_rest.png', 660, 282),
    sheet(10, 1014, 730, 176),
    image('img_icon_bg', { x: 34, y: 1034 }),
    image('img_Icon', { x: 70, y: 1070, width: 52, height: 52 }),
    label('lab_Name', { x: 172, y: 1038, width: 330, font: 'title', fontSize: 32, color: inks.head }),
    label('lab_Desc', { x: 172, y: 1084, width: 336, height: 92, wordWrap: true, leading: 5, fontSize: 22 }),
    button('btn_Up', '学习', 'gold', { x: 520, y: 1054, width: 194, height: 96, skin: 'common/btn_gold.png' }),
    image('imge_black_bg', {
      ...{ ...STAGE, skin: 'common/bg_hei.png', sizeGrid: '4,4,4,4' },
      ...{ alpha: 0.8, mouseEnabled: true, visible: false },
    }),
    roundButton('btn_Rule', 'common/btn_help.png', 16, 108),
    {
      type: 'Box',
      var: 'spr_Advance',
      props: { y: 1335, width: 750, height: 628 },
      child: [
        sheet(20, 0, 710, 628),
        words('请选择一个技能进行学习', {
          ...{ y: 38, width: 750, align: 'center' },
          ...{ font: 'title', fontSize: 30, color: inks.head },
        }),
        ...choice(1, 48),
        ...choice(2, 386),
        roundButton('btn_CloseAdv', 'common/btn_close.png', 680, -24),
      ],
    },
  ],
}) {
  /** The slots of the tree, in the order of the table. */
  get slots(): readonly skillIcon[] {
    // The cast holds as long as `spr_Slots` has no children besides the skill icons from `slots`.
    return this.spr_Slots.children as skillIcon[];
  }
}
