/*
 * Lays out the boss's reward window and the row that it repeats. The row serves rank brackets, the
 * kill and also the arena's reward window, so it holds the parts for each use, and the mediators
 * hide or exchange what does not fit. The killer's picture starts hidden, because most rows are
 * for ranks.
 */
import { layout } from '../../engine';
import { board, cover, image, label, picture, roundButton, sheet, titleStyle } from '../../ui/parts';

/**
 * Anchored in the middle, so that the scaled pictures stay centred over the rank's label, whose
 * own middle is at 20 + 140 / 2 = 90.
 */
const centred = { x: 90, anchorX: 0.5, anchorY: 0.5 } as const;

/** The reward row of a rank bracket or of the kill. */
export class BossAwardItemUI extends layout({
  type: 'View',
  props: { width: 680, height: 150 },
  child: [
    picture('unpack/arena/img_bg_jjczb2.png', {}),
    board(166, 87, 502, 35),
    image('img_RankBg', { ...centred, y: 70, scaleX: 1.5, scaleY: 1.5, skin: 'boss/img_bospm.png' }),
    label('lab_AwardRank', { x: 20, y: 50, width: 140, align: 'center', ...titleStyle(32) }),
    image('img_Killer', {
      ...{ ...centred, y: 72, scaleX: 1.2, scaleY: 1.2 },
      ...{ skin: 'boss/img_bosjsz.png', visible: false },
    }),
    { type: 'Box', var: 'sprite_GoodsShow', props: { x: 168, y: 6 } },
  ],
}) {}

/**
 * The kill's row is a fixed child of the panel, so it exists before the rank rows are added. At
 * one row per 165 the panel's height of 952 holds five whole rows, and the rest is reached by
 * scrolling.
 */
export class BossAwardUI extends layout({
  type: 'View',
  props: { width: 750, height: 1334 },
  child: [
    cover('img_dark'),
    sheet(4, 140, 742, 1050),
    picture('common/btn_bg_tcbt.png', { x: 12, y: 112 }),
    picture('boss/awrad/title.png', { x: 222, y: 122, anchorX: 0.5 }),
    roundButton('btn_Exit', 'common/btn_close.png', 672, 116),
    {
      type: 'Panel',
      var: 'panel_PlayerAward',
      props: { x: 35, y: 216, width: 698, height: 952, vScrollBarSkin: '' },
      child: [{ type: 'View', var: 'UI_KillerAward', runtime: BossAwardItemUI }],
    },
  ],
}) {}
