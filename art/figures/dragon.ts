/*
 * Turns a species and a seed into a rig and a list of SVG parts that belong to its joints. The
 * constructor settles proportions, rig and palettes first; drawing then fits the standard body
 * lines to that rig and appends one part after another, from far to near. Each part gets a brush
 * of its own. One random sequence serves the proportions and then the markings, so the order of
 * calls is part of the result: a call moved or added early can change what later ones receive.
 */
import { chance } from '../../scripts/tables/chance.ts';
import { BODIES, type Body, type Limb } from './bodies.ts';
import { type Brush, brush, LINE } from './brush.ts';
import { distant, mix, shadow } from './color.ts';
import { crest, MARKINGS } from './features/back.ts';
import type { Palette } from './features/feature.ts';
import { TIPS } from './features/tails.ts';
import { EMBLEMS, SHELLS } from './features/trunk.ts';
import { WINGS } from './features/wings.ts';
import { drawHead } from './head.ts';
import { JOINTS } from './joints.ts';
import { between, curve, item, type Line, type Placing, type Point, path, place, points, tube } from './outline.ts';
import { type Figure, jointOf, makeRig, type Part, type Proportions, type Rig } from './rig.ts';
import { ELEMENTS, type Species } from './species.ts';

/**
 * Only the position of the toe is used; a third number in the point is ignored. Unlike the spades,
 * claws get no shading.
 */
const claw = (b: Brush, [x, y]: Point) =>
  b.outlined(path(curve(place(x, y)('-6 -2 0.6, 0 -7, 7 -1 0.3, 5 2 0.3, -5 2 0.5'))), '#fff3d6', 2.8);

/** Three spades, as moles have them. */
const spades = (b: Brush, [x, y]: Point) =>
  [8, 42, 76]
    .map((turn) =>
      b.solid(place(x, y, 1, turn)('-4 -8, 14 -10, 34 -3 0.1, 14 8, -4 8'), '#fff0d0', { depth: 3, width: 3.8 }),
    )
    .join('');

/** Draws the parts of a dragon in the coordinates of the resting figure. */
class Drawing {
  readonly rig: Rig;
  readonly parts: Part[] = [];
  private readonly random: () => number;
  /**
   * Factors around 1, not lengths. A species value of 1.2 with a range of 0.03 ends between 1.164
   * and 1.236.
   */
  private readonly size: Required<Proportions>;
  private readonly body: Body;
  private readonly colors: Palette;
  private readonly far: Palette;

  constructor(
    private readonly species: Species,
    seed: number,
    private readonly name: string,
  ) {
    // The product is cut to an unsigned 32-bit number, which moves neighbouring seeds far apart: 1
    // gives 2654435761, 2 gives 1013904226.
    this.random = chance((seed * 2654435761) >>> 0);
    // Each key takes the next random number, so reordering or inserting keys changes the looks of
    // existing seeds.
    const ranges = { legs: 0.03, body: 0.02, girth: 0.03, neck: 0.04, tail: 0.06, head: 0.02, wings: 0.05 };
    // A random value of 0.75 with a range of 0.04 multiplies the proportion by 1.02.
    const vary = ([key, range]: [string, number]) => [
      key,
      (species.proportions?.[key as keyof Proportions] ?? 1) * (1 + (this.random() * 2 - 1) * range),
    ];
    this.size = Object.fromEntries(Object.entries(ranges).map(vary));
    this.rig = makeRig(species.build, this.size);
    this.body = BODIES[species.build];
    this.colors = { ...ELEMENTS[species.element], ...species.colors };
    // Only skin and accent are toned down; the other colours are the same on both sides.
    this.far = { ...this.colors, skin: distant(this.colors.skin), accent: distant(this.colors.accent) };
  }

  /** Draws from the far side to the near side. */
  draw(): void {
    // Tail and neck must follow the trunk, because they start transparent and let its skin show
    // through at the joint.
    this.wing('wingFar', 0.86, 26, this.far);
    this.limb('armFar', this.far);
    this.limb('legFar', this.far);
    this.trunk();
    this.tail();
    this.neck();
    this.limb('legNear', this.colors);
    this.wing('wingNear', 1, 0, this.colors);
    this.limb('armNear', this.colors);
    this.head();
  }

  /**
   * Runs the callback at once, which keeps the random sequence in drawing order. An empty result
   * adds no part.
   */
  private add(part: string, draw: (b: Brush) => string): void {
    const svg = draw(brush(`${this.name}-${part}`));
    if (svg) this.parts.push({ name: part, svg });
  }

  /** Moves points of the standard body with their joint, and applies the proportion for that part. */
  private fit(bone: string, stretch: 'legs' | 'body' | 'neck' | 'tail'): Placing {
    // The offset from the standard joint is scaled and set on the joint of the rig. With joints at
    // x = 90 and 100 and a girth of 1.1, a point at 110 moves to 100 + 20 × 1.1 = 122.
    const joint = jointOf(this.rig, bone);
    const standard = JOINTS[this.species.build][bone] ?? { x: 0, y: 0 };
    const wide = stretch === 'tail' ? this.size.tail : this.size.girth;
    return (line) =>
      points(line).map(([x, y, third]) => [
        joint.x + (x - standard.x) * wide,
        joint.y + (y - standard.y) * this.size[stretch],
        // The third number is a half width (above 1), which scales with the body, or a bend from 0 to 1, which doesn't.
        third && third > 1 ? third * wide : third,
      ]);
  }

  /**
   * An arrow function, since the head receives it without its object. It reads palette and random
   * source only when called.
   */
  private marks = (b: Brush, line: Line) => MARKINGS[this.species.pattern](b, line, this.colors, this.random);

  private limb(name: Limb, tones: Palette): void {
    const limb = this.body.limbs[name];
    if (!limb) return;
    // The arms of a quadruped carry it too, so they stretch with the legs.
    const standsOnIt = name.startsWith('leg') || this.species.build === 'quadruped';
    const at = this.fit(name, standsOnIt ? 'legs' : 'body');
    const claws = limb.claws ? at(limb.claws) : [];
    const hand = jointOf(this.rig, 'effectPos2');
    const reach: Point = [hand.x + (name === 'armFar' ? 34 : 0), hand.y + (name === 'armFar' ? 0 : 4)];
    const digs = this.species.digs && name.startsWith('arm');
    this.add(name, (b) => {
      const svg = b.solid(at(limb.outline), tones.skin, { depth: 8, ...(limb.fade && { fade: at(limb.fade) }) });
      return svg + claws.map((toe) => claw(b, toe)).join('') + (digs ? spades(b, reach) : '');
    });
  }

  private wing(name: 'wingNear' | 'wingFar', scale: number, turn: number, tones: Palette): void {
    const { x, y } = jointOf(this.rig, name);
    this.add(name, (b) => WINGS[this.species.wings](b, place(x, y, scale * this.size.wings, turn), tones));
  }

  private trunk(): void {
    const { species, body, colors } = this;
    const at = this.fit('body', 'body');
    const [trunk, back] = [at(body.trunk), at(body.back)];
    // Plate lines are a darker belly colour, softer than the outline.
    const seam = mix(colors.belly, LINE, 0.45);
    this.add(
      'body',
      (b) =>
        crest(b, species.crest, back, colors) + b.solid(trunk, colors.skin, { depth: 13, inside: this.marks(b, back) }),
    );
    // The plates are clipped to the belly patch, the emblem is not. The depth equals that of the
    // trunk, so that the shading runs on across both.
    this.add('belly', (b) => {
      const plates = body.plates.map((line) => b.ink(at(line), 2.6, seam)).join('');
      const emblem = EMBLEMS[species.emblem ?? 'none'](b, at, colors);
      return b.patch(trunk, at(body.belly), colors.belly, { depth: 13, inside: plates }) + emblem;
    });
    this.add('shell', (b) => SHELLS[species.shell ?? 'none'](b, at, colors));
  }

  /** One bent line, cut at the joints. Each piece starts inside the previous one and fades into it. */
  private tail(): void {
    const { species, body, colors, size } = this;
    // The root moves with the body, points 1 to 3 with their own joints, and the end with the
    // third joint again. Five points are needed, as the last piece reads point 4.
    const line = points(body.tail).map(([x, y, r = 0], i): Point => {
      const at = i === 0 ? this.fit('body', 'body') : this.fit(`tail${Math.min(i, 3)}`, 'tail');
      const [fx, fy] = item(at([[x, y]]), 0);
      return [fx, fy, r * (i < 2 ? size.body : size.tail)];
    });
    for (const i of [1, 2, 3]) {
      const [start, end] = [item(line, i), item(line, i + 1)];
      // Later pieces reach back over half of the previous one, which leaves material under the
      // joint when it bends.
      const from = i === 1 ? item(line, 0) : between(item(line, i - 1), start, 0.5);
      const { outline, right } = tube([from, start, end]);
      const ridge = [between(item(right, 2), item(right, 1), 0.2), between(item(right, 2), item(right, 1), 0.9)];
      // Tips are drawn pointing up and turned along the tail: an end straight above the start
      // gives 0°, one straight to the right 90°.
      const tip = place(end[0], end[1], 1, (Math.atan2(end[0] - start[0], start[1] - end[1]) * 180) / Math.PI);
      // The piece is fully opaque before its joint, at 60% or 80% of the overlap.
      const fade = [between(from, start, 0.15), between(from, start, i === 1 ? 0.6 : 0.8)];
      this.add(`tail${i}`, (b) => {
        const carried =
          i === 3 ? TIPS[species.tail](b, tip, colors) : crest(b, species.crest, ridge, colors, 0.95 - i * 0.1, true);
        return carried + b.solid(outline, colors.skin, { depth: 8, inside: this.marks(b, ridge), fade });
      });
    }
  }

  private neck(): void {
    const { species, body, colors } = this;
    const [base, ...rest] = points(body.neck);
    const line = [...this.fit('body', 'body')(base ? [base] : []), ...this.fit('neck', 'neck')(rest)];
    const [low, next, top] = [item(line, 0), item(line, 1), item(line, -1)];
    const { outline, left, right } = tube(line);
    // The fade covers at most 24 units, as a share of the first section. A section of 48 gives
    // 0.5, so the skin appears between 8.4 and 24 units; a shorter one than 24 is capped at 1.
    const root = Math.min(1, 24 / Math.hypot(next[0] - low[0], next[1] - low[1]));
    this.add('neck', (b) => {
      const middle = line.map(([x, y, r = 0]): Point => [x + r * body.throat, y]);
      // Runs 20 units beyond the neck and back, closing the throat area; the outline clips the
      // excess.
      const edge = right.map(([x, y]): Point => [x + 20, y]).reverse();
      const underHead = place(top[0], top[1], top[2])('-1.6 0.1, 0 0.95, 1.6 0.5, 1.6 -2, -1.6 -2');
      const inside = b.fill([...middle, ...edge], colors.belly) + b.fill(underHead, shadow(colors.skin), 0.3);
      const fade = [between(low, next, 0.35 * root), between(low, next, root)];
      return (
        crest(b, species.crest, left.slice(1), colors, 0.9) + b.solid(outline, colors.skin, { depth: 9, inside, fade })
      );
    });
  }

  private head(): void {
    const { species, colors, size } = this;
    const joint = jointOf(this.rig, 'head');
    const [x, y] = [joint.x + this.body.skull[0] * size.head, joint.y + this.body.skull[1] * size.head];
    // All parts of the head get the same transform, which keeps them aligned.
    const move = `translate(${x.toFixed(1)} ${y.toFixed(1)}) scale(${size.head.toFixed(3)})`;
    const parts = drawHead(`${this.name}-head`, size.head, species, colors, this.marks);
    for (const [part, svg] of Object.entries(parts)) this.add(part, () => `<g transform="${move}">${svg}</g>`);
  }
}

/** The seed varies proportions and markings slightly. All looks of a species share it, and therefore their joints. */
export function drawDragon(species: Species, seed = 1, name = 'dragon'): Figure {
  // The drawing itself serves as the figure. Call draw once only, as it appends to the parts.
  const drawing = new Drawing(species, seed, name);
  drawing.draw();
  return drawing;
}
