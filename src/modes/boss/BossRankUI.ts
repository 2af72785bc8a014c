/*
 * Arranges the damage ranking: column heads, a scrolling list, a message for an empty ranking and
 * the player's own row at the foot. The own row repeats the columns of a list row, so a column has
 * to be moved in the heads, the list row and the own row together.
 */
import { layout } from '../../engine';
import { board, cover, image, inks, label, page, picture, roundButton } from '../../ui/parts';

/**
 * Holds neither size nor colour; each label sets these itself.
 */
const digits = { font: 'digits', bold: true, align: 'center' } as const;
/**
 * x is the middle of the picture and has to match the middle of its column. For the power column
 * that is 47 for the list, 325 for the label and 70 for half its width, 442 in all.
 */
const head = (name: string, x: number) => picture(`boss/rank/${name}.png`, { x, y: 364, anchorX: 0.5 });

/**
 * The template for the list's cells; its names are the ones the code that fills a row writes to.
 * With 85 for a row and 4 between rows, seven take 619 of the list's 622.
 */
const ROW = {
  type: 'Box',
  renderType: 'render',
  props: { width: 656, height: 85 },
  child: [
    picture('arena/img_bg_jjcjl1.png', { x: 8 }),
    image('img_RankCount', { x: 26, y: 8, skin: 'boss/img_bospm.png' }),
    label('lab_RankCount', { x: 26, y: 20, width: 60, fontSize: 26, color: inks.light, ...digits }),
    label('lab_PlayerName', { x: 100, y: 25, width: 226, align: 'center', fontSize: 25, bold: true }),
    label('lab_PlayerFight', { x: 325, y: 22, width: 140, fontSize: 26, color: inks.head, ...digits }),
    label('lab_PlayerDamage', { x: 480, y: 21, width: 154, fontSize: 28, color: inks.value, ...digits }),
  ],
} as const;

/** The damage ranking of a boss. */
export class BossRankUI extends layout({
  type: 'View',
  props: { width: 750, height: 1334 },
  child: [
    cover('img_dark'),
    page(14, 146, 722, 1046),
    picture('unpack/boss/rank.png', { x: 48, y: 182, width: 654, height: 170 }),
    picture('common/btn_bg_tcbt.png', { x: 22, y: 112 }),
    picture('boss/rank/title.png', { x: 232, y: 122, anchorX: 0.5 }),
    roundButton('btn_Exit', 'common/btn_close.png', 668, 128),
    board(48, 356, 654, 52),
    head('img_pm', 104),
    head('img_wj', 262),
    head('img_zl', 442),
    head('img_sh', 604),
    {
      type: 'List',
      var: 'list_Rank',
      props: { x: 47, y: 416, width: 656, height: 622, spaceY: 4, vScrollBarSkin: '' },
      child: [ROW],
    },
    {
      type: 'Label',
      var: 'lab_Msg',
      props: {
        ...{ x: 75, y: 800, width: 600, align: 'center', fontSize: 28, color: inks.head, visible: false },
        text: '还没人攻击Boss！赶紧战斗上榜吧！',
      },
      child: [picture('boss/rank/empty.png', { x: 100, y: -270 })],
    },
    {
      type: 'Panel',
      var: 'box_MyRank',
      props: { x: 47, y: 1058, width: 656, height: 96 },
      child: [
        picture('boss/rank/own.png', {}),
        picture('boss/img_bospm.png', { x: 26, y: 10 }),
        label('lab_MyRankCount', { x: 26, y: 22, width: 60, fontSize: 26, color: inks.light, ...digits }),
        label('lab_MyName', { x: 100, y: 27, width: 226, align: 'center', fontSize: 25, bold: true }),
        label('lab_MyFight', { x: 325, y: 24, width: 140, fontSize: 26, color: inks.head, ...digits }),
        label('lab_MyDamage', { x: 480, y: 23, width: 154, fontSize: 28, color: inks.value, ...digits }),
      ],
    },
  ],
}) {}
