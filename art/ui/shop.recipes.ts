// Draws and shops.
import { rect, tones } from '../kit/index.ts';
import { atlas, picture } from '../pipeline/pictures.ts';
import { type Draw, sized } from './parts.ts';

/** A dark band with golden edges across the stage, behind rewards and results. */
const band = (width: number, height: number): Draw =>
  sized(
    width,
    height,
    rect(0, 0, width, height, 0, { fill: tones.teal.edge, opacity: 0.88 }),
    [0, height - 8].map((y) => [
      rect(0, y, width, 8, 0, { fill: tones.gold.base }),
      rect(0, y, width, 2, 0, { fill: tones.gold.light }),
      rect(0, y + 6, width, 2, 0, { fill: tones.gold.edge }),
    ]),
  );

export default [
  atlas('res/atlas/shop.atlas', {}),
  atlas('res/atlas/shop/expedition.atlas', {}),
  picture('unpack/gacha/img_bg_10lcgx.png', band(60, 60)),
];
