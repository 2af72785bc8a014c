/*
 * Lays out the upper part of the dragon screen and exports the sizes that its mediator calculates
 * with. Small helpers build the repeated parts, namely captions, eggs and equipment slots, and
 * number the controls so that the mediator can gather them in order. Texts, frames and the width
 * of the experience bar are left out here where they depend on the dragon, and the mediator sets
 * them.
 */
import { type LayoutProps, layout } from '../../engine';
import { EquipIconUI } from '../../ui';
import { haze, image, inks, label, picture, plaque, roundButton, words } from '../../ui/parts';
import { digits, light } from '../parts';

/**
 * The `const` type parameter keeps the name as a literal type, so that the control can be reached
 * under exactly that name on the view. `props` is spread after `skin`, so a skin given there would
 * win.
 */
const clip = <const V extends string>(name: V, skin: string, props: LayoutProps) =>
  ({ type: 'Clip', var: name, props: { skin, ...props } }) as const;

/**
 * Captions start at 28, and the values they describe start at 78 or 80 in the same row, so a
 * longer caption needs those moved as well.
 */
const caption = (text: string, y: number) => words(text, { x: 28, y, fontSize: 20, ...light });

/**
 * Eggs stand 21 apart but are 24 wide, so neighbours overlap by 3. Egg 0 starts at 78 and egg 4 at
 * 78 + 84 = 162, ending at 186. The mediator expects exactly the five names from `clipEgg0` to
 * `clipEgg4`.
 */
const egg = <const N extends number>(n: N) =>
  clip(`clipEgg${n}` as const, 'hero/clip_dandan.png', { x: 78 + n * 21, y: 257, width: 24, height: 28 });

/** An equipment slot: its symbol, the worn piece, and a hint if the bag holds a better one. */
const slot = <const V extends string, const N extends number>(name: V, n: N) => {
  // Places the slots in two columns, 80 apart in both directions: the remainder gives the column
  // and the quotient the row. Slot 3 lands at 574 + 80 = 654 and 138 + 80 = 218. The number also
  // picks the frame of the symbol and names the `clip_Slot` and `img_Tip` controls, so it must
  // agree with the slot order in the mediator. The hint starts hidden and appears only after the
  // mediator has compared the bag.
  const [x, y] = [574 + (n % 2) * 80, 138 + Math.floor(n / 2) * 80];
  return [
    { type: 'View', runtime: EquipIconUI, var: name, props: { x, y, mouseEnabled: true } },
    clip(`clip_Slot${n}` as const, 'hero/clip_slot.png', { x, y, index: n }),
    image(`img_Tip${n}` as const, { x: x + 52, y: y - 6, skin: 'common/img_radio1.png', visible: false }),
  ] as const;
};

/** Width of the full experience bar. */
export const EXP_WIDTH = 252;

/** Width of the row of features, and of one icon. */
export const FEATURES = { width: 114, icon: 36 } as const;

/** A floating number that shows a change of the power. */
export const FORCE_CHANGE = {
  ...{ x: 64, y: 450, width: 106, align: 'center', fontSize: 27, ...digits, stroke: 4, strokeColor: inks.ink },
} as const;

/** The selected dragon with its data, equipment and buttons. Notices pass above them. */
export class HeroEquipViewUI extends layout({
  type: 'View',
  props: { width: 750, height: 576 },
  child: [
    image('img_Ground', {}),
    { type: 'Box', var: 'boxRoleUI', props: { x: 375, y: 420 } },

    clip('clip_qua', 'unpack/comp/clip_petQua.png', { x: 18, y: 122 }),
    clip('clipOrigin', 'common/clip_shuxing.png', { x: 146, y: 138, width: 46, height: 46 }),
    clip('clip_TypeIcon', 'hero/clip_kind.png', { x: 196, y: 138 }),
    clip('clip_Type', 'hero/clip_kind_name.png', { x: 192, y: 180 }),
    haze(14, 214, 182, 124),
    caption('性别:', 224),
    clip('imgGrend', 'common/clip_sex.png', { x: 80, y: 219 }),
    caption('产卵:', 261),
    egg(0),
    egg(1),
    egg(2),
    egg(3),
    egg(4),
    caption('特征:', 298),
    {
      type: 'List',
      var: 'listFeature',
      props: { x: 78, y: 290, width: FEATURES.width, height: FEATURES.icon, repeatY: 1 },
      child: [
        {
          type: 'Box',
          renderType: 'render',
          props: { width: FEATURES.icon, height: FEATURES.icon },
          child: [image('img_Icon', { width: FEATURES.icon, height: FEATURES.icon })],
        },
      ],
    },
    clip('clip_LockHero', 'hero/clip_lock.png', { x: 26, y: 350, mouseEnabled: true }),
    roundButton('btnOpenFree', 'hero/btn_free.png', 110, 348),

    haze(566, 130, 172, 172),
    ...slot('equip_Head', 0),
    ...slot('equip_Back', 1),
    ...slot('equip_Leg', 2),
    ...slot('equip_Tail', 3),
    roundButton('btn_QuickUpEquip', 'hero/btn_dress.png', 562, 314),
    roundButton('btnLineup', 'hero/btn_lineup.png', 664, 314),

    plaque(214, 454, 322, 76),
    label('lblName', { x: 224, y: 460, width: 302, align: 'center', font: 'title', fontSize: 30 }),
    picture('common/bar.png', { x: 258, y: 494, width: 262, height: 26, sizeGrid: '12,15,12,15' }),
    image('progressExp', { x: 263, y: 498, height: 17, skin: 'common/bar_gold.png', sizeGrid: '8,10,8,10' }),
    label('lab_Exp', { x: 274, y: 495, width: 240, align: 'center', ...digits, ...light, fontSize: 18 }),
    picture('common/img_star.png', { x: 222, y: 478, width: 50, height: 52 }),
    label('lblLv', { x: 222, y: 490, width: 50, align: 'center', ...digits, ...light, fontSize: 20 }),
    picture('common/img_zhanli2.png', { x: 26, y: 474 }),
    label('lblForce', { x: 64, y: 478, width: 106, align: 'center', ...digits, fontSize: 25, color: '#ffd860' }),
    roundButton('btnFeed', 'hero/btn_feed.png', 552, 446),
  ],
}) {}
