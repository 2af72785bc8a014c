// Stone, fire and bones of the wild. Each has its base at (0, 0), centred.
import { figure } from '../../figures/stills.ts';
import { face, glow, inked, outline, thin } from '../../kit/fills.ts';
import { at, circle, ellipse, group, path, stack, turned, zoom } from '../../kit/svg.ts';
import { ink, type ToneName, tones } from '../../kit/tones.ts';
import { twinkle } from '../../scenery/distance.ts';
import { footShadow, lamp, small, smoke, solid } from '../../scenery/things.ts';
import { rod } from '../strokes.ts';

/** A hill of stone, 130 wide. */
export const boulders = (size = 1, name: ToneName = 'stone') =>
  zoom(
    size,
    solid('M-60 4C-70 -30 -50 -62 -20 -66C0 -84 34 -78 44 -52C66 -44 72 -14 62 4C30 14 -30 14 -60 4Z', face(name)),
    path('M-8 -66C6 -44 0 -20 14 6M44 -52C30 -46 24 -34 26 -22', outline(tones[name].edge, 3, { opacity: 0.6 })),
    path('M-50 -22C-48 -42 -36 -52 -22 -56', outline('#fff', 4, { opacity: 0.6 })),
  );

/** The old giant who sleeps among the stones. */
export const stoneGiant = () =>
  stack(footShadow(90, 20), at(-96, -18, boulders(0.7)), at(98, -10, boulders(0.8)), zoom(0.72, figure('pebblebrute')));

/** The red stone of the canyon. */
const canyon = { base: '#da854e', low: '#c8713e', shade: '#8a3a22', stripe: '#f6c48a' };

/** Towers of rock on a heap of rubble, 150 wide; the sizes are the heights of the back, left and right one. */
export function mesa(...sizes: [back: number, left: number, right: number]): string {
  // One tower, about 122 high with its foot near y = 0, serves as the pattern for the three. A
  // change to it shows in each of them.
  const tower = stack(
    solid('M-36 4C-26 -36 -30 -84 -24 -112Q-20 -122 -8 -118L12 -122Q24 -118 24 -108C30 -70 26 -34 38 4Z', canyon.base),
    path('M7 -120L22 -113C28 -70 24 -34 35 3H12C4 -46 16 -84 7 -120Z', { fill: canyon.shade, opacity: 0.36 }),
    path('M-25 -90q24 9 50 0M-27 -60q26 10 54 1M-29 -30q28 11 58 2', outline(canyon.stripe, 4, { opacity: 0.5 })),
    ellipse(0, -118, 19, 4.5, { fill: tones.moss.base }),
  );
  // The order matches that of the sizes and is also the order of painting: the back tower goes
  // first, and the left and right ones may cover it.
  const places = [0, -36, 36];
  // The sizes act as factors on the pattern: 0.5 gives a tower about 61 high. Width grows by a
  // further 1.35, which makes the towers stouter. Scaling starts from y = 0, so the feet stay on
  // the ground, where the rubble painted afterwards covers them.
  return stack(
    footShadow(84, 18),
    sizes.map((size, i) => at(places[i] ?? 0, 0, group({ transform: `scale(${size * 1.35} ${size})` }, tower))),
    solid('M-78 10C-72 -8 -46 -16 -26 -8C-10 -22 16 -20 20 -8C46 -18 74 -8 80 10C34 18 -34 18 -78 10Z', canyon.low),
    path('M-26 -8Q-16 0 -20 8M20 -8Q12 2 18 9', outline(canyon.shade, 2.4, { opacity: 0.6 })),
  );
}

/**
 * The contour runs over the outside and back along the inside, so the opening is a real hole
 * through which the scenery shows. The shade repeats the right foot at (94, 6) and has to follow
 * if that moves. The stripes on the legs are separate strokes so that none crosses the opening.
 */
export const rockArch = () =>
  stack(
    footShadow(100, 20),
    solid(
      'M-96 6C-104 -50 -84 -96 -56 -112C-30 -130 34 -128 60 -108C90 -92 102 -50 94 6H46C54 -34 38 -66 4 -70C-34 -72 -52 -38 -46 6Z',
      canyon.base,
    ),
    path('M48 -116C84 -98 102 -50 94 6H70C76 -46 70 -84 48 -116Z', { fill: canyon.shade, opacity: 0.38 }),
    ellipse(-4, -121, 50, 6, { fill: tones.moss.base }),
    path(
      'M-92 -40Q-70 -30 -48 -34M46 -36Q68 -28 94 -38M-72 -88Q0 -74 72 -90',
      outline(canyon.stripe, 5, { opacity: 0.55 }),
    ),
  );

/** A smoking mountain. */
export const volcano = () =>
  stack(
    footShadow(110, 26),
    smoke(-4, -168),
    solid('M-112 4C-70 -20 -52 -90 -30 -132Q0 -120 30 -132C52 -90 74 -20 112 4C60 16 -60 16 -112 4Z', '#7d5c52'),
    path('M10 -126L30 -132C52 -90 74 -20 112 4C86 12 60 14 36 14C40 -30 34 -90 10 -126Z', {
      fill: '#3c2228',
      opacity: 0.35,
    }),
    lamp(0, -128, 60),
    ellipse(0, -130, 30, 8, { fill: face('fire'), ...thin }),
    rod(
      'M-16 -128C-26 -90 -14 -70 -28 -40C-34 -24 -26 -14 -30 4M14 -126C20 -100 10 -84 20 -60',
      '#ffb03a',
      7,
      '#8e2b1c',
    ),
  );

/**
 * Each twig starts on a branch, or very near it: (8, -50) lies on the line from (0, -34) to (14,
 * -62). Moving a branch means moving its twig too.
 */
export const deadTree = () =>
  stack(footShadow(20, 6), rod('M0 0V-34L-16 -56M0 -34L14 -62M-8 -46L-22 -44M8 -50L24 -54', '#8a6a5c', 4));

/** What is left of a giant dragon. */
export function skeleton(): string {
  const rib = (i: number) => {
    // The ribs shrink towards the tail: the first stands at -20 and is 92 high, the last at -122
    // and 50 high.
    const [x, h] = [-20 - i * 34, 92 - i * 14];
    // A rib starts on the ground, swings out to the left and ends 16 to the right of its foot, at
    // its full height.
    return rod(`M${x} 2C${x - 34} ${-h * 0.5} ${x - 16} ${-h} ${x + 16} ${-h}`, tones.cream.base, 9);
  };
  // The same curve is stroked twice. Ink 18 wide under bone 12 wide leaves an edge of 3 on both
  // sides, and the dashes of 15 with gaps of 3 let the ink through as joints between the
  // vertebrae.
  const spine = 'M26 -74C-30 -104 -110 -80 -170 -8';
  const horns =
    'M64 -112C50 -136 52 -158 44 -176C70 -168 88 -142 90 -118ZM34 -98C8 -116 -2 -140 -20 -150C14 -156 46 -142 60 -118Z';
  const skull =
    'M22 -84C14 -116 52 -130 88 -118C128 -112 168 -78 172 -52C150 -40 130 -44 112 -40C100 -22 60 -16 44 -34C32 -44 24 -66 22 -84Z';
  // The ribs are painted from the tail forward, so each overlaps the smaller one behind it. The
  // horns precede the skull, which covers their roots, and the teeth follow both skull and jaw so
  // that they stay whole.
  return stack(
    footShadow(150, 24),
    path(spine, outline(ink, 18)),
    path(spine, outline(tones.cream.light, 12, { strokeDasharray: '15 3' })),
    [3, 2, 1, 0].map(rib),
    solid(horns, face('cream')),
    path('M2 -140L10 -148M18 -124L30 -136M58 -150L68 -154', outline(tones.wood.deep, 2.4, { opacity: 0.6 })),
    solid(skull, face('cream')),
    solid('M56 -98C74 -108 96 -92 92 -76C82 -66 58 -70 56 -98Z', tones.dark.edge),
    circle(76, -84, 5, { fill: tones.wind.light }),
    lamp(76, -84, 20),
    ellipse(152, -66, 5, 3.4, { fill: ink }),
    small('M64 -26C90 -10 130 -14 160 -30C156 -6 110 8 76 2C62 0 56 -16 64 -26Z', face('cream')),
    small('M106 -42L112 -28L120 -43ZM128 -44L135 -30L142 -46ZM148 -48L153 -36L160 -51Z', face('cream')),
  );
}

/** The crater of a fallen star. */
export function starCrater(): string {
  // The crystal stands on (0, 0), so turning and scaling leave its foot in place and (x, y) is
  // where it touches the ground. At size 0.6 it is about 40 long; a negative angle leans it to the
  // left.
  const crystal = (x: number, y: number, size: number, angle: number) =>
    at(
      x,
      y,
      zoom(
        size,
        turned(
          angle,
          solid('M-14 0L-18 -44L0 -66L18 -44L14 0Z', face('water')),
          path('M0 -66V0', outline('#fff', 2.4, { opacity: 0.7 })),
        ),
      ),
    );
  // The five outer points return in the lines that run from (0, 4) to the tips, so a new shape
  // needs new lines as well.
  const star = 'M0 -62L16 -20L60 -18L26 10L38 54L0 28L-38 54L-26 10L-60 -18L-16 -20Z';
  // Shifted ellipses give the hole its depth. At the far side the pale slope starts at -60 and the
  // dark pit at -42, so a broad band shows; at the near side the pit reaches 34, past the slope's
  // 32, and hides it. The star comes after the crystals and stands in front of them.
  return stack(
    ellipse(0, -8, 132, 56, { fill: '#5b62a8', ...inked }),
    ellipse(-4, -14, 118, 46, { fill: '#8f97d6' }),
    ellipse(2, -4, 104, 38, { fill: '#2f2d68', ...thin }),
    ellipse(0, 2, 78, 24, { fill: glow('water'), opacity: 0.9 }),
    circle(0, -44, 96, { fill: glow('water'), opacity: 0.6, style: 'mix-blend-mode:screen' }),
    crystal(-46, 6, 0.6, -16),
    crystal(44, 8, 0.7, 14),
    at(
      0,
      -50,
      turned(
        10,
        solid(star, face('light')),
        path('M0 -62L0 4L60 -18M0 4L38 54M0 4L-38 54M0 4L-60 -18', outline(tones.light.deep, 2.4, { opacity: 0.6 })),
      ),
    ),
    twinkle(-70, -76, 9),
    twinkle(64, -92, 9),
    twinkle(86, -40, 8),
    twinkle(-92, -36, 8),
  );
}
