import { TimerManager } from '../../core';
import { type Label, type Sprite, timers } from '../../engine';

const SECOND = 1000;

/** The mystery merchant's stall: it stands while he is there, and tells how long he stays. */
export class MerchantStall {
  /** Seconds until he leaves. */
  private ShoperTime = 0;

  constructor(
    private readonly stall: Sprite,
    private readonly labTimer: Label,
  ) {}

  /** `endTime` counts milliseconds of the server's clock; 0 when he has not come. */
  show(endTime: bigint): void {
    if (!endTime) return;
    const left = Number(endTime / 1000n) - TimerManager.getServerTime();
    if (left === 0) return;
    this.stall.visible = left > 0;
    this.ShoperTime = left;
    if (left > 0) timers.every(SECOND, this.stall, this.timerRun);
  }

  private readonly timerRun = (): void => {
    if (this.ShoperTime <= 0) {
      timers.stop(this.stall, this.timerRun);
      this.stall.visible = false;
      return;
    }
    this.ShoperTime--;
    this.labTimer.text = TimerManager.toHourMinSecond(this.ShoperTime);
  };
}
