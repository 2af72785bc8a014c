/*
 * Describes the ranking window as nested nodes, which layout turns into classes with typed fields.
 * The parts build up in steps: every row starts with the same background and rank, a list wraps
 * one kind of row, a panel puts the player's own rank above that list, and the window stacks four
 * panels in one spot below the tab titles. The helpers keep literal types, so a field name passed
 * as a string, such as 'force_num', reaches the row types exported at the end.
 */
import { layout } from '../../engine';
import { button, cover, image, inks, label, page, picture, roundButton, titleStyle, words } from '../../ui/parts';

const PANEL = { width: 650, height: 920 } as const;
const ROW = { width: 620, height: 118 } as const;

/**
 * Spread last wherever it is used, so its font and weight win over those of the style before it.
 */
const digits = { font: 'digits', bold: true } as const;
const quiet = { fontSize: 19, color: inks.quiet } as const;

/** Background and rank of a row: a cup for the first three, a number for the others. */
const place = [
  image('ground', {}),
  {
    type: 'Image',
    var: 'rank_bg',
    props: { x: 18, y: 28, width: 62, height: 62, skin: 'common/plate_teal.png', sizeGrid: '22,22,26,22' },
  },
  label('rank_num', { x: 18, y: 38, width: 62, align: 'center', ...titleStyle(34), ...digits }),
  image('top_img', { x: 8, y: 14 }),
] as const;

/** `value` names the field for the ranked value, `caption` is its label. */
const player = <const V extends string>(value: V, caption: string) =>
  ({
    type: 'Box',
    renderType: 'render',
    props: ROW,
    child: [
      ...place,
      image('head', { x: 106, y: 10, width: 91, height: 95, mouseEnabled: true }),
      { type: 'Clip', var: 'a_sex', props: { x: 172, y: 8, skin: 'common/clip_sex.png', scaleX: 0.9, scaleY: 0.9 } },
      words('昵称：', { x: 222, y: 16, ...quiet }),
      label('player_name', { x: 276, y: 12, width: 220, fontSize: 25, bold: true }),
      picture('common/plate_coral.png', { x: 508, y: 8, width: 84, height: 38, sizeGrid: '18,20,18,20' }),
      label('vip', { x: 512, y: 14, width: 76, align: 'center', ...titleStyle(19, '#ffe27a'), ...digits }),
      words('部落：', { x: 230, y: 66, ...quiet }),
      label('clans_name', { x: 282, y: 64, width: 124, fontSize: 21, color: inks.head, bold: true }),
      words(caption, { x: 412, y: 66, ...quiet }),
      label(value, { x: 464, y: 60, width: 126, align: 'right', fontSize: 27, color: inks.value, ...digits }),
    ],
  }) as const;

/**
 * Here clans_name is the ranked clan itself, while in a player's row the same field holds the clan
 * of that player. The shared parts come first, so the background lies beneath the rest.
 */
const CLAN = {
  type: 'Box',
  renderType: 'render',
  props: ROW,
  child: [
    ...place,
    picture('clan/crest.png', { x: 116, y: 10, width: 82, height: 93 }),
    label('clans_name', { x: 222, y: 10, width: 260, fontSize: 27, font: 'title' }),
    words('部落等级:', { x: 230, y: 66, ...quiet }),
    label('clans_lv', { x: 316, y: 61, width: 40, fontSize: 25, color: inks.value, ...digits }),
    words('人数:', { x: 362, y: 66, ...quiet }),
    label('people_num', { x: 412, y: 62, width: 76, fontSize: 23, color: inks.value, ...digits }),
    button('btn_info', '详情', 'teal', { x: 494, y: 24, width: 112, height: 68 }),
  ],
} as const;

/**
 * The height after ROW replaces the 118 of a single row, while the width of 620 stays. A row with
 * its gap takes 118 + 15 = 133, so six fit into 836 and the seventh is cut off. The list ends at
 * 82 + 836 = 918, just inside the panel's 920.
 */
const ranking = <const R>(row: R) =>
  ({
    type: 'List',
    var: 'list_rank',
    props: { y: 82, ...ROW, height: 836, spaceY: 15, vScrollBarSkin: '' },
    child: [row],
  }) as const;

const own = { ...titleStyle(36, '#ffe27a'), ...digits } as const;

/**
 * Returns a class and not an instance, so the panels below can extend the result. `value` is
 * passed on as a literal type and becomes the name of a field in each row.
 */
const players = <const V extends string>(ownRank: string, value: V, caption: string) =>
  layout({
    type: 'View',
    props: PANEL,
    child: [
      picture('rank/own.png', {}),
      words(ownRank, { x: 160, y: 10, ...titleStyle(30) }),
      label('self_rank', { x: 325, y: 5, width: 160, ...own }),
      ranking(player(value, caption)),
    ],
  });

/**
 * Power and arena share the field name force_num, so one function can draw the rows of both.
 */
class ForceRanks extends players('你的排名：', 'force_num', '战力：') {}
class ArenaRanks extends players('你的排名:', 'force_num', '战力：') {}
class SceneRanks extends players('你的排名:', 'scene_name', '关卡：') {}

/**
 * Has a layout of its own because its head also shows the name of the player's clan. self_rank and
 * list_rank keep the names they have in the other panels.
 */
class ClanRanks extends layout({
  type: 'View',
  props: PANEL,
  child: [
    picture('rank/own.png', {}),
    words('排名：', { x: 69, y: 11, ...titleStyle(28) }),
    label('self_rank', { x: 153, y: 5, width: 80, ...own }),
    words('你的部落：', { x: 239, y: 11, ...titleStyle(28) }),
    label('clans_name', { x: 381, y: 11, width: 190, ...titleStyle(28, '#ffe27a') }),
    ranking(CLAN),
  ],
}) {}

/**
 * Gives each panel the same position, so only one may be visible at a time. They start at 328,
 * below the tab titles, which end at 176 + 140 = 316.
 */
const panel = <const V extends string, C>(name: V, runtime: new () => C) =>
  ({ type: 'View', runtime, var: name, props: { x: 65, y: 328 } }) as const;

/**
 * Later children lie above earlier ones, so the dimmed cover comes first and the close button
 * last. The four titles need 4 × 160 + 3 × 4 = 652 of the 664 in their list.
 */
export class RankViewUI extends layout({
  type: 'View',
  props: { width: 750, height: 1334 },
  child: [
    cover('img_Mask'),
    picture('common/img_xzgx.png', { x: 147, y: -108, scaleX: 2.4, scaleY: 2.4, alpha: 0.5 }),
    page(14, 150, 722, 1130),
    picture('rank/crest.png', { x: 195, y: 18 }),
    {
      type: 'List',
      var: 'list_title',
      props: { x: 49, y: 176, width: 664, height: 140, repeatX: 4, spaceX: 4, hScrollBarSkin: '' },
      child: [
        {
          type: 'Box',
          renderType: 'render',
          props: { width: 160, height: 140 },
          child: [{ type: 'Clip', var: 'clip_title' }],
        },
      ],
    },
    panel('pnl_force', ForceRanks),
    panel('pnl_pvp', ArenaRanks),
    panel('pnl_clans', ClanRanks),
    panel('pnl_scene', SceneRanks),
    roundButton('btn_close', 'common/btn_close.png', 676, 140, { name: 'btnClose' }),
  ],
}) {}

/**
 * Taken from the layouts, so renaming a field there shows up as a type error in the functions that
 * draw the rows. Arena rows have the same fields as power rows and need no type of their own.
 */
export type PlayerRow = ForceRanks['list_rank']['cells'][number];
export type SceneRow = SceneRanks['list_rank']['cells'][number];
export type ClanRow = ClanRanks['list_rank']['cells'][number];
export type TabCell = RankViewUI['list_title']['cells'][number];
