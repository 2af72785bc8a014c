import { TimerManager } from '../../core';
import { layout, type Sprite, timers } from '../../engine';
import { board, label } from '../../ui/parts';

const SECOND = 1000;
const MINUTE = 60;
/** The bar counts a little longer than the server, so that the beasts are there when it ends. */
const GRACE = 3;

class BossTimeUI extends layout(
  {
    type: 'View',
    props: { y: 180, width: 750, height: 32 },
    child: [
      board(210, -8, 330, 46),
      label('lab_BossTime', { width: 750, height: 32, fontSize: 20, color: '#fbf0ef', bold: true, align: 'center' }),
    ],
  },
  'ui.boss.BossTimeUI',
) {}

/** Counts down over the map until the giant beasts come. */
export class BossArrival {
  private readonly bar = new BossTimeUI();
  private bossStartTime = 0;

  /** `ask` asks the server again: once a minute, and when the time has come. */
  constructor(
    panel: Sprite,
    private readonly ask: () => unknown,
  ) {
    panel.addChild(this.bar).visible = false;
  }

  /** Shows the seconds that are left; without any the bar goes. */
  show(seconds: number): void {
    this.bar.visible = seconds > 0;
    this.bossStartTime = seconds + GRACE;
    this.showTime();
    if (seconds > 0) timers.every(SECOND, this.bar, this.startTime);
    else timers.stop(this.bar, this.startTime);
  }

  private readonly startTime = (): void => {
    this.bossStartTime--;
    this.showTime();
    if (this.bossStartTime >= 0 && this.bossStartTime % MINUTE !== 0) return;
    timers.stop(this.bar, this.startTime);
    this.ask();
  };

  private showTime(): void {
    this.bar.lab_BossTime.text = `BOSS即将来袭 ${TimerManager.toHourMinSecond(this.bossStartTime)}`;
  }
}
