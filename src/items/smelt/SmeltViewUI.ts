/*
 * Declares the furnace scene and the start positions of the flames. The flames are children of
 * smeltPanel, so PIECES counts from the panel's corner, while the total, the gain and the melting
 * animation use page coordinates. Beware of two names that differ only in case: displylable is the
 * caption, displyLable the number. The gain of 1350 is the difference between the mediator's fixed
 * amounts, 2000 and 3350, and has to change with them.
 */
import { layout } from '../../engine';
import { banner, image, picture, roundButton, scenery, titleStyle } from '../../ui/parts';

/** Start positions of six pieces around the furnace. */
export const PIECES = [
  [160, 336],
  [160, 491],
  [490, 184],
  [490, 339],
  [490, 501],
  [160, 181],
] as const;

/**
 * The literal type of i gives the view typed names such as ani1. Flames play from the start but
 * stay hidden until the mediator places them.
 */
const flame = <const I extends number>(i: I) =>
  ({
    type: 'Animation',
    var: `ani${i}`,
    props: { source: 'res/ani/fuse.ani', autoPlay: true, scaleX: 1.8, scaleY: 1.8, visible: false },
  }) as const;

/**
 * Shared by the total and the gain, so that the gain starts exactly on the total and rises out of
 * it.
 */
const total = { x: 225, width: 300, align: 'center', ...titleStyle(46), font: 'digits', bold: true } as const;

/** The furnace of the smelting preview. */
export class SmeltViewUI extends layout({
  type: 'View',
  props: { width: 750, height: 1334 },
  child: [
    scenery('unpack/smelt/smeltbg.png'),
    ...banner('smeltTitle', '装备熔炼', 110, 'middle'),
    {
      type: 'Box',
      var: 'smeltPanel',
      props: { x: 55, y: 380, width: 640, height: 640 },
      child: [
        picture('unpack/smelt/boximg.png', { y: -142 }),
        {
          type: 'Label',
          var: 'displylable',
          props: { x: 168, y: 500, width: 300, align: 'center', text: '当前熔炼', ...titleStyle(30) },
        },
        flame(1),
        flame(2),
        flame(3),
        flame(4),
        flame(5),
        flame(6),
      ],
    },
    {
      type: 'Animation',
      var: 'ainrong',
      props: { x: 373, y: 692, scaleX: 0.8, scaleY: 0.8, source: 'res/ani/ronglian1.ani', visible: false },
    },
    { type: 'Label', var: 'displyLable', props: { ...total, y: 920, text: '2000' } },
    { type: 'Label', var: 'smeltNum', props: { ...total, y: 920, text: '1350', visible: false } },
    picture('unpack/smelt/slidimg.png', { x: 55, y: 1010 }),
    image('btnSmelt', { x: 275, y: 1080, skin: 'smelt/smeltbth.png' }),
    roundButton('btnClose', 'common/btn_close.png', 664, 126, { name: 'btnClose' }),
  ],
}) {}
