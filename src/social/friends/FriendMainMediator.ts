import { ClientSender } from '../../net';
import { Screen } from '../../ui';
import { FriendApplyMediator } from './FriendApplyMediator';
import { FriendBlackListMediator } from './FriendBlackListMediator';
import { FriendMainUI } from './FriendMainUI';
import { FriendManageMediator } from './FriendManageMediator';

/** Friends, those who want to be, and those who shall be silent. */
export class FriendMainMediator extends Screen<FriendMainUI> {
  static readonly layout = FriendMainUI;
  protected initView(): void {
    const { btn_Close, btn_friendList, btn_friendApply, btn_blackList, sprView } = this.show(new FriendMainUI());
    this.closeWith(btn_Close);
    this.turnPages(
      [btn_friendList, btn_friendApply, btn_blackList],
      [
        () => new FriendManageMediator(sprView),
        () => new FriendApplyMediator(sprView),
        () => new FriendBlackListMediator(sprView),
      ],
      { again: true },
    );
    ClientSender.reqFriendAllInfo();
  }
}
