/*
 * Draws ribbons, headings, buttons, tabs, bars and badges as pieces of SVG. The functions share no
 * changing state: they take words, sizes and a tone, layer shapes from back to front and put the
 * words on top. Room for words in titles is estimated from the number of characters, not measured.
 * Surfaces refer to gradients by id, such as `url(#face-gold)`, so a piece shows its colours only
 * in a document that also contains those definitions.
 */
import { face, inked, outline, shaded, thin } from './fills.ts';
import { diamond, glint, plate } from './surfaces.ts';
import { at, circle, group, mirrored, path, rect, stack, zoom } from './svg.ts';
import { dusk, fonts, ink, inks, line, mix, size, type ToneName, tones } from './tones.ts';
import { caption, count, number, text } from './words.ts';

// ---------------------------------------------------------------- titles

/** Ribbon with a caption; 96 high. */
export function titleBanner(words: string, width = 420): string {
  const middle = width / 2;
  // One shape serves both ends, flipped for the right one. It reaches 4 beyond the width, so at
  // 420 the ribbon spans -4 to 424. The second path is the dark fold behind the cloth.
  const tail = (x: number, side: number) =>
    mirrored(
      x,
      0,
      side,
      path('M64 22L-4 26L18 58L-4 92L64 88Z', { fill: tones.jade.deep, ...inked }),
      path('M64 88L38 88L38 76Z', { fill: tones.jade.edge, ...inked }),
    );
  // The control point lies 16 above the ends, as in the edges of the cloth, so the trims run
  // parallel to them.
  const trim = (y: number) => path(`M42 ${y}Q${middle} ${y - 16} ${width - 42} ${y}`, outline(tones.gold.base, 3.5));
  // Counts each character as one full font size wide. Half the words plus a gap of 24 gives the
  // distance from the middle, so four characters put a jewel at twice the title size plus 24.
  const jewel = (side: number) =>
    mirrored(
      middle + side * (words.length * size.title * 0.5 + 24),
      36,
      side,
      diamond(0, 0, 9, { fill: face('gold'), ...thin }),
      path('M16 0Q34 -5 52 3Q34 5 16 0Z', { fill: tones.gold.base }),
    );
  const cloth = `M36 8Q${middle} -8 ${width - 36} 8V76Q${middle} 60 36 76Z`;
  // The tails come first because the cloth has to cover their inner ends. An empty title leaves
  // the bare ribbon, without jewels.
  return group(
    shaded,
    tail(0, 1),
    tail(width, -1),
    path(cloth, { fill: face('jade'), ...inked, strokeWidth: line.frame }),
    trim(16),
    trim(70),
    words !== '' && [jewel(-1), jewel(1), at(middle, 34, caption(words, { tone: 'light' }))],
  );
}

/** A heading between two long leaves. */
export function heading(words: string, width: number): string {
  const half = (words.length * size.head) / 2 + 18;
  // What remains between the words and the edge. With a width of 400 and words of 120, `half` is
  // 78 and each leaf ends 122 further out, exactly at the edge. The leaf starts at 14, so `length`
  // must stay above that.
  const length = width / 2 - half;
  const leaf = (side: number) =>
    mirrored(
      width / 2 + side * half,
      0,
      side,
      path(`M14 0Q${length / 2} -5 ${length} 0Q${length / 2} 5 14 0Z`, { fill: tones.gold.deep, opacity: 0.8 }),
      diamond(8, 0, 8, { fill: tones.jade.base, stroke: tones.jade.edge, strokeWidth: 1.5 }),
    );
  // Hides the imported colour `ink` within this function. The stroke has the colour of the fill
  // and only makes the letters bolder.
  const ink = { font: fonts.title, fill: inks.head, stroke: inks.head, strokeWidth: 0.8 };
  return stack(leaf(-1), leaf(1), text(words, { x: width / 2, px: size.head, ...ink }));
}

// ---------------------------------------------------------------- buttons

const buttonStates = { up: { drop: 0, lip: 8 }, down: { drop: 6, lip: 2 }, off: { drop: 0, lip: 8 } };

interface ButtonStyle {
  /** gold = main action of a screen, jade = confirm or continue, teal = secondary action, coral = lose or spend. */
  tone?: ToneName;
  /**
   * `off` also replaces the tone with stone, whatever `tone` says.
   */
  state?: keyof typeof buttonStates;
  width?: number;
  height?: number;
  px?: number;
  /** Gold studs at both ends. Short buttons have no room for them. */
  studs?: boolean;
}

export function button(words: string, style: ButtonStyle = {}): string {
  const { tone: wanted = 'gold', state = 'up', width = 220, height = 76, px = size.button } = style;
  // Depends on the resolved width: the default 220 has studs and 120 has none, unless the caller
  // decides.
  const { studs = width >= 146 } = style;
  // Drop and lip add up to 8 in each state, so a pressed button sinks by 6 while its lower edge
  // stays in place.
  const { drop, lip } = buttonStates[state];
  const name = state === 'off' ? 'stone' : wanted;
  const { light, edge } = tones[name];
  // A height of 76 is capped at 24, one of 50 gives 17. The inner line uses `r - 7`, so very low
  // buttons would run out of radius.
  const r = Math.min(24, height * 0.34);
  const stud = (x: number) => diamond(x, height / 2, 7, { fill: light, stroke: edge, strokeWidth: 1.5, opacity: 0.9 });
  const label = { px, tone: state === 'off' ? 'stone' : 'cream', edge: mix(edge, ink, 0.45) } as const;
  // The shade of the pressed state lies over plate and studs but below the words, which keep their
  // brightness.
  return at(
    0,
    drop,
    plate(width, height, { tone: name, r, lip, raised: true }),
    rect(8, 8, width - 16, height - 16, r - 7, outline(edge, 2, { strokeOpacity: 0.35 })),
    studs && [stud(20), stud(width - 20)],
    glint(12, 9, 12),
    state === 'down' && rect(0, 0, width, height, r, { fill: ink, opacity: 0.16 }),
    words !== '' && at(width / 2, height / 2 - 1, caption(words, label)),
  );
}

/** Icons of round buttons, 64 × 64. */
const marks = {
  close: 'M23 23L41 41M41 23L23 41',
  back: 'M36 20L23 32L36 44M24 32H44',
  help: 'M24 25C25 16 41 17 40 27C39 33 32 32 32 38M32 46V46.2',
  plus: 'M32 21V43M21 32H43',
  minus: 'M21 32H43',
  left: 'M37 20L25 32L37 44',
  right: 'M27 20L39 32L27 44',
  up: 'M20 37L32 25L44 37',
  down: 'M20 27L32 39L44 27',
  tick: 'M21 33L29 41L44 24',
  more: 'M20 32V32.2M32 32V32.2M44 32V32.2',
};

/**
 * Follows the keys of `marks`, so a new icon is accepted at once. Strokes of 0.2, as in `more`,
 * appear as dots through the round caps of `outline`.
 */
export type Mark = keyof typeof marks;

export function roundButton(mark: Mark, tone: ToneName, px = 64): string {
  // Everything is drawn for 64 and scaled as a whole. The mark is stroked twice, 13 wide and then
  // 7, which leaves a dark rim of 3. The soft shadow reaches down to y = 73, beyond the nominal
  // size.
  return zoom(
    px / 64,
    circle(32, 40, 33, { fill: dusk, opacity: 0.16 }),
    circle(32, 36, 30, { fill: tones.gold.edge, ...inked }),
    circle(32, 32, 30, { fill: face('gold'), ...inked }),
    circle(32, 32, 23, { fill: face(tone), ...thin }),
    path(marks[mark], outline(tones[tone].edge, 13)),
    path(marks[mark], outline(tones.cream.light, 7)),
    glint(13, 13, 9),
  );
}

// ---------------------------------------------------------------- tabs

/** A tab with its base at y = 70. The selected one overlaps the frame of the panel below. */
export function tab(words: string, { chosen = false, width = 150 } = {}): string {
  // The chosen tab runs from 0 to 86, 16 past the base, and the others from 12 to 70.
  const [top, foot, name] = chosen ? ([0, 86, 'gold'] as const) : ([12, 70, 'teal'] as const);
  // Continues the outline from the right foot back to the left. At a width of 150 the pointer goes
  // from 87 to its tip at (75, 96) and on to 63.
  const tip = chosen ? `H${width / 2 + 12}L${width / 2} ${foot + 10}L${width / 2 - 12} ${foot}` : '';
  // The corner radius shrinks with the inset, so an inset of 4 gives 14 and the sheen keeps an
  // even distance from the edge. The path stays open at the foot, so the sheen has no line along
  // the base.
  const shape = (inset: number, c = 18 - inset) =>
    `M${inset} ${foot}V${top + 18}q0 ${-c} ${c} ${-c}H${width - 18}q${c} 0 ${c} ${c}V${foot}`;
  const style = { px: chosen ? 32 : 28, tone: 'cream', edge: mix(tones[name].edge, ink, 0.45) } as const;
  return stack(
    path(`${shape(0)}${tip}Z`, { fill: face(name), ...inked }),
    path(shape(4), outline('url(#sheen)', 2.5)),
    words !== '' && at(width / 2, chosen ? 40 : 43, caption(words, style)),
  );
}

// ---------------------------------------------------------------- marks and bars

export const redDot = () =>
  stack(
    circle(0, 1, 13, { fill: tones.coral.edge }),
    circle(0, 0, 13, { fill: face('coral'), stroke: inks.light, strokeWidth: 2.5 }),
    number('!', { px: 20, fill: inks.light }),
  );

/** The empty groove of a bar; its frame reaches 3.5 px beyond the size. */
export const barGroove = (width: number, height = 28) =>
  stack(
    rect(-1.5, -1.5, width + 3, height + 3, height, outline(tones.gold.base, 4)),
    rect(0, 0, width, height, height, { fill: tones.teal.edge, ...thin }),
  );

/** The filled part of a bar. */
export const barFill = (width: number, height: number, tone: ToneName = 'jade') =>
  stack(
    rect(0, 0, width, height, height, { fill: face(tone) }),
    rect(height / 2, height * 0.15, width - height, height * 0.2, 3, { fill: '#fff', opacity: 0.5 }),
  );

export function levelBadge(level: string | number, px = 56): string {
  const shield = 'M28 0L50 10V29C50 41 40 49 28 53C16 49 6 41 6 29V10Z';
  // The same shield, 3 lower and darker, gives the badge its thickness. Only an empty string
  // leaves out the number; level 0 is shown.
  return zoom(
    px / 56,
    at(0, 3, path(shield, { fill: tones.gold.edge, ...inked })),
    path(shield, { fill: face('gold'), ...inked }),
    path('M28 7L44 14V29C44 37 37 43 28 46C19 43 12 37 12 29V14Z', { fill: face('teal'), ...thin }),
    level !== '' && count(level, { x: 28, y: 27 }),
  );
}
