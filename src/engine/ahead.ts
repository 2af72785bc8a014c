import type { LayoutNode } from './build';
import { PictureSource } from './pictureSource';
import { pictures } from './pictures';
import type { Sprite } from './sprite';
import { supply } from './supply';

/** Pictures that can be prepared before they are shown. */
export type Pictures = readonly PictureSource[];

/** The pictures that a node and its descendants show now. */
export const picturesOn = (node: Sprite): Pictures => supply.shownBy(node.container);

/** The loaded pictures that a layout names. */
export function picturesIn({ props, child = [], runtime }: LayoutNode): Pictures {
  const source = props?.skin ? pictures.get(props.skin)?.raw.source : undefined;
  const { uiView } = Object(runtime) as { uiView?: LayoutNode };
  const below = [...child, ...(uiView ? [uiView] : [])].flatMap(picturesIn);
  return source instanceof PictureSource ? [source, ...below] : below;
}

/** Unpacks the next of these pictures and keeps the earlier ones in graphics memory. Call it regularly. */
export const prepare = (expected: Pictures): void => supply.prepare(new Set(expected));
