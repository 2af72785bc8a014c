/*
 * Draws one private message as a bubble with the speaker's head. The text is flowed once in the
 * constructor, because the column needs the height and draw needs the pieces. Both use the same
 * flowed text, so the measured and drawn sizes agree.
 */
import { FriendListType, LookPlayerType } from '../../core';
import { Image, Sprite } from '../../engine';
import { ClientSender } from '../../net';
import { GameDataManager } from '../../state';
import { ChatDataManager } from '../chat/ChatDataManager';
import { drawPieces } from '../chat/lines/drawPieces';
import { type Flowed, flow } from '../chat/lines/flow';
import type { Line } from '../chat/lines/LineColumn';
import { runsOf } from '../chat/lines/runsOf';
import type { PrivateChatInfo } from '../chat/PrivateChatInfo';

const WIDTH = 494;
const HEAD = { width: 68, height: 70 };
/** Distance from the head to the bubble's text. */
const TAIL = 28;
const PADDING = { x: 18, y: 18 };
/**
 * 494 − 68 − 28 − 18 − 4 = 376 is left for the text.
 */
const WRAP = WIDTH - HEAD.width - TAIL - PADDING.x - 4;
/** The bubble's tail needs this height. */
const MIN_HEIGHT = 62;

const MALE = 1;
/**
 * Every value other than 1 gives the girl's picture, including the 0 that drawHead uses for an
 * unknown speaker.
 */
export const headSkin = (gender: number): string => (gender === MALE ? 'friend/img_boy.png' : 'friend/img_girl.png');

/** A line between friends, as a bubble beside the speaker's head. The player's own lines are mirrored. */
export class PrivateChatItemView implements Line {
  private readonly flowed: Flowed;

  constructor(private readonly line: PrivateChatInfo) {
    this.flowed = flow(runsOf(line.chatItemContentVos, { color: ChatDataManager.PRIVATE_MSG_COLOR }), WRAP);
  }

  get height(): number {
    return Math.max(HEAD.height, this.bubbleHeight);
  }

  draw(): Sprite {
    const view = new Sprite();
    const isSelf = this.line.isSelf();
    const width = TAIL + this.flowed.width + PADDING.x;
    // For text 100 wide the bubble is 28 + 100 + 18 = 146 wide. The player's own starts at 494 −
    // 68 − 146 = 280, a friend's at 68.
    const left = isSelf ? WIDTH - HEAD.width - width : HEAD.width;
    const bubble = view.addChild(new Image());
    bubble.skin = isSelf ? 'friend/img_mydhk.png' : 'friend/chat.png';
    const size = { width, height: this.bubbleHeight, sizeGrid: '42,24,20,30' };
    // A negative scale draws to the left of x, so the mirrored bubble is placed by its right edge.
    Object.assign(bubble, size, isSelf ? { x: left + width, scaleX: -1 } : { x: left });
    const top = Math.floor((this.bubbleHeight - this.flowed.height) / 2) - 1;
    // Mirroring swaps the sides of the tail, so the player's own text starts after the padding
    // instead.
    drawPieces(view, this.flowed, left + (isSelf ? PADDING.x : TAIL), top);
    this.drawHead(view, isSelf ? WIDTH - HEAD.width : 0);
    return view;
  }

  private get bubbleHeight(): number {
    // Text 20 high needs 20 + 36 = 56 and is raised to 62; text 50 high gives 86.
    return Math.max(MIN_HEIGHT, this.flowed.height + 2 * PADDING.y);
  }

  private drawHead(view: Sprite, x: number): void {
    const { sendPlayerId } = this.line;
    const state = GameDataManager.ins;
    // The player's own data is held apart from the friends. A speaker who is no longer a friend
    // may not be found.
    const speaker = this.line.isSelf()
      ? state.selfPlayerData
      : state.getFriendInfoById(sendPlayerId, FriendListType.FRIEND);
    const head = view.addChild(Object.assign(new Image(), { x, ...HEAD, skin: headSkin(speaker?.gender ?? 0) }));
    head.on('click', head, () => ClientSender.reqFriendMoreInfo(LookPlayerType.CHAT, sendPlayerId));
  }
}
