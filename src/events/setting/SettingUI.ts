import { layout } from '../../engine';
import { framedWindow, heading, image, label, picture, roundButton, slab } from '../../ui/parts';

/** Width of a full volume bar, and of one level. */
const FULL = 209;
export const STEP = FULL / 5;

const WIDTH = 598;
const HEIGHT = 104;

const TICK = { x: 20, y: 19, scaleX: 1.5, scaleY: 1.5 } as const;
const TEXT = { x: 142, fontSize: 27 } as const;
/** Size of the tick box's touch area, which includes the text, before scaling. */
const touchArea = (text: string) => ({
  width: (TEXT.x + text.length * TEXT.fontSize - TICK.x) / TICK.scaleX,
  height: 48,
});

/** A row with a tick box, an icon and a text; a tap on any of them switches it. */
const line = <const B extends string, const T extends string, const N extends string>(
  [box, tick, name]: readonly [B, T, N],
  skin: string,
  text: string,
) =>
  [
    slab(0, 0, WIDTH, HEIGHT),
    {
      type: 'Button',
      var: box,
      props: { ...TICK, skin: 'common/tick_off.png' },
      child: [image(tick, { skin: 'common/tick_on.png' }), { type: 'Rect', renderType: 'hit', props: touchArea(text) }],
    },
    picture(skin, { x: 92, y: 27, width: 44, height: 44 }),
    label(name, { ...TEXT, y: 35, bold: true, text }),
  ] as const;

/** A volume control with five levels. */
const volume = <const L extends string, const B extends string, const F extends string, const M extends string>(
  less: L,
  bar: B,
  fill: F,
  more: M,
) =>
  [
    roundButton(less, 'common/btn_minus.png', 224, 20, { width: 58, height: 64 }),
    {
      type: 'Image',
      var: bar,
      props: { x: 286, y: 31, width: FULL + 10, height: 40, skin: 'common/bar.png', sizeGrid: '14,15,14,15' },
      child: [
        image(fill, { x: 5, y: 5, height: 30, skin: 'common/bar_jade.png', sizeGrid: '9,10,9,10' }),
        ...[1, 2, 3, 4].map((level) => picture('main/notch.png', { x: 4 + level * STEP, y: 5 })),
      ],
    },
    roundButton(more, 'common/btn_plus.png', 510, 20, { width: 58, height: 64 }),
  ] as const;

const at = (y: number) => ({ x: 76, y, width: WIDTH, height: HEIGHT }) as const;

/** Volumes, and whether to decline duels with strangers. */
export class SettingUI extends layout({
  type: 'View',
  props: { width: 750, height: 1334 },
  child: [
    ...framedWindow('设置', 670, 606),
    heading('音效设置', 454),
    {
      type: 'Box',
      props: at(506),
      child: [
        ...line(['btn_Voice', 'voice_Move', 'Lab_vocie'], 'main/img_sound.png', '音效'),
        ...volume('voice_reduce', 'voice_Bar', 'voice_Progress', 'voice_add'),
      ],
    },
    {
      type: 'Box',
      props: at(622),
      child: [
        ...line(['btn_Music', 'music_Move', 'Lab_music'], 'main/img_music.png', '音乐'),
        ...volume('music_reduce', 'music_Bar', 'music_Progress', 'music_add'),
      ],
    },
    heading('游戏设置', 758),
    {
      type: 'Box',
      props: at(810),
      child: line(['btn_PK', 'PK_Move', 'Lab_NoPK'], 'main/img_pk.png', '自动拒绝陌生人PK'),
    },
  ],
}) {}
