import { TimerManager } from '../../core';
import { layout, type Sprite, timers } from '../../engine';
import { board, label } from '../../ui/parts';

const SECOND = 1000;
const MINUTE = 60;
/** Seconds that the bar counts beyond the server's time, so that the beasts have arrived when it ends. */
const EXTRA_SECONDS = 3;

class BossTimeUI extends layout({
  type: 'View',
  props: { x: 8, y: 136, width: 264, height: 32 },
  child: [
    board(0, -6, 264, 38),
    label('lab_BossTime', { width: 264, height: 32, fontSize: 20, color: '#fbf0ef', bold: true, align: 'center' }),
  ],
}) {}

/** Countdown until the giant beasts arrive, left of the entrances. */
export class BossArrival {
  private readonly bar = new BossTimeUI();
  private end = 0;
  /** Seconds left at which the list is requested again: the next full minute. */
  private refreshAt = 0;

  /** `refresh` requests the list of beasts again: once a minute, and when the countdown ends. */
  constructor(
    panel: Sprite,
    private readonly refresh: () => unknown,
  ) {
    panel.addChild(this.bar).visible = false;
  }

  /** Starts the countdown, or hides the bar when no seconds are left. */
  show(seconds: number): void {
    this.bar.visible = seconds > 0;
    this.end = TimerManager.getServerTime() + seconds + EXTRA_SECONDS;
    this.refreshAt = Math.floor((this.bossStartTime - 1) / MINUTE) * MINUTE;
    this.showTime();
    if (seconds > 0) timers.every(SECOND, this.bar, this.startTime);
    else timers.stop(this.bar, this.startTime);
  }

  private get bossStartTime(): number {
    return this.end - TimerManager.getServerTime();
  }

  private readonly startTime = (): void => {
    this.showTime();
    if (this.bossStartTime > this.refreshAt) return;
    timers.stop(this.bar, this.startTime);
    this.refresh();
  };

  private showTime(): void {
    this.bar.lab_BossTime.text = `BOSS即将来袭 ${TimerManager.toHourMinSecond(this.bossStartTime)}`;
  }
}
