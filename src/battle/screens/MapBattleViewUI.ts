/*
 * Lays out the battle tab: a shade at the top, the HP panel, a box with the scene, its income and
 * the boss button, and empty sprites for content that is added at run time. The root and the two
 * large sprites let the mouse through, because they cover areas where something below must stay
 * clickable.
 */
import { layout } from '../../engine';
import { image, inks, label, picture, titleStyle, words } from '../../ui/parts';
import { BattleBloodView } from './BattleBloodView';

/**
 * Returns a caption and its value as a pair, which is spread into the children of the info box.
 * `y` therefore counts from the box: 39 lies at 101 + 39 = 140 on the screen.
 */
const income = <const V extends string>(name: V, title: string, y: number) =>
  [
    words(title, { x: 20, y, fontSize: 22, bold: true, color: inks.light }),
    label(name, { x: 84, y, fontSize: 22, bold: true, color: '#ffdf7a' }),
  ] as const;

export class MapBattleViewUI extends layout({
  type: 'View',
  props: { width: 750, height: 1334, mouseThrough: true },
  child: [
    image('img_fenwei', { skin: 'unpack/main/img_fenwei.png' }),
    picture('common/img_bg6deep.png', { x: -14, y: 826, width: 778, height: 540, sizeGrid: '26,26,26,26' }),
    { type: 'View', var: 'bloodView', runtime: BattleBloodView },
    {
      type: 'Image',
      var: 'imgLoopInfo',
      props: { x: 0, y: 101, skin: 'battle/img_bg_zdxx.png' },
      child: [
        label('lblSceneName', { x: 20, y: 7, width: 261, height: 30, ...titleStyle(24) }),
        ...income('lblGold', '金贝：', 39),
        ...income('lblGems', '经验：', 67),
        { type: 'Button', var: 'btnChallengeBoss', props: { x: 315, y: 32, skin: 'battle/img_tzsl.png' } },
      ],
    },
    { type: 'Sprite', var: 'chatSpr', props: { y: 774, width: 750, height: 400, mouseThrough: true } },
    { type: 'Sprite', var: 'noticeSpr', props: { width: 750, height: 1334, mouseThrough: true } },
  ],
}) {}
