// The logo, 690 by 330: the title in golden letters. A young dragon looks out of the O, and its tail underlines the rest.
import { brush } from '../figures/brush.ts';
import { crest } from '../figures/features/back.ts';
import { TIPS } from '../figures/features/tails.ts';
import { place, tube } from '../figures/outline.ts';
import { figure } from '../figures/stills.ts';
import {
  at,
  clipped,
  ellipse,
  fonts,
  glow,
  group,
  ink,
  outline,
  path,
  type Style,
  stack,
  tag,
  tones,
  zoom,
} from '../kit/index.ts';
import { twinkle } from '../scenery/distance.ts';

/** The dragon's colours, and the thickness of the letters. */
const colors = {
  skin: '#ff7f52',
  belly: '#ffe2b8',
  accent: '#ffb03f',
  mark: '#e0533a',
  horn: '#ffe2b8',
  iris: '#2f9f86',
  blush: '#ff9d8a',
};
const depth = '#1c0d18';
const golden = { fill: 'url(#golden)' };
const shine = [
  [0.12, '#fffbe0'],
  [0.5, '#ffdf6a'],
  [0.56, '#ffb938'],
  [0.95, '#f0812c'],
] as const;
const gradient = tag(
  'linearGradient',
  { id: 'golden', x1: 0, y1: 0, x2: 0, y2: 1 },
  shine.map(([offset, stopColor]) => tag('stop', { offset, stopColor })),
);

/** Letters on a flat arch: dark rim, golden rim, face. */
function letters(words: string, px: number): string {
  const line = (style: Style) =>
    tag(
      'text',
      { fontFamily: fonts.number, fontWeight: 800, fontSize: px, letterSpacing: 1, strokeLinejoin: 'round', ...style },
      tag('textPath', { href: '#logo-arch' }, words),
    );
  const rim = (color: string, strokeWidth: number) => line({ fill: color, stroke: color, strokeWidth });
  return stack(
    path('M0 0Q250 -34 520 6', { id: 'logo-arch', fill: 'none' }),
    at(0, 12, rim(depth, 36)),
    rim(ink, 36),
    rim(tones.gold.base, 24),
    rim(tones.gold.edge, 13),
    group({ filter: 'url(#relief)' }, line(golden)),
  );
}

/** The O: an egg-shaped ring. The dragon is behind its lower half and in front of the upper one. */
function initial(): string {
  const egg = (rx: number, ry: number, style: Style) => ellipse(0, 0, rx, ry, style);
  const dragon = at(-6, 104, zoom(0.78, figure('emberling', 'wait', 0.3, { wings: 'none' })));
  return stack(
    at(0, 12, egg(108, 122, { fill: depth })),
    egg(108, 122, { fill: ink }),
    egg(102, 116, { fill: tones.gold.base }),
    egg(95, 109, { fill: tones.gold.edge }),
    group({ filter: 'url(#relief)' }, egg(89, 103, golden)),
    at(0, 6, egg(62, 74, { fill: '#3a1420', stroke: ink, strokeWidth: 4 })),
    ellipse(0, 36, 56, 40, { fill: glow('lamp'), opacity: 0.6 }),
    clipped(path('M-62 8V-14H-120V-200H160V8H62A62 74 0 0 1 -62 8Z'), dragon),
    path('M-61 14A62 74 0 0 0 61 14', outline(ink, 4)),
  );
}

/** The tail that emerges behind the O and runs below the letters. */
function tail(): string {
  const b = brush('logo-tail');
  const { outline: shape, left } = tube([
    [0, 60, 24],
    [70, 108, 22],
    [170, 114, 18],
    [280, 102, 15],
    [380, 108, 12],
    [460, 106, 9],
    [512, 92, 6],
  ]);
  return stack(
    TIPS.flame(b, place(508, 94, 1.05, 66)),
    crest(b, 'spikes', left.slice(1, -1), colors, 1.5),
    b.solid(shape, colors.skin, { depth: 7 }),
  );
}

export const logo = () =>
  stack(
    gradient,
    at(122, 190, tail()),
    at(224, 236, letters('rvandel', 124)),
    at(122, 190, initial()),
    twinkle(250, 96, 9),
    twinkle(640, 110, 12),
    twinkle(420, 70, 7),
    twinkle(676, 250, 8),
  );
