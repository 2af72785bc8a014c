import { layout } from '../../engine';
import { framedWindow, heading, image, label, picture, roundButton, slab } from '../../ui/parts';

/** The length of a full volume bar, and of each of its steps. */
export const FULL = 209;
export const STEP = FULL / 5;

const ROW = { x: 76, width: 598, height: 104 } as const;

const tickBox = <const B extends string, const T extends string>(box: B, tick: T) =>
  ({
    type: 'Button',
    var: box,
    props: { x: 20, y: 19, skin: 'common/tick_off.png', scaleX: 1.5, scaleY: 1.5 },
    child: [image(tick, { skin: 'common/tick_on.png' })],
  }) as const;

const sign = (skin: string) => picture(skin, { x: 92, y: 27, width: 44, height: 44 });
const name = { x: 142, y: 35, fontSize: 27, bold: true } as const;

/** A volume in five steps; switched off it is grey, but keeps its level. */
const volume = <const B extends string, const F extends string, const L extends string, const M extends string>(names: {
  bar: B;
  fill: F;
  less: L;
  more: M;
}) =>
  [
    roundButton(names.less, 'common/btn_minus.png', 224, 20, { width: 58, height: 64 }),
    {
      type: 'Image',
      var: names.bar,
      props: { x: 286, y: 31, width: FULL + 10, height: 40, skin: 'common/bar.png', sizeGrid: '14,15,14,15' },
      child: [
        image(names.fill, { x: 5, y: 5, height: 30, skin: 'common/bar_jade.png', sizeGrid: '9,10,9,10' }),
        ...[1, 2, 3, 4].map((level) => picture('main/notch.png', { x: 4 + level * STEP, y: 5 })),
      ],
    },
    roundButton(names.more, 'common/btn_plus.png', 510, 20, { width: 58, height: 64 }),
  ] as const;

/** Volumes, and who may challenge the player. */
export class SettingUI extends layout({
  type: 'View',
  props: { width: 750, height: 1334 },
  child: [
    ...framedWindow('设置', 670, 606),
    heading('音效设置', 454),
    {
      type: 'Box',
      props: { ...ROW, y: 506 },
      child: [
        slab(0, 0, ROW.width, ROW.height),
        tickBox('btn_Voice', 'voice_Move'),
        sign('main/img_sound.png'),
        label('Lab_vocie', { ...name, text: '音效' }),
        ...volume({ bar: 'voice_Bar', fill: 'voice_Progress', less: 'voice_reduce', more: 'voice_add' }),
      ],
    },
    {
      type: 'Box',
      props: { ...ROW, y: 622 },
      child: [
        slab(0, 0, ROW.width, ROW.height),
        tickBox('btn_Music', 'music_Move'),
        sign('main/img_music.png'),
        label('Lab_music', { ...name, text: '音乐' }),
        ...volume({ bar: 'music_Bar', fill: 'music_Progress', less: 'music_reduce', more: 'music_add' }),
      ],
    },
    heading('游戏设置', 758),
    {
      type: 'Box',
      props: { ...ROW, y: 810 },
      child: [
        slab(0, 0, ROW.width, ROW.height),
        tickBox('btn_PK', 'PK_Move'),
        sign('main/img_pk.png'),
        label('Lab_NoPK', { ...name, text: '自动拒绝陌生人PK' }),
      ],
    },
  ],
}) {}
