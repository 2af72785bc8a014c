import { type Image, type Point, type Sprite, stopTweens, tween } from '../../engine';
import { GameDataManager } from '../../state';
import { coverWithMist } from '../mist';

/** Offset to the left and up of a selected land. */
const RAISE = 20;

/** The land of one map. What is attached to it moves along when it is selected. */
export class Land {
  readonly isOpen: boolean;
  private readonly imgTower: Image;
  /** Positions while the land is not selected. */
  private readonly places = new Map<Sprite, Point>();

  constructor(
    readonly mapId: number,
    readonly block: Image,
  ) {
    block.name = mapId;
    this.imgTower = block.childNamed('imgTower') as Image;
    this.isOpen = GameDataManager.ins.getMapIsOpen(mapId);
    if (!this.isOpen) coverWithMist(block);
    this.attach(block);
  }

  /** Attaches a sprite that lies in a layer above the neighbouring lands. */
  attach(thing: Sprite): void {
    this.places.set(thing, { x: thing.x, y: thing.y });
  }

  /** The point above the tower's roof, in the board's coordinates. */
  get towerTop(): Point {
    const { x, y, width } = this.imgTower;
    return { x: this.block.x + x + width / 2, y: this.block.y + y - 5 };
  }

  /** The point below the tower, in the board's coordinates. */
  get towerFoot(): Point {
    const { x, y, width, height } = this.imgTower;
    return { x: this.block.x + x + width / 2, y: this.block.y + y + height };
  }

  raise(ms: number, done: () => unknown = () => {}): void {
    this.imgTower.skin = 'worldmap/img_tower2.png';
    for (const [thing, { x, y }] of this.places)
      tween(thing, { x: x - RAISE, y: y - RAISE }, ms, { ease: 'backOut', ...(thing === this.block && { done }) });
  }

  lower(): void {
    this.imgTower.skin = 'worldmap/img_tower1.png';
    for (const [thing, place] of this.places) {
      stopTweens(thing);
      Object.assign(thing, place);
    }
  }
}
