/*
 * Takes what the player types, picks or shares and sends it to the current channel, to a friend or
 * as a command. Shared things pass through a `Draft`: the field shows a short label, which is
 * swapped for the full link on sending. The owner calls `initView` for each use and, for private
 * chat, `setPrivateId` to name the recipient.
 */
import { GameConfig, SoundsManager } from '../../../core';
import type { Sprite } from '../../../engine';
import { ClientSender } from '../../../net';
import { DebugViewUtil, TipsManager } from '../../../ui';
import { ChatDataManager } from '../ChatDataManager';
import { EquipShareMediator } from '../share/EquipShareMediator';
import { HeroShareMediator } from '../share/HeroShareMediator';
import { ownEquipment } from '../share/ownEquipment';
import { hasReached, showTalkGateTip, TALK_GATE, TALK_GATE_TIP } from '../talkGate';
import { ChatFaceView } from './ChatFaceView';
import { ChatInputViewUI } from './ChatInputViewUI';
import { attachedDragon, attachedEquipment, Draft } from './Draft';

/** Right edge of the face picker, which opens above the bar. */
const FACES_RIGHT = 513;

const showTip = (text: string): void => TipsManager.ins.showCenterFloatMsg(text);

/** Input for the channel that the chat panel shows, or for a friend. */
export class ChatInputView extends ChatInputViewUI {
  private isPrivate = false;
  private toPlayerId: bigint | undefined;
  private draft = new Draft();
  private faces: ChatFaceView | undefined;

  constructor() {
    super();
    this.bind(this.btnFace, this.toggleFaces);
    this.bind(this.btnSend, this.onBtnSendClick);
    this.bind(this.btnShare, this.onBtnShare);
    this.bind(this.btnShareHero, this.onBtnShareHero);
    this.bind(this.btnShareEquip, this.onBtnShareEquip);
    // Enter in an empty field does nothing, while the send button shows a tip.
    this.inputChat.on('enter', this, () => this.inputChat.text && this.onBtnSendClick());
  }

  /** Removes a shared thing from the draft; typed text stays. */
  initView(isPrivate = false): void {
    this.isPrivate = isPrivate;
    this.draft = new Draft();
    this.updatePrompt();
  }

  /**
   * A set recipient takes precedence over the channel in `sendLine`, so pass undefined to return
   * to channel chat.
   */
  setPrivateId(toPlayerId: bigint | undefined): void {
    this.toPlayerId = toPlayerId;
  }

  /** Updates the prompt, which says when the chat opens while it is locked. */
  updatePrompt(): void {
    this.inputChat.prompt = this.isPrivate || hasReached(TALK_GATE) ? '说点什么……' : TALK_GATE_TIP;
  }

  /** Closes the face picker and the choice of what to share. */
  closePopups(): void {
    this.closeFaces();
    this.imgShare.visible = false;
  }

  private closeFaces(): void {
    this.faces?.destroy();
    this.faces = undefined;
  }

  private bind(button: Sprite, handler: () => unknown): void {
    button.on('click', this, () => {
      SoundsManager.ins.playEffect('common_click_2');
      // The methods are handed over unbound, so `this` has to be supplied here.
      handler.call(this);
    });
  }

  private toggleFaces(): void {
    if (this.faces) {
      this.closeFaces();
      return;
    }
    this.faces = this.addChild(new ChatFaceView((face) => this.choiceFaceCall(face)));
    // The picker is 500 by 400, which places it at x 13 and y -400, with its lower edge on the top
    // of the bar.
    this.faces.x = FACES_RIGHT - this.faces.width;
    this.faces.y = -this.faces.height;
  }

  private choiceFaceCall(face: number): void {
    // Face 5 is added as `[:5]`, which `ChatItemContentVo.parse` reads back as a face because its
    // body is a plain number.
    this.inputChat.text += `[:${face}]`;
    this.closeFaces();
  }

  private onBtnSendClick(): void {
    const { text } = this.inputChat;
    if (!text) showTip('聊天消息不能为空！');
    // Without a recipient, a private line stays in the field.
    if (!text || (this.isPrivate && !this.toPlayerId)) return;
    if (text.startsWith('#')) this.sendCommand(text);
    else this.sendLine(text);
    this.inputChat.text = '';
    // A new draft lets the next line share something again.
    this.draft = new Draft();
  }

  private sendLine(text: string): void {
    // If the player has deleted the label from the field, nothing is replaced and the text goes
    // out as typed.
    const line = this.draft.toSentText(text);
    if (this.toPlayerId) ClientSender.reqFriendChat(this.toPlayerId, line);
    else ClientSender.reqChat(ChatDataManager.ins.chatChannelType, line);
  }

  private sendCommand(text: string): void {
    if (text === GameConfig.DEBUG_LINE) DebugViewUtil.switchVisible();
    else ClientSender.reqGmMsg(text);
  }

  /**
   * The gate is checked first, then the limit of one shared thing per line; only after both does
   * the choice open or close.
   */
  private onBtnShare(): void {
    if (!hasReached(TALK_GATE)) showTalkGateTip();
    else if (this.draft.hasThing) showTip('只能分享一件物品');
    else this.imgShare.visible = !this.imgShare.visible;
  }

  private onBtnShareHero(): void {
    new HeroShareMediator((hero) => this.attach(attachedDragon(hero))).open();
  }

  private onBtnShareEquip(): void {
    if (ownEquipment().length > 0) {
      new EquipShareMediator((piece) => this.attach(attachedEquipment(piece))).open();
      return;
    }
    SoundsManager.ins.playEffect('common_click_3');
    showTip('您没有装备可供分享,请前往获取装备');
  }

  private attach(thing: ReturnType<typeof attachedDragon>): void {
    this.imgShare.visible = false;
    // Undefined means that text and label together exceed the limit; the draft and the field then
    // stay as they were.
    const text = this.draft.attach(this.inputChat.text, thing);
    if (text === undefined) showTip('分享宠物名字超过聊天字数限制！');
    else this.inputChat.text = text;
  }
}
