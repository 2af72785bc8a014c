import type { ResFriendChat } from '../../net/messages';
import { GameDataManager } from '../../state/GameDataManager';
import { BaseVo } from '../../state/values/BaseVo';
import { ChatItemContentVo } from './ChatItemContentVo';

/** A line between the player and a friend. */
export class PrivateChatInfo extends BaseVo {
  static readonly SHOWN = 2;
  static readonly NEW = 3;

  sendPlayerId = 0n;
  toPlayerId = 0n;
  msg = '';
  /** Key of the conversation. */
  privateKey = '';
  /** NEW or SHOWN for the friend's lines; undefined for the player's own. */
  msgType: number | undefined;
  chatItemContentVos: ChatItemContentVo[] = [];

  constructor(line?: ResFriendChat) {
    super();
    this.parseBaseData(line);
    const friend = this.isSelf() ? this.toPlayerId : this.sendPlayerId;
    this.privateKey = PrivateChatInfo.keyOf(friend);
    if (!this.isSelf()) this.msgType = PrivateChatInfo.NEW;
  }

  static keyOf(friendId: bigint): string {
    return `${GameDataManager.ins.selfPlayerData.playerId}_F_${friendId}`;
  }

  parseChatData(): void {
    this.chatItemContentVos = ChatItemContentVo.parse(this.msg);
  }

  isSelf(): boolean {
    return this.sendPlayerId === GameDataManager.ins.selfPlayerData.playerId;
  }
}
