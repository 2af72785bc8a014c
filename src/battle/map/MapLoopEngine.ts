import { MapType } from '../../core';
import type { Texture } from '../../engine';
import { TextureLoopMove } from '../../ui';

const pictures: Record<MapType, string> = {
  [MapType.FAR_MAP]: 'far.jpg',
  [MapType.BACKGROUND_MAP]: 'middle.png',
  [MapType.NEAR_MAP]: 'near.png',
};

const urlOf = (mapID: number, kind: MapType): string => `res/outside/map/${mapID}/${pictures[kind]}`;

/** The pictures of a map's strips. */
export const mapPictures = (mapID: number): string[] =>
  [MapType.FAR_MAP, MapType.BACKGROUND_MAP, MapType.NEAR_MAP].map((kind) => urlOf(mapID, kind));

/** One of the scrolling background strips of the idle fight. */
export class MapLoopEngine extends TextureLoopMove {
  constructor(
    private readonly mapType: MapType,
    /** Pixels per scroll step. */
    readonly scrollXSpeed: number,
  ) {
    super();
  }

  initMap(mapID: number): void {
    this.show(urlOf(mapID, this.mapType));
  }

  /** The near strip is aligned to its bottom edge. */
  protected override loadMapCompleted(texture: Texture, visualWidth: number): void {
    super.loadMapCompleted(texture, visualWidth);
    if (this.mapType === MapType.NEAR_MAP) this.y -= texture.height;
  }
}
