// The background of the lineup: a mown field between tents. The dragons face the enemy on the right.
import { ellipse, glow, outline, path, scene, tones } from '../kit/index.ts';
import { fence } from '../lands/works.ts';
import { picture } from '../pipeline/pictures.ts';
import * as land from '../scenery/index.ts';
import { byDepth, thing } from '../village/standing.ts';

/**
 * The mown stripes converge to give the field depth: they are 170 apart at y 640 but only 92 apart
 * at y 190. Stripe 3 goes from 350 to 435 at the bottom to 366 to 412 at the top and is almost
 * upright, while the outer ones lean inwards. They end below the 600 high picture, so no lower
 * edge shows. They are painted before the fence and tents, which would otherwise be striped too.
 * The blurred ellipse near the end darkens the lower edge.
 */
const field = () =>
  scene(
    750,
    600,
    300,
    land.sky(750, 230),
    land.cloud(90, 70, 0.8, 4),
    land.cloud(560, 84, 0.9, 7),
    land.peak(150, 60, 120),
    land.peak(420, 50, 150),
    land.peak(680, 70, 120),
    land.forest(
      [
        [-20, 140],
        [250, 130],
        [500, 138],
        [780, 128],
      ],
      20,
      ['leaf', 'moss', 'jade'],
      6,
    ),
    land.hill(
      [
        [-20, 166],
        [220, 156],
        [500, 164],
        [780, 152],
      ],
      600,
      'meadow',
      8,
    ),
    // mown stripes, lit in the middle
    land.range(7, (i) =>
      path(`M${-160 + i * 170} 640L${90 + i * 92} 190H${136 + i * 92}L${-75 + i * 170} 640Z`, {
        fill: '#f3f7a8',
        opacity: 0.26,
      }),
    ),
    ellipse(320, 360, 380, 200, { fill: glow('cream'), opacity: 0.6 }),
    path('M-20 196Q375 176 770 196', outline('#fffdf0', 5, { opacity: 0.7 })),
    fence([
      [-10, 190],
      [120, 178],
      [250, 172],
    ]),
    byDepth(
      thing(land.yurt(46, 70, 'coral'), 300, 186, 0.9),
      thing(land.pennant('gold'), 372, 186, 0.9),
      thing(land.pennant('coral'), 232, 186, 0.9),
      thing(land.warDrum(), 566, 204, 0.6),
    ),
    ellipse(375, 610, 480, 70, { fill: tones.moss.edge, opacity: 0.3, filter: 'url(#blur-m)' }),
    land.motes(10, 750, 480, 4),
  );

export default [picture('unpack/hero/field.jpg', field)];
