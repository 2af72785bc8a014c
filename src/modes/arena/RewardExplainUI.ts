import { layout } from '../../engine';
import { cover, heading, roundButton, screenTitle, sheet } from '../../ui/parts';
import { BossAwardItemUI } from '../boss/BossAwardUI';

/** A list of the rewards for each rank, with the player's own below. */
export class RewardExplainUI extends layout({
  type: 'View',
  props: { width: 750, height: 1334 },
  child: [
    cover('img_dark'),
    sheet(4, 140, 742, 1050),
    ...screenTitle('排名奖励'),
    roundButton('btn_Close', 'common/btn_close.png', 672, 116),
    { type: 'Panel', var: 'pan_list', props: { x: 35, y: 212, width: 680, height: 752, vScrollBarSkin: '' } },
    heading('我的排名', 972),
    { type: 'View', var: 'box_self', runtime: BossAwardItemUI, props: { x: 35, y: 1014, visible: false } },
  ],
}) {}
