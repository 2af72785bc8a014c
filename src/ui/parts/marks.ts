import type { LayoutProps } from '../../engine';
import { titleStyle } from './words';

/** Red dot for something new or claimable. Hidden by default. */
export const redDot = <const V extends string>(name: V, x: number, y: number, props?: LayoutProps) =>
  ({ type: 'Image', var: name, props: { x, y, skin: 'common/img_xxtx.png', visible: false, ...props } }) as const;

/** Invisible marker for the guide, where a control is created from data. Taps reach the control beneath. */
export const guideMarker = <const V extends string>(name: V, x: number, y: number, width: number, height = width) =>
  ({ type: 'Box', var: name, props: { x, y, width, height, visible: false } }) as const;

/** Picture and text for an empty list. `name` and `y` belong to the text. Hidden by default. */
export const emptyNote = <const V extends string>(name: V, text: string, y: number, scene = 'friend/none.png') =>
  ({
    type: 'Label',
    var: name,
    props: { x: 75, y, width: 600, align: 'center', text, visible: false, ...titleStyle(34) },
    child: [{ type: 'Image', props: { skin: scene, centerX: 0, bottom: 60 } }],
  }) as const;
