import type { LayoutProps } from '../../engine';
import { Shade } from '../Shade';
import { picture } from './pictures';
import { STAGE } from './places';

/** Its borders keep their size, for stretched they would let light in at the edges. */
const DARK = { ...STAGE, skin: 'common/bg_hei.png', sizeGrid: '4,4,4,4', mouseEnabled: true } as const;

/** The place where a screen plays that fills the stage, the first node of its layout. */
export const scenery = (skin: string) => picture(skin, { ...STAGE, mouseEnabled: true });

/** The wall behind screens that have no place of their own. */
export const backdrop = scenery('unpack/comp/bg.jpg');

/** The shade of a window, the first node of its layout: dims the whole stage and takes all taps beside the window. */
export const cover = <const V extends string>(name: V, alpha = 0.8, props?: LayoutProps) =>
  ({
    type: 'Image',
    runtime: Shade,
    var: name,
    props: { ...DARK, alpha, ...props },
  }) as const;

/** A picture that grows between its borders. */
const ground =
  (skin: string, sizeGrid: string, props?: LayoutProps) => (x: number, y: number, width: number, height: number) =>
    picture(skin, { x, y, width, height, sizeGrid, ...props });

/** The framed page on which a window's content stands; taps on it never count as taps beside the window. */
export const page = ground('common/img_bg_k.png', '80,80,80,80', { mouseEnabled: true });
/** The same without ornaments, where content reaches into the corners. */
export const sheet = ground('common/sheet.png', '40,40,42,40');
export const card = ground('common/card.png', '22,22,26,22');
/** A hollow for a value or a note. */
export const well = ground('common/well.png', '22,22,26,22');
/** Dark ground for light words and for names in the colours of quality. */
export const board = ground('common/board.png', '16,18,16,18');
/** The same over a scene, which one sees through it. */
export const haze = ground('common/shade.png', '20,20,20,20');
/** Wood with a dark bottom, on which rows of icons glow. */
export const tray = ground('common/tray.png', '40,40,44,40');
/** Behind a name over a scene. */
export const plaque = ground('common/plaque.png', '24,24,28,24');
/** A golden frame around a scene; its middle is open. */
export const frame = ground('common/frame.png', '40,40,40,40');

const ROW = '40,40,44,40';
/** The light ground of a row. */
export const slab = ground('common/row.png', ROW);

/** Grounds of a row that can be claimed, bought or done: they tell its state before a word is read. */
export const rowSkins = {
  open: 'common/row.png',
  due: 'common/row_due.png',
  done: 'common/row_done.png',
  off: 'common/row_off.png',
} as const;

/** The ground of such a row; whoever draws the row sets one of the `rowSkins`. */
export const row = <const V extends string>(name: V, width: number, height: number) =>
  ({ type: 'Image', var: name, props: { width, height, skin: rowSkins.open, sizeGrid: ROW } }) as const;
