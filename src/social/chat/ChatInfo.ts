/*
 * Holds one received channel line and splits its `content` into drawable runs once `parseChatData`
 * is called; until then the run list stays empty.
 */
import type { ChatInfo as Message } from '../../net/messages';
import { GameDataManager } from '../../state/GameDataManager';
import { BaseVo } from '../../state/values/BaseVo';
import { ChatItemContentVo } from './ChatItemContentVo';

/** A line of the world or clan channel. */
export class ChatInfo extends BaseVo {
  playerId = 0n;
  playerName = '';
  fashionBody = 0;
  fashionBorder = 0;
  vipLv = 0;
  content = '';
  gender = 0;
  chatItemContentVos: ChatItemContentVo[] = [];

  constructor(line?: Message) {
    super();
    // Has to follow `super()`: the field defaults above are assigned when it returns and would
    // overwrite anything filled in earlier.
    this.parseBaseData(line);
  }

  parseChatData(): void {
    this.chatItemContentVos = ChatItemContentVo.parse(this.content);
  }

  isSelf(): boolean {
    return this.playerId === GameDataManager.ins.selfPlayerData.playerId;
  }
}
