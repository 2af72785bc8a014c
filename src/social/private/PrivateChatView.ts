/*
 * Shows the private conversations: a list of friends, the lines of the selected one and an input
 * field. refill collects the friends and passes one to choose, which makes that friend current in
 * ChatDataManager and draws the lines. New lines arrive by event and are drawn only in the current
 * conversation. Drawing marks lines as shown, which is what the reminder for unread ones depends
 * on.
 */
import { EventManager, FriendListType, fire, SoundsManager } from '../../core';
import { Protocol } from '../../net';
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

/**
 * Changes the stored line itself and returns it, so that it can be used while the view is being
 * built.
 */
function markShown(line: PrivateChatInfo): PrivateChatInfo {
  if (line.msgType === PrivateChatInfo.NEW) line.msgType = PrivateChatInfo.SHOWN;
  return line;
}

/** Conversations with friends. Opens with the conversation of `first`, or else with the first one. */
export class PrivateChatView extends Screen<PrivateChatViewUI> {
  constructor(
    row: ModuleConfig | undefined,
    private readonly first?: FriendVo,
  ) {
    super(row);
  }

  /** Lines of former friends can't be opened, so they are marked as shown. */
  override refill(friend?: FriendVo): void {
    const friends: FriendVo[] = [];
    for (const [key, lines] of ChatDataManager.ins.privateChatInfoDic) {
      const partner = friendOf(key);
      if (partner) friends.push(partner);
      else lines.forEach(markShown);
    }
    // A friend without a conversation yet is added, so that one can be started. Ids are compared,
    // because the objects may differ.
    if (friend && !friends.some(({ playerId }) => playerId === friend.playerId)) friends.push(friend);
    this.fill(this.view.listIcon, friends, this.drawHead, this.onHead);
    // Without any friends this chooses undefined, which clears the name and the lines.
    this.choose(friend ?? friends[0]);
  }

  protected initView(): void {
    const view = this.show(new PrivateChatViewUI());
    this.closeWith(view.btnClose);
    view.chatInput.initView(true);
    // Restores the text that `closing` kept. There is one for all conversations, not one for each
    // friend.
    view.chatInput.inputChat.text = ChatDataManager.ins.unsentPrivateText;
    Object.assign(view.panelMask.note, { text: '还没有说过话，打个招呼吧！', color: inks.quiet });
    this.listen(EventManager.PRIVATE_CHAT_UPDATE, this.addItem);
    this.answer(Protocol.RES_FRIEND_CHAT_FAIL, () => TipsManager.ins.showCenterFloatMsg('好友不在线，请稍后私聊！'));
    // Comes last, because `choose` uses the view and its input field.
    this.refill(this.first);
  }

  /** Keeps the unsent text, and updates the reminder, which appears again if other lines are unread. */
  protected override closing(): void {
    ChatDataManager.ins.unsentPrivateText = this.view.chatInput.inputChat.text;
    fire(EventManager.PRIVATE_CHAT_NEW_UPDATE);
  }

  private choose(friend: FriendVo | undefined): void {
    const { lab_name, lab_lt, listIcon, panelMask, chatInput } = this.view;
    // Set before the lines are fetched and the heads are redrawn, as drawHead compares each friend
    // with it.
    ChatDataManager.ins.curToPlayerId = friend?.playerId;
    chatInput.setPrivateId(friend?.playerId);
    lab_name.text = tidy(friend?.playerName ?? '');
    // The width is known only after the name has been set, so this follows it.
    lab_lt.x = lab_name.x + lab_name.textWidth + NAME_GAP;
    const lines = ChatDataManager.ins.getCurPrivateChatInfos() ?? [];
    panelMask.fill(lines.map((line) => new PrivateChatItemView(markShown(line))));
    // Moves the frame to the new friend's head.
    listIcon.refresh();
  }

  private addItem(line: PrivateChatInfo): void {
    // Lines of other conversations aren't marked here, so they stay unread until their friend is
    // chosen.
    if (ChatDataManager.ins.getCurPrivateChatInfos()?.includes(line))
      this.view.panelMask.add(new PrivateChatItemView(markShown(line)), ChatDataManager.PRIVATE_MSG_TOTAL);
  }

  /**
   * A `time` above 0 means offline, with a grey head; 0 means online.
   */
  private drawHead(head: ChatHeadIconUI, { playerId, playerName, gender, lv, time }: FriendVo): void {
    head.img_bg.visible = playerId === ChatDataManager.ins.curToPlayerId;
    head.icon.skin = headSkin(gender);
    head.icon.gray = time > 0;
    head.clipGrend.index = gender;
    head.lab_name.text = tidy(playerName);
    head.lab_lv.text = `等级:${lv}`;
    head.img_state.text = time > 0 ? '离线' : '在线';
    head.img_state.color = time > 0 ? OFFLINE : ONLINE;
  }

  private onHead(friend: FriendVo): void {
    // A tap on the selected friend would only rebuild the same lines.
    if (friend.playerId === ChatDataManager.ins.curToPlayerId) return;
    SoundsManager.ins.playEffect('common_click_2');
    this.choose(friend);
  }
}
