import type { LayoutNode } from './build';
import { PictureSource } from './pictureSource';
import { pictures } from './pictures';
import type { Sprite } from './sprite';
import { supply } from './supply';

/** Pictures that can be prepared before they are shown. */
export type Pictures = readonly PictureSource[];

/** What a node and all below it show now. */
export const picturesOn = (node: Sprite): Pictures => supply.shownBy(node.container);

/** What a layout shows before any code changes it, as far as it is loaded. */
export function picturesIn(node: LayoutNode): Pictures {
  const {
    props = {},
    child = [],
    runtime,
  } = node as {
    props?: { skin?: string };
    child?: readonly LayoutNode[];
    runtime?: { uiView?: LayoutNode };
  };
  const source = props.skin ? pictures.get(props.skin)?.raw.source : undefined;
  const below = [...child, runtime?.uiView ?? []].flat().flatMap(picturesIn);
  return source instanceof PictureSource ? [source, ...below] : below;
}

/** Prepares the next of these pictures; to be called again and again while there is time. */
export const prepare = (expected: Pictures): void => supply.prepare(new Set(expected));
