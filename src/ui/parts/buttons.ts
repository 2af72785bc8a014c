import type { LayoutProps } from '../../engine';
import { titleStyle } from './words';

/** Slabs of buttons: the main act, agreeing and claiming, giving up, going there; and one that has no effect now. */
export const buttonSkins = {
  gold: 'comp/btn_2y.png',
  jade: 'comp/btn_2g.png',
  coral: 'comp/btn_2o.png',
  teal: 'comp/btn_blue.png',
  off: 'comp/btn_off.png',
} as const;

export type Tone = keyof typeof buttonSkins;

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
      labelPadding: '0,12,6,12',
      ...props,
    },
  } as const;
};

/** A round picture button such as the ones that close and explain. */
export const roundButton = <const V extends string>(name: V, skin: string, x: number, y: number, props?: LayoutProps) =>
  ({ type: 'Button', var: name, props: { skin, x, y, ...props } }) as const;

/** Explains a screen; it stands across from the button that closes it. */
export const ruleButton = () => roundButton('btn_Rule', 'common/btn_help.png', 16, 126);
