/*
 * Declares the result view with its texts parked off the stage and transparent, so that nothing
 * shows until the mediator moves them in. The x values here are placeholders, since the final ones
 * depend on text widths; the y values are final.
 */
import { layout } from '../../engine';
import { cover, image, inks, label, STAGE, titleStyle } from '../../ui/parts';

const waiting = { x: -300, alpha: 0 } as const;
/**
 * Style of the attribute names, which sit 4 lower than the larger numbers beside them.
 */
const type = { ...waiting, fontSize: 27, color: inks.light } as const;
/**
 * The font follows titleStyle, so 'digits' wins over a font set there. lab_nextProVal spreads
 * titleStyle again and therefore has to repeat it.
 */
const value = { ...waiting, ...titleStyle(30), font: 'digits', bold: true } as const;

/** Result of a successful attempt, on a dark band. */
export class IntensifySucceedUI extends layout({
  type: 'View',
  props: STAGE,
  child: [
    cover('img_Mask', 0),
    image('img_ProMask', {
      ...{ y: 513, width: 750, height: 115, alpha: 0.8, skin: 'common/bg_hei.png', sizeGrid: '4,4,4,4' },
      visible: false,
    }),
    { type: 'Sprite', var: 'spr_ani', props: { x: 375, y: 347 } },
    label('lab_basePro', { ...waiting, y: 528, text: '基础属性:', ...titleStyle(25, '#ffd94a') }),
    label('lab_curProType', { ...type, y: 576 }),
    label('lab_curProVal', { ...value, y: 572 }),
    image('img_ToArrow', { ...waiting, y: 566, skin: 'common/onward.png', width: 52, height: 48 }),
    label('lab_nextProType', { ...type, y: 576 }),
    label('lab_nextProVal', { ...value, ...titleStyle(30, '#8ff0a8'), font: 'digits', y: 572 }),
    {
      type: 'Box',
      var: 'spr_AddProperty',
      props: { ...waiting, y: 634 },
      child: [
        label('lab_AddTitle', { text: '本次强化附加额外属性：', ...titleStyle(25, '#ffd94a') }),
        label('lab_AddProDes', { y: 44, width: 400, fontSize: 27, color: '#8ff0a8', bold: true }),
      ],
    },
  ],
}) {}
