/*
 * Arranges the boss screen on a 750 by 1334 view, from the traits and skills at the upper left
 * down to the remaining time, the health bar, the damage rows and the buttons. It holds only
 * positions, skins and starting texts. Nodes that code has to reach carry a name, while fixed
 * words and decoration have none. The screen shows 00:00:00 as the remaining time until that label
 * is given another text.
 */
import { layout } from '../../engine';
import { button, haze, image, inks, label, picture, roundButton, scenery, titleStyle, words } from '../../ui/parts';

/**
 * Shared text style, spread into captions and values alike. A key written after the spread wins,
 * so the rank and attempt labels end up at size 22 instead of 23.
 */
const light = { color: inks.light, fontSize: 23 } as const;

/**
 * A skill frame with its icon inside: 11 + 62 + 11 fills the width of 84. The icon gets no skin
 * here. The type parameter and the cast keep both names literal, so that a misspelt one fails to
 * compile. The frames are 86 high and start 94 apart, which leaves gaps of 8.
 */
const skill = <const V extends string>(name: V, face: `${V}_Face`, y: number) =>
  ({
    type: 'Image',
    var: name,
    props: { x: 34, y, width: 84, height: 86, skin: 'boss/skill.png', mouseEnabled: true },
    child: [image(face as `${V}_Face`, { x: 11, y: 10, width: 62, height: 62 })],
  }) as const;

/** The boss screen. */
export class BossInfoUI extends layout({
  type: 'View',
  props: { width: 750, height: 1334 },
  child: [
    scenery('unpack/boss/lair.jpg'),
    { type: 'Box', var: 'boxRoleUI', props: { x: 430, y: 716, scaleX: 1.75, scaleY: 1.75 } },
    picture('boss/name.png', { x: 14, y: 88 }),
    label('lab_BossName', { x: 54, y: 136, width: 372, align: 'center', ...titleStyle(36, '#fff3c4') }),
    roundButton('btn_Exit', 'comp/btn_back.png', 668, 108),

    haze(14, 212, 172, 150),
    words('本源：', { x: 30, y: 226, ...light }),
    {
      type: 'Clip',
      var: 'clipOrigin',
      props: { x: 128, y: 220, width: 40, height: 40, skin: 'common/clip_shuxing.png', clipX: 6 },
    },
    label('lab_BossType', { x: 30, y: 272, ...light }),
    words('特征 ：', { x: 30, y: 318, ...light }),
    image('imgFeature', { x: 126, y: 312, width: 42, height: 42, skin: 'common/img_special.png', mouseEnabled: true }),
    words(' 技能：', { x: 26, y: 380, ...light, bold: true, stroke: 3, strokeColor: '#2b1420' }),
    skill('icon_Skill1', 'icon_Skill1_Face', 412),
    skill('icon_Skill2', 'icon_Skill2_Face', 506),
    skill('icon_Skill3', 'icon_Skill3_Face', 600),

    haze(214, 812, 342, 44),
    words(' 挑战剩余时间：', { x: 226, y: 822, ...light }),
    label('lab_ChallengeTime', {
      ...{ x: 402, y: 817, width: 140, align: 'center', text: '00:00:00' },
      ...{ font: 'digits', bold: true, fontSize: 29, color: '#ffe27a' },
    }),
    picture('boss/img_bosblood1.png', { x: 44, y: 862 }),
    image('progress_BossBlood', {
      ...{ x: 118, y: 885, width: 568, height: 30 },
      ...{ skin: 'boss/img_bosblood2.png', sizeGrid: '10,15,10,15' },
    }),

    picture('boss/row_damage.png', { x: 46, y: 950 }),
    picture('boss/row_rank.png', { x: 46, y: 1000, width: 332, sizeGrid: '10,20,10,62' }),
    picture('boss/row_left.png', { x: 384, y: 1000, width: 322, sizeGrid: '10,20,10,62' }),
    label('lab_AllPlayerDamage', { x: 108, y: 962, width: 580, ...light, bold: true }),
    label('lab_MyRank', { x: 106, y: 1012, width: 262, ...light, fontSize: 22, bold: true }),
    label('lab_LeaveAttackCount', { x: 444, y: 1012, width: 250, ...light, fontSize: 22, bold: true }),
    button('btn_RankShow', '排行榜', 'teal', { x: 40, y: 1086, width: 190, height: 80 }),
    button('btn_Challeng', '挑战', 'gold', { x: 246, y: 1066, width: 258, height: 108 }),
    button('btn_AwardShow', '奖励', 'teal', { x: 520, y: 1086, width: 190, height: 80 }),
  ],
}) {}
