/*
 * Lays out the attribute area of an equipment card from top to bottom: base attribute, extra
 * attributes, pieces of the set and effects of the set. The small builder functions each return
 * one row and put its index or name into the `var` names, which the class that fills this layout
 * reads as fields. The boxes below the base attribute have no `y` here, because their place
 * depends on how much content stands above them.
 */
import { layout } from '../../engine';
import { card, heading, image, inks, label, picture } from '../../ui/parts';

const WIDTH = 560;
/**
 * Height of one extra attribute row. Exported because the code that fills the rows computes the
 * height of their box from it, and both must agree.
 */
export const LINE = 29;
/** Height above the buttons. It fits five extra attributes and a whole set. */
const HEIGHT = 528;

/**
 * The `const` type parameter keeps the index as a literal, so `var` has the type `box_Extra0` and
 * not just `string`; the fields of the view get their names from that.
 */
const extra = <const I extends number>(i: I) =>
  ({
    type: 'Box',
    var: `box_Extra${i}`,
    props: { x: 40, y: i * LINE, height: LINE },
    child: [
      picture('equip/detail/dot.png', { y: 2 }),
      label(`lab_ExtraPro${i}`, { x: 30, width: 450, fontSize: 22, color: inks.value }),
    ],
  }) as const;

/** A piece of the set. Quality colours are only readable on a dark board. */
const member = <const I extends number>(i: I) =>
  ({
    type: 'Box',
    props: { x: 28 + (i % 2) * 252, y: 40 + Math.floor(i / 2) * 33 },
    child: [
      image(`img_Case${i}`, { height: 31, skin: 'common/board.png', sizeGrid: '14,16,14,16' }),
      label(`lab_Case${i}`, { x: 12, y: 2, width: 212, fontSize: 22 }),
    ],
  }) as const;

/**
 * Has no `y`: a set may lack some of the effects, so the rows are stacked when they are filled.
 * The background is 2 lower than the row, which leaves a thin gap between neighbours.
 */
const effect = <const N extends string>(name: N) =>
  ({
    type: 'Box',
    var: `spr_${name}Suit`,
    props: { x: 20, height: 42 },
    child: [
      image(`img_${name}Suit`, { width: 520, height: 40 }),
      label(`lab_${name}SuitTip`, { x: 20, y: 4, fontSize: 23 }),
      label(`lab_${name}SuitEft`, { x: 150, y: 4, width: 350, fontSize: 23 }),
    ],
  }) as const;

/**
 * Four pieces of a set stand in two columns: index 3 goes to x = 28 + 252 = 280 and y = 40 + 33 =
 * 73. The three effect rows belong to two, three and four worn pieces, so a set with other
 * thresholds needs new rows here and in the code that picks them.
 */
export const EquipInfoUI = layout({
  type: 'View',
  props: { width: WIDTH, height: HEIGHT },
  child: [
    {
      type: 'Panel',
      var: 'pan_InfoPanel',
      props: { width: WIDTH, height: HEIGHT, vScrollBarSkin: '' },
      child: [
        {
          type: 'Box',
          var: 'box_BasePro',
          props: { width: WIDTH, height: 98 },
          child: [
            heading('基础属性', 0, 0, 490),
            card(20, 38, 520, 56),
            label('lab_BasePro', { x: 40, y: 48, fontSize: 29, bold: true }),
            label('lab_ExtraPro', { y: 48, fontSize: 29, bold: true, color: '#1f8d56' }),
          ],
        },
        { type: 'Box', var: 'box_ExtraPro', child: [extra(0), extra(1), extra(2), extra(3), extra(4)] },
        {
          type: 'Box',
          var: 'box_SuitBaseIInfo',
          props: { width: WIDTH, height: 118 },
          child: [
            image('img_Suit', {
              ...{ x: 20, width: 520, height: 112, skin: 'common/well.png', sizeGrid: '22,22,26,22' },
            }),
            label('lab_SuitName', { x: 40, y: 7, fontSize: 25, bold: true, color: inks.head }),
            label('lab_SuitCount', { y: 7, fontSize: 25, bold: true, color: inks.value }),
            member(0),
            member(1),
            member(2),
            member(3),
          ],
        },
        {
          type: 'Box',
          var: 'box_SuitDetail',
          props: { width: WIDTH },
          child: [heading('套装效果', 0, 0, 490), effect('Two'), effect('Three'), effect('Four')],
        },
      ],
    },
  ],
});
