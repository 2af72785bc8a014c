import type { LayoutProps } from '../../engine';
import { titleStyle } from './words';

/** Says that something is new or to be claimed; it shows when code says so. */
export const redDot = <const V extends string>(name: V, x: number, y: number, props?: LayoutProps) =>
  ({ type: 'Image', var: name, props: { x, y, skin: 'common/img_xxtx.png', visible: false, ...props } }) as const;

/** Where the guide points at something that is made from data: a tap there reaches what lies below. */
export const guideSpot = <const V extends string>(name: V, x: number, y: number, width: number, height = width) =>
  ({ type: 'Box', var: name, props: { x, y, width, height, visible: false } }) as const;

/** What an empty list shows: a small scene, and below it its words, whose place this is. Hidden until there is nothing. */
export const emptyNote = <const V extends string>(name: V, text: string, y: number, scene = 'friend/none.png') =>
  ({
    type: 'Label',
    var: name,
    props: { x: 75, y, width: 600, align: 'center', text, visible: false, ...titleStyle(34) },
    child: [{ type: 'Image', props: { skin: scene, centerX: 0, bottom: 60 } }],
  }) as const;
