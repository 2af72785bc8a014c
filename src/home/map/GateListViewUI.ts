/*
 * Lays out the list of a map's gates: a banner with the map's name, the number of sweeps left, and
 * a scrolling list that repeats one row template. The mediator fills each row by the names given
 * here and decides from the gate's state which of the overlapping parts are visible.
 */
import { layout } from '../../engine';
import { GoodsIcon } from '../../ui';
import {
  banner,
  button,
  card,
  guideMarker,
  image,
  inks,
  label,
  page,
  picture,
  roundButton,
  titleStyle,
  words,
} from '../../ui/parts';

/**
 * One reward icon. The four in a row stand 74 pixels apart, and the mediator hides those for which
 * the gate has no item.
 */
const goods = <const V extends string>(name: V, x: number) =>
  ({ type: 'View', runtime: GoodsIcon, var: name, props: { x, y: 80, scaleX: 0.65, scaleY: 0.65 } }) as const;

/**
 * Both buttons have the same place, because a gate shows at most one of them: sweep or challenge,
 * and neither when it is locked or merely beaten.
 */
const ROW = {
  type: 'Box',
  renderType: 'render',
  props: { name: 'render', width: 734, height: 174 },
  child: [
    card(0, 0, 606, 166),
    picture('worldmap/img_bg_map.png', { x: 12, y: 20 }),
    { type: 'Sprite', var: 'imgIcon', props: { x: 43, y: 54, width: 95, height: 96 } },
    label('lblName', { x: 182, y: 16, width: 230, ...titleStyle(26, '#fffaea') }),
    words('扫荡可能获得奖励:', { x: 182, y: 54, fontSize: 19, color: inks.quiet }),
    goods('goodView_0', 176),
    goods('goodView_1', 250),
    goods('goodView_2', 324),
    goods('goodView_3', 398),
    button('btnSweep', '扫 荡', 'jade', { x: 482, y: 78, width: 116, height: 64 }),
    button('btnChanllege', '挑 战', 'gold', { x: 482, y: 78, width: 116, height: 64 }),
    image('img_hand', { x: 494, y: 20, skin: 'worldmap/img_customs_txt_ing.png' }),
    label('img_notice', { x: 400, y: 20, width: 190, align: 'right', text: '需要通关上一关', bold: true }),
  ],
} as const;

/**
 * The guide marker is no part of the list and does not scroll with it. It lies over the buttons of
 * the first row, at 75 + 482 = 557 and 292 + 78 = 370, so it has to move along when the list or
 * the buttons are moved.
 */
export class GateListViewUI extends layout({
  type: 'View',
  props: { width: 750, height: 1334 },
  child: [
    page(46, 200, 661, 974),
    ...banner('lab_gateName', '', 164),
    words('首次通关可获得额外奖励', { x: 82, y: 265, fontSize: 20, color: inks.quiet }),
    words('剩余扫荡次数:', { x: 498, y: 264, fontSize: 21 }),
    label('lab_ResSweep', { x: 634, y: 262, width: 44, color: inks.value, font: 'digits', bold: true }),
    roundButton('btnClose', 'common/btn_close.png', 650, 176, { name: 'btnClose' }),
    {
      type: 'List',
      var: 'listGate',
      props: { x: 75, y: 292, width: 606, height: 856, vScrollBarSkin: '' },
      child: [ROW],
    },
    guideMarker('btnGuideSweep', 555, 370, 120, 64),
  ],
}) {}

export type GateRow = GateListViewUI['listGate']['cells'][number];
