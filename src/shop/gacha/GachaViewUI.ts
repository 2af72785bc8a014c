/*
 * Describes the draw screen as nested data from which layout makes the base class. The var names
 * become the fields that GachaMediator fills, moves and listens to, so renaming one here means
 * changing it there too. Children are drawn in the order of the list: the backgrounds lie at the
 * back, the counter covers their lower part, and tabs, panel, guarantee and buttons follow. The
 * backgrounds start side by side at 0 and 750, with the elite hunt in view, which matches the
 * mediator's initial hunt and the initial index of the tabs.
 */
import { layout } from '../../engine';
import { image, inks, label, picture, roundButton, STAGE, sheet, titleStyle, well, words } from '../../ui/parts';
import { figures, offer } from '../parts';

/** A background with its dragon; both slide together. */
const scene = <const I extends string, const S extends string>(
  name: I,
  dragon: S,
  place: string,
  x: number,
  size: number,
) =>
  ({
    type: 'Image',
    var: name,
    props: { x, skin: `unpack/gacha/${place}.jpg`, mouseEnabled: true },
    child: [
      picture(`unpack/gacha/shell_${place}_0.png`, { x: 215, y: 352 }),
      { type: 'Sprite', var: dragon, props: { x: 375, y: 464, scaleX: size, scaleY: size } },
      picture(`unpack/gacha/shell_${place}_1.png`, { x: 215, y: 352 }),
    ],
  }) as const;

/**
 * The clip is anchored at its centre, so when SwitchScend lets it grow from scale 0 to 1, it
 * spreads from the point 88, 202 to all sides and not from a corner. The sprite around it has no
 * position of its own, so its children use the view's coordinates, and changing its alpha fades
 * the picture and the clip together.
 */
const rarity = {
  type: 'Sprite',
  var: 'spr_rarity',
  child: [
    picture('gacha/img_xyd.png', { x: 22, y: 118 }),
    {
      type: 'Clip',
      var: 'clip_Rarity',
      props: { x: 88, y: 202, anchorX: 0.5, anchorY: 0.5, skin: 'gacha/clip_Rarity.png' },
    },
  ],
} as const;

/** The panel about the dragon on display. */
const info = {
  type: 'Sprite',
  var: 'spr_dragonInfo',
  props: { x: 4, y: 600 },
  child: [
    sheet(8, 0, 362, 286),
    image('img_type', { x: 34, y: 26, width: 66, height: 70 }),
    label('heroName', { x: 114, y: 22, width: 230, font: 'title', fontSize: 36, color: inks.head }),
    { type: 'Clip', var: 'clip_type', props: { x: 110, y: 64, skin: 'gacha/clip_type.png' } },
    well(28, 110, 322, 150),
    image('img_skillIcon', { x: 42, y: 128, width: 68, height: 68 }),
    label('lab_skillName', { x: 122, y: 122, width: 218, fontSize: 23, bold: true, color: inks.value }),
    label('lab_skillDesc', { x: 122, y: 153, width: 218, height: 98, fontSize: 20, wordWrap: true, leading: 5 }),
  ],
} as const;

/** The guarantee: draws left until a dragon of the shown quality is certain. */
const promise = [
  sheet(378, 600, 360, 286),
  image('img_promise', { x: 395, y: 617 }),
  {
    type: 'FontClip',
    var: 'clipNum',
    props: { x: 406, y: 636, skin: 'gacha/clip_num.png', sheet: '0123456789', spaceX: -8 },
  },
  label('lblTimesDesc', { y: 670, ...titleStyle(28) }),
  {
    type: 'FontClip',
    var: 'fontQuality',
    props: { x: 402, y: 752, skin: 'gacha/clip_quality.png', sheet: 'DCBASEX' },
  },
  words('品质宠物', { x: 466, y: 788, ...titleStyle(28) }),
] as const;

/** The draw screen. */
export class GachaViewUI extends layout({
  type: 'View',
  props: STAGE,
  child: [
    scene('img_bg1', 'spr_DragonElites', 'elite', 0, 0.73),
    scene('img_bg2', 'spr_DragonNormal', 'normal', 750, 0.66),
    picture('unpack/gacha/counter.jpg', { y: 546, mouseEnabled: true }),
    { type: 'Clip', var: 'btnElites', props: { x: 152, y: 476, skin: 'gacha/clip_jysl.png' } },
    { type: 'Clip', var: 'btnComom', props: { x: 375, y: 476, skin: 'gacha/clip_ptsl.png', index: 1 } },
    { type: 'Sprite', var: 'spr_lineAni', props: { x: 262, y: 550 } },
    rarity,
    info,
    ...promise,
    label('lblFreeTime', {
      ...{ x: 46, y: 908, width: 320, align: 'center' },
      ...{ ...figures, font: 'text', fontSize: 25, color: '#b4f0c4' },
    }),
    offer({ button: 'btnBuyOne', coin: 'imgOneProp', amount: 'lblOneCost' }, '狩猎一次', 'jade', { x: 46, y: 950 }),
    offer({ button: 'btnBuyTen', coin: 'imgTenProp', amount: 'lblTenCost' }, '狩猎十次', 'gold', { x: 384, y: 950 }),
    roundButton('btnClose', 'common/btn_close.png', 668, 112),
  ],
}) {}
