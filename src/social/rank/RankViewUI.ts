import { layout } from '../../engine';
import {
  button,
  card,
  cover,
  image,
  inks,
  label,
  page,
  picture,
  roundButton,
  tabs,
  titleStyle,
  words,
} from '../../ui/parts';

const PANEL = { width: 650, height: 852 } as const;
const ROW = { width: 640, height: 118 } as const;

const value = { color: inks.value, bold: true } as const;

/** The place of a row: a trophy, or a number on its plate. */
const place = [
  card(0, 0, ROW.width, 116),
  {
    type: 'Image',
    var: 'rank_bg',
    props: { x: 16, y: 26, width: 66, height: 66, skin: 'common/board.png', sizeGrid: '16,18,16,18' },
    child: [
      {
        type: 'FontClip',
        var: 'rank_num',
        props: { y: 8, width: 66, align: 'center', skin: 'altar/clip_jtleve.png', sheet: '0123456789' },
      },
    ],
  },
  image('top_img', { x: 8, y: 16, width: 84, height: 84 }),
] as const;

const PLAYER = {
  type: 'Box',
  renderType: 'render',
  props: ROW,
  child: [
    ...place,
    image('head', { x: 100, y: 12, width: 91, height: 95, mouseEnabled: true }),
    {
      type: 'Clip',
      var: 'a_sex',
      props: { x: 206, y: 26, skin: 'common/clip_sex.png', scaleX: 0.7, scaleY: 0.7 },
    },
    label('player_name', { x: 236, y: 20, width: 175, fontSize: 26, bold: true }),
    words('部落：', { x: 206, y: 66, fontSize: 20, color: inks.quiet }),
    label('clans_name', { x: 262, y: 66, width: 175, fontSize: 20, color: inks.quiet }),
    picture('vip/VIP.png', { x: 548, y: 20 }),
    {
      type: 'FontClip',
      var: 'vip',
      props: { x: 591, y: 23, skin: 'vip/clip_vip.png', sheet: '0123456789' },
    },
    label('rank_value', { x: 430, y: 60, width: 190, fontSize: 26, align: 'right', ...value }),
  ],
} as const;

const CLAN = {
  type: 'Box',
  renderType: 'render',
  props: ROW,
  child: [
    ...place,
    label('clans_name', { x: 110, y: 20, width: 340, fontSize: 26, bold: true }),
    words('部落等级:', { x: 110, y: 66, fontSize: 20, color: inks.quiet }),
    label('clans_lv', { x: 200, y: 66, width: 80, fontSize: 20, ...value }),
    words('人数:', { x: 290, y: 66, fontSize: 20, color: inks.quiet }),
    label('people_num', { x: 342, y: 66, width: 120, fontSize: 20, ...value }),
    button('btn_info', '详情', 'teal', { x: 490, y: 24, width: 130, height: 64 }),
  ],
} as const;

const ownRank = [
  words('你的排名:', { x: 4, y: 10, fontSize: 30, bold: true }),
  label('self_rank', { x: 150, y: 8, ...titleStyle(32) }),
] as const;

const ranking = <const R>(row: R) =>
  ({
    type: 'List',
    var: 'list_rank',
    props: { y: 60, width: ROW.width, height: 790, spaceY: 12, vScrollBarSkin: '' },
    child: [row],
  }) as const;

export class PlayerRanks extends layout({ type: 'View', props: PANEL, child: [...ownRank, ranking(PLAYER)] }) {}

class ClanRanks extends layout({
  type: 'View',
  props: PANEL,
  child: [
    ...ownRank,
    words('你的部落：', { x: 330, y: 12, fontSize: 26 }),
    label('clans_name', { x: 460, y: 12, width: 180, fontSize: 26, bold: true }),
    ranking(CLAN),
  ],
}) {}

const panel = <const V extends string, C>(name: V, runtime: new () => C) =>
  ({ type: 'View', runtime, var: name, props: { x: 55, y: 300 } }) as const;

/** Who leads, on four boards. */
export class RankViewUI extends layout({
  type: 'View',
  props: { width: 750, height: 1334 },
  child: [
    cover('img_Mask'),
    page(14, 256, 722, 920),
    tabs('tab_Title', '战力,竞技,部落,关卡', { x: 24, y: 196 }),
    panel('pnl_force', PlayerRanks),
    panel('pnl_pvp', PlayerRanks),
    panel('pnl_clans', ClanRanks),
    panel('pnl_scene', PlayerRanks),
    roundButton('btn_close', 'common/btn_close.png', 672, 150, { name: 'btnClose' }),
  ],
}) {}

export type PlayerRow = PlayerRanks['list_rank']['cells'][number];
export type ClanRow = ClanRanks['list_rank']['cells'][number];
