// Effects that help or hinder: healing is jade with leaves, harm is violet, growth is gold.
import { face, outline } from '../kit/fills.ts';
import { at, circle, clipped, type Drawing, path, stack, turned, zoom } from '../kit/svg.ts';
import { type ToneName, tones } from '../kit/tones.ts';
import { range } from '../scenery/shapes.ts';
import { spottedEgg } from '../scenery/things.ts';
import { bit, bits, rising } from './debris.ts';
import { FLOOR, lying, type Play } from './effect.ts';
import { wings } from './elements/light.ts';
import { form, slash, star, sweep } from './forms.ts';
import { blaze, flash, matter, ring, shine } from './paint.ts';
import { beat, FLAT, into, out, over, polar, span, wave } from './timing.ts';

/** x, delay, size of the crosses. */
const crosses = [
  [0, 0, 62],
  [-104, 0.1, 46],
  [106, 0.18, 50],
  [-84, 0.3, 38],
  [88, 0.38, 36],
] as const;
/**
 * Angle of the open leaf, and the side it is mirrored to. Left and right leaves come in pairs of
 * equal angle.
 */
const leaves = [
  [-70, 1],
  [70, -1],
  [-33, 1],
  [33, -1],
] as const;

/** Leaves open, crosses of life rise beside the body. */
export const heal: Play = (t) => {
  // One factor drives angle, width and length, so the leaves fan out of a single point, swing
  // slightly too far, and fold back into it from 0.75 on.
  const open = over(span(t, 0.05, 0.3)) * (1 - into(span(t, 0.75, 1)));
  const cross = ([x, late, size]: (typeof crosses)[number]) => {
    // Later crosses also rise faster, so that all finish within the play: the first runs from 0.14
    // to 0.7, the last, with a delay of 0.38, from 0.52 to 0.985.
    const up = span(t, 0.14 + late, 0.7 + late * 0.75);
    return form('plus', x, 40 - 130 * out(up), size * beat(up, 0, 0.3, 1));
  };
  return stack(
    shine('jade', 140 * beat(t, 0, 0.25, 0.6)),
    ring('jade', 40 + 60 * out(span(t, 0, 0.4)), 12 * (1 - span(t, 0.5, 1)), lying),
    matter(
      'leaf',
      leaves.map(([angle, flip]) =>
        form('leaf', 0, FLOOR + 8, 74 * open, { angle: angle * open, length: 62 * open, flip }),
      ),
    ),
    blaze('jade', crosses.map(cross), { heat: [0.74, 0.4] }),
  );
};

/** Dragon scales close to a shield, and light runs over it. */
export const shield: Play = (t) => {
  const gone = into(span(t, 0.8, 1));
  const scale = (row: number, count: number) => (i: number) => {
    // Rows close from the bottom up, and from left to right within a row. The last scale starts at
    // 0.38 and is in place at 0.52, just when the light begins its run.
    const start = 0.04 + row * 0.08 + i * 0.02;
    const on = over(span(t, start, start + 0.14)) * (1 - gone);
    const skin = { fill: face('lake'), fillOpacity: 0.55, stroke: tones.lake.edge, strokeWidth: 4 };
    // A scale that is still tiny yields false instead of a drawing. The offset centres a row: four
    // scales stand at -72, -24, 24 and 72. At 52 wide they overlap their neighbours by 4.
    return (
      on > 0.05 &&
      at(
        (i - (count - 1) / 2) * 48,
        52 - row * 36,
        zoom(
          on,
          path('M-26 -24H26V0C26 16 8 26 0 31C-8 26 -26 16 -26 0Z', skin),
          path('M-18 -16H17V0', outline('#fff', 4, { opacity: 0.75 })),
        ),
      )
    );
  };
  // The front of the streak runs ahead from 0.52, and its end follows from 0.62. The gap between
  // the two is the visible light.
  const light = slash(-50, 230, 30, { done: out(span(t, 0.52, 0.68)), gone: out(span(t, 0.62, 0.84)), bow: 16 });
  return stack(
    shine('lake', 160 * beat(t, 0.1, 0.3, 0.7)),
    [2, 3, 4, 3, 2].map((count, row) => range(count, scale(row, count))),
    blaze('gold', [light]),
  );
};

/** An egg of light trembles and opens into wings. */
export const revival: Play = (t) => {
  const grow = 1.9 * over(span(t, 0.04, 0.22));
  // The opening has its own clock, and the spans over `open` below are measured on it: 0.7 there
  // is about 0.83 of the play.
  const open = span(t, 0.42, 1);
  const spread = over(span(open, 0, 0.35)) * (1 - into(span(open, 0.7, 1)));
  const egg = zoom(grow * (1 - into(span(open, 0.3, 0.7))), spottedEgg('light', 'gold'));
  // Both halves are cut from the same egg along the same jagged line, so they fit together without
  // a gap until `open` leaves 0. Then they part by 90 to each side, hop up and drop.
  const shell = (side: number) =>
    at(
      side * 90 * out(open),
      4 - 40 * Math.sin(Math.PI * open) + 60 * open,
      turned(side * 100 * open, clipped(path(`M${side * 80} -80H6L-8 -30L10 -6L-6 20L4 80H${side * 80}Z`), egg)),
    );
  const feather = (i: number) => {
    // Only the x of the point is used. Steps of 137 degrees scatter the feathers across the width,
    // the same way in each frame, which random numbers would not do by themselves.
    const x = polar(i * 137 + 20, 100)[0] + 14 * wave(open, i / 5);
    return bit('light', 'feather', x, -90 + 150 * open, 30 * beat(open, 0.2, 0.4, 1), 30 * wave(open, i / 5));
  };
  // The halves are left out once the egg has shrunk to nothing, at `open` 0.7. The trembling dies
  // away at 0.42, the moment the shell opens, and the crack shows only between 0.3 and then.
  return stack(
    shine('lamp', 170 * beat(t, 0, 0.46, 1)),
    at(0, 10, wings(0.98 * spread, 1.4 * spread)),
    open < 0.7 && grow > 0.1 && turned(9 * wave(t * 9) * beat(t, 0.2, 0.36, 0.42), shell(-1), shell(1)),
    t > 0.3 && open === 0 && path('M6 -50L-8 -26L10 -4L-6 18', outline(tones.lamp.edge, 4)),
    flash('lamp', t, 0.44, 90),
    range(5, feather),
  );
};

/** A great drop falls and washes dark spots away. */
export const cleanse: Play = (t) => {
  const fall = into(span(t, 0, 0.36));
  const after = span(t, 0.36, 1);
  const spot = (i: number) => {
    const [x, y] = polar(i * 63 + 10, 46 + 22 * (i % 3) + 40 * out(after));
    // Spots vanish one after the other: the first is gone when `after` reaches 0.5, the sixth at
    // 0.75.
    return form('rock', x, y + 14, 30 * (1 - into(span(after, 0.02 * i, 0.5 + 0.05 * i))), { angle: i * 50 });
  };
  // The falling drop lands at 0.36 but stays until 0.4, so it overlaps the start of the splash
  // instead of leaving an empty moment.
  return stack(
    shine('water', 150 * beat(t, 0.3, 0.45, 0.9)),
    matter('dark', range(6, spot), 2.5),
    after > 0 && ring('water', 30 + 90 * out(after), 16 * (1 - after), lying),
    t < 0.4 && blaze('water', [form('drop', 0, -150 + 190 * fall, 76, { length: 84 })], { heat: [0.7, 0.36] }),
    after > 0 &&
      blaze(
        'water',
        range(7, (i) => {
          const [x, y] = polar(-150 + i * 20, 118 * out(after));
          // The droplets fan out over the upper side, from -150 to -30 degrees. The squared term
          // then pulls them down, slowly at first, like gravity.
          return form('drop', x, y + FLOOR - 20 + 120 * after * after, 30 * (1 - into(after)), {
            angle: -60 + i * 20,
            length: 36,
          });
        }),
      ),
    bits('lamp', 'spark', span(t, 0.5, 1), { width: 34, fall: -0.2, count: 6 }),
  );
};

/** Rings of gold close around a spell and shatter with it. */
export const dispel: Play = (t) => {
  const close = out(span(t, 0, 0.34));
  const apart = span(t, 0.38, 1);
  // Higher hoops close tighter: the lowest shrinks from 120 to 76, the top one to 56, which is
  // also the distance at which the splinters start.
  const hoop = (i: number) => ring('gold', 120 - (44 + i * 10) * close, 9 + 2 * i, { flat: 0.36, y: 50 - i * 44 });
  const splinter = (i: number) => {
    const [x, y] = polar(i * 32.7, 56 + 110 * out(apart));
    return sweepAt(x, y * 0.8, i * 32.7 + 260 * apart, 26 * (1 - into(apart)));
  };
  // Hoops and splinters exclude each other through `apart`, so the change happens between two
  // frames. The order 2, 1, 0 paints the lowest hoop last, in front of the others.
  return stack(
    shine('gold', 160 * beat(t, 0.2, 0.4, 0.8)),
    apart === 0 && [2, 1, 0].map(hoop),
    apart > 0 && blaze('gold', range(11, splinter), { heat: [0.6, 0.3] }),
    flash('gold', t, 0.4, 80),
  );
};

/**
 * Declared after dispel, which works because dispel calls it only when a frame is drawn. By
 * contrast, arrows must stand above rally and weaken, which call it while the module loads.
 */
const sweepAt = (x: number, y: number, turn: number, size: number) =>
  sweep(34, turn, turn + 66, size, { x: x * 0.9, y, head: 0.5 });

/** Arrows that climb or sink beside the body. */
const arrows = (tone: ToneName, direction: 1 | -1): Play => {
  const places = [
    [0, 0, 70],
    [-84, 0.14, 52],
    [84, 0.22, 52],
    [-46, 0.36, 44],
    [50, 0.42, 44],
  ] as const;
  return (t) => {
    const on = beat(t, 0, 0.25, 1);
    const arrow = ([x, late, size]: (typeof places)[number]) => {
      const go = span(t, 0.04 + late, 0.56 + late);
      // Climbing arrows go from 60 to -90, sinking ones from -80 to 70. The -10 lies outside the
      // product, so both paths are shifted up alike.
      const y = direction * (70 - 150 * out(go)) - 10;
      return form('arrow', x, y, size * beat(go, 0, 0.3, 1), { angle: direction > 0 ? 0 : 180, length: size * 1.15 });
    };
    return stack(
      shine(tone, 150 * on),
      ring(tone, 34 + 70 * out(span(t, 0, 0.4)), 14 * (1 - span(t, 0.35, 1)), lying),
      blaze(tone, places.map(arrow), { heat: [0.72, 0.34] }),
    );
  };
};

/** A raised attribute. */
export const rally = arrows('gold', 1);
/** A lowered attribute. */
export const weaken = arrows('dark', -1);

/** Arrows climb a column of light, a star crowns it. */
export const levelUp: Play = (t) => {
  const on = beat(t, 0, 0.25, 1);
  const crown = over(span(t, 0.5, 0.68)) * (1 - into(span(t, 0.84, 1)));
  const arrow = (i: number): Drawing => {
    const up = span(t, 0.08 + i * 0.14, 0.62 + i * 0.14);
    const s = 44 * beat(up, 0, 0.3, 1);
    const thick = (k: number) => s * 0.62 * k;
    // The upper edge stays put while k moves the lower one, so a smaller k gives a thinner band of
    // the same width. A plain scale would shrink the whole arrow.
    const chevron = (k = 1) =>
      `M${-s * 1.2} ${s * 0.5}L0 ${-s * 0.6}L${s * 1.2} ${s * 0.5}v${thick(k)}L0 ${thick(k) - s * 0.6}L${-s * 1.2} ${thick(k) + s * 0.5}Z`;
    return s > 2 && at(0, FLOOR - 20 - 130 * out(up), blaze('gold', [chevron], { heat: [0.7, 0.34] }));
  };
  // The five shafts spread from the middle as `on` grows and lean inwards towards the top. Their
  // fill names a gradient by its id, so the finished picture must contain glow-lamp.
  const shaft = (i: number) =>
    path(
      `M${(i * 34 - 78) * on} ${FLOOR}L${(i * 28 - 62) * on} ${-60 - 110 * on}h${12 * on}L${(i * 34 - 58) * on} ${FLOOR}Z`,
      {
        fill: 'url(#glow-lamp)',
      },
    );
  return stack(
    range(5, shaft),
    shine('lamp', 150 * on),
    ring('gold', 30 + 80 * out(span(t, 0, 0.4)), 16 * (1 - span(t, 0.3, 1)), lying),
    range(3, arrow),
    blaze('lamp', [star(0, -118, 52 * crown, 5, 0.5)]),
    rising(6, t, 96, (x, up) => bit('lamp', 'spark', x, FLOOR - 200 * up, 26 * on)),
  );
};

/** Stars run in a ring around the head. */
export const dizziness: Play = (t) => {
  // Each trail covers 72 degrees and ends 12 degrees behind its star.
  const trail = (i: number) => sweep(70, 360 * t + i * 120 - 84, 360 * t + i * 120 - 12, 13, { flat: 0.3, head: 0.9 });
  // Sorting by y paints the far stars first, so that near ones pass in front. The size follows y
  // too, from about 20 at the back to 34 at the front.
  const places = range(3, (i) => polar(i * 120 + 360 * t, 70, FLAT)).sort((a, b) => a[1] - b[1]);
  return stack(
    blaze('gold', range(3, trail)),
    places.map(([x, y]) =>
      blaze('lamp', [star(x, y, 27 + y * 0.35, 5, 0.5, 40 * wave(t) + x / 5)], { heat: [0.7, 0.3] }),
    ),
  );
};

/** A venomous drop with a skull wobbles and drips. */
export const venom: Play = (t) => {
  // The drop's width is multiplied by this and its length divided by it, so it wobbles without
  // seeming to gain or lose matter.
  const swell = 1 + 0.06 * wave(t * 2);
  const drip = (i: number) => {
    // The drips run a third of a play apart. Their size is 0 at both ends of the fall, which hides
    // the jump back to the top.
    const fall = (t + i / 3) % 1;
    return form('drop', -38 + i * 38, 50 + 34 * into(fall), 22 * Math.sin(Math.PI * fall), { length: 26 });
  };
  const skull = { fill: tones.leaf.light, stroke: tones.dark.edge, strokeWidth: 4 };
  const holes = { fill: tones.dark.edge, stroke: tones.dark.edge, strokeWidth: 3 };
  const bubble = (x: number, up: number) =>
    circle(x, 20 - 110 * up, 15 * Math.sin(Math.PI * up), {
      fill: tones.leaf.base,
      stroke: tones.leaf.edge,
      strokeWidth: 3.5,
    });
  return stack(
    blaze('dark', [form('drop', 0, 46, 118 * swell, { length: 84 / swell }), ...range(3, drip)], { heat: [0.8, 0] }),
    path('M-26 -2C-30 -34 30 -34 26 -2C26 8 18 10 16 14V24H-16V14C-18 10 -26 8 -26 -2Z', skull),
    path('M-16 -4a7 8 0 1 0 13 0a7 8 0 1 0 -13 0M3 -4a7 8 0 1 0 13 0a7 8 0 1 0 -13 0M-5 24V16M5 24V16', holes),
    rising(5, t, 66, bubble),
  );
};
