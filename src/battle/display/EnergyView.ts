/*
 * Shows a figure's energy as looping ball animations, at most six. Balls are added and removed at
 * the end, so the others keep their places and go on playing.
 */
import { Box } from '../../engine';
import { FrameAnimation } from '../../ui/roles';

const MAX_BALLS = 6;
const COLUMNS = 3;
const BALL_SIZE = 30;

/** The energy balls of a player's figure, in rows of three that stack upward. */
export class EnergyView extends Box {
  private readonly energyanis: FrameAnimation[] = [];

  updateEnegy(energy: number): void {
    const count = Math.min(energy, MAX_BALLS);
    while (this.energyanis.length > count) this.energyanis.pop()?.dispose();
    while (this.energyanis.length < count) this.addBall(this.energyanis.length);
  }

  private addBall(index: number): void {
    const x = (index % COLUMNS) * (BALL_SIZE + 1);
    // The fifth ball, index 4, is at x = 1 * 31 = 31 and y = 1 - 2 * 30 = -59.
    const y = 1 - (Math.floor(index / COLUMNS) + 1) * BALL_SIZE;
    const ball = new FrameAnimation(this, x, y);
    ball.playAni('role_nlq', true);
    this.energyanis.push(ball);
  }
}
