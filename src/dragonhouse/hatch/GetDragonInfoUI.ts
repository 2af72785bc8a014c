/*
 * Lays out the card of a hatched dragon: the cradle picture and the dragon above, then name,
 * values, features and skills on a sheet below. Later children are drawn over earlier ones, so the
 * base comes before `spr_Dragon` and the shells after it, which puts the dragon between them.
 * `GetDragonInfo` fills fields by the names given as `var`, so a name changed here must change
 * there too.
 */
import { layout } from '../../engine';
import { cover, frame, image, inks, label, picture, plaque, roundButton, sheet, well, words } from '../../ui/parts';
import { featureLine, letters, skillPlaces } from '../card/traits';

/**
 * Each row holds two field names, the caption and the last part of the icon's file name. `as
 * const` keeps the names as literal types rather than plain strings.
 */
const VALUES = [
  ['clip_Hp', 'HpValue', '生命', 'life'],
  ['clip_Atk', 'AtkValue', '攻击', 'attack'],
  ['clip_Def', 'DefValue', '防御', 'defence'],
  ['clip_Speed', 'SpdValue', '速度', 'speed'],
] as const;

/**
 * Places the rows in two columns, 322 apart, and two lines, 78 apart. The speed row has `i` = 3,
 * so it lands at x = 58 + 322 = 380 and y = 716 + 78 = 794.
 */
const values = VALUES.flatMap(([grade, value, title, icon], i) => {
  const [x, y] = [58 + (i % 2) * 322, 716 + Math.floor(i / 2) * 78];
  return [
    well(x, y, 312, 62),
    picture(`common/att_${icon}.png`, { x: x + 2, y: y + 2 }),
    words(title, { x: x + 68, y: y + 18 }),
    { type: 'FontClip', var: grade, props: { x: x + 130, y: y + 12, ...letters, scaleX: 1.15, scaleY: 1.15 } },
    label(value, {
      x: x + 180,
      y: y + 12,
      width: 116,
      align: 'right',
      fontSize: 32,
      font: 'digits',
      bold: true,
      color: inks.value,
    }),
  ] as const;
});

/**
 * Makes x and y the middle of a picture, so x = 375 centres it in the width of 750.
 */
const centred = { anchorX: 0.5, anchorY: 0.5 } as const;

/** The new dragon between its eggshells, and its traits. */
export class GetDragonInfoUI extends layout({
  type: 'View',
  props: { width: 750, height: 1334 },
  child: [
    cover('img_Mask', 0.8),
    sheet(25, 610, 700, 566),
    picture('unpack/mating/cradle.jpg', { x: 45, y: 140 }),
    frame(25, 120, 700, 530),
    picture('common/img_xzgx.png', { x: 375, y: 350, ...centred, scaleX: 2.6, scaleY: 2.6, alpha: 0.55 }),
    { type: 'Sprite', var: 'spr_ani', props: { x: 375, y: 360 } },
    picture('mating/img_dizuo_2.png', { x: 375, y: 536, ...centred, scaleX: 1.3, scaleY: 1.3 }),
    { type: 'Sprite', var: 'spr_Dragon', props: { x: 375, y: 540 } },
    picture('mating/shells.png', { x: 375, y: 506, anchorX: 0.5, scaleX: 1.1, scaleY: 1.1 }),
    {
      type: 'Clip',
      var: 'HeroQua',
      props: { x: 48, y: 128, scaleX: 1.15, scaleY: 1.15, skin: 'unpack/comp/clip_petQua.png' },
    },
    plaque(205, 612, 340, 76),
    {
      type: 'Clip',
      var: 'clip_Origin',
      props: { x: 224, y: 627, width: 44, height: 44, skin: 'common/clip_shuxing.png' },
    },
    label('lab_Name', { x: 272, y: 626, width: 206, align: 'center', font: 'title', fontSize: 38, color: '#ffd860' }),
    image('img_sex', { x: 484, y: 627, width: 44, height: 44 }),
    ...values,
    words('特征:', { x: 66, y: 898, fontSize: 26, bold: true, color: inks.head }),
    ...featureLine(146, 887, 52, 60),
    well(52, 966, 646, 134),
    {
      type: 'Sprite',
      props: { x: 66, y: 986, scaleX: 1.5, scaleY: 1.5 },
      child: [...skillPlaces(0, 0, 6, 70)],
    },
    roundButton('btn_Close', 'common/btn_close.png', 676, 126, { name: 'btnClose' }),
  ],
}) {}
