import type { LayoutProps } from '../engine';
import { Shade } from './Shade';

/** The colours of words; all else that has a colour is a picture. */
export const inks = {
  /** Reading text and outlines. */
  ink: '#4a2a1a',
  head: '#7a4420',
  quiet: '#8a6238',
  /** Gains and values on parchment. */
  value: '#0d5850',
  /** Words on dark ground and on buttons. */
  light: '#fffaea',
} as const;

/** Names in the colours of quality read on any ground by their dark rim. */
export const nameStyle = { bold: true, stroke: 3, strokeColor: '#2b1420' } as const;

const buttonSkins = {
  gold: 'comp/btn_2y.png',
  jade: 'comp/btn_2g.png',
  coral: 'comp/btn_2o.png',
  teal: 'comp/btn_blue.png',
} as const;

export type Tone = keyof typeof buttonSkins;

const STAGE = { width: 750, height: 1334 } as const;

/** What the head bar and the tabs leave free: all that is read or tapped on a feature's screen lies within. */
export const FREE = { x: 0, y: 100, width: 750, height: 1090 } as const;

/** Its borders keep their size, for stretched they would let light in at the edges. */
const DARK = { ...STAGE, skin: 'common/bg_hei.png', sizeGrid: '4,4,4,4', mouseEnabled: true } as const;

/** Words in the title face, light with a dark rim: captions, names of screens, amounts on pictures. */
export const titleStyle = (fontSize: number, color: string = inks.light) =>
  ({ font: 'title', fontSize, color, stroke: Math.round(fontSize / 6), strokeColor: inks.ink }) as const;

export const label = <const V extends string>(name: V, props: LayoutProps) =>
  ({ type: 'Label', var: name, props: { fontSize: 24, color: inks.ink, ...props } }) as const;

/** Fixed words. */
export const words = (text: string, props: LayoutProps) =>
  ({ type: 'Label', props: { fontSize: 24, color: inks.ink, text, ...props } }) as const;

export const image = <const V extends string>(name: V, props: LayoutProps) =>
  ({ type: 'Image', var: name, props }) as const;

export const picture = (skin: string, props: LayoutProps) => ({ type: 'Image', props: { skin, ...props } }) as const;

/** A slab with its caption. One gold button a screen: the main act. */
export const button = <const V extends string>(
  name: V,
  caption: string,
  tone: Tone,
  { width = 190, height = 76, ...props }: LayoutProps,
) => {
  const { fontSize, color, stroke, strokeColor } = titleStyle(Math.round(height * 0.42));
  return {
    type: 'Button',
    var: name,
    props: {
      skin: buttonSkins[tone],
      sizeGrid: '30,36,34,36',
      width,
      height,
      label: caption,
      labelFont: 'title',
      labelSize: fontSize,
      labelColors: color,
      labelStroke: stroke,
      labelStrokeColor: strokeColor,
      labelPadding: '0,0,6,0',
      ...props,
    },
  } as const;
};

/** A row of tabs, by comma, 100 high. They stand on a page that begins 60 below them; the chosen one reaches onto it. */
export const tabs = <const V extends string>(name: V, labels: string, props: LayoutProps) => {
  const { fontSize, color, stroke, strokeColor } = titleStyle(30);
  return {
    type: 'Tab',
    var: name,
    props: {
      skin: 'common/tab.png',
      space: 10,
      labels,
      labelFont: 'title',
      labelSize: fontSize,
      labelColors: color,
      labelStroke: stroke,
      labelStrokeColor: strokeColor,
      labelPadding: '0,0,16,0',
      ...props,
    },
  } as const;
};

/** A round picture button such as the ones that close and explain. */
export const roundButton = <const V extends string>(name: V, skin: string, x: number, y: number, props?: LayoutProps) =>
  ({ type: 'Button', var: name, props: { skin, x, y, ...props } }) as const;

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

const banners = { small: 320, middle: 420, large: 540 } as const;
const bannerSkins = {
  small: 'common/banner_small.png',
  middle: 'common/btn_bg_tcbt.png',
  large: 'common/banner_large.png',
};

/** A ribbon with a title, centred on the stage; `name` makes its words a field. */
export const banner = <const V extends string>(
  name: V,
  title: string,
  y: number,
  size: keyof typeof banners = 'small',
) => {
  const x = (STAGE.width - banners[size]) / 2;
  const text = { ...titleStyle(38), text: title, align: 'center', height: 46, valign: 'middle' } as const;
  return [
    picture(bannerSkins[size], { x, y }),
    { type: 'Label', var: name, props: { ...text, x: x + 60, y: y + 17, width: banners[size] - 120 } },
  ] as const;
};

/** A heading between two ornaments, centred on `centerX` of its page. */
export const heading = (text: string, y: number, centerX = 0) => {
  // The ornaments leave room for four signs; for each one more they give way.
  const width = 280 - 14 * Math.max(0, text.length - 4);
  const ornament = { y: 6, width, height: 22, skin: 'common/heading.png', clipX: 2 } as const;
  return {
    type: 'Box',
    props: { y, width: 560, height: 34, centerX },
    child: [
      { type: 'Clip', props: ornament },
      { type: 'Clip', props: { ...ornament, x: 560 - width, index: 1 } },
      words(text, { font: 'title', fontSize: 28, color: inks.head, centerX: 0 }),
    ],
  } as const;
};

/** A full screen between the head bar and the tabs: ground, page, ribbon and close button. Its page is free from y 184. */
export const framedScreen = (title: string) =>
  [
    picture('unpack/comp/bg.jpg', { mouseEnabled: true }),
    page(14, 140, 722, FREE.y + FREE.height - 140),
    ...banner('lab_title', title, 98, 'middle'),
    roundButton('btn_Close', 'common/btn_close.png', 664, 126, { name: 'btnClose' }),
  ] as const;

/** Explains a screen; it stands across from the button that closes it. */
export const ruleButton = () => roundButton('btn_Rule', 'common/btn_help.png', 16, 126);

/** A window in the middle of the stage: shade, page, ribbon and close button. */
export const framedWindow = (title: string, width: number, height: number, shade?: number) => {
  const x = (STAGE.width - width) / 2;
  const y = (STAGE.height - height) / 2;
  return [
    cover('img_Mask', shade),
    page(x, y, width, height),
    ...banner('lab_title', title, y - 46, 'middle'),
    roundButton('btn_Close', 'common/btn_close.png', x + width - 56, y - 16, { name: 'btnClose' }),
  ] as const;
};

/** An attribute with its picture, name and value; the value is a field. */
export const attributeLine = <const V extends string>(
  name: V,
  icon: string,
  title: string,
  x: number,
  y: number,
  width = 290,
) =>
  ({
    type: 'Box',
    props: { x, y, width, height: 54 },
    child: [
      well(0, 0, width, 54),
      picture(`common/att_${icon}.png`, { x: 2, y: 0 }),
      words(title, { x: 66, y: 13 }),
      label(name, { x: 120, y: 13, width: width - 138, align: 'right', color: inks.value, font: 'digits', bold: true }),
    ],
  }) as const;

/** A price with the picture of its currency. */
export const priceLine = <const V extends string>(name: V, skin: string, x: number, y: number, width = 170) =>
  ({
    type: 'Box',
    props: { x, y, width, height: 40 },
    child: [
      board(18, 2, width - 18, 36),
      picture(skin, { width: 40, height: 40 }),
      label(name, { x: 44, y: 6, width: width - 58, align: 'center', color: inks.light, font: 'digits', bold: true }),
    ],
  }) as const;
