/*
 * Lays out a channel line once, when it is constructed, and builds its sprites only in `draw`. The
 * speaker's name and the message runs are flowed as one text. Runs must already be parsed, because
 * `chatItemContentVos` is read in the constructor and not again.
 */
import { LookPlayerType } from '../../core';
import { Image, Sprite } from '../../engine';
import { ClientSender } from '../../net';
import { CommonUtil } from '../../ui';
import { tidy } from '../../ui/tidy';
import { ChatDataManager } from './ChatDataManager';
import type { ChatInfo } from './ChatInfo';
import { drawPieces } from './lines/drawPieces';
import { type Flowed, flow } from './lines/flow';
import type { Line } from './lines/LineColumn';
import { runsOf } from './lines/runsOf';

const OWN_COLOR = '#D6EBAD';
const LEFT = 10;
const WIDTH = 730;
const MIN_HEIGHT = 26;

/** A line of the world or clan channel, with the speaker's name. */
export class ChatItemView implements Line {
  private readonly flowed: Flowed;

  constructor(private readonly chatInfo: ChatInfo) {
    const isSelf = chatInfo.isSelf();
    const words = { color: isSelf ? OWN_COLOR : ChatDataManager.MSG_COLOR, mask: CommonUtil.checkBlockWord };
    const name = isSelf ? '我' : tidy(chatInfo.playerName);
    const speaker = {
      text: `${name}：`,
      color: words.color,
      bold: true,
      tap: isSelf ? undefined : this.requestSpeaker,
    };
    this.flowed = flow([speaker, ...runsOf(chatInfo.chatItemContentVos, words)], WIDTH);
  }

  get height(): number {
    return Math.max(MIN_HEIGHT, this.flowed.height);
  }

  draw(): Sprite {
    const view = new Sprite();
    const skin = this.chatInfo.isSelf() ? 'chat/line_own.png' : 'chat/line.png';
    // For a text 100 wide the bubble is 118 wide from x 1 to 119, which leaves 9 on both sides of
    // text drawn from 10 to 110.
    const size = { width: this.flowed.width + 2 * LEFT - 2, height: this.height + 5 };
    view.addChild(Object.assign(new Image(), { x: 1, y: -2, ...size, skin, sizeGrid: '14,16,16,16' }));
    drawPieces(view, this.flowed, LEFT, Math.floor((this.height - this.flowed.height) / 2));
    return view;
  }

  /**
   * An arrow field, so it is set before the constructor body reads it and keeps `this` when passed
   * as a bare callback.
   */
  private readonly requestSpeaker = (): void =>
    ClientSender.reqFriendMoreInfo(LookPlayerType.CHAT, this.chatInfo.playerId);
}
