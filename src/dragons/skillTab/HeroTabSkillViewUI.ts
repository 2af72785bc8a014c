/*
 * Lays out the skill tab and the slot that its list repeats. A slot holds the parts for a skill
 * and for a free or locked place on top of each other, and the mediator decides for each slot
 * which of them are visible. The experience bar starts at full-width proportions of its frame: 82
 * plus a margin of 6 on both sides makes 94.
 */
import { layout } from '../../engine';
import { button, guideMarker, image, inks, label, picture, roundButton, well, words } from '../../ui/parts';
import { digits, light } from '../parts';

/** Width of a skill's full experience bar. */
export const STRIP_WIDTH = 82;

/**
 * Stars are 22 wide but only 18 apart, so they overlap slightly. They start at 0, 18, 36, 54 and
 * 72, and the row of five is 94 wide.
 */
const star = <const N extends number>(n: N) =>
  image(`lv_${n}` as const, { x: n * 18 - 18, width: 22, height: 22, skin: 'common/star.png' });
/**
 * Rank marks are stacked downwards, 17 apart: the first is at 0 and the fourth at 51.
 */
const mark = <const N extends number>(n: N) =>
  image(`rank_${n}` as const, { y: n * 17 - 17, skin: 'hero/skill/rank.png' });

/** A skill with its level in stars, its rank and its experience; or a free slot. */
export class SkillGridViewUI extends layout({
  type: 'View',
  props: { width: 110, height: 118, mouseEnabled: true },
  child: [
    image('imgIcon', { x: 10, width: 90, height: 90 }),
    image('img_Selected', { x: 1, y: -9, width: 108, height: 108, skin: 'common/img_bg_kuangxz.png', visible: false }),
    { type: 'Box', var: 'spr_rankLv', props: { x: 6, y: 2 }, child: [mark(1), mark(2), mark(3), mark(4)] },
    { type: 'Box', var: 'spr_Starts', props: { x: 9, y: 70 }, child: [star(1), star(2), star(3), star(4), star(5)] },
    {
      type: 'Box',
      var: 'spr_exp',
      props: { y: 95, width: 110, height: 22 },
      child: [
        picture('common/img_bg_xt2.png', { x: 8, width: 94, height: 22, sizeGrid: '8,12,8,12' }),
        image('imgProficiency', { x: 14, y: 5, skin: 'hero/skill/img_bg_skillt.png' }),
        label('lblProficiency', { y: 1, width: 110, align: 'center', fontSize: 16, ...light }),
      ],
    },
    image('img_Plus', { x: 55, y: 36, anchorX: 0.5, anchorY: 0.5, skin: 'common/btn_plus.png' }),
    image('clip_lock', { x: 55, y: 36, anchorX: 0.5, anchorY: 0.5, skin: 'common/lock.png', scaleX: 0.9, scaleY: 0.9 }),
    {
      type: 'Box',
      var: 'boxStudy',
      props: { y: 64, width: 110, height: 26 },
      child: [words('领悟技能', { width: 110, align: 'center', fontSize: 20, ...light })],
    },
  ],
}) {}

/**
 * The list has 3 columns and 2 rows, which must agree with the six places that the mediator fills.
 * With cells of 110 and gaps of 8, the third column starts at 30 + 2 * 118 = 266, where the
 * guide's target lies until the mediator moves it to the first free slot.
 */
export class HeroTabSkillViewUI extends layout({
  type: 'View',
  props: { width: 750, height: 850, mouseThrough: true },
  child: [
    {
      type: 'List',
      var: 'listIcon',
      props: { x: 30, y: 602, repeatX: 3, repeatY: 2, spaceX: 8, spaceY: 4 },
      child: [{ type: 'View', renderType: 'render', runtime: SkillGridViewUI }],
    },
    guideMarker('btnGSkillStudy', 266, 602, 110, 118),
    label('lblName', { x: 400, y: 602, width: 164, fontSize: 30, font: 'title', color: inks.head }),
    label('lab_cd', { x: 400, y: 635, width: 164, fontSize: 20, color: inks.quiet }),
    well(572, 604, 104, 42),
    words('技能点', { x: 582, y: 614, fontSize: 19, color: inks.head }),
    label('sur_SkillPoint', { x: 640, y: 609, width: 30, align: 'center', fontSize: 26, ...digits, color: inks.value }),
    roundButton('btn_Rule', 'common/img_icon_gzsm.png', 680, 602),
    well(392, 661, 328, 102),
    label('lblDesc', {
      x: 404,
      y: 665,
      width: 308,
      height: 92,
      valign: 'middle',
      wordWrap: true,
      leading: 1,
      fontSize: 20,
    }),
    button('btnResetSkill', '重置', 'teal', { x: 392, y: 768, width: 130, height: 74 }),
    button('btnAdvanced', '进阶', 'gold', { x: 532, y: 764, width: 190, height: 82 }),
  ],
}) {}
