import type { LayoutProps } from '../engine';
import { button, image, inks, label, picture, type Tone } from '../ui/parts';

/** A picture anchored at its centre. */
export const centred = (skin: string, x: number, y: number, props?: LayoutProps) =>
  picture(skin, { x, y, anchorX: 0.5, anchorY: 0.5, ...props });

/** The style of light numbers on dark backgrounds. */
export const figures = {
  font: 'digits',
  bold: true,
  color: inks.light,
  stroke: 4,
  strokeColor: '#2b1420',
} as const;

interface Names<B extends string, C extends string, A extends string> {
  button: B;
  coin: C;
  amount: A;
}

/** A large button with its price below the caption. The coin and the amount are fields. */
export const offer = <const B extends string, const C extends string, const A extends string>(
  names: Names<B, C, A>,
  caption: string,
  tone: Tone,
  props: LayoutProps,
) =>
  ({
    ...button(names.button, caption, tone, {
      width: 320,
      height: 138,
      labelSize: 46,
      labelStroke: 7,
      labelPadding: '0,12,56,12',
      ...props,
    }),
    child: [
      picture('gacha/price.png', { centerX: 0, y: 74, width: 190, height: 42, sizeGrid: '18,20,18,20' }),
      image(names.coin, { x: 58, y: 69, width: 50, height: 50 }),
      label(names.amount, { x: 106, y: 80, width: 140, align: 'center', ...figures, fontSize: 28 }),
    ],
  }) as const;
