// Buildings in the valley: animated versions of those in `scenery`, the wishing stone, the notice board, the black
// market.
import { bob, breathe, flicker, glimmer, type Layers, swing, waft } from '../../figures/moving.ts';
import { face, inked, outline, thin } from '../../kit/fills.ts';
import { drawn, icon } from '../../kit/icons.ts';
import { at, centred, circle, path, turned, zoom } from '../../kit/svg.ts';
import { ink, type ToneName, tones } from '../../kit/tones.ts';
import { toadstool } from '../../lands/fields.ts';
import { rod } from '../../lands/strokes.ts';
import { ancientTree, arena, clanCamp, dragonHouse, smithy } from '../../scenery/buildings.ts';
import { shingles, strips } from '../../scenery/coverings.ts';
import { border, part, range, type Surface, wall } from '../../scenery/shapes.ts';
import { barrel, basket, flame, footShadow, lamp, lampPost, pennant, small, solid } from '../../scenery/things.ts';

/**
 * The side circles are smaller and set unevenly, so the cloud is not symmetrical. They reach 1.3 r
 * to the left and 1.35 r to the right: with r = 11 the puff is about 29 wide, not 22. It is drawn
 * around its own origin, and the callers move it into place.
 */
const puff = (r: number) => [
  circle(0, 0, r, { fill: '#fffaf0', opacity: 0.85 }),
  circle(-r * 0.7, r * 0.3, r * 0.6, { fill: '#fffaf0', opacity: 0.85 }),
  circle(r * 0.7, r * 0.25, r * 0.65, { fill: '#fffaf0', opacity: 0.85 }),
];

/** Smoke from a chimney or a pot: two puffs that follow each other. */
export const smoking = (x: number, y: number, r = 11): Layers => ({
  smoke: { about: [x, y], drawing: at(x, y, puff(r)), move: waft(12, -56, 2) },
  moreSmoke: { about: [x, y], drawing: at(x, y, puff(r)), move: waft(4, -60, 2, 0.5) },
});

/**
 * Meant to be spread into a building's layers. The key is fixed, so a second fire spread into the
 * same building would replace the first. It does not clash with the keys of `smoking`, which lets
 * the smithy and the camp use both.
 */
const burning = (x: number, y: number, size: number): Layers => ({
  fire: { about: [x, y], drawing: flame(x, y, size), move: flicker() },
});

/** 龙舍: the sleeping house breathes. */
export const livingHouse = (): Layers => ({
  house: { drawing: dragonHouse(), move: breathe(0.014) },
  left: { about: [-17, -60], drawing: at(-17, -60, puff(6)), move: waft(-16, -26, 1, 0.25) },
  right: { about: [17, -60], drawing: at(17, -60, puff(6)), move: waft(16, -26, 1, 0.25) },
});

/** 铁匠铺 */
export const livingSmithy = (): Layers => ({
  house: { drawing: smithy() },
  glow: { about: [-33, -16], drawing: lamp(-33, -16, 80), move: glimmer(0.3, 5) },
  ...burning(-33, 4, 1.15),
  ...smoking(76, -226, 13),
});

/**
 * The zoom is applied inside `at`, so x and y remain in the arena's own units. The arena's pivots
 * lie 48 below the y given here; if a pennant is moved, its `about` has to move with it.
 */
const standard = (x: number, y: number, name: ToneName) => at(x, y, zoom(1.2, pennant(name)));

/** 竞技场 */
export const livingArena = (): Layers => ({
  arena: { drawing: arena() },
  left: { about: [-66, 94], drawing: standard(-66, 46, 'coral'), move: swing(3, 2) },
  right: { about: [66, 94], drawing: standard(66, 46, 'gold'), move: swing(3, 2, 0.3) },
});

/** 部落 */
export const livingCamp = (): Layers => ({
  camp: { drawing: clanCamp() },
  ...burning(118, 30, 1),
  ...smoking(118, -20, 8),
});

/**
 * A stem and two lobes around the origin, 16 wide before the zoom and 24 after it. The origin lies
 * where stem and lobes meet, and `about` names this same point.
 */
const leaf = (x: number, y: number) =>
  at(x, y, zoom(1.5, small('M0 6V0C-5 0 -8 -4 -8 -8C-4 -11 -1 -9 0 -6C1 -9 4 -11 8 -8C8 -4 5 0 0 0Z', face('ginkgo'))));

/** 古树: drops a golden leaf from time to time. */
export const livingTree = (): Layers => ({
  tree: { drawing: ancientTree(), move: swing(0.5) },
  hollow: { about: [0, -50], drawing: lamp(0, -50, 74), move: glimmer(0.2, 2) },
  ...burning(0, 24, 0.46),
  ...Object.fromEntries(
    range(4, (i) => {
      // Spreads the four starting points over the crown, with every second one 20 lower: (-120,
      // -150), (-44, -130), (32, -150) and (108, -130).
      const [x, y] = [-120 + i * 76, -150 + (i % 2) * 20] as const;
      // The positive 150 sends the leaf down, where the smoke uses negative values to rise. Odd
      // leaves drift to one side and even ones to the other. The offsets 0, 0.27, 0.54 and 0.81
      // spread the falls over the round, so the leaves do not drop together.
      const move = waft(i % 2 ? 30 : -26, 150, 1, i * 0.27);
      // The scales come after the spread and therefore win over any that `waft` returns: a leaf
      // keeps its size on the way, unlike a puff of smoke. The names leaf0 to leaf3 must stay
      // distinct from the tree's other keys, because the entries are merged into the same object.
      return [`leaf${i}`, { about: [x, y], drawing: leaf(x, y), move: (t: number) => ({ ...move(t), sx: 1, sy: 1 }) }];
    }),
  ),
});

// ---------------------------------------------------------------- 许愿石

const pebble = () => solid('M-20 2C-22 -12 -10 -22 2 -20C16 -20 24 -8 20 2C8 8 -10 8 -20 2Z', face('stone'));
/**
 * Each entry is x, y and scale. The last two lie only 18 apart and overlap, and as the list is
 * painted in order, the smallest stone lies on top of its neighbour.
 */
const pebbles = [
  [-46, 4, 0.8],
  [44, 8, 1],
  [62, -2, 0.6],
] as const;

/** A standing stone with glowing runes. */
export function wishStone(): Layers {
  // One outline is stroked twice: 4 wide and pale as part of the stone, and 9 wide and translucent
  // in a layer of its own that glimmers. The glow thus reaches 2.5 beyond the carving on each
  // side, and the signs stay readable when it fades. Sharing the string keeps the two aligned.
  const runes = 'M-8 -84L4 -72L-8 -60M-2 -46V-26M-10 -36H8M-8 -14L2 -8L10 -16';
  return {
    stone: {
      drawing: [
        footShadow(70, 18),
        solid('M-30 4C-36 -40 -28 -96 -4 -112C22 -104 34 -50 32 4C16 12 -16 12 -30 4Z', face('stone')),
        path('M12 -100C24 -60 24 -20 20 6L32 4C34 -50 22 -104 -4 -112Z', { fill: tones.stone.edge, opacity: 0.35 }),
        path(runes, outline('#eafff0', 4)),
      ],
    },
    runes: { drawing: path(runes, outline(tones.wind.base, 9, { opacity: 0.6 })), move: glimmer(0.15) },
    pebbles: { drawing: pebbles.map(([x, y, size]) => at(x, y, zoom(size, pebble()))) },
  };
}

// ---------------------------------------------------------------- 讨伐

const sheet = (x: number, y: number, angle: number, glyph: string, tone: ToneName) =>
  at(
    x,
    y,
    turned(
      angle,
      small('M-26 -32H26V24L18 32H-26Z', face('parchment')),
      centred(0, -5, 38, icon(glyph, 38, tone)),
      path('M-13 19H8', outline(tones.parchment.edge, 3)),
      circle(0, -28, 4, { fill: face('coral'), ...thin }),
    ),
  );

/**
 * One half of the roof, from the ridge at x 0 out to the eaves. `side` -1 mirrors the corners to
 * the left. The light is constant over a half, 0.25 on the left and 0.7 on the right, and this
 * contrast makes the two slopes look folded. Both halves share the edge from y -196 to -166, and
 * the gold disc covers its lower part.
 */
const boardRoof = (side: number, light: number) =>
  shingles(wall([0, -196], [side * 124, -146], [side * 116, -124], [0, -166]), 3, 7, 'coral', () => light);

/** The notice board for wanted monsters, below a small roof. */
export function noticeBoard(): Layers {
  // A post 16 wide, centred on x, from y 12 up to -140. The planks are painted over it from -132
  // to -22, so the feet stay visible below them, and the roof layer comes down over the tops.
  const post = (x: number) => solid(`M${x - 8} 12V-140h16V12Z`, face('wood'));
  return {
    board: {
      drawing: [
        footShadow(116, 26),
        post(-90),
        post(90),
        strips(wall([-96, -132], [96, -132], [96, -22], [-96, -22]), 9, ['wood'], { light: (u) => 0.2 + 0.5 * u }),
      ],
    },
    left: { about: [-62, -108], drawing: sheet(-62, -80, -4, 'horned-skull', 'coral'), move: swing(3, 2) },
    middle: { about: [0, -102], drawing: sheet(0, -74, 3, 'minotaur', 'dark'), move: swing(3, 2, 0.3) },
    right: { about: [62, -110], drawing: sheet(62, -82, -3, 'spiked-dragon-head', 'jade'), move: swing(3, 2, 0.6) },
    roof: {
      drawing: [
        boardRoof(-1, 0.25),
        boardRoof(1, 0.7),
        circle(0, -168, 25, { fill: face('gold'), ...inked }),
        centred(0, -168, 36, icon('crossed-swords', 36, 'cream')),
        at(-112, 16, barrel(), rod('M-8 -40L-22 -84M4 -42L6 -92M10 -40L26 -80', tones.stone.light, 3)),
        at(106, 8, lampPost()),
      ],
    },
  };
}

// ---------------------------------------------------------------- 黑市

const wheel = (x: number) =>
  at(
    x,
    -4,
    circle(0, 0, 27, { fill: face('wood'), ...inked }),
    circle(0, 0, 20, { fill: tones.wood.edge, ...thin }),
    [0, 45, 90, 135].map((angle) => turned(angle, path('M-20 0H20', outline(tones.gold.base, 4)))),
    circle(0, 0, 6, { fill: face('gold'), ...thin }),
  );

/**
 * The string hangs from 22 above y and ends inside the diamond, which is painted over its last 8
 * units. The pivot must be the top of the string, so `about` needs y - 22: the left charm has y
 * -78 and pivot -100, the right one -76 and -98.
 */
const charm = (x: number, y: number, name: ToneName) => [
  path(`M${x} ${y - 22}V${y}`, outline(ink, 2)),
  small(`M${x} ${y - 8}l9 9l-9 12l-9 -12Z`, face(name)),
];

/**
 * Name and x of each article; they stand 34 apart at a common height and bob together as one
 * layer. `as const` keeps the names as literal types instead of widening them to string.
 */
const goods = [
  ['potion', -48],
  ['book', -14],
  ['crystal', 20],
] as const;

/** A covered waggon with strange goods. */
export function blackMarket(): Layers {
  // The corners run clockwise from the top left. The waggon tapers from 196 at the top to 180 at
  // the bottom. The window is cut from this same surface, so it follows the taper: it begins at y
  // -104 + 0.16 * 86, about -90, and ends at about -46.
  const body = wall([-104, -104], [92, -104], [84, -18], [-96, -18]);
  // At v = 1 the eaves are a straight line at y -106, later hidden by the gold beam. At v = 0 the
  // ridge is an arch, up to -168 in the middle. The sine starts at 0.12 and ends at 0.88 of a half
  // turn, not at 0 and 1, so the roof is still about 28 high at its ends. The exponent 0.8 makes
  // the arch fuller.
  const roof: Surface = (u, v) => [-120 + 228 * u, -106 - (1 - v) * 62 * Math.sin(Math.PI * (0.12 + 0.76 * u)) ** 0.8];
  return {
    waggon: {
      drawing: [
        footShadow(140, 30),
        at(118, 10, lampPost()),
        strips(body, 12, ['dark'], { light: (u) => 0.3 + 0.5 * u }),
        path(border(part(body, 0.2, 0.16, 0.8, 0.68)), { fill: '#3a1c5c', ...inked }),
      ],
    },
    light: { about: [-6, -66], drawing: lamp(-6, -66, 74), move: glimmer(0.4, 2) },
    goods: {
      drawing: goods.map(([name, x]) => at(x, -88, drawn(name, 38))),
      move: bob(2, 2),
    },
    roof: {
      drawing: [
        solid('M-76 -52H70V-42H-76Z', face('wood')),
        shingles(roof, 5, 13, 'slate', (u, v) => 0.25 + 0.45 * u + 0.2 * v),
        solid('M-126 -110H114V-98H-126Z', face('gold')),
        at(-8, -132, turned(-24, solid('M6 -20C-20 -20 -24 18 4 22C-10 10 -10 -10 6 -20Z', face('light')))),
        wheel(-62),
        wheel(56),
        small('M-120 -16L-156 4L-152 10L-112 -8Z', face('wood')),
        at(-120, 22, zoom(0.8, toadstool('dark'))),
        at(0, 18, zoom(0.8, basket('dark', 'slate'))),
      ],
    },
    leftCharm: { about: [-112, -100], drawing: charm(-112, -78, 'coral'), move: swing(12, 2) },
    rightCharm: { about: [104, -98], drawing: charm(104, -76, 'water'), move: swing(12, 2, 0.3) },
  };
}
