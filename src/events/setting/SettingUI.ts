import { layout } from '../../engine';
import { card, framedWindow, heading, image, label, roundButton } from '../../ui/parts';

/** The length of a full volume bar. */
export const FULL = 209;

const groove = { width: FULL + 16, height: 34, sizeGrid: '14,15,14,15' } as const;

const volume = <const B extends string, const F extends string, const L extends string, const M extends string>(
  names: { bar: B; fill: F; less: L; more: M },
  y: number,
) =>
  [
    roundButton(names.less, 'common/btn_minus.png', 320, y + 6),
    {
      type: 'Image',
      var: names.bar,
      props: { x: 374, y: y + 12, skin: 'common/bar.png', ...groove },
      child: [
        {
          type: 'Image',
          var: names.fill,
          props: { x: 8, y: 7, height: 20, skin: 'common/bar_jade.png', sizeGrid: '8,9,8,9' },
        },
      ],
    },
    roundButton(names.more, 'common/btn_plus.png', 608, y + 6),
  ] as const;

const tickBox = <const B extends string, const T extends string>(box: B, tick: T, y: number) =>
  ({
    type: 'Button',
    var: box,
    props: { x: 122, y, skin: 'common/tick_off.png', scaleX: 1.4, scaleY: 1.4 },
    child: [image(tick, { skin: 'common/tick_on.png' })],
  }) as const;

/** Volumes, and who may challenge the player. */
export class SettingUI extends layout({
  type: 'View',
  props: { width: 750, height: 1334 },
  child: [
    ...framedWindow('设置', 620, 520),
    card(94, 462, 562, 420),
    heading('音效设置', 482),
    tickBox('btn_Voice', 'voice_Move', 534),
    label('Lab_vocie', { x: 196, y: 547, text: '音效', fontSize: 26, bold: true }),
    ...volume({ bar: 'voice_Bar', fill: 'voice_Progress', less: 'voice_reduce', more: 'voice_add' }, 534),
    tickBox('btn_Music', 'music_Move', 616),
    label('Lab_music', { x: 196, y: 629, text: '音乐', fontSize: 26, bold: true }),
    ...volume({ bar: 'music_Bar', fill: 'music_Progress', less: 'music_reduce', more: 'music_add' }, 616),
    heading('游戏设置', 712),
    tickBox('btn_PK', 'PK_Move', 764),
    label('Lab_NoPK', { x: 196, y: 777, text: '自动拒绝陌生人PK', fontSize: 26, bold: true }),
  ],
}) {}
