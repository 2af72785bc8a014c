// Buildings on the plateau: the nest of wild eggs, the flying ship, the training ring.
import { breathe, flicker, type Layers, type Move, swing } from '../../figures/moving.ts';
import { figure } from '../../figures/stills.ts';
import { face, inked, outline, thin } from '../../kit/fills.ts';
import { icon } from '../../kit/icons.ts';
import { at, centred, circle, ellipse, mirrored, path, stack, zoom } from '../../kit/svg.ts';
import { ink, lit, type ToneName, tones } from '../../kit/tones.ts';
import { rod } from '../../lands/strokes.ts';
import { fence } from '../../lands/works.ts';
import { masonry, strips } from '../../scenery/coverings.ts';
import { archway, border, lathe, type Point, part, range, type Surface, wall } from '../../scenery/shapes.ts';
import { barrel, flame, footShadow, lamp, pennant, small, solid, spottedEgg } from '../../scenery/things.ts';

// ---------------------------------------------------------------- 狩猎

/** Rocks briefly, then rests until the next round. */
const stir =
  (start: number): Move =>
  (time) => {
    // The rocking fills a quarter of the time scale, beginning at `start`, and `t` runs from 0 to
    // 1 within it. The nest passes 0.1, 0.35 and 0.6, so its windows are 0.1 to 0.35, 0.35 to 0.6
    // and 0.6 to 0.85: the eggs stir one after another and do not overlap.
    const t = (time - start) / 0.25;
    // The sine makes two full swings while `1 - t` damps them. At t = 1/8 the turn is 9 * 0.875,
    // about 7.9. It is 0 at both ends of the window, so the egg enters and leaves its rest without
    // a jerk.
    return t > 0 && t < 1 ? { turn: 9 * Math.sin(t * 4 * Math.PI) * (1 - t) } : {};
  };

/**
 * The zoom sits inside `at`, so it enlarges the egg about its own origin and leaves x and y
 * unscaled. The layers put their pivot 32 to 46 below this point, which makes an egg rock on its
 * lower end and not spin about its middle.
 */
const wildEgg = (x: number, y: number, size: number, name: ToneName, spots: ToneName) =>
  at(x, y, zoom(size, spottedEgg(name, spots)));

/** A hollow stump with a great nest of wild eggs on its top. */
export function huntingNest(): Layers {
  // The profile runs from the top at v = 0 to the ground at v = 1. The cube keeps the trunk almost
  // straight and flares it near the roots: 58 at the top, 61.25 halfway down, 84 at the ground.
  const stump = lathe((v) => [58 + 26 * v ** 3, -62 * (1 - v)], 0.2);
  // The middle strip of the stump, from 0.38 to 0.62 across and from 0.3 down to the ground. The
  // lit opening is cut from this part again and also reaches down to 1, so the dark frame shows at
  // the sides and top but not along the ground.
  const door = part(stump, 0.38, 0.3, 0.62, 1);
  // Each M...L pair is a separate twig. They stay within x -92 to 92, inside the nest's rim at
  // ±104, because they are stroked over the finished nest and would otherwise stick out into the
  // air.
  const twigs =
    'M-92 -82L-50 -56M-66 -74L-14 -50M-30 -70L26 -48M92 -82L52 -56M64 -74L18 -50M30 -72L-30 -50M-84 -66L-40 -72M84 -66L44 -72';
  // The order of the layers matters. The eggs come after the stump and before the nest, whose
  // front then hides their lower ends. The big egg follows the two side eggs and so overlaps them.
  return {
    stump: {
      drawing: [
        footShadow(110, 26),
        solid(
          'M-74 6C-100 4 -116 12 -128 18C-100 24 -80 20 -64 14ZM74 6C100 4 116 12 128 18C100 24 80 20 64 14Z',
          face('wood'),
        ),
        strips(stump, 13, ['wood']),
        solid(archway(door), tones.wood.edge),
        path(archway(part(door, 0.16, 0.16, 0.84, 1)), { fill: face('light') }),
        lamp(0, 0, 40),
        rod('M-92 -84l-26 -16M92 -84l28 -14M-84 -64l-22 8M86 -66l22 6', tones.wood.light, 4),
      ],
    },
    leftEgg: { about: [-52, -80], drawing: wildEgg(-52, -112, 1.5, 'water', 'cream'), move: stir(0.1) },
    rightEgg: { about: [54, -82], drawing: wildEgg(54, -114, 1.5, 'coral', 'gold'), move: stir(0.6) },
    egg: { about: [2, -78], drawing: wildEgg(2, -124, 1.85, 'gold', 'jade'), move: stir(0.35) },
    nest: {
      drawing: [
        solid('M-104 -94C-70 -70 70 -70 104 -94C100 -62 60 -44 0 -44C-60 -44 -100 -62 -104 -94Z', face('wood')),
        path(twigs, outline(tones.sand.base, 4, { opacity: 0.85 })),
        at(98, 14, zoom(0.8, barrel())),
      ],
    },
    pennant: { about: [-104, 18], drawing: at(-104, -20, pennant('coral')), move: swing(3, 2) },
  };
}

// ---------------------------------------------------------------- 远征

const pier = () =>
  stack(
    [0, 36].map((x) => small(`M${x - 4} 8V-34h8V8Z`, face('wood'))),
    strips(wall([-14, -34], [48, -34], [56, -22], [-22, -22]), 6, ['wood']),
    path('M36 -36C50 -20 58 -30 68 -44', outline(tones.sand.deep, 3)),
  );

/** The dragon's neck and head at the bow. */
const prow = () =>
  stack(
    small('M108 -96L90 -92L106 -78ZM102 -116L84 -112L100 -98ZM96 -136L78 -132L94 -118Z', face('coral')),
    solid(
      'M82 -62C98 -80 102 -98 98 -116C94 -140 112 -152 132 -146C144 -144 152 -136 166 -134C176 -132 178 -122 172 -116' +
        'C158 -108 142 -110 134 -106C126 -88 122 -66 104 -50Z',
      face('jade'),
    ),
    small(
      'M106 -142C98 -152 88 -158 76 -158C82 -148 90 -138 102 -132ZM122 -146C118 -158 110 -166 100 -170C102 -158 108 -148 116 -142Z',
      face('cream'),
    ),
    ellipse(130, -130, 5.5, 6.5, { fill: tones.light.base, ...thin }),
    ellipse(132, -129, 2.4, 4, { fill: ink }),
    circle(166, -127, 2, { fill: ink }),
    path('M142 -115Q158 -112 172 -118', outline(ink, 2.4)),
  );

/**
 * How far the rim rises above its middle: 34 at bow and stern, 4.25 a quarter of the way in, 0
 * amidships. The cube keeps the middle flat and bends the ends up sharply.
 */
const lift = (u: number) => 34 * Math.abs(2 * u - 1) ** 3;
/**
 * Here u runs from stern to bow and v from rim to keel. The half width shrinks from 112 at the rim
 * to about 74 at the keel. The 0.8 gives back most of the lift on the way down, so the keel's ends
 * sit just 6.8 above its middle while the rim's ends sit 34 higher.
 */
const hull: Surface = (u, v) => [224 * (u - 0.5) * (1 - 0.34 * v * v), -46 - lift(u) + v * (46 + lift(u) * 0.8)];

/**
 * `side` is -1 or 1 and sets both the offset and the mirroring, so one outline serves both wings.
 * Their swings have opposite signs, 7 and -7, to match the mirrored shapes.
 */
const shipWing = (side: number, fill: string) =>
  mirrored(
    side * 34,
    -30,
    side,
    solid(
      'M-6 0C20 -6 60 -30 100 -64C98 -44 108 -34 118 -26C98 -24 88 -14 86 0C70 -8 56 0 48 12C32 2 14 8 -2 16Z',
      fill,
    ),
    path(
      'M0 6C36 -8 70 -34 100 -64M2 8C40 2 78 -14 114 -26M4 10C30 10 56 4 84 0',
      outline(tones.jade.edge, 2.6, { opacity: 0.6 }),
    ),
  );

/**
 * Five shields stand 32 apart at x -64, -32, 0, 32 and 64, so the row is centred on the hull. Odd
 * ones are coral, even ones teal.
 */
const shield = (i: number) =>
  at(
    -64 + i * 32,
    -30,
    circle(0, 0, 11, { fill: face(i % 2 ? 'coral' : 'teal'), ...thin }),
    circle(0, 0, 4, { fill: face('gold'), ...thin }),
  );

/**
 * Painted from back to front: mast, cloth, emblem, yard. The mast ends at y -40, below the rim's
 * lowest point at -46, so that the hull layer hides its foot.
 */
const sail = () => [
  small('M-4 -40V-142H5V-40Z', face('wood')),
  strips(wall([-58, -132], [58, -132], [66, -66], [-50, -66], 6), 7, ['coral', 'cream'], { seams: 0 }),
  circle(6, -96, 20, { fill: face('cream'), ...thin }),
  centred(6, -96, 30, icon('dragon-head', 30, 'jade')),
  solid('M-66 -138H66V-129H-66Z', face('wood')),
];

/**
 * Neck and tail come before the planks, which cover the places where they join the hull. The gold
 * band is the top fifth of the same surface and so follows its curve. The shields hang over it and
 * must come last.
 */
const deck = () => [
  prow(),
  solid('M-98 -74C-112 -96 -134 -100 -146 -88C-136 -86 -128 -78 -130 -70C-122 -62 -112 -56 -104 -52Z', face('jade')),
  masonry(hull, 5, 8, 'wood', (u) => 0.15 + 0.5 * u),
  solid(border(part(hull, 0, 0, 1, 0.2)), face('gold')),
  range(5, shield),
];

/** A longship with dragon wings, moored in the air beside its pier. */
export const skyShip = (): Layers => ({
  pier: { drawing: [ellipse(0, 22, 110, 16, { fill: '#1d4a3c', opacity: 0.3 }), at(-132, 24, pier())] },
  ship: {
    drawing: sail(),
    // Height and tilt are a quarter of a cycle apart: the tilt is greatest as the ship passes its
    // middle height and 0 at the top and bottom. Both repeat after exactly 1, so the loop has no
    // seam. The wings and the hull name this layer in `on`.
    move: (time) => ({ y: 5 * Math.sin(2 * Math.PI * time), turn: Math.cos(2 * Math.PI * time) }),
  },
  farWing: { on: 'ship', about: [-34, -26], drawing: shipWing(-1, lit('jade', 0.9)), move: swing(7, 2) },
  hull: { on: 'ship', drawing: deck() },
  nearWing: { on: 'ship', about: [34, -26], drawing: shipWing(1, face('jade')), move: swing(-7, 2) },
});

// ---------------------------------------------------------------- 驯龙场

const hoop = (d: string, ...flames: [number, number, number][]) =>
  at(
    52,
    -16,
    rod(d, tones.gold.base, 7),
    flames.map(([x, y, size]) => flame(x, y, size)),
  );

/**
 * The discs go from large to small, since each covers the middle of the one before; in another
 * order the rings would vanish. They also hide the top of the post, which reaches y -10 while the
 * largest disc ends at -2.
 */
const target = () => [
  small('M-3 30V-10H3V30Z', face('wood')),
  path('M6 -30L34 -44M28 -48L36 -45L32 -37', outline(ink, 3)),
  (
    [
      [24, 'coral'],
      [16, 'cream'],
      [8, 'coral'],
    ] as const
  ).map(([r, name]) => circle(0, -26, r, { fill: face(name), ...thin })),
];

/** Two jumps and a rest. */
const leaps: Move = (time) => {
  // Cuts the time into thirds and restarts `t` in each of them. A time of 0.5 gives t = 0.5, the
  // top of the second leap.
  const t = (time * 3) % 1;
  // The last third is the rest. The comparison uses the time itself, so the pattern needs a time
  // that starts again from 0 each round. The sine is 0 at both ends of a leap, which lets the rest
  // begin without a jump.
  const high = time < 2 / 3 ? Math.sin(Math.PI * t) : 0;
  // Up is negative y, so the peak is 16 above the sand. The tilt changes sign at the top of the
  // leap, about -1.4 at t = 0.25 and 1.4 at t = 0.75, and is 0 at take-off and landing.
  return { y: -16 * high, turn: time < 2 / 3 ? 8 * (t - 0.5) * high : 0 };
};

/** A fenced ring of sand where a young dragon learns to jump through fire. */
export function trainingRing(): Layers {
  // The factor 0.36 flattens the circle to ground seen at a slant: radius 148 becomes 53.28 high.
  // The rings share one centre, so they have to be drawn from the largest inwards.
  const ring = (r: number, fill: string, style = {}) => ellipse(0, 0, r, r * 0.36, { fill, ...style });
  // Points for half of the fence, from left to right. `side` -1 gives the far half, 1 the near
  // half, and `gap` is the angle left open at each end.
  const rim = (gap: number, side: number) =>
    range(13, (i): Point => {
      // The divisor 12 is one less than the 13 points, so the last angle is exactly π - gap.
      // Change the two numbers together.
      const angle = gap + ((Math.PI - 2 * gap) * i) / 12;
      // With a gap of 0.5 the near fence begins at about (-123, 24) and is lowest at (0, 50). With
      // 0.12 the far fence begins at about (-139, -6) and so reaches further round the ring.
      return [-140 * Math.cos(angle), side * 50 * Math.sin(angle)];
    });
  // The hoop is split into two halves with the dragon's layer between them, which is what makes it
  // seem to jump through. The near fence comes last and stands in front of everything, while the
  // far fence belongs to the ground layer.
  return {
    ring: {
      drawing: [
        footShadow(160, 56),
        ring(148, tones.sand.deep, inked),
        ring(138, lit('sand', 0.3)),
        ring(96, 'none', { stroke: tones.sand.deep, strokeWidth: 3, strokeOpacity: 0.6 }),
        at(-110, -34, pennant('jade')),
        fence(rim(0.12, -1), 30),
        at(-88, 0, target()),
      ],
    },
    behind: {
      about: [52, 16],
      drawing: hoop('M0 -82C44 -76 44 16 6 34', [14, -74, 0.4], [34, -46, 0.42], [34, -8, 0.34]),
      move: breathe(0.02, 6),
    },
    dragon: { about: [18, 0], drawing: at(18, 0, zoom(0.4, figure('emberling', 'attack', 0.36))), move: leaps },
    before: {
      about: [52, 16],
      drawing: hoop('M-6 34C-44 16 -44 -76 0 -82', [-12, -74, 0.4], [-32, -48, 0.42], [-32, -6, 0.34], [-12, 26, 0.3]),
      move: breathe(0.02, 6, 0.5),
    },
    fire: { about: [40, -90], drawing: flame(40, -90, 0.36), move: flicker(8) },
    fence: { drawing: fence(rim(0.5, 1), 30) },
  };
}
