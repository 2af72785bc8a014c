/*
 * Opens the frame of the friends screen and binds three tabs to pages that are drawn into
 * `sprView`.
 */
import { ClientSender } from '../../net';
import { Screen } from '../../ui';
import { FriendApplyMediator } from './FriendApplyMediator';
import { FriendBlackListMediator } from './FriendBlackListMediator';
import { FriendMainUI } from './FriendMainUI';
import { FriendManageMediator } from './FriendManageMediator';

/** Friends, friend requests and blocked players, each on a tab. */
export class FriendMainMediator extends Screen<FriendMainUI> {
  static readonly layout = FriendMainUI;
  protected initView(): void {
    const { btn_Close, btn_friendList, btn_friendApply, btn_blackList, sprView } = this.show(new FriendMainUI());
    this.closeWith(btn_Close);
    // Buttons and page factories are matched by position, so both arrays must keep the same order.
    this.bindPages(
      [btn_friendList, btn_friendApply, btn_blackList],
      [
        () => new FriendManageMediator(sprView),
        () => new FriendApplyMediator(sprView),
        () => new FriendBlackListMediator(sprView),
      ],
      { again: true },
    );
    // Pages draw what GameDataManager already holds and redraw on their update events.
    ClientSender.reqFriendAllInfo();
  }
}
