// Painting styles of effects. They use no blur, and nothing only fades out.
import { outline } from '../kit/fills.ts';
import { circle, type Drawing, path, stack } from '../kit/svg.ts';
import { type ToneName, tones } from '../kit/tones.ts';
import { type Form, star } from './forms.ts';
import { beat } from './timing.ts';

const whole = (forms: readonly Form[], k: number) => forms.map((form) => form(k)).join('');

/** Shapes merged into one glowing body: dark rim, colour, light and a white core. `heat` scales the last two. */
export function blaze(name: ToneName, forms: readonly Form[], { rim = 3.5, heat = [0.68, 0.36] } = {}): Drawing {
  const { light, base, edge } = tones[name];
  const d = whole(forms, 1);
  if (!d) return false;
  const [warm = 0, white = 0] = heat;
  return stack(
    path(d, { fill: edge, stroke: edge, strokeWidth: rim * 2, strokeLinejoin: 'round' }),
    path(d, { fill: base }),
    path(whole(forms, warm), { fill: light }),
    white > 0 && path(whole(forms, white), { fill: '#fffef4' }),
  );
}

/** Dark shapes that only glow at the rim. */
export function night(forms: readonly Form[]): Drawing {
  const { light, base, deep } = tones.dark;
  const d = whole(forms, 1);
  return (
    d !== '' &&
    stack(
      path(d, { fill: light, stroke: light, strokeWidth: 10, strokeLinejoin: 'round' }),
      path(d, { fill: base, stroke: deep, strokeWidth: 3 }),
      path(whole(forms, 0.72), { fill: '#1d0f3c' }),
    )
  );
}

/** Separate solid shapes, each with rim, shade, colour and light. */
export const matter = (name: ToneName, forms: readonly Form[], rim = 3): Drawing =>
  forms.map((form) => {
    const { light, base, deep, edge } = tones[name];
    const around = { stroke: edge, strokeWidth: rim * 2, strokeLinejoin: 'round', paintOrder: 'stroke' };
    return (
      form(1) !== '' &&
      stack(
        path(form(1), { fill: deep, ...around }),
        path(form(0.8), { fill: base }),
        path(form(0.45), { fill: light, opacity: 0.8 }),
      )
    );
  });

/** A ring that runs out and grows thin. */
export function ring(name: ToneName, r: number, width: number, { flat = 1, y = 0 } = {}): Drawing {
  const { light, base, edge } = tones[name];
  const d = `M${-r} ${y}a${r} ${r * flat} 0 1 0 ${2 * r} 0a${r} ${r * flat} 0 1 0 ${-2 * r} 0`;
  return (
    width > 0.4 &&
    r > 1 &&
    stack(path(d, outline(edge, width + 5)), path(d, outline(base, width)), path(d, outline(light, width * 0.45)))
  );
}

/** Light around (0, 0), as two flat discs. Use it briefly, since it washes out the figure. */
export const shine = (name: ToneName, r: number): Drawing =>
  r > 1 && [0.86, 0.58].map((share) => circle(0, 0, r * share, { fill: tones[name].light, opacity: 0.2 }));

/** The moment of impact: a white star for two frames. */
export function flash(name: ToneName, t: number, hit: number, r: number): Drawing {
  const on = beat(t, hit - 0.04, hit + 0.03, hit + 0.15);
  return (
    on > 0.02 &&
    stack(shine(name, r * 1.5 * on), blaze(name, [star(0, 0, r * on, 9, 0.42, 12)], { heat: [0.82, 0.62] }))
  );
}
