import { type Image, type Point, type Sprite, stopTweens, tween } from '../../engine';
import { GameDataManager } from '../../state';
import { veil } from '../mist';

/** A chosen land stands out by so much to the left and up. */
const RAISE = 20;

/** The land of one map. It takes along what lies on it when it stands out. */
export class Land {
  readonly isOpen: boolean;
  private readonly imgTower: Image;
  /** Where everything lies while the land is not chosen. */
  private readonly places = new Map<Sprite, Point>();

  constructor(
    readonly mapId: number,
    readonly block: Image,
  ) {
    block.name = mapId;
    this.imgTower = block.childNamed('imgTower') as Image;
    this.isOpen = GameDataManager.ins.getMapIsOpen(mapId);
    if (!this.isOpen) veil(block);
    this.carry(block);
  }

  /** Something that lies on the land but above its neighbours. */
  carry(thing: Sprite): void {
    this.places.set(thing, { x: thing.x, y: thing.y });
  }

  /** The point over the tower's roof, on the board. */
  get towerTop(): Point {
    const { x, y, width } = this.imgTower;
    return { x: this.block.x + x + width / 2, y: this.block.y + y - 5 };
  }

  /** The point under the tower, on the board. */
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
