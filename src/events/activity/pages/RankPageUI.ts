/*
 * Lays out the ranking page: a title, a rule button, four lines about the activity and the player,
 * the scrolling list of ranked players and a note for an empty ranking. RankPage fills the named
 * parts by their names, while the fixed captions made with words and the plain pictures are never
 * touched again.
 */
import { layout } from '../../../engine';
import { HeadIcon } from '../../../ui';
import {
  emptyNote,
  haze,
  image,
  inks,
  label,
  picture,
  roundButton,
  rowSkins,
  STAGE,
  titleStyle,
  words,
} from '../../../ui/parts';
import { note, pageTitle } from './parts';

/**
 * Shared by the fixed captions and lab_caption, so that the captions in a row look alike.
 */
const quiet = { fontSize: 20, color: inks.quiet } as const;

/**
 * One ranked player. The medal a_top3 is centred at x 58, which is also the middle of fc_order (18
 * plus half of 80), so medal and number appear in the same spot and RankPage shows one or the
 * other. The background is 130 high in a cell of 136; with the list's spacing of 8, neighbouring
 * rows stand 14 apart. lab_caption ends at x 330, just before the value at 332, so a longer
 * caption needs both moved.
 */
const ROW = {
  type: 'Box',
  renderType: 'render',
  props: { name: 'render', width: 650, height: 136 },
  child: [
    picture(rowSkins.open, { width: 650, height: 130, sizeGrid: '40,40,44,40' }),
    image('a_top3', { x: 58, y: 64, anchorX: 0.5, anchorY: 0.5 }),
    label('fc_order', { x: 18, y: 44, width: 80, align: 'center', ...titleStyle(36), font: 'digits', bold: true }),
    { type: 'View', runtime: HeadIcon, var: 'head', props: { x: 110, y: 12 } },
    words('昵称：', { x: 232, y: 16, ...quiet }),
    label('a_name', { x: 290, y: 12, width: 220, fontSize: 25, bold: true }),
    picture('common/plate_coral.png', { x: 524, y: 12, width: 96, height: 38, sizeGrid: '18,20,18,20' }),
    label('a_vip', {
      x: 530,
      y: 18,
      width: 84,
      align: 'center',
      ...titleStyle(19, '#ffe27a'),
      font: 'digits',
      bold: true,
    }),
    words('部落：', { x: 232, y: 54, ...quiet }),
    label('tribe_name', { x: 290, y: 52, width: 330, fontSize: 22, color: inks.head, bold: true }),
    label('lab_caption', { x: 232, y: 90, width: 98, ...quiet }),
    label('rank_costNum', {
      ...{ x: 332, y: 85, width: 288 },
      ...{ fontSize: 26, color: inks.value, font: 'digits', bold: true },
    }),
  ],
} as const;

/** The ranking of an activity. */
export class RankPageUI extends layout({
  type: 'View',
  props: STAGE,
  child: [
    pageTitle('lab_title'),
    roundButton('btn_rule', 'common/btn_help.png', 20, 216),
    haze(62, 312, 430, 146),
    label('lab_content', { ...note, y: 320, height: 56, wordWrap: true, leading: 4 }),
    label('lab_time', { ...note, y: 378 }),
    label('lab_own', { ...note, y: 406, color: '#ffe27a' }),
    label('lab_curRank', { ...note, y: 432, color: '#ffe27a' }),
    {
      type: 'List',
      var: 'list_rank',
      props: { x: 50, y: 482, width: 650, height: 796, spaceY: 8, vScrollBarSkin: '', elastic: true },
      child: [ROW],
    },
    emptyNote('lab_None', '还没有人上榜', 960),
  ],
}) {}
