/*
 * Connects the duel messages and buttons with the four duel screens. An invitation is stored and
 * announced by the notice button, and its screen opens when `showApplySureView` is called. On the
 * challenger's side the deposit screen hands its answer time on to the countdown.
 */
import type { ResPkFightResult, ResPkTargetApply } from '../../net';
import { type Duels, NoticeBtnViewMgr } from '../../ui';
import { PKApplySureMediator } from './PKApplySureMediator';
import { PKApplyTimeMediator } from './PKApplyTimeMediator';
import { PKDepositMediator } from './PKDepositMediator';
import { PKResultMediator } from './PKResultMediator';

/** Opens the duel screens and keeps the latest invitation. */
export class PKManager implements Duels {
  /**
   * The single instance that holds the invitation, so callers share it instead of creating their
   * own.
   */
  static readonly ins = new PKManager();

  private invitation: ResPkTargetApply | undefined;
  private pkApplyTimeMediator: PKApplyTimeMediator | undefined;

  resPkTargetApplyHandler(invitation: ResPkTargetApply): void {
    // An id that is missing or 0 names no challenger, so the stored invitation stays as it is.
    if (!invitation.playerId) return;
    // A newer invitation replaces the older one; there is no queue.
    this.invitation = invitation;
    NoticeBtnViewMgr.ins.setBtnPkMsg(true);
  }

  showApplySureView(): void {
    if (this.invitation) new PKApplySureMediator(this.invitation).open();
  }

  showDepositView(toPlayerId: bigint): void {
    new PKDepositMediator(toPlayerId, (time) => this.showApplyTimerView(time)).open();
  }

  /** `time` is the number of seconds that the invited player has to respond. */
  showApplyTimerView(time: number): void {
    // Kept so that `pkApplyTimerDispose` can close the countdown from outside.
    this.pkApplyTimeMediator = new PKApplyTimeMediator(time).open();
  }

  pkApplyTimerDispose(): void {
    this.pkApplyTimeMediator?.dispose();
  }

  showResultView(result: ResPkFightResult): void {
    new PKResultMediator(result).open();
  }

  /** Called when the player logs out. */
  clear(): void {
    // Without this, the next account could open an invitation meant for the previous one.
    this.invitation = undefined;
    NoticeBtnViewMgr.ins.setBtnPkMsg(false);
  }
}
