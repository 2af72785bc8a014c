import type { LayoutProps } from '../../engine';
import { titleStyle } from './words';

/** Button colours: main action, agree or claim, decline, navigation, and no effect at the moment. */
export const buttonSkins = {
  gold: 'comp/btn_2y.png',
  jade: 'comp/btn_2g.png',
  coral: 'comp/btn_2o.png',
  teal: 'comp/btn_blue.png',
  off: 'comp/btn_off.png',
} as const;

export type Tone = keyof typeof buttonSkins;

/** Button with a caption. Only the main action of a screen is gold. */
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

/** Round icon button, such as close and help. */
export const roundButton = <const V extends string>(name: V, skin: string, x: number, y: number, props?: LayoutProps) =>
  ({ type: 'Button', var: name, props: { skin, x, y, ...props } }) as const;

/** Button that shows the rules of a screen, opposite the close button. */
export const ruleButton = () => roundButton('btn_Rule', 'common/btn_help.png', 16, 126);
