/*
 * Draws the friends with their state and leads taps on to details, private chat or gifts. The page
 * reads `friendDic` on opening and on FRIEND_UPDATE; sending a gift redraws nothing here, so new
 * counts show after that event. The free gift is sent straight from the row, the others through a
 * child window for that friend.
 */
import { EventManager, GameConfig, TimerManager } from '../../core';
import type { Sprite } from '../../engine';
import { ClientSender } from '../../net';
import { CollectionDataManager, type FriendVo, GameDataManager, moduleEvents, pages } from '../../state';
import { ClientComData, ConfigManager, type FriendGiftConfig } from '../../tables';
import { ModuleManager, Page, TipsManager } from '../../ui';
import { inks } from '../../ui/parts';
import { type FriendManageItem, FriendManageUI } from './FriendManageUI';
import { FriendPushMediator } from './FriendPushMediator';
import { FriendSearchMediator } from './FriendSearchMediator';
import { GiveGiftMediator } from './GiveGiftMediator';
import { canGetMore } from './gifts';
import { friendOrder } from './presence';
import { requestDetails, showPlayer } from './rows';

/**
 * Undefined if the table has no such gift; rows then show the button of the gift window, and
 * `onFreeGift` sends nothing.
 */
const freeGift = (): FriendGiftConfig | undefined => ConfigManager.ins.getFriendGiftConfig(GameConfig.FREE_GIFT_ID);

/** The list of friends, with chat and gifts for each. */
export class FriendManageMediator extends Page<FriendManageUI> {
  protected override readonly page = pages.MEDIATOR_FRIEND;
  private gifts: GiveGiftMediator | undefined;

  protected initView(): void {
    const view = this.show(new FriendManageUI());
    this.tapWithSound(view.btn_Search, 'window_popup', () => this.openChild(new FriendSearchMediator()));
    this.tapWithSound(view.btn_FriendPush, 'window_popup', () => this.openChild(new FriendPushMediator()));
    this.listen(EventManager.FRIEND_UPDATE, this.refresh);
    this.refresh();
  }

  private refresh(): void {
    const { pan_FriendList, lab_NoneFriend, lab_FriendLimit } = this.view;
    const friends = friendOrder(GameDataManager.ins.friendDic.values);
    this.fill(pan_FriendList, friends, this.drawFriend, this.onFriend);
    lab_NoneFriend.visible = friends.length === 0;
    lab_FriendLimit.text = `${friends.length}/${ClientComData.friendLimit}`;
  }

  private drawFriend(row: FriendManageItem, friend: FriendVo): void {
    const { lv, force, near, time } = friend;
    // `time` is 0 for a friend who is online; otherwise it is subtracted from the server time to
    // tell how long the friend has been away.
    const isOnline = time === 0;
    const gift = freeGift();
    const isFree = gift !== undefined && canGetMore(friend, gift);
    showPlayer(row, friend);
    row.ground.skin = isOnline ? 'friend/row.png' : 'friend/row_off.png';
    row.lab_Lv.text = lv;
    row.lab_FightVal.text = force;
    row.lab_IntimacyVal.text = near;
    row.lab_LastOnLine.text = isOnline
      ? '在线'
      : `离线${TimerManager.getVagueTimeStr(TimerManager.getServerTime() - time)}`;
    row.lab_LastOnLine.color = isOnline ? inks.value : inks.quiet;
    // Both buttons lie in the same place, so exactly one is shown. If `times` is 1, the free one
    // gives way to the other after one gift.
    row.btn_FreeGift.visible = isFree;
    row.btn_UseMoney.visible = !isFree;
  }

  private onFriend(friend: FriendVo, hit: Sprite | undefined, row: FriendManageItem): void {
    if (hit === row.spr_headIcon) requestDetails(friend);
    else if (hit === row.btn_Talk) ModuleManager.ins.showScreen('PrivateChatView', friend);
    else if (hit === row.btn_FreeGift) this.onFreeGift(friend);
    else if (hit === row.btn_UseMoney) this.openGifts(friend);
  }

  private onFreeGift({ playerId }: FriendVo): void {
    const gift = freeGift();
    if (!gift) return;
    // A second limit beside `canGetMore`, which counts what this one friend received. With
    // `sumTimes` 10, a `num` of 10 shows the message and 9 still sends; no record counts as 0.
    const given = GameDataManager.ins.getGiftInfoById(gift.sid)?.num ?? 0;
    if (given >= gift.sumTimes) {
      TipsManager.ins.showCenterFloatMsg('今日赠送次数已经达到上限,请明日再使用', 22, GameConfig.DISABLE_COLOR);
      return;
    }
    ClientSender.reqFriendGift(gift.sid, playerId);
    // The suffix is `_0` for the free gift, while the gift window sends `_1`.
    CollectionDataManager.ins.moduleEventSend(moduleEvents.ID_FRIEND_GIVE_GIFT, `${gift.sid}_0`);
  }

  private openGifts(friend: FriendVo): void {
    // The window belongs to one friend, so the previous one is closed before another opens.
    if (this.gifts) this.closeChild(this.gifts);
    this.gifts = this.openChild(new GiveGiftMediator(friend));
  }
}
