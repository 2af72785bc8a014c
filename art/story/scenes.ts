// The opening story in four scenes.
import { drawEgg } from '../figures/eggs.ts';
import type { Layer, Layers, Move } from '../figures/moving.ts';
import { figure } from '../figures/stills.ts';
import { logo } from '../gate/logo.ts';
import { glow } from '../kit/fills.ts';
import { at, circle, type Drawing, ellipse, mirrored, path, zoom } from '../kit/svg.ts';
import { tones } from '../kit/tones.ts';
import { composed, LANDS } from '../lands/lands.ts';
import { ground } from '../lands/strips/ground.ts';
import { ancientTree } from '../scenery/buildings.ts';
import { beams, twinkle } from '../scenery/distance.ts';
import { cloud } from '../scenery/land.ts';
import { range } from '../scenery/shapes.ts';
import { footShadow } from '../scenery/things.ts';
import { skyShip } from '../village/buildings/uplands.ts';
import { appear, scene, step, view } from './stage.ts';

/**
 * Fails at once on an unknown number, so that callers can use the result without checking it.
 */
const land = (sid: number) => {
  const found = LANDS[sid];
  if (!found) throw new Error(`No land ${sid}`);
  return found;
};

/**
 * The shadow stands outside `zoom` and is therefore scaled by hand. Both parts are inside
 * `mirrored`, so they keep the same foot point.
 */
const stander = (who: string, x: number, y: number, size: number, side = 1): Drawing =>
  mirrored(x, y, side, footShadow(70 * size, 14 * size), zoom(size, figure(who, 'wait', 0.4)));

const flyer = (who: string, x: number, y: number, size: number, side = 1): Drawing =>
  mirrored(x, y, side, zoom(size, figure(who, 'move', 0.3)));

const pan =
  (distance: number, from = 0): Move =>
  (time) => ({ x: from + distance * time });

/**
 * Width and height change in opposite directions by at most 1.5%, so the figure seems to keep its
 * bulk. `phase` is in turns: 0.25 starts at the tallest point, with 0.985 by 1.015. Different
 * phases keep figures from breathing in step.
 */
const breath =
  (turns: number, phase = 0): Move =>
  (time) => {
    const wave = 0.015 * Math.sin(2 * Math.PI * (time * turns + phase));
    return { sx: 1 - wave, sy: 1 + wave };
  };

// ---------------------------------------------------------------- 1

/** Dragons and people under one sky. */
export const together = () => {
  // Flies `dx` per unit of time and bobs twice on the way. A negative `dx` goes left, which is why
  // the flyer using it is mirrored.
  const glide =
    (dx: number, dy: number, phase: number): Move =>
    (time) => ({ x: dx * time, y: dy * Math.sin(2 * Math.PI * (time * 2 + phase)), turn: 3 * Math.sin(9 * time) });
  return scene('很久以前，龙与人同住在一片天空下', {
    land: { drawing: view(composed(land(1001)), 80), move: pan(-60) },
    far: { about: [-300, -330], drawing: flyer('gustbeak', -300, -280, 0.5), move: glide(420, 16, 0) },
    near: { about: [330, -400], drawing: flyer('nightwisp', 330, -350, 0.4, -1), move: glide(-330, 12, 0.4) },
    neck: { about: [-190, 130], drawing: stander('cloudneck', -190, 130, 1), move: breath(2) },
    boy: { about: [-20, 150], drawing: stander('boy', -20, 150, 0.92), move: breath(2, 0.3) },
    girl: { about: [110, 140], drawing: stander('girl', 110, 140, 0.92, -1), move: breath(2, 0.6) },
    pup: { about: [240, 156], drawing: stander('emberling', 240, 156, 0.8, -1), move: breath(2, 0.8) },
  });
};

// ---------------------------------------------------------------- 2

const meteor = () => [
  path('M0 0L300 -250L26 -14Z', { fill: glow('light') }),
  path('M-6 -10L320 -268L12 10Z', { fill: '#fff6cf', opacity: 0.75 }),
  circle(0, 0, 60, { fill: glow('fire') }),
  circle(0, 0, 17, { fill: tones.light.light }),
];

/** Time of the impact. */
const STRIKE = 0.4;
/**
 * Still until the impact, then at full force, fading to nothing 0.3 later. At 0.55 half the force
 * is left, so the ground shifts by at most 4.5 sideways and 3 up or down. The two different rates
 * keep the shaking from looking like a circle.
 */
const quake: Move = (time) => {
  const force = time > STRIKE ? Math.max(0, 1 - (time - STRIKE) / 0.3) : 0;
  return { x: 9 * force * Math.sin(time * 190), y: 6 * force * Math.cos(time * 230) };
};

/** A star falls, and the giants wake. */
export const awakening = () => {
  // This land is used in separate pieces, not composed, so that the ground can quake while the sky
  // stays still.
  const night = land(1012);
  // Starts `height` below its place and climbs to it within 0.3. Both giants start after STRIKE,
  // the second 0.08 behind the first.
  const rising =
    (from: number, height: number): Move =>
    (time) => ({ y: height * (1 - step(time, from, from + 0.3)), turn: 1.5 * Math.sin(time * 60) });
  return scene('直到一颗星星坠落，沉睡的巨兽醒了', {
    sky: { drawing: view(night.far(), 200) },
    meteor: {
      about: [40, -120],
      drawing: at(40, -120, meteor()),
      // Falls in a straight line from the upper right: halfway to the impact, at 0.2, it is still
      // 310 right of and 260 above its target. It stays visible 0.01 past the impact, so that it
      // overlaps the flash.
      move: (time) => {
        const left = 1 - Math.min(1, time / STRIKE);
        return { x: 620 * left, y: -520 * left, alpha: time < STRIKE + 0.01 ? 1 : 0 };
      },
    },
    giant: { about: [-150, 40], drawing: flyer('pebblebrute', -150, 40, 2.6), move: rising(0.5, 640) },
    guard: { about: [190, 40], drawing: flyer('stumpwarden', 200, 30, 2, -1), move: rising(0.58, 560) },
    ground: {
      drawing: view([ground(480, 880, night.ground), night.near && at(0, 580, night.near())], 200),
      move: quake,
    },
    flash: {
      about: [40, -110],
      drawing: circle(40, -110, 200, { fill: glow('light') }),
      // Jumps to full brightness at the impact and is gone 0.25 later, when it has grown to four
      // times its size. Without the lower limit of 0, the scale would be negative before the
      // impact.
      move: (time) => {
        const t = time - STRIKE;
        return { alpha: t < 0 ? 0 : Math.max(0, 1 - t * 4), sx: 1 + 12 * Math.max(0, t), sy: 1 + 12 * Math.max(0, t) };
      },
    },
  });
};

// ---------------------------------------------------------------- 3

/** Time when the egg breaks. */
const HATCH = 0.56;

/**
 * Makes one layer per shard. The keys are spread into the layers of `hatching`, so they must not
 * match another name there.
 */
const shells = (): Layers =>
  Object.fromEntries(
    range(6, (i) => {
      // The angles run from 1.1π to 1.9π. As y points down, all shards fly off upwards.
      const angle = Math.PI * (1.1 + i * 0.16);
      const shard = path('M-16 10L-10 -14L4 -6L14 -16L16 10Z', {
        fill: tones.fire.light,
        stroke: '#4a2a1a',
        strokeWidth: 3,
      });
      const move: Move = (time) => {
        // `t` reaches 1 about 0.29 after HATCH, when the shard has faded out. The squared term in
        // y acts as gravity: the third shard rises about 38 by t = 0.3 and is back at its starting
        // height near 0.6.
        const t = Math.max(0, time - HATCH) * 3.4;
        return {
          x: 260 * t * Math.cos(angle),
          y: 260 * t * Math.sin(angle) + 420 * t * t,
          turn: 400 * t,
          alpha: t > 0 ? Math.max(0, 1 - t) : 0,
        };
      };
      return [`shell${i}`, { about: [0, 60], drawing: at(0, 60, shard), move }];
    }),
  );

/** The last egg under the old tree. */
export const hatching = () => {
  // The egg trembles harder and harder and disappears at HATCH, the moment when the shards start
  // to fly. `born` must use the same time, or a gap or an overlap would show.
  const shake: Move = (time) => ({
    turn: time < HATCH ? 9 * step(time, 0.1, HATCH) * Math.sin(time * 75) : 0,
    alpha: time < HATCH ? 1 : 0,
  });
  const born: Move = (time) => {
    const t = step(time, HATCH, HATCH + 0.1);
    // Cutting off the negative half of the sine leaves a rest between hops: the first peaks about
    // 0.07 after HATCH and lands at 0.14, the next starts at 0.29. The last factor stops hops
    // before the egg breaks.
    const hop = Math.max(0, Math.sin((time - HATCH) * 22)) * (time > HATCH ? 1 : 0);
    return { alpha: t > 0.02 ? 1 : 0, sx: 0.3 + 0.7 * t, sy: 0.3 + 0.7 * t, y: -34 * hop };
  };
  // The second term outweighs the first: the turn builds up to 4 before the egg breaks, then
  // swings over to -3 as the child starts back.
  const lean: Move = (time) => ({ turn: 4 * step(time, 0.2, HATCH) - 7 * step(time, HATCH, HATCH + 0.08) });
  return scene('古树之下，最后一枚龙蛋等来了你', {
    land: { drawing: [view(composed(land(1005)), 420), at(0, 40, footShadow(300, 50), zoom(1.75, ancientTree()))] },
    rays: {
      about: [0, 60],
      drawing: at(0, 60, beams(14, 420, 44, ['#fff6cf'], 0.5), circle(0, 0, 260, { fill: glow('light') })),
      // The light is strongest at HATCH and then sinks to 0.4 by 0.8, so that it doesn't drown the
      // newborn.
      move: (time) => ({ turn: 90 * time, alpha: step(time, 0.2, HATCH) * (1 - 0.6 * step(time, HATCH, 0.8)) }),
    },
    egg: { about: [0, 140], drawing: at(0, 140, footShadow(70, 16), zoom(1.05, drawEgg('fire', 5))), move: shake },
    pup: { about: [0, 140], drawing: stander('emberling', 0, 140, 0.86), move: born },
    ...shells(),
    boy: { about: [-230, 170], drawing: stander('boy', -230, 170, 1), move: lean },
    girl: {
      about: [230, 170],
      drawing: stander('girl', 230, 170, 1, -1),
      // Negated, because she stands on the other side: both children lean towards the egg or away
      // from it together.
      move: (time) => ({ turn: -(lean(time).turn ?? 0) }),
    },
  });
};

// ---------------------------------------------------------------- 4

/** The journey begins. */
export const departure = () => {
  const { ship, farWing, hull, nearWing } = skyShip();
  // The ship comes in from 640 to the left by 0.5. The small extra drift goes on afterwards, so it
  // never stands quite still.
  const sail: Move = (time) => ({
    x: -640 + 640 * step(time, 0, 0.5) + 40 * time,
    y: 12 * Math.sin(time * 16),
    turn: 2 * Math.sin(time * 12 + 1),
  });
  // The ship is drawn in two parts with the crew between them. Both need the same offset and zoom
  // to fit together. A layer that is undefined adds no drawing.
  const part = (...layers: (Layer | undefined)[]) =>
    at(
      -20,
      130,
      zoom(
        1.9,
        layers.map((layer) => layer?.drawing),
      ),
    );
  // Speeds give depth: the land moves by 110, the cloud behind the ship by 420 and the one in
  // front by 1100, starting 180 further right.
  return scene('扬帆吧，驯龙师！', {
    land: { drawing: view(composed(land(1006)), 60), move: pan(-110) },
    behind: { drawing: at(200, -180, cloud(0, 0, 2.2, 4)), move: pan(-420) },
    crew: {
      about: [0, 130],
      drawing: [
        part(ship, farWing),
        flyer('girl', -130, 50, 0.5),
        flyer('boy', -40, 50, 0.5),
        flyer('emberling', 70, 56, 0.46),
        part(hull, nearWing),
      ],
      move: sail,
    },
    before: { drawing: at(200, 200, cloud(0, 0, 3, 9)), move: pan(-1100, 180) },
    light: {
      about: [0, -330],
      drawing: ellipse(0, -330, 420, 200, { fill: glow('light') }),
      move: appear(0.5, 0.66),
    },
    logo: {
      about: [0, -330],
      drawing: at(-345, -500, logo()),
      // The logo grows from 0.4 to full size while it fades in. The sine adds a bump of up to 0.08
      // that is back to zero at 0.72, so the size settles at exactly 1.
      move: (time) => {
        const t = step(time, 0.5, 0.64);
        const size = 0.4 + 0.6 * t + 0.08 * Math.sin(Math.PI * step(time, 0.58, 0.72));
        return { alpha: t, sx: size, sy: size };
      },
    },
    sparks: {
      drawing: [twinkle(-290, -440, 16), twinkle(300, -250, 18), twinkle(210, -470, 12)],
      move: (time) => ({ alpha: time > 0.66 ? 0.5 + 0.5 * Math.sin(time * 60) : 0 }),
    },
  });
};
