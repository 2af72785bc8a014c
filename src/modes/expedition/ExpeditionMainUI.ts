import { layout } from '../../engine';
import { guideMarker, picture, roundButton, STAGE } from '../../ui/parts';
import { ExpeditionPlayerItem } from './ExpeditionPlayerItem';

/** The map is three pictures high, with stage 1 at the bottom. */
const LENGTH = 4006;
const FIRST = 3830;
/** Stages are a sixth of a picture apart and alternate sides; each chest is on the opposite side. */
const STEP = STAGE.height / 6;

const stop = <const I extends number>(i: I) => {
  const y = FIRST - i * STEP;
  const [campX, chestX] = i % 2 ? [525, 196] : [225, 554];
  return [
    {
      type: 'Image',
      var: `img_${i}`,
      props: {
        ...{ x: chestX - 57, y: y - 104, scaleX: 0.3, scaleY: 0.3 },
        ...{ skin: 'mating/img_guangxiao_2.png', mouseEnabled: true },
      },
      child: [picture('unpack/mating/img_dianguang.png', { x: 290, y: -60 })],
    },
    {
      type: 'Clip',
      var: `clip_${i}`,
      props: { x: chestX - 90, y: y - 137, skin: 'expedition/clip_yzbx.png', clipY: 2, index: 1 },
    },
    { type: 'View', var: `view_${i}`, runtime: ExpeditionPlayerItem, props: { x: campX - 130, y: y - 286 } },
  ] as const;
};

const STOPS = [0, 1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12, 13, 14] as const;

/** The map of the expedition. */
export class ExpeditionMainUI extends layout({
  type: 'View',
  props: STAGE,
  child: [
    {
      type: 'Panel',
      var: 'pan_map',
      props: { ...STAGE, vScrollBarSkin: '', mouseEnabled: true },
      child: [
        picture('unpack/expedition/img_bg_hm.png', {}),
        picture('unpack/expedition/img_bg_hm.png', { y: STAGE.height }),
        picture('unpack/expedition/img_bg_hm.png', { y: 2 * STAGE.height, height: LENGTH - 2 * STAGE.height }),
        picture('unpack/expedition/goal.png', {}),
        {
          type: 'Sprite',
          var: 'spr_content',
          props: { width: STAGE.width, height: LENGTH },
          // a card covers the chest behind it
          child: [
            ...stop(14),
            ...stop(13),
            ...stop(12),
            ...stop(11),
            ...stop(10),
            ...stop(9),
            ...stop(8),
            ...stop(7),
            ...stop(6),
            ...stop(5),
            ...stop(4),
            ...stop(3),
            ...stop(2),
            ...stop(1),
            ...stop(0),
          ],
        },
      ],
    },
    roundButton('btn_Rule', 'common/btn_help.png', 18, 108),
    roundButton('btn_Back', 'common/btn_back.png', 664, 108),
    roundButton('btn_Shop', 'expedition/btn_shop.png', 620, 200, { scaleX: 1.1, scaleY: 1.1 }),
    guideMarker('btnExpeditionCard', 148, 960, 154, 221),
  ],
}) {
  /** Stages with their chests, from stage 1. The glow of a chest takes its taps. */
  readonly stops = STOPS.map((i) => ({
    camp: this[`view_${i}` as const],
    glow: this[`img_${i}` as const],
    chest: this[`clip_${i}` as const],
  }));
}
