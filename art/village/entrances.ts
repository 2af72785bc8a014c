// The village's buildings: positions of their figures in the game, and of their pictures.
import type { Layers } from '../figures/moving.ts';
import { kitchen, mailbox, merchant } from './buildings/front.ts';
import { huntingNest, skyShip, trainingRing } from './buildings/uplands.ts';
import {
  blackMarket,
  livingArena,
  livingCamp,
  livingHouse,
  livingSmithy,
  livingTree,
  noticeBoard,
  wishStone,
} from './buildings/valley.ts';

type Place = readonly [x: number, y: number];

export interface Entrance {
  /** Name of its figure's file. */
  model: string;
  draw: () => Layers;
  /** Top left corner of the control in its layer. */
  corner: Place;
  /** Origin of the figure in the control, and its scale. */
  origin: Place;
  scale?: number;
  /** The game mirrors this figure. */
  isTurned?: boolean;
  /** Base point of the building in the control, and its size. */
  foot: Place;
  size: number;
  /** Text of the sign, and its position in the control. */
  sign?: readonly [words: string, x: number, y: number];
}

/** On the middle layer. */
export const INLAND: readonly Entrance[] = [
  {
    model: 'shoulie',
    draw: huntingNest,
    corner: [690, 234],
    origin: [85, 112],
    foot: [88, 106],
    size: 0.66,
    sign: ['狩猎', 63, -33],
  },
  {
    model: 'yuanzheng',
    draw: skyShip,
    corner: [943, 225],
    origin: [136, 82],
    foot: [112, 92],
    size: 0.7,
    sign: ['远征', 79, -27],
  },
  {
    model: 'xunlongchang',
    draw: trainingRing,
    corner: [1313, 232],
    origin: [125, 74],
    foot: [116, 96],
    size: 0.76,
    sign: ['驯龙场', 70, -29],
  },
  { model: 'xuyuanshi', draw: wishStone, corner: [486, 332], origin: [82, 120], foot: [92, 126], size: 0.86 },
  {
    model: 'jingjichang',
    draw: livingArena,
    corner: [979, 427],
    origin: [130, 66],
    foot: [132, 84],
    size: 0.84,
    sign: ['竞技场', 88, -37],
  },
  {
    model: 'longshe',
    draw: livingHouse,
    corner: [729, 545],
    origin: [121, 134],
    foot: [126, 116],
    size: 0.78,
    sign: ['龙舍', 95, -38],
  },
  {
    model: 'gushu',
    draw: livingTree,
    corner: [1670, 347],
    origin: [158, 350],
    foot: [160, 306],
    size: 1.16,
    sign: ['古树', 124, 36],
  },
  {
    model: 'taofa',
    draw: noticeBoard,
    corner: [1347, 582],
    origin: [96, 88],
    foot: [102, 158],
    size: 0.78,
    sign: ['讨伐', 62, -15],
  },
  {
    model: 'tiejiangpu',
    draw: livingSmithy,
    corner: [459, 725],
    origin: [94, 90],
    foot: [104, 154],
    size: 0.86,
    sign: ['铁匠铺', 46, -29],
  },
  {
    model: 'buluo',
    draw: livingCamp,
    corner: [1072, 708],
    origin: [130, 116],
    foot: [114, 184],
    size: 0.98,
    sign: ['部落', 66, 2],
  },
  {
    model: 'heishi',
    draw: blackMarket,
    corner: [1465, 945],
    origin: [109, 140],
    foot: [112, 166],
    size: 0.88,
    sign: ['黑市', 76, -16],
  },
];

/** On the near layer. */
export const NEAR: readonly Entrance[] = [
  {
    model: 'shenmishangdian',
    draw: merchant,
    corner: [241, 904],
    origin: [124, 170],
    scale: 0.4,
    isTurned: true,
    foot: [126, 166],
    size: 0.82,
    sign: ['神秘商人', 65, -27],
  },
  { model: 'penren', draw: kitchen, corner: [787, 956], origin: [54, 180], scale: 1, foot: [60, 196], size: 0.9 },
  {
    model: 'xinxiang',
    draw: mailbox,
    corner: [943, 1012],
    origin: [80, 240],
    foot: [78, 196],
    size: 1.04,
    sign: ['邮箱', 39, -17],
  },
];
