import { Box, Image, tween } from '../../engine';

export const BAR_WIDTH = 146;
const FILL_WIDTH = 130;
const ANIMATION_MS = 250;

/** A fighter's hit points with the icon of its element. */
export class RoleBloodBar extends Box {
  private readonly bg = this.picture(0, 0, BAR_WIDTH, '10,10,10,10');
  private readonly fill = this.picture(8, 1, FILL_WIDTH, '2,2,2,2');
  private readonly originIcon = this.addChild(new Image());

  constructor() {
    super();
    this.bg.skin = 'battle/xuetiao_2.png';
    this.fill.skin = 'battle/xuetiao_1.png';
    this.originIcon.x = -30;
    this.originIcon.y = -10;
  }

  /** A full bar of an element. */
  init(sourceType = 1): void {
    this.fill.width = FILL_WIDTH;
    this.originIcon.skin = `battle/origin_${sourceType}.png`;
  }

  /**
   * The share that is lost, from 0 to 1: the bar runs down from the right. It is not clipped, since a dozen clips in a fight
   * cost more than all its figures.
   */
  setProgress(value: number): void {
    tween(this.fill, { width: (1 - Math.min(1, Math.max(0, value))) * FILL_WIDTH }, ANIMATION_MS, { ease: 'expoOut' });
  }

  private picture(x: number, y: number, width: number, sizeGrid: string): Image {
    const picture = this.addChild(new Image());
    Object.assign(picture, { x, y, width, sizeGrid });
    return picture;
  }
}
