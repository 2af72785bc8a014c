/*
 * Shows the goods of the current reward for online time and sends the claim when the player taps
 * the gold button. The goods are looked up once, when the view is created, and the same list
 * serves both the display and the floating awards. The server's answer then ends the view:
 * `updateUI` floats the goods and disposes of it.
 */
import { layout } from '../../engine';
import { ClientSender, Protocol } from '../../net';
import { GameDataManager, pages } from '../../state';
import { ConfigManager } from '../../tables';
import { LayerManager, Screen, showItems } from '../../ui';
import { banner, button, cover, page, picture, roundButton, STAGE, tray } from '../../ui/parts';
import { floatAwards, goodsOf } from '../GetAwardItem';

const COLUMNS = 4;
/** Position of the first item. Cells are as wide as their icons. */
const GOODS = { x: 135, y: 642 } as const;

/**
 * Columns are 120 apart with an 88 wide cell in each, so column 3 starts at 135 + 16 + 360 = 511.
 */
const cell = (column: number) =>
  picture('common/cell.png', { x: GOODS.x + 16 + column * 120, y: GOODS.y, width: 88, height: 88, alpha: 0.12 });

const ReceiveRewardViewUI = layout({
  type: 'View',
  props: STAGE,
  child: [
    cover('img_Mask'),
    picture('unpack/mating/img_guangxiao.png', {
      ...{ x: 375, y: 430, width: 560, height: 560 },
      ...{ anchorX: 0.5, anchorY: 0.5, alpha: 0.8 },
    }),
    page(60, 500, 630, 480),
    picture('unpack/common/chest_open.png', { x: 375, y: 400, anchorX: 0.5, anchorY: 0.5, scaleX: 1.15, scaleY: 1.15 }),
    ...banner('lab_title', '在线奖励', 496, 'middle'),
    tray(90, 612, 570, 190),
    ...[0, 1, 2, 3].map(cell),
    { type: 'Box', var: 'spr_reward', props: { ...GOODS, width: 536 } },
    button('btn_receive', '领取', 'gold', { x: 235, y: 834, width: 280, height: 108 }),
    roundButton('btn_close', 'common/btn_close.png', 632, 478, { name: 'btnClose' }),
  ],
});

/** The reward for time online. */
export class ReceiveRewardView extends Screen<InstanceType<typeof ReceiveRewardViewUI>> {
  protected override readonly page = pages.MEDIATOR_ONLINE_REWARDS;
  /**
   * Kept from creation because the answer to a claim moves `OnlineRewardId` on to the next reward.
   * Without a matching table row, reward id 0 is looked up.
   */
  private readonly goods = goodsOf(
    ConfigManager.ins.getOnlineReward(GameDataManager.ins.OnlineRewardId)?.rewardId ?? 0,
  );

  protected initView(): void {
    const view = this.show(new ReceiveRewardViewUI(), LayerManager.TIP_LAYER);
    this.closeForOthers();
    this.closeWith(view.btn_close);
    this.tapWithSound(view.btn_receive, 'item_get', () => ClientSender.reqOnlineGetDonateReward());
    this.answer(Protocol.RES_ONLINE_REWARD_INFO, this.updateUI);
    showItems(view.spr_reward, this.goods, { columns: COLUMNS, gapY: 10 });
    // Any time left blocks the claim.
    view.btn_receive.disabled = GameDataManager.ins.OnlineRewardTime > 0;
  }

  /** The server answers a claim with the next reward. */
  private updateUI(): void {
    // Uses the stored goods, since the id in the game state may already belong to the next reward.
    floatAwards(this.goods);
    this.dispose();
  }
}
