import type { LayoutNode } from './build';
import { PictureSource } from './pictureSource';
import { pictures } from './pictures';
import type { Sprite } from './sprite';
import { textureMemory } from './textureMemory';

/** Textures that can be prepared before they are shown. */
export type Pictures = readonly PictureSource[];

/** The textures that a node and its descendants currently show. */
export const picturesOn = (node: Sprite): Pictures => textureMemory.sourcesIn(node.container);

/** The loaded textures that a layout uses. */
export function picturesIn({ props, child = [], runtime }: LayoutNode): Pictures {
  const source = props?.skin ? pictures.get(props.skin)?.raw.source : undefined;
  const { uiView } = Object(runtime) as { uiView?: LayoutNode };
  const below = [...child, ...(uiView ? [uiView] : [])].flatMap(picturesIn);
  return source instanceof PictureSource ? [source, ...below] : below;
}

/** Decodes the next of these textures and keeps the previous ones in graphics memory. Call it regularly. */
export const prepare = (expected: Pictures): void => textureMemory.prepare(new Set(expected));
