// Buildings in the wild. Each has its base at (0, 0), centred.
import { figure } from '../../figures/stills.ts';
import { face, glow, inked, outline, thin } from '../../kit/fills.ts';
import { at, circle, mirrored, path, stack, turned, zoom } from '../../kit/svg.ts';
import { ink, lit, tones } from '../../kit/tones.ts';
import { yurt } from '../../scenery/buildings.ts';
import { masonry, shingles, strips } from '../../scenery/coverings.ts';
import { border, lathe, part, range, wall } from '../../scenery/shapes.ts';
import { campfire, footShadow, lamp, pennant, small, solid } from '../../scenery/things.ts';
import { rod } from '../strokes.ts';
import { boulders } from './rocks.ts';

/** A palisade with a gate between two log towers. */
export function palisade(): string {
  // The step of 15 equals the width of a log, so the logs touch: the first starts at -112 and the
  // fifteenth ends at 113.
  const log = (i: number) => {
    const [x, y] = [-112 + i * 15, -46 + (i % 2) * 5];
    // Heights repeat after two logs and shades after three (0.25, 0.31, 0.37), so the same pair
    // returns only after six.
    return solid(`M${x} 0V${y}L${x + 7.5} ${y - 12}L${x + 15} ${y}V0Z`, lit('wood', 0.25 + 0.06 * (i % 3)));
  };
  // A tower is drawn around its own middle line and then moved to x. The roof follows the walls
  // because its lower edge at -88 overlaps their top at -92; in the other order the wall would cut
  // into it.
  const tower = (x: number) =>
    at(
      x,
      0,
      strips(wall([-20, -92], [20, -92], [22, 4], [-22, 4]), 5, ['wood']),
      small('M-9 -76H9V-58H-9Z', face('light')),
      shingles(wall([-6, -128], [6, -128], [34, -88], [-34, -88]), 3, 5, 'coral'),
      at(0, -156, zoom(0.7, pennant('coral'))),
    );
  // Painting runs from back to front: the towers cover the logs behind them, and the dark gateway
  // covers the logs between the towers. The sand-coloured gate is 36 wide in an opening of 48,
  // which leaves 6 of dark frame on either side.
  return stack(
    footShadow(120, 24),
    range(15, log),
    tower(-44),
    tower(44),
    solid('M-24 4V-50Q0 -74 24 -50V4Z', tones.wood.edge),
    strips(wall([-18, -48], [18, -48], [18, 3], [-18, 3]), 4, ['sand']),
    path('M-18 -30H18M-18 -8H18', outline(tones.stone.edge, 4)),
  );
}

/** A woodcutters' mill with a pile of logs. */
export function sawmill(): string {
  // The point (x, y) is the centre of the sawn end, not a corner; the trunk runs 46 to the right
  // of it. The end has the radius 9, half the trunk's thickness, so it closes the left side
  // exactly.
  const log = (x: number, y: number) => [
    solid(`M${x} ${y - 9}H${x + 46}V${y + 9}H${x}Z`, face('wood')),
    circle(x, y, 9, { fill: face('sand'), ...thin }),
    circle(x, y, 4, outline(tones.wood.deep, 2)),
  ];
  // One tooth is drawn at the top of the blade and turned about its centre in twelve steps of 30
  // degrees. Its foot at -22 lies inside the radius of 24, so no gap opens between tooth and
  // blade.
  const saw = [
    circle(0, 0, 24, { fill: face('stone'), ...inked }),
    range(12, (i) => turned(i * 30, small('M-4 -22L0 -31L6 -23Z', face('stone')))),
    circle(0, 0, 7, { fill: face('gold'), ...thin }),
  ];
  // The logs of the pile lie 18 and 17 apart in height, about one thickness, so they rest on each
  // other. The saw is painted after the wall and overlaps its right edge: its teeth reach back to
  // 58 - 31 = 27, while the wall ends at 34.
  return stack(
    footShadow(90, 20),
    strips(wall([-56, -48], [34, -48], [34, 0], [-56, 0]), 8, ['wood'], { light: (u) => 0.15 + 0.4 * u }),
    solid('M-30 0V-26C-30 -38 -6 -38 -6 -26V0Z', tones.wood.edge),
    small('M8 -34H24V-18H8Z', face('light')),
    shingles(wall([-40, -96], [24, -96], [50, -44], [-70, -44], 3), 5, 8, 'jade'),
    at(58, -14, saw),
    [log(-116, -8), log(-116, 10), log(-108, -25)],
  );
}

/** The hunters' tents. */
export const camp = () =>
  stack(
    at(-70, -6, yurt(44, 74, 'wood')),
    at(40, -16, yurt(54, 90, 'coral')),
    at(-14, 18, zoom(0.7, campfire())),
    at(124, 14, zoom(0.42, figure('bramblehog'))),
  );

export function windmill(): string {
  // The sail is drawn upright with the hub at (0, 0), the point it turns about. The cloth is on
  // one side of the arm only, so after turning each sail has it on the same side in the direction
  // of rotation.
  const sail = (angle: number) =>
    turned(
      angle,
      small('M-3 0V-70H3V0Z', face('wood')),
      strips(wall([4, -68], [24, -68], [20, -16], [4, -16]), 3, ['cream', 'wind'], { seams: 0 }),
    );
  // The sails come last because they pass in front of roof and walls. Their angles are 90 degrees
  // apart, starting at 20, and the lowest arm ends near y = -20, clear of the ground. The gold hub
  // hides where the arms meet.
  return stack(
    footShadow(50, 14),
    masonry(wall([-20, -92], [20, -92], [30, 0], [-30, 0]), 6, 4, 'cream', (u) => 0.15 + 0.6 * u),
    small('M-9 0V-18C-9 -28 9 -28 9 -18V0Z', face('wood')),
    small('M-6 -56H6V-42H-6Z', face('light')),
    shingles(wall([-5, -126], [5, -126], [28, -88], [-28, -88]), 4, 5, 'teal'),
    at(0, -86, [20, 110, 200, 290].map(sail), circle(0, 0, 7, { fill: face('gold'), ...thin })),
  );
}

/** The wind itself. */
export const gust = () =>
  stack(
    rod('M-70 0C-30 -16 20 -14 44 -22C66 -30 56 -52 40 -46C30 -42 34 -32 42 -32', '#f4fff8', 7, '#7fc9b8'),
    rod('M-50 18C-10 6 40 10 70 2', '#f4fff8', 5, '#7fc9b8'),
  );

export function lighthouse(): string {
  // Here v runs from the top down: 0 gives the radius 20 at y = -140, and 1 gives 34 at the foot.
  const body = lathe((v) => [20 + 14 * v, -140 * (1 - v)], 0.22);
  const beam = (side: number) =>
    path(`M0 -162L${side * 190} -206V-122Z`, { fill: glow('lamp'), opacity: 0.75, style: 'mix-blend-mode:screen' });
  // Each stripe is a sixth of the body's own surface, so it follows the taper and meets its
  // neighbours without a gap. The first is coral and covers y from -140 to about -117.
  const stripe = (i: number) =>
    path(border(part(body, 0, i / 6, 1, (i + 1) / 6)), { fill: face(i % 2 ? 'cream' : 'coral') });
  // The beams start at (0, -162), inside the lantern, and are painted before it so that the
  // lantern covers their point. The outline of the body follows the stripes, which would otherwise
  // paint over its inner half.
  return stack(
    footShadow(60, 18),
    at(0, 6, boulders(0.62)),
    beam(-1),
    beam(1),
    range(6, stripe),
    path(border(body), outline(ink, 3)),
    small('M-8 4V-16C-8 -26 8 -26 8 -16V4Z', face('wood')),
    small('M-5 -80H5V-64H-5Z', face('light')),
    solid('M-28 -142H28L24 -134H-24Z', face('stone')),
    solid('M-16 -142V-172H16V-142Z', face('light')),
    lamp(0, -158, 44),
    solid('M-22 -172C-16 -190 16 -190 22 -172Z', face('coral')),
    circle(0, -190, 4, { fill: face('gold'), ...thin }),
  );
}

/** A keep that spreads two wings. */
export function wingedKeep(): string {
  // The wing is drawn for the right side, and a side of -1 flips it. Its root is at 26, inside the
  // wall, which is about 35 wide from the middle at that height.
  const wing = (side: number) =>
    mirrored(
      side * 26,
      -70,
      side,
      solid(
        'M0 30C10 -10 50 -54 116 -70C108 -54 112 -40 122 -30C104 -28 96 -16 98 -2C82 -6 68 2 66 16C48 10 22 18 4 40Z',
        face('coral'),
      ),
      path(
        'M4 26C30 -16 72 -52 116 -70M6 30C44 0 84 -22 120 -30M6 34C36 20 66 6 96 -2',
        outline(tones.coral.edge, 3, { opacity: 0.7 }),
      ),
    );
  // The wings come before the masonry, which hides their roots. The four battlements are 13 wide
  // with gaps of 8, from -38 to 38, and start at -122, below the top of the ledge at -126, so that
  // they are joined to it.
  return stack(
    footShadow(80, 20),
    wing(-1),
    wing(1),
    masonry(wall([-34, -120], [34, -120], [38, 4], [-38, 4]), 9, 5, 'slate', (u) => 0.15 + 0.6 * u),
    solid('M-42 -126H42V-114H-42Z', face('slate')),
    range(4, (i) => small(`M${-38 + i * 21} -122v-16h13v16Z`, face('slate'))),
    solid('M-14 4V-22C-14 -40 14 -40 14 -22V4Z', tones.wood.edge),
    small('M-20 -92L20 -92L16 -62C10 -54 -10 -54 -16 -62Z', face('gold')),
    circle(-9, -78, 4, { fill: ink }),
    circle(9, -78, 4, { fill: ink }),
    at(0, -164, zoom(0.8, pennant('coral'))),
  );
}
