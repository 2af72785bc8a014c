import { MapType } from '../../core';
import type { Texture } from '../../engine';
import { TextureLoopMove } from '../../ui';

const pictures: Record<MapType, string> = {
  [MapType.FAR_MAP]: 'far.jpg',
  [MapType.BACKGROUND_MAP]: 'middle.png',
  [MapType.NEAR_MAP]: 'near.png',
};

/** One of the strips of land that pass behind and before the idle fight. */
export class MapLoopEngine extends TextureLoopMove {
  constructor(
    private readonly mapType: MapType,
    /** Pixels per step of the land. */
    readonly scrollXSpeed: number,
  ) {
    super();
  }

  initMap(mapID: number): void {
    this.show(`res/outside/map/${mapID}/${pictures[this.mapType]}`);
  }

  /** The near strip was placed by its foot. */
  protected override loadMapCompleted(texture: Texture, visualWidth: number): void {
    super.loadMapCompleted(texture, visualWidth);
    if (this.mapType === MapType.NEAR_MAP) this.y -= texture.height;
  }
}
