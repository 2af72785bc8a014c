import type { LayoutProps } from '../../engine';
import { titleStyle } from './words';

const { fontSize, color, stroke, strokeColor } = titleStyle(30);

/**
 * Tab control with comma-separated labels, 100 high. Place it 60 above its page; the selected tab overlaps the page.
 */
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
 * A single tab, 168 × 100, for `bindTabs` and `bindPages`. In the layout, put it right before the page that it
 * switches, and place it 75 above.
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
