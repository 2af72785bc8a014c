import type { LayoutProps } from '../../engine';
import { Shade } from '../Shade';
import { picture } from './pictures';
import { STAGE } from './places';

/** The size grid keeps the borders at their size. Stretched borders would be transparent at the edges. */
const DARK = { ...STAGE, skin: 'common/bg_hei.png', sizeGrid: '4,4,4,4', mouseEnabled: true } as const;

/** Full-screen background picture, the first node of a layout. */
export const scenery = (skin: string) => picture(skin, { ...STAGE, mouseEnabled: true });

/** Background of screens without a picture of their own. */
export const backdrop = scenery('unpack/comp/bg.jpg');

/** Shade of a window, the first node of its layout: dims the stage and takes the taps beside the window. */
export const cover = <const V extends string>(name: V, alpha = 0.8, props?: LayoutProps) =>
  ({
    type: 'Image',
    runtime: Shade,
    var: name,
    props: { ...DARK, alpha, ...props },
  }) as const;

/** Picture whose borders keep their size. */
const background =
  (skin: string, sizeGrid: string, props?: LayoutProps) => (x: number, y: number, width: number, height: number) =>
    picture(skin, { x, y, width, height, sizeGrid, ...props });

/** Framed page of a window. Taps on it don't count as taps beside the window. */
export const page = background('common/img_bg_k.png', '80,80,80,80', { mouseEnabled: true });
/** Page without ornaments, for content that reaches into the corners. */
export const sheet = background('common/sheet.png', '40,40,42,40');
export const card = background('common/card.png', '22,22,26,22');
/** Recessed field for a value or a note. */
export const well = background('common/well.png', '22,22,26,22');
/** Dark background for light text and quality colours. */
export const board = background('common/board.png', '16,18,16,18');
/** Translucent dark background, for use above a picture. */
export const haze = background('common/shade.png', '20,20,20,20');
/** Wooden tray for rows of icons. */
export const tray = background('common/tray.png', '40,40,44,40');
/** Background of a name above a picture. */
export const plaque = background('common/plaque.png', '24,24,28,24');
/** Golden frame with a transparent middle. */
export const frame = background('common/frame.png', '40,40,40,40');

const ROW = '40,40,44,40';
/** Light background of a row. */
export const slab = background('common/row.png', ROW);

/** Row backgrounds by state: open, claimable, done, and unavailable. */
export const rowSkins = {
  open: 'common/row.png',
  due: 'common/row_due.png',
  done: 'common/row_done.png',
  off: 'common/row_off.png',
} as const;

/** Row background. Set its skin to one of `rowSkins`. */
export const row = <const V extends string>(name: V, width: number, height: number) =>
  ({ type: 'Image', var: name, props: { width, height, skin: rowSkins.open, sizeGrid: ROW } }) as const;
