/*
 * Declares the static picture that GetHeroView animates; there is no behaviour here. Children are
 * listed from back to front: the cave covers the whole stage, then come the light, the effects,
 * the dragon and the title, with the panel and the button last. Positions within the
 * `spr_dragonInfo` box are relative to it, so moving its x slides the plaque, grades and features
 * in together. The `var` names become the members that GetHeroView reads, so renaming one means
 * changing both.
 */
import { layout } from '../../engine';
import { button, cover, heading, image, inks, page, picture, plaque, titleStyle, well, words } from '../parts';

/**
 * Makes x and y name the centre of a picture, which is also the point it scales and turns about.
 * The light, 760 wide at x 375, reaches from -5 to 755 and so just past both stage edges.
 */
const middle = { anchorX: 0.5, anchorY: 0.5 } as const;

/** Letters of the grades, lowest first. */
const sheet = 'dcbaszxe';

/**
 * One cell with icon, title and grade letter, placed relative to its own corner. The const type
 * parameter keeps the literal name, which the layout needs to type the member. Cells are 176 by
 * 54: columns at 302 and 494 leave a gap of 16, rows at 94 and 156 one of 8.
 */
const grade = <const V extends string>(name: V, icon: string, title: string, x: number, y: number) =>
  ({
    type: 'Box',
    props: { x, y, width: 176, height: 54 },
    child: [
      well(0, 0, 176, 54),
      picture(`common/att_${icon}.png`, { x: 2 }),
      words(title, { x: 60, y: 14 }),
      { type: 'FontClip', var: name, props: { x: 122, y: 9, skin: 'common/clip_sxdj.png', sheet } },
    ],
  }) as const;

/** Layout of a bright cave with the dragon on a disc and its attributes below. */
export class GetHeroViewUI extends layout({
  type: 'View',
  props: { width: 750, height: 1334 },
  child: [
    cover('img_cover', 1),
    picture('unpack/gacha/bg_new.jpg', { width: 750, height: 1334 }),
    image('img_light', { x: 375, y: 480, width: 760, height: 760, ...middle, skin: 'unpack/mating/img_guangxiao.png' }),
    picture('unpack/gacha/confetti.png', { x: 375, y: 420, ...middle }),
    { type: 'Sprite', var: 'spr_ani', props: { x: 375, y: 500 } },
    { type: 'Sprite', var: 'sprDragon', props: { x: 375, y: 738 } },
    image('img_Title', { x: 375, y: 164, ...middle, skin: 'gacha/img_txt_gxhd.png' }),
    {
      type: 'Box',
      var: 'spr_dragonInfo',
      props: { y: 800, width: 750, height: 354 },
      child: [
        page(40, 46, 670, 308),
        plaque(268, 12, 400, 66),
        {
          type: 'Clip',
          var: 'clip_source',
          props: { x: 282, y: 24, skin: 'common/clip_shuxing.png', scaleX: 1.2, scaleY: 1.2 },
        },
        {
          type: 'Label',
          var: 'lblName',
          props: { x: 328, y: 24, width: 284, align: 'center', overflow: 'fit', ...titleStyle(36) },
        },
        { type: 'Clip', var: 'clip_gender', props: { x: 618, y: 29, skin: 'common/clip_sex.png' } },
        picture('gacha/crest.png', { x: 6, y: 6 }),
        { type: 'FontClip', var: 'clip_DragonQua', props: { x: 86, y: 46, skin: 'gacha/clip_grade.png', sheet } },
        grade('fontHp', 'life', '生命', 302, 94),
        grade('fontAtk', 'attack', '攻击', 494, 94),
        grade('fontDef', 'defence', '防御', 302, 156),
        grade('fontSpd', 'speed', '速度', 494, 156),
        heading('特征', 220),
        {
          type: 'List',
          var: 'listFeature',
          props: { y: 256, height: 60, centerX: 0, spaceX: 12 },
          child: [
            {
              type: 'Box',
              renderType: 'render',
              props: { width: 60, height: 60 },
              child: [{ type: 'Image', var: 'img_feature', props: { name: 'img_feature', width: 60, height: 60 } }],
            },
          ],
        },
        {
          type: 'Label',
          var: 'lab_NoFeature',
          props: { y: 270, centerX: 0, fontSize: 24, color: inks.quiet, text: '暂无特征' },
        },
      ],
    },
    button('btnGetSure', '确定', 'gold', { x: 235, y: 1178, width: 280, height: 100 }),
  ],
}) {}
