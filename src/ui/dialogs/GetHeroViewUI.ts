import { layout } from '../../engine';
import { board, button, cover, heading, image, inks, page, picture, titleStyle, well, words } from '../parts';

const letters = { skin: 'common/clip_sxdj.png', sheet: 'dcbaszxe' } as const;

const grade = <const V extends string>(name: V, icon: string, title: string, x: number, y: number) =>
  ({
    type: 'Box',
    props: { x, y, width: 192, height: 54 },
    child: [
      well(0, 0, 192, 54),
      picture(`common/att_${icon}.png`, { x: 2 }),
      words(title, { x: 64, y: 13 }),
      { type: 'FontClip', var: name, props: { x: 140, y: 9, ...letters } },
    ],
  }) as const;

/** A cave full of light: the dragon on its disc, and what it is like below. */
export class GetHeroViewUI extends layout({
  type: 'View',
  props: { width: 750, height: 1334 },
  child: [
    cover('img_cover', 1),
    picture('unpack/gacha/bg_new.jpg', { width: 750, height: 1334 }),
    image('img_light', {
      ...{ x: 375, y: 470, width: 760, height: 760, anchorX: 0.5, anchorY: 0.5 },
      skin: 'unpack/mating/img_guangxiao.png',
    }),
    { type: 'Sprite', var: 'spr_ani', props: { x: 375, y: 500 } },
    { type: 'Sprite', var: 'sprDragon', props: { x: 375, y: 730 } },
    image('img_Title', { x: 375, y: 130, anchorX: 0.5, anchorY: 0.5, skin: 'gacha/img_txt_gxhd.png' }),
    {
      type: 'Box',
      var: 'spr_dragonInfo',
      props: { y: 800, width: 750, height: 340 },
      child: [
        page(60, 26, 630, 312),
        board(205, 0, 340, 62),
        { type: 'Clip', var: 'clip_source', props: { x: 218, y: 11, skin: 'common/clip_shuxing.png' } },
        { type: 'Label', var: 'lblName', props: { x: 260, y: 9, width: 230, align: 'center', ...titleStyle(34) } },
        { type: 'Clip', var: 'clip_gender', props: { x: 496, y: 15, skin: 'common/clip_sex.png' } },
        well(98, 82, 138, 118),
        { type: 'FontClip', var: 'clip_DragonQua', props: { x: 129, y: 102, scaleX: 2, scaleY: 2, ...letters } },
        grade('fontHp', 'life', '生命', 252, 82),
        grade('fontAtk', 'attack', '攻击', 460, 82),
        grade('fontDef', 'defence', '防御', 252, 146),
        grade('fontSpd', 'speed', '速度', 460, 146),
        heading('特征', 208),
        {
          type: 'List',
          var: 'listFeature',
          props: { y: 246, height: 56, centerX: 0, spaceX: 12 },
          child: [
            {
              type: 'Box',
              renderType: 'render',
              props: { width: 56, height: 56 },
              child: [{ type: 'Image', var: 'img_feature', props: { name: 'img_feature', width: 56, height: 56 } }],
            },
          ],
        },
        {
          type: 'Label',
          var: 'lab_NoFeature',
          props: { y: 258, centerX: 0, fontSize: 24, color: inks.quiet, text: '暂无特征' },
        },
      ],
    },
    button('btnGetSure', '确定', 'gold', { x: 255, y: 1176, width: 240, height: 88 }),
  ],
}) {}
