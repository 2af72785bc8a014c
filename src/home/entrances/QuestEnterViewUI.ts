/*
 * Places the eight entrance buttons and the five red dots, which QuestEnterView wires up by name.
 * The names do not always match: `imgRed` belongs to `btnDaily`, and `img_newRed` to
 * `btn_Recharge`.
 */
import { layout } from '../../engine';
import { redDot, roundButton } from '../../ui/parts';

const entrance = <const V extends string>(name: V, skin: string, x: number, y: number) => roundButton(name, skin, x, y);

/**
 * Each dot in the row sits 43 to the right of its button's x and 2 above its y, as in 281 + 43 =
 * 324 for the activity. A button that moves needs its dot moved with it.
 */
const small = { scaleX: 0.8, scaleY: 0.8 } as const;

/** The entrances over the village and the world map: a row below the head bar and a column on the left. */
export class QuestEnterViewUI extends layout({
  type: 'View',
  props: { width: 750, height: 380, mouseThrough: true },
  child: [
    entrance('btn_activity', 'comp/btn_activity.png', 281, 66),
    entrance('btn_friend', 'comp/btn_friend.png', 353, 66),
    entrance('btnDaily', 'comp/btn_quest.png', 426, 66),
    entrance('btn_Recharge', 'comp/btn_recharge.png', 498, 66),
    entrance('btn_Setting', 'comp/btn_seting.png', 570, 66),
    entrance('btn_Strength', 'comp/goStrength.png', -4, 108),
    entrance('btn_rank', 'comp/icon_paimin.png', 11, 199),
    entrance('btn_handbook', 'comp/tj.png', 3, 290),
    redDot('activity_red', 324, 64, small),
    redDot('friend_red', 396, 64, small),
    redDot('imgRed', 469, 64, small),
    redDot('img_newRed', 541, 64, small),
    redDot('handbook_red', 62, 288, small),
  ],
}) {}
