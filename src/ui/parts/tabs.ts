import type { LayoutProps } from '../../engine';
import { titleStyle } from './words';

const { fontSize, color, stroke, strokeColor } = titleStyle(30);

/** A row of tabs, by comma, 100 high. They stand on a page that begins 60 below them; the chosen one reaches onto it. */
export const tabs = <const V extends string>(name: V, labels: string, props: LayoutProps) =>
  ({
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
      labelPadding: '0,14,16,14',
      ...props,
    },
  }) as const;

/**
 * A tab that is a control of its own, 168 × 100, for `turnWith` and `turnPages`. It stands in the layout right before the
 * page that it turns, which begins 75 below it.
 */
export const tab = <const V extends string>(name: V, caption: string, x: number, y: number, props?: LayoutProps) =>
  ({
    type: 'Clip',
    var: name,
    props: { x, y, skin: 'common/tab.png', index: 1, ...props },
    child: [
      {
        type: 'Label',
        props: { x: 12, y: 28, width: 144, align: 'center', overflow: 'fit', text: caption, ...titleStyle(30) },
      },
    ],
  }) as const;
