/*
 * Describes the preview screen as layout data: the dragon on top, four attribute rows, two skill
 * rows, then price and buttons. The rows are generated from small tables, and the var names become
 * the typed members through which the screen's code draws. The order of the children matters,
 * since later ones lie over earlier ones: the red loss backgrounds come after the row pictures and
 * before the figures.
 */
import { layout } from '../../engine';
import {
  backdrop,
  board,
  button,
  card,
  frame,
  image,
  inks,
  label,
  page,
  picture,
  plaque,
  roundButton,
  screenTitle,
  well,
  words,
} from '../../ui/parts';
import { letters } from '../card/traits';

/**
 * One entry per attribute: end of the icon's file name, title, and names of the grade, loss and
 * gain parts. The order has to match ATTRIBUTES, because the current values and lock buttons are
 * found by row number alone.
 */
const ROWS = [
  ['life', '生命', 'clip_Hp', 'lab_HpFloor', 'lab_HpLimit'],
  ['attack', '攻击', 'clip_Atk', 'lab_AtkFloor', 'lab_AtjLimit'],
  ['defence', '防御', 'clip_Def', 'lab_DefFloor', 'lab_DefLimit'],
  ['speed', '速度', 'clip_Speed', 'lab_SpdFloor', 'lab_SpdLimit'],
] as const;
/**
 * Kept as literals, so that generated names such as lab_Now0 are exact types and not just strings.
 */
const PLACES = [0, 1, 2, 3] as const;

const digits = { font: 'digits', bold: true, fontSize: 25 } as const;

const grades = ROWS.flatMap(([icon, title, grade], i) => {
  // The rows start at 536, 593, 650 and 707. The same formula places the backgrounds, figures and
  // lock buttons below, so a change of 536 or 57 has to be made in all of them.
  const y = 536 + i * 57;
  return [
    well(46, y, 152, 50),
    picture(`common/att_${icon}.png`, { x: 44, y: y - 2, width: 50, height: 52 }),
    words(title, { x: 98, y: y + 13, fontSize: 21 }),
    { type: 'FontClip', var: grade, props: { x: 150, y: y + 5, ...letters } },
    picture('mating/range_kept.png', { x: 208, y }),
    picture('mating/range_rise.png', { x: 448, y }),
    board(344, y + 1, 106, 46),
  ] as const;
});

/** Red backgrounds of possible losses. Locking an attribute hides its background. */
const fallBackgrounds = PLACES.map((i) =>
  image(`img_Bg${i}` as const, { x: 208, y: 536 + i * 57, skin: 'mating/range_fall.png' }),
);

/**
 * Loss in red, aligned right towards the current value, and gain in green on the other side. They
 * are separate from the row pictures so that the red backgrounds can be placed between the two.
 */
const values = ROWS.flatMap(([, , , floor, limit], i) => {
  const y = 536 + i * 57;
  return [
    label(floor, { x: 222, y: y + 10, width: 106, align: 'right', ...digits, color: '#ff3d00' }),
    label(limit, { x: 462, y: y + 10, width: 110, ...digits, color: '#1eff00' }),
  ] as const;
});

/**
 * Offsets are built into the numbers: the figure sits 10 below the top of its row and the button 4
 * above it, so the first row at 536 gives 546 and 532.
 */
const own = PLACES.flatMap(
  (i) =>
    [
      label(`lab_Now${i}`, { x: 348, y: 546 + i * 57, width: 98, align: 'center', ...digits, color: inks.light }),
      roundButton(`btn_Lock${i}`, 'mating/icon_sd_1.png', 622, 532 + i * 57),
    ] as const,
);

/**
 * A column heading, centred in a width of 130. At x = 332 its middle is 397, which is also the
 * middle of the board at 344 with width 106.
 */
const head = (text: string, x: number) =>
  words(text, { x, y: 500, width: 130, align: 'center', font: 'title', fontSize: 23, color: inks.head });

/**
 * Shared with the code that draws a cell, which shows as many stars as the skill's rank. A skill
 * can therefore show four at most.
 */
const STARS = ['rank1', 'rank2', 'rank3', 'rank4'] as const;

/**
 * The icon lies over the picture of an empty place, so hiding it leaves the place visible. The
 * stars have no x here because it depends on the rank. Six cells of 64 with gaps of 14 take 454 of
 * the list's 464, which leaves little room for wider cells.
 */
const SKILL = {
  type: 'Box',
  renderType: 'render',
  props: { width: 64, height: 68 },
  child: [
    picture('mating/icon_bz.png', { x: 2, y: 1 }),
    image('icon', { width: 64, height: 64 }),
    ...STARS.map((name) => image(name, { y: 49, width: 17, height: 17, skin: 'common/star.png' })),
  ],
} as const;

/** One parent's skills, and the button that locks all of them. */
const skills = <const B extends string, L extends string, K extends string>(
  row: B,
  list: L,
  lock: K,
  skin: string,
  y: number,
) =>
  ({
    type: 'Sprite',
    var: row,
    props: { y },
    child: [
      picture(skin, { x: 52 }),
      { type: 'List', var: list, props: { x: 130, width: 464, height: 68, repeatX: 6, spaceX: 14 }, child: [SKILL] },
      roundButton(lock, 'mating/icon_sd_1.png', 622, 1),
    ],
  }) as const;

/** Preview of the offspring: the range of each attribute, and the skills that it can inherit. */
export class unbornPreviewUI extends layout({
  type: 'View',
  props: { width: 750, height: 1334 },
  child: [
    backdrop,
    page(14, 138, 722, 1052),
    picture('unpack/mating/nook.jpg', { x: 55, y: 188 }),
    frame(45, 178, 660, 310),
    { type: 'Sprite', var: 'spr_dragon', props: { x: 225, y: 440 } },
    {
      type: 'Clip',
      var: 'clip_heroQua',
      props: { x: 62, y: 186, scaleX: 0.8, scaleY: 0.8, skin: 'unpack/comp/clip_petQua.png' },
    },
    plaque(60, 452, 208, 50),
    { type: 'Clip', var: 'clip_Origin', props: { x: 68, y: 455, skin: 'common/clip_shuxing.png' } },
    label('lab_Name', { x: 102, y: 459, width: 158, align: 'center', font: 'title', fontSize: 24 }),
    image('img_Tips', { x: 318, y: 196, visible: false }),
    picture('mating/arrow_fall.png', { x: 262, y: 498, width: 34, height: 34 }),
    picture('mating/arrow_rise.png', { x: 502, y: 496, width: 34, height: 34 }),
    head('当前属性', 332),
    head('锁定属性', 585),
    ...grades,
    ...fallBackgrounds,
    ...values,
    ...own,
    words('特征', { x: 56, y: 784, fontSize: 21 }),
    ...PLACES.map((i) => picture('mating/icon_bz.png', { x: 132 + i * 78, y: 768 })),
    card(42, 842, 666, 164),
    skills('spr_leftSkill', 'left_skill', 'btn_left', 'mating/parent_l.png', 856),
    skills('spr_rightSkill', 'right_skill', 'btn_right', 'mating/parent_r.png', 928),
    words('锁定属性后再培育将不会降低属性', {
      y: 1018,
      width: 750,
      align: 'center',
      fontSize: 20,
      color: inks.quiet,
    }),
    board(60, 1074, 170, 48),
    picture('res/outside/icons/props/gene_potion.png', { x: 44, y: 1062, width: 68, height: 68 }),
    label('lab_count', { x: 108, y: 1084, width: 114, align: 'center', ...digits }),
    button('btn_Go', '', 'gold', { x: 250, y: 1056, width: 300, height: 100 }),
    {
      type: 'Sprite',
      var: 'spr_autoBreed',
      child: [
        {
          type: 'Button',
          var: 'btn_AutoBreed',
          props: { x: 564, y: 1080, skin: 'common/tick_off.png' },
          child: [image('img_check', { skin: 'common/tick_on.png', visible: false })],
        },
        words('自动同意', { x: 614, y: 1092, fontSize: 21, bold: true, color: inks.head }),
      ],
    },
    ...screenTitle('后代预览'),
    roundButton('btn_Close', 'common/btn_close.png', 664, 124, { name: 'btnClose' }),
    roundButton('btn_Rule', 'common/btn_help.png', 16, 124),
  ],
}) {}

/**
 * Derived from the layout, so renaming a part of SKILL shows up as a type error where the cell is
 * drawn.
 */
export type SkillCell = unbornPreviewUI['left_skill']['cells'][number];
export { STARS };
