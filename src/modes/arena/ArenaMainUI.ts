/*
 * Describes the arena as one fixed tree of nodes: the player's rank at the top, three rival cards
 * in the middle, the fights left below them and four entrances at the bottom. The small helpers
 * fix what repeated nodes share. The names given to the nodes become fields, which ArenaMediator
 * fills and connects to taps.
 */
import { layout } from '../../engine';
import { banner, button, haze, inks, label, picture, roundButton, titleStyle } from '../../ui/parts';
import { RivalItem } from './RivalItem';

const digits = { font: 'digits', bold: true, align: 'center' } as const;

/**
 * The name is kept as a literal type, so that the layout can offer it as a typed field. A card is
 * 280 wide, so the one at x 235 has its middle at 375, the centre of the 750 wide screen; the
 * other two stand left and right of it.
 */
const rival = <const V extends string>(name: V, x: number) =>
  ({ type: 'View', var: name, runtime: RivalItem, props: { x, y: 356 } }) as const;

const entrance = <const V extends string>(name: V, skin: string, x: number) =>
  roundButton(name, `arena/${skin}.png`, x, 1064, { scaleX: 1.2, scaleY: 1.2 });

/**
 * Shared by btn_AddTime and btn_Flush, which lie on the same spot. ArenaMediator shows one of them
 * at a time, depending on the fights left.
 */
const beside = { x: 430, y: 954, width: 190, height: 78 } as const;

/** The arena with three rivals. */
export class ArenaMainUI extends layout({
  type: 'View',
  props: { width: 750, height: 1334 },
  child: [
    picture('unpack/arena/bg.jpg', { width: 750, height: 1334, mouseEnabled: true }),
    picture('arena/wreath.png', { x: 225, y: 128 }),
    label('lab_CurRankVal', {
      ...{ x: 305, y: 180, width: 140, height: 70, valign: 'middle' },
      ...titleStyle(56, '#ffe27a'),
      ...digits,
    }),
    ...banner('lab_title', '我的排名', 246),
    roundButton('btn_Close', 'common/btn_back.png', 16, 112),
    roundButton('btn_Rule', 'common/btn_help.png', 664, 112),
    rival('player_0', 235),
    rival('player_1', -8),
    rival('player_2', 478),
    label('lab_None', {
      ...{ x: 75, y: 600, width: 600, align: 'center', visible: false },
      ...{ text: '你已登顶，等着别人来挑战吧！', ...titleStyle(36) },
    }),
    haze(118, 960, 514, 68),
    label('lab_SurTimeTip', { x: 146, y: 979, width: 206, bold: true, color: inks.light }),
    label('lab_SurTimeVal', { x: 352, y: 975, width: 60, fontSize: 32, color: '#ffe27a', ...digits }),
    button('btn_AddTime', '购买次数', 'jade', beside),
    button('btn_Flush', '换对手', 'teal', { ...beside, visible: false }),
    entrance('btn_rank', 'btn_rank', 98),
    entrance('btn_Log', 'btn_log', 246),
    entrance('btm_reward', 'btn_reward', 394),
    entrance('btn_Shop', 'btn_shop', 542),
  ],
}) {
  /** In the order of the server's list. */
  readonly rivals = [this.player_0, this.player_1, this.player_2];
}
