import { EventManager, FriendListType, SoundsManager } from '../../core';
import { Protocol, type ResFriendChatFail } from '../../net';
import { type FriendVo, GameDataManager } from '../../state';
import type { ModuleConfig } from '../../tables';
import { Screen, TipsManager } from '../../ui';
import { inks } from '../../ui/parts';
import { tidy } from '../../ui/tidy';
import { ChatDataManager } from '../chat/ChatDataManager';
import { PrivateChatInfo } from '../chat/PrivateChatInfo';
import type { ChatHeadIconUI } from './ChatHeadIconUI';
import { headSkin, PrivateChatItemView } from './PrivateChatItemView';
import { PrivateChatViewUI } from './PrivateChatViewUI';

const ONLINE = '#15DF0B';
const OFFLINE = '#d6d4cd';
const NAME_GAP = 6;

/** The friend of a conversation; undefined if the player is no longer a friend. */
const friendOf = (key: string): FriendVo | undefined =>
  GameDataManager.ins.getFriendInfoById(key.split('_F_')[1] ?? '', FriendListType.FRIEND);

const isNew = ({ msgType }: PrivateChatInfo): boolean => msgType === PrivateChatInfo.NEW;

const hasNewLine = ({ playerId }: FriendVo): boolean =>
  ChatDataManager.ins.privateChatInfoDic.get(PrivateChatInfo.keyOf(playerId))?.some(isNew) ?? false;

function markShown(line: PrivateChatInfo): PrivateChatInfo {
  if (isNew(line)) line.msgType = PrivateChatInfo.SHOWN;
  return line;
}

/** Conversations with friends. Opens with the conversation of `first`, or else with one that has a new line. */
export class PrivateChatView extends Screen<PrivateChatViewUI> {
  private friend: FriendVo | undefined;
  /** Keys of the listed conversations. They stay listed while the window is open, even without any lines. */
  private readonly listed = new Set<string>();

  constructor(
    row: ModuleConfig | undefined,
    private readonly first?: FriendVo,
  ) {
    super(row);
  }

  override refill(friend?: FriendVo): void {
    const friends = this.showFriends(friend);
    const current = friends.find(({ playerId }) => playerId === this.friend?.playerId);
    this.choose(friend ?? friends.find(hasNewLine) ?? current ?? friends[0]);
  }

  protected initView(): void {
    const view = this.show(new PrivateChatViewUI());
    this.closeWith(view.btnClose);
    view.chatInput.initView(true);
    Object.assign(view.panelMask.note, { text: '还没有说过话，打个招呼吧！', color: inks.quiet });
    this.listen(EventManager.PRIVATE_CHAT_UPDATE, this.addItem);
    this.listen(EventManager.FRIEND_UPDATE, () => view.listIcon.refresh());
    this.answer(Protocol.RES_FRIEND_CHAT_FAIL, this.onOffline);
    this.refill(this.first);
  }

  /** Updates the reminder, which appears again if other lines are unread. */
  protected override closing(): void {
    this.keepText();
    EventManager.ins.dispatchEvent(EventManager.PRIVATE_CHAT_NEW_UPDATE);
  }

  private keepText(): void {
    if (this.friend) ChatDataManager.ins.unsentPrivateTexts.set(this.friend.playerId, this.view.chatInput.typedText);
  }

  /**
   * Lists the friends with a conversation, and `added`. Lines of former friends can't be opened, so they are marked as
   * shown.
   */
  private showFriends(added?: FriendVo): readonly FriendVo[] {
    const { privateChatInfoDic } = ChatDataManager.ins;
    for (const key of privateChatInfoDic.keys()) this.listed.add(key);
    if (added) this.listed.add(PrivateChatInfo.keyOf(added.playerId));
    const friends = [...this.listed].flatMap((key) => {
      const friend = friendOf(key);
      if (!friend) privateChatInfoDic.get(key)?.forEach(markShown);
      return friend ?? [];
    });
    this.fill(this.view.listIcon, friends, this.drawHead, this.onHead);
    return friends;
  }

  private choose(friend: FriendVo | undefined): void {
    const { lab_name, lab_lt, listIcon, panelMask } = this.view;
    if (friend?.playerId !== this.friend?.playerId) this.turnInput(friend);
    this.friend = friend;
    ChatDataManager.ins.curToPlayerId = friend?.playerId;
    lab_name.text = tidy(friend?.playerName ?? '');
    lab_lt.x = lab_name.x + lab_name.textWidth + NAME_GAP;
    const lines = ChatDataManager.ins.getCurPrivateChatInfos() ?? [];
    panelMask.fill(lines.map((line) => new PrivateChatItemView(markShown(line))));
    listIcon.refresh();
    if (!ChatDataManager.ins.isNewPrivateMsg()) EventManager.ins.dispatchEvent(EventManager.PRIVATE_CHAT_NEW_UPDATE);
  }

  private turnInput(friend: FriendVo | undefined): void {
    this.keepText();
    const text = friend && ChatDataManager.ins.unsentPrivateTexts.get(friend.playerId);
    this.view.chatInput.setPrivateId(friend?.playerId, text);
  }

  private onOffline({ toPlayerId }: ResFriendChatFail): void {
    TipsManager.ins.showCenterFloatMsg('好友不在线，请稍后私聊！');
    if (toPlayerId === this.friend?.playerId) this.view.chatInput.restoreSent(toPlayerId);
  }

  private addItem(line: PrivateChatInfo): void {
    if (!this.friend || line.privateKey !== PrivateChatInfo.keyOf(this.friend.playerId)) {
      this.showFriends();
      return;
    }
    const item = new PrivateChatItemView(markShown(line));
    this.view.panelMask.add(item, ChatDataManager.PRIVATE_MSG_TOTAL, line.isSelf());
  }

  private drawHead(head: ChatHeadIconUI, friend: FriendVo): void {
    const { playerId, playerName, gender, lv, time } = friend;
    head.img_bg.visible = playerId === this.friend?.playerId;
    head.icon.skin = headSkin(gender);
    head.icon.gray = time > 0;
    head.clipGrend.index = gender;
    head.lab_name.text = tidy(playerName);
    head.lab_lv.text = `等级:${lv}`;
    head.img_state.text = time > 0 ? '离线' : '在线';
    head.img_state.color = time > 0 ? OFFLINE : ONLINE;
    head.img_New.visible = hasNewLine(friend);
  }

  private onHead(friend: FriendVo): void {
    if (friend.playerId === this.friend?.playerId) return;
    SoundsManager.ins.playEffect('common_click_2');
    this.choose(friend);
  }
}
