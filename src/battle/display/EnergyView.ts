import { Box } from '../../engine';
import { FrameAnimation } from '../../ui/roles';

const MOST = 6;
const COLUMNS = 3;
const BALL = 30;

/** The energy balls of a player's figure, in rows of three that stack upward. */
export class EnergyView extends Box {
  private readonly energyanis: FrameAnimation[] = [];

  updateEnegy(energy: number): void {
    const count = Math.min(energy, MOST);
    while (this.energyanis.length > count) this.energyanis.pop()?.dispose();
    while (this.energyanis.length < count) this.addBall(this.energyanis.length);
  }

  private addBall(index: number): void {
    const x = (index % COLUMNS) * (BALL + 1);
    const y = 1 - (Math.floor(index / COLUMNS) + 1) * BALL;
    const ball = new FrameAnimation(this, x, y);
    ball.playAni('role_nlq', true);
    this.energyanis.push(ball);
  }
}
