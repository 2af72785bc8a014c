import { board, well } from './backgrounds';
import { picture } from './pictures';
import { inks, label, words } from './words';

/** An attribute's icon, name and value. `name` is the field of the value. */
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
      words(title, { x: 66, y: 13, bold: true }),
      label(name, { x: 120, y: 13, width: width - 138, align: 'right', color: inks.value, font: 'digits', bold: true }),
    ],
  }) as const;

/** A price with the icon of its currency. */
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
