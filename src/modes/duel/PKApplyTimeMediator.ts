/*
 * Counts down the time that the invited player has, as a number and as a growing dial. Running out
 * of time and giving up take the same path, which closes the screen and sends a cancel with the
 * player's own id. A cancel from the server just closes it.
 */
import type { Sprite } from '../../engine';
import { ClientSender, Protocol } from '../../net';
import { GameDataManager } from '../../state';
import { countDown, LayerManager, Screen } from '../../ui';
import { PKApplyTimeViewUI } from './PKApplyTimeViewUI';
import { DUEL_RULES } from './rules';

const SECOND = 1000;
const RADIUS = 40;
const BOTTOM = 90;

/** A dark sector that grows clockwise from the bottom of the clock. */
class Dial {
  private shown = 0;

  constructor(private readonly face: Sprite) {}

  get degrees(): number {
    return this.shown;
  }
  /**
   * `move` changes this property, and each change redraws the face. Without `clear` the sectors
   * would pile up. At 180 the sector runs from 90 to 270 degrees.
   */
  set degrees(degrees: number) {
    this.shown = degrees;
    this.face.draw.clear().sector(0, 0, RADIUS, BOTTOM, BOTTOM + degrees, '#2D2727');
  }
}

/** The challenger's countdown while the invited player decides. */
export class PKApplyTimeMediator extends Screen<PKApplyTimeViewUI> {
  constructor(private readonly time: number) {
    super();
  }

  protected initView(): void {
    const view = this.show(new PKApplyTimeViewUI(), LayerManager.TIP_LAYER, { mask: true });
    this.explainWith(view.btnHelp, DUEL_RULES);
    this.tap(view.btnGiveup, this.onBtnGiveup);
    this.answer(Protocol.RES_PK_CANCEL, this.dispose);
    // With no time left, the request is cancelled before a countdown or a dial starts.
    if (this.time <= 0) {
      this.onBtnGiveup();
      return;
    }
    countDown(view.lblTime, this.time, { words: String, over: () => this.onBtnGiveup() });
    // The dial takes as long as the number: 42 seconds become 42000 milliseconds for the full
    // circle.
    this.move(new Dial(view.sprTime), { degrees: 360 }, this.time * SECOND);
  }

  private onBtnGiveup(): void {
    this.dispose();
    ClientSender.reqPkCancel(GameDataManager.ins.selfPlayerData.playerId);
  }
}
