import { GameConfig, SoundsManager } from '../../../core';
import { type Sprite, type StagePointerEvent, stage } from '../../../engine';
import { ClientSender } from '../../../net';
import { DebugViewUtil, TipsManager } from '../../../ui';
import { ChatDataManager } from '../ChatDataManager';
import { EquipShareMediator } from '../share/EquipShareMediator';
import { HeroShareMediator } from '../share/HeroShareMediator';
import { ownEquipment } from '../share/ownEquipment';
import { FROM_TALK_GATE, hasReached, TALK_GATE, tellTalkGate } from '../talkGate';
import { ChatFaceView } from './ChatFaceView';
import { ChatInputViewUI } from './ChatInputViewUI';
import { attachedDragon, attachedEquipment, Draft } from './Draft';

/** The faces stand over the bar, their right edge so far from its left. */
const FACES_END = 513;

const tell = (text: string): void => TipsManager.ins.showCenterFloatMsg(text);

/** Where lines are written: to the channel that the chat panel shows, or to a friend. */
export class ChatInputView extends ChatInputViewUI {
  private isPrivate = false;
  private toPlayerId: bigint | undefined;
  private readonly draft = new Draft();
  private faces: ChatFaceView | undefined;

  constructor() {
    super();
    this.bind(this.btnFace, this.toggleFaces);
    this.bind(this.btnSend, this.onBtnSendClick);
    this.bind(this.btnShare, this.onBtnShare);
    this.bind(this.btnShareHero, this.onBtnShareHero);
    this.bind(this.btnShareEquip, this.onBtnShareEquip);
    this.inputChat.on('enter', this, () => this.inputChat.text && this.onBtnSendClick());
  }

  /** Begins without a thing to show; what was typed stays. */
  initView(isPrivate = false): void {
    this.isPrivate = isPrivate;
    this.draft.clear();
    this.invite();
  }

  setPrivateId(toPlayerId: bigint | undefined): void {
    this.toPlayerId = toPlayerId;
  }

  /** The empty field asks for a line, or tells from when on there can be one. */
  invite(): void {
    this.inputChat.prompt = this.isPrivate || hasReached(TALK_GATE) ? '说点什么……' : FROM_TALK_GATE;
  }

  /** Closes the faces and the choice of what to share. */
  fold(): void {
    this.closeFaces();
    this.imgShare.visible = false;
  }

  private bind(button: Sprite, act: () => unknown): void {
    button.on('click', this, () => {
      SoundsManager.ins.playEffect('common_click_2');
      act.call(this);
    });
  }

  private toggleFaces(): void {
    if (this.faces) this.closeFaces();
    else {
      this.imgShare.visible = false;
      this.faces = this.addChild(new ChatFaceView((face) => this.choiceFaceCall(face)));
      this.faces.x = FACES_END - this.faces.width;
      this.faces.y = -this.faces.height;
      stage.on('press', this, this.pressed);
    }
  }

  /** A tap beside the faces closes them; their button does so by itself. */
  private pressed({ target }: StagePointerEvent): void {
    for (let node = target; node; node = node.parent) if (node === this.faces || node === this.btnFace) return;
    this.closeFaces();
  }

  private closeFaces(): void {
    stage.off('press', this, this.pressed);
    this.faces?.destroy();
    this.faces = undefined;
  }

  private choiceFaceCall(face: number): void {
    this.inputChat.text += `[:${face}]`;
    this.closeFaces();
  }

  private onBtnSendClick(): void {
    const { text } = this.inputChat;
    if (!text) tell('聊天消息不能为空！');
    // A private line without a friend to go to stays where it is.
    if (!text || (this.isPrivate && !this.toPlayerId)) return;
    if (text.startsWith('#')) this.command(text);
    else this.say(this.draft.finish(text));
    this.inputChat.text = '';
    this.draft.clear();
    this.fold();
  }

  private say(line: string): void {
    if (this.toPlayerId) ClientSender.reqFriendChat(this.toPlayerId, line);
    else ClientSender.reqChat(ChatDataManager.ins.chatChannelType, line);
  }

  private command(text: string): void {
    if (text === GameConfig.DEBUG_LINE) DebugViewUtil.switchVisible();
    else ClientSender.reqGmMsg(text);
  }

  private onBtnShare(): void {
    this.closeFaces();
    if (!hasReached(TALK_GATE)) tellTalkGate();
    else if (this.draft.isTaken) tell('只能分享一件物品');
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
    tell('您没有装备可供分享,请前往获取装备');
  }

  private attach(thing: ReturnType<typeof attachedDragon>): void {
    this.imgShare.visible = false;
    const text = this.draft.attach(this.inputChat.text, thing);
    if (text === undefined) tell('分享宠物名字超过聊天字数限制！');
    else this.inputChat.text = text;
  }
}
