/*
 * Lays out the dragon card, whose named controls HeroCard fills. Later children are drawn over
 * earlier ones, so the frame covers the edges of the panel with the background, and the figure's
 * box comes after both. The lists are exactly as wide as their cells: four features take 4 * 40 +
 * 3 * 10 = 190, and six skills take 6 * 72 + 5 * 11 = 487.
 */
import { layout } from '../../engine';
import { frame, image, inks, label, picture, plaque, sheet, well, words } from '../../ui/parts';

/**
 * Spread last in the labels that show numbers, so it would win over a font given before it.
 */
const digits = { font: 'digits', bold: true } as const;

/**
 * Builds one value row from offsets to x and y. For life at x 26 the icon starts at 26, the title
 * at 84, the grade at 128 and the number at 170; the number's right edge is 264, ten short of the
 * end of the well. The literal types of both names let the card use them as typed fields.
 */
const value = <const V extends string, const G extends string>(
  name: V,
  grade: G,
  icon: string,
  title: string,
  x: number,
  y: number,
) =>
  [
    well(x, y, 248, 54),
    picture(`common/att_${icon}.png`, { x, y, width: 52, height: 54 }),
    words(title, { x: x + 58, y: y + 15, fontSize: 21 }),
    { type: 'Clip', var: grade, props: { x: x + 102, y: y + 8, skin: 'common/clip_sxdj.png' } },
    label(name, { x: x + 144, y: y + 10, width: 94, align: 'right', fontSize: 28, color: inks.value, ...digits }),
  ] as const;

/** A dragon on the background of its element, above its values, features and skills. */
export class HeroCardUI extends layout({
  type: 'View',
  props: { width: 559, height: 751, mouseEnabled: true },
  child: [
    sheet(0, 330, 559, 421),
    {
      type: 'Panel',
      props: { x: 12, y: 12, width: 535, height: 348 },
      child: [image('img_Ground', { x: -110, y: -104 })],
    },
    frame(0, 0, 559, 372),
    { type: 'Box', var: 'boxRoleUI', props: { x: 280, y: 312 } },
    { type: 'Clip', var: 'clip_heroQua', props: { x: 20, y: 6, skin: 'unpack/comp/clip_petQua.png' } },
    plaque(120, 334, 320, 72),
    {
      type: 'Clip',
      var: 'clipOrigin',
      props: { x: 136, y: 348, width: 42, height: 42, skin: 'common/clip_shuxing.png' },
    },
    label('lblName', { x: 182, y: 347, width: 200, align: 'center', font: 'title', fontSize: 36 }),
    { type: 'Clip', var: 'clipGrender', props: { x: 386, y: 352, skin: 'common/img_wnm.png' } },
    ...value('fontHp', 'clipHpQuality', 'life', '生命', 26, 424),
    ...value('fontAtk', 'clipAtkQuality', 'attack', '攻击', 282, 424),
    ...value('fontDef', 'clipDefQuality', 'defence', '防御', 26, 488),
    ...value('fontSpeed', 'clipSpeedQuality', 'speed', '速度', 282, 488),
    words('特征:', { x: 30, y: 566, fontSize: 24, bold: true, color: inks.head }),
    {
      type: 'List',
      var: 'listFeature',
      props: { x: 100, y: 560, width: 190, height: 40, repeatX: 4, spaceX: 10 },
      child: [
        {
          type: 'Box',
          renderType: 'render',
          props: { width: 40, height: 40 },
          child: [image('imgFeature', { width: 40, height: 40 })],
        },
      ],
    },
    picture('common/img_zhanli2.png', { x: 366, y: 560 }),
    label('lblPower', { x: 402, y: 564, width: 104, align: 'center', fontSize: 25, color: '#ffd860', ...digits }),
    {
      type: 'List',
      var: 'listSkill',
      props: { x: 36, y: 644, width: 487, height: 72, repeatX: 6, spaceX: 11 },
      child: [
        {
          type: 'Box',
          renderType: 'render',
          props: { width: 72, height: 72 },
          child: [image('imgSkill', { width: 72, height: 72 })],
        },
      ],
    },
  ],
}) {}
