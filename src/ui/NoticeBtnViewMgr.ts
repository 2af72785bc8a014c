import { Button, type Sprite } from '../engine';
import { FrameAnimation } from './roles/FrameAnimation';

/** Duels between players: the functions that other features use. */
export interface Duels {
  /** Lets the player choose a stake and send a challenge. */
  showDepositView(toPlayerId: bigint): void;
  /** Asks the player whether to accept the duel. */
  showApplySureView(): void;
  /** Stops the invitation's timeout when the duel begins. */
  pkApplyTimerDispose(): void;
}

const WIDTH = 120;
const HEIGHT = 100;

/** Button with an invitation to a duel. It floats over the current main screen. */
export class NoticeBtnViewMgr {
  static readonly ins = new NoticeBtnViewMgr();

  /** Set at startup. */
  duels: Duels | undefined;
  readonly btnPK = new Button();
  private pkAni: FrameAnimation | undefined;

  constructor() {
    const { btnPK } = this;
    // Below the entrances on the left.
    Object.assign(btnPK, { width: WIDTH, height: HEIGHT, y: 455 });
    Object.assign(btnPK, { scaleX: 0.9, scaleY: 0.9, visible: false, keepAlive: true });
    btnPK.on('click', this, this.onBtnPK);
  }

  /** Moves the button to another screen. */
  addToParent(parent: Sprite): void {
    parent.addChild(this.btnPK);
  }

  setBtnPkMsg(isShow: boolean): void {
    this.btnPK.visible = isShow;
    if (!isShow) this.pkAni?.aniStop();
    else if (this.pkAni) this.pkAni.aniPlay(0, true);
    else {
      this.pkAni = new FrameAnimation(this.btnPK, WIDTH / 2, HEIGHT / 2);
      this.pkAni.playAni('pk_btnAni', true);
    }
  }

  private onBtnPK(): void {
    this.setBtnPkMsg(false);
    this.duels?.showApplySureView();
  }
}
