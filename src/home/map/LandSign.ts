import { Image, Label, Sprite } from '../../engine';
import { ConfigManager } from '../../tables';
import { titleStyle } from '../../ui/parts';
import type { Land } from './Land';

const HEIGHT = 42;
const PADDING = 16;
const LOCK = 30;
/** The entrances cover the area above. */
const TOP_LIMIT = 206;

/** A land's name on a board below its tower, with a lock while the land is closed. */
export class LandSign extends Sprite {
  constructor({ mapId, isOpen, towerFoot }: Land) {
    super();
    const name = Object.assign(new Label(), { ...titleStyle(24), text: ConfigManager.ins.getMapConfig(mapId)?.name });
    const left = isOpen ? PADDING : PADDING + LOCK;
    const width = left + name.width + PADDING;
    const skin = isOpen ? 'common/plate_wood.png' : 'common/board.png';
    const sizeGrid = isOpen ? '22,22,26,22' : '16,18,16,18';
    this.addChild(Object.assign(new Image(), { skin, sizeGrid, width, height: HEIGHT }));
    this.addChild(Object.assign(name, { x: left, y: 5 }));
    if (!isOpen)
      this.addChild(Object.assign(new Image(), { skin: 'common/lock.png', x: 9, y: 4, width: 32, height: 33 }));
    Object.assign(this, { width, height: HEIGHT, anchorX: 0.5, x: towerFoot.x, y: Math.max(towerFoot.y, TOP_LIMIT) });
  }
}
