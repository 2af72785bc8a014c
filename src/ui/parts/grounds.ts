import type { LayoutProps } from '../../engine';
import { Shade } from '../Shade';
import { picture } from './pictures';
import { STAGE } from './places';

/** Its borders keep their size, for stretched they would let light in at the edges. */
const DARK = { ...STAGE, skin: 'common/bg_hei.png', sizeGrid: '4,4,4,4', mouseEnabled: true } as const;

/** The shade of a window, the first node of its layout: dims the whole stage and takes all taps beside the window. */
export const cover = <const V extends string>(name: V, alpha = 0.8, props?: LayoutProps) =>
  ({
    type: 'Image',
    runtime: Shade,
    var: name,
    props: { ...DARK, alpha, ...props },
  }) as const;

/** The framed page on which a window's content stands; taps on it never count as taps beside the window. */
export const page = (x: number, y: number, width: number, height: number) =>
  picture('common/img_bg_k.png', { x, y, width, height, sizeGrid: '80,80,80,80', mouseEnabled: true });

export const card = (x: number, y: number, width: number, height: number) =>
  picture('common/card.png', { x, y, width, height, sizeGrid: '22,22,26,22' });

/** A hollow for a value or a note. */
export const well = (x: number, y: number, width: number, height: number) =>
  picture('common/well.png', { x, y, width, height, sizeGrid: '22,22,26,22' });

/** Dark ground for light words and for names in the colours of quality. */
export const board = (x: number, y: number, width: number, height: number) =>
  picture('common/board.png', { x, y, width, height, sizeGrid: '16,18,16,18' });
