/*
 * Shows one friend with the gifts on offer and sends the chosen one. `initView` sets handlers and
 * texts that stay the same, then `updateViewByPlayer` fills in what changes: the friend's values,
 * the counts and the state of the buttons. It runs again on FRIEND_GIFT_UPDATE, so a tap on a gift
 * shows its effect only after that event.
 */
import { EventManager } from '../../core';
import { ClientSender } from '../../net';
import { CollectionDataManager, type FriendVo, moduleEvents, ownedCount } from '../../state';
import { ConfigManager, type FriendGiftConfig } from '../../tables';
import { Screen } from '../../ui';
import { UIRole } from '../../ui/roles';
import { tidy } from '../../ui/tidy';
import { type GiftItemUI, GiveGiftUI } from './GiveGiftUI';
import { canGetMore, timesGiven } from './gifts';

/** y of the button with and without a price above it. */
const Y_BELOW_PRICE = 42;
const Y_WITHOUT_PRICE = 24;

/** Gives a friend a gift from the bag, or one bought for gems. */
export class GiveGiftMediator extends Screen<GiveGiftUI> {
  /**
   * Created with the window and disposed in `closing`.
   */
  private readonly figure: UIRole;

  constructor(private readonly friend: FriendVo) {
    super();
    this.figure = new UIRole(friend.gender);
  }

  protected initView(): void {
    const view = this.show(new GiveGiftUI());
    this.closeWith(view.btn_Close);
    this.figure.addParent(view.spr_role, 0, 0);
    for (const [row, gift] of this.offers()) {
      this.tap(row.btn_Give, () => this.OnGive(gift));
      row.lab_GiftName.text = gift.name;
      row.point.text = `*${gift.point}`;
      row.goodCount.text = `${ConfigManager.ins.getPropConfig(gift.awardsId)?.name ?? ''}*${gift.awardsNum}`;
      row.lab_GemCount.text = `*${gift.price}`;
    }
    this.listen(EventManager.FRIEND_GIFT_UPDATE, (friend) => {
      // The event can concern another friend. The values are drawn from the friend it brings, not
      // from the one given to the constructor.
      if (friend.playerId === this.friend.playerId) this.updateViewByPlayer(friend);
    });
    this.updateViewByPlayer(this.friend);
  }

  protected override closing(): void {
    this.figure.dispose();
  }

  /** Without the first row of the table, the free gift, which is given from the list of friends. */
  private offers(): (readonly [GiftItemUI, FriendGiftConfig])[] {
    const [, ...gifts] = ConfigManager.ins.friendGiftDic.values;
    // Pairs by position and drops rows without a gift: a table of three gifts fills two rows, and
    // the third is left as the layout made it.
    return this.view.gifts.flatMap((row, i) => (gifts[i] ? [[row, gifts[i]] as const] : []));
  }

  private updateViewByPlayer(friend: FriendVo): void {
    const { view } = this;
    view.lab_Name.text = tidy(friend.playerName);
    view.lab_Lv.text = friend.lv;
    view.lab_Near.text = friend.near;
    view.lab_Id.text = friend.playerId;
    view.lab_FightVal.text = friend.force;
    for (const [row, gift] of this.offers()) {
      const isOpen = canGetMore(friend, gift);
      const owned = ownedCount(gift.item);
      row.goodIcon.setGoodIdData(gift.item, { id: gift.item }, true, true);
      row.goodIcon.lblNum.text = owned ? `*${owned}` : '';
      row.lab_surCount.text = `赠送次数:${timesGiven(friend, gift)}/${gift.times}`;
      // The price shows only if the gift is still open and none is in the bag. Owning two gives
      // "*2" on the icon, no price and the button at 24; owning none puts the price above the
      // button at 42.
      row.spr_Consume.visible = isOpen && !owned;
      row.btn_Give.visible = isOpen;
      row.btn_Give.y = owned ? Y_WITHOUT_PRICE : Y_BELOW_PRICE;
      row.img_SaleOut.visible = !isOpen;
    }
  }

  private OnGive({ sid }: FriendGiftConfig): void {
    // The same request serves a gift from the bag and one that is bought; it doesn't say which.
    ClientSender.reqFriendGift(sid, this.friend.playerId);
    CollectionDataManager.ins.moduleEventSend(moduleEvents.ID_FRIEND_GIVE_GIFT, `${sid}_1`);
  }
}
