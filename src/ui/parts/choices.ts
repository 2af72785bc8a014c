/*
 * Builds the layout nodes of a tick box and a drop-down list. The tick box comes as two sibling
 * nodes, to be spread into a child list. Its hit area reaches over the text at an assumed 22
 * pixels per character, so five characters give 52 + 110 = 162. The tick starts hidden and has its
 * own field, through which code can show it.
 */
import type { LayoutProps } from '../../engine';
import { buttonSkins } from './buttons';
import { image } from './pictures';
import { inks, titleStyle, words } from './words';

/**
 * Taken apart because the list takes these values under other names, such as `labelSize`. Size 24
 * gives a stroke of 24 / 6 = 4.
 */
const { fontSize, color, stroke, strokeColor } = titleStyle(24);

/** Offset of the text. The box is 48 pixels wide. */
const WORDS = 52;

/** Tick box with a text. Both take taps. */
export const tickBox = <const B extends string, T extends string>(
  box: B,
  tick: T,
  text: string,
  x: number,
  y: number,
) =>
  [
    {
      type: 'Button',
      var: box,
      props: { x, y, skin: 'common/tick_off.png' },
      child: [
        image(tick, { skin: 'common/tick_on.png', visible: false }),
        { type: 'Rect', renderType: 'hit', props: { width: WORDS + text.length * 22, height: 48 } },
      ],
    },
    words(text, { x: x + WORDS, y: y + 12, fontSize: 22, bold: true, color: inks.head }),
  ] as const;

/** Drop-down list. */
export const filter = <const V extends string>(name: V, labels: string, props: LayoutProps) =>
  ({
    type: 'ComboBox',
    var: name,
    props: {
      width: 156,
      height: 66,
      skin: buttonSkins.teal,
      sizeGrid: '30,36,34,36',
      labels,
      labelFont: 'title',
      labelSize: fontSize,
      labelColors: color,
      labelStroke: stroke,
      labelStrokeColor: strokeColor,
      labelPadding: '0,24,6,0',
      itemSize: 22,
      visibleNum: 9,
      ...props,
    },
    child: [
      {
        type: 'Image',
        props: { skin: 'common/handle_arrow.png', right: 10, y: 22, scaleX: 0.6, scaleY: -0.6, pivotY: 30 },
      },
    ],
  }) as const;
