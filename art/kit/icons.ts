/*
 * Turns outlines from the game-icons set into coloured SVG text. `glyph` supplies the bare
 * outline, and both `icon` and `relic` lay colour over a thick ink copy of it. `icon` repaints
 * hand-drawn areas, while `relic` sorts the separate shapes by size. `pictures` holds ready
 * arguments that `drawn` hands to `icon`, and the tiles put a drawing on a plate. Outlines and
 * accent areas stay in 512 units until they are scaled to `px`.
 */
import { icons as gameIcons } from '@iconify-json/game-icons';
import { face, glow } from './fills.ts';
import { islandsOf } from './islands.ts';
import { glint, plate } from './surfaces.ts';
import { centred, circle, clipped, type Drawing, group, path, stack, zoom } from './svg.ts';
import { ink, type ToneName } from './tones.ts';

/** Recolours an area of a glyph (512 units). Its border runs through the gaps between shapes. */
type Accent = readonly [tone: ToneName, area: string];

/** The plain outline of a glyph, 512 by 512. */
export function glyph(name: string): string {
  // The fill attribute has to go because, on the shape itself, it would win over the fill that
  // `icon` sets on the surrounding group.
  const body = gameIcons.icons[name]?.body.replaceAll('fill="currentColor"', '');
  // An unknown name gives undefined and an empty body gives empty text; both stop here instead of
  // yielding an invisible picture.
  if (!body) throw new Error(`No glyph named ${name}`);
  return body;
}

/** A glyph with outline, colour and light. */
export function icon(name: string, px = 64, tone: ToneName = 'gold', accents: readonly Accent[] = []): string {
  const shape = glyph(name);
  // At 64 px the factor is 0.125, so the 36 unit stroke becomes 4.5 px wide. The colour on top
  // hides its inner half, and about 2.25 px remain as the border.
  const scaled = (...drawing: Drawing[]) => zoom(px / 512, ...drawing);
  const painted = (toneName: ToneName) => group({ fill: face(toneName) }, shape);
  // Each accent is the whole glyph again in another tone, clipped to its area, so a later accent
  // covers an earlier one where they overlap. In `house` the wood area lies within the cream one
  // and must follow it. The filter is on a group outside the zoom, so it acts on the scaled
  // drawing.
  return stack(
    scaled(group({ fill: ink, stroke: ink, strokeWidth: 36, strokeLinejoin: 'round' }, shape)),
    group(
      { filter: 'url(#relief-s)' },
      scaled(
        painted(tone),
        accents.map(([toneName, area]) => clipped(path(area), painted(toneName))),
      ),
    ),
  );
}

/** The second material that goes with each tone. */
const partners: Partial<Record<ToneName, ToneName>> = {
  gold: 'coral',
  light: 'coral',
  parchment: 'coral',
  cream: 'coral',
  leaf: 'coral',
  coral: 'cream',
  wind: 'cream',
  earth: 'leaf',
};

/** A glyph in two materials: the main shapes in one, small separate shapes in the other. */
export function relic(name: string, px: number, tone: ToneName, partner: ToneName = partners[tone] ?? 'gold'): string {
  const shape = glyph(name);
  // Reads the first path of the glyph. The space before d keeps attributes such as id from
  // matching. With no match the list is empty and only the ink is drawn.
  const islands = islandsOf(/ d="([^"]*)"/.exec(shape)?.[1] ?? '');
  const largest = islands[0]?.area ?? 0;
  // Holes are not taken off the areas compared. If the largest shape covers 1000 square units, one
  // of 401 keeps the tone and one of exactly 400 gets the partner, which defaults to gold for a
  // tone without an entry in `partners`, such as jade.
  const material = ({ area }: { area: number }) => face(area > largest * 0.4 ? tone : partner);
  return stack(
    zoom(px / 512, group({ fill: ink, stroke: ink, strokeWidth: 36, strokeLinejoin: 'round' }, shape)),
    group(
      { filter: 'url(#relief-s)' },
      zoom(
        px / 512,
        islands.map((island) => path(island.d, { fill: material(island) })),
      ),
    ),
  );
}

type Picture = readonly [glyph: string, tone: ToneName, ...accents: Accent[]];

/** Ready-made pictures in several materials. */
export const pictures = {
  potion: [
    'heart-bottle',
    'coral',
    ['cream', 'M0 0H512V252H375Q370 230 325 238Q280 195 215 212Q150 230 160 252H0Z'],
    ['wood', 'M200 0H440V70L385 112L238 76L200 60Z'],
  ],
  apple: ['shiny-apple', 'coral', ['leaf', 'M200 0H340V128H200Z']],
  berry: ['strawberry', 'coral', ['leaf', 'M90 0H512V232H425Q370 215 345 140Q310 190 255 190Q205 170 228 108L95 112Z']],
  meat: ['meat', 'coral', ['cream', 'M0 290H105L138 372L120 512H0ZM512 60V240L385 236L350 195L385 160L410 60Z']],
  rune: ['rune-stone', 'jade'],
  scroll: [
    'tied-scroll',
    'parchment',
    ['coral', 'M192 205L238 158Q300 195 314 248L512 300V512H340L250 320L270 296Q255 225 192 205Z'],
  ],
  sword: ['two-handed-sword', 'water', ['gold', 'M0 0H440L0 440Z']],
  shield: [
    'dragon-shield',
    'gold',
    ['teal', 'M172 88V130Q166 200 98 258Q140 350 256 428Q372 350 414 258Q346 200 340 130V88Z'],
    ['coral', 'M256 125L300 168L256 212L212 168ZM256 240L330 312L256 385L182 312Z'],
  ],
  book: ['secret-book', 'dark', ['gold', 'M230 143L333 151L356 284L253 278Z']],
  chest: [
    'chest',
    'wood',
    ['gold', 'M218 204H294V328H218ZM89 80H145V220H89ZM367 80H423V220H367ZM0 220H70V512H0ZM442 220H512V512H442Z'],
  ],
  gift: ['present', 'coral', ['gold', 'M214 0H298V512H214ZM90 0H420V138H90Z']],
  trophy: ['trophy', 'gold'],
  boots: ['boots', 'wood', ['gold', 'M0 400H512V512H0Z']],
  feather: ['feather', 'water'],
  crystal: [
    'crystal-growth',
    'water',
    ['dark', 'M0 0H150L168 170L214 198L262 385V512H0ZM345 0H512V512H262L265 400L340 190Z'],
  ],
  emerald: ['emerald', 'jade'],
  key: ['key', 'gold'],
  swords: ['crossed-swords', 'water', ['gold', 'M30 240H100L262 405V512H0V240ZM512 240H452L262 405V512H512Z']],
  house: [
    'family-house',
    'coral',
    ['cream', 'M0 180H172L256 98L340 180H512V512H0Z'],
    ['wood', 'M208 512V400Q208 350 256 350Q304 350 304 400V512Z'],
    [
      'light',
      'M80 208H160V292H80ZM352 208H432V292H352ZM80 368H160V448H80ZM352 368H432V448H352ZM256 160L302 205V290H210V205Z',
    ],
  ],
  map: ['treasure-map', 'parchment'],
  dragon: ['dragon-head', 'jade', ['gold', 'M40 0H300L330 70L250 95L150 75L60 60Z']],
  bag: [
    'knapsack',
    'wood',
    ['coral', 'M0 160L65 175Q140 215 212 222H298Q370 215 445 175L512 160V0H0Z'],
    ['gold', 'M221 0H289V250H325V388H175V250H221Z'],
  ],
  gear: ['big-gear', 'slate', ['gold', 'M176 256a80 80 0 1 0 160 0a80 80 0 1 0 -160 0Z']],
  friends: ['three-friends', 'jade', ['sand', 'M0 0H512V140H0Z']],
  sign: ['calendar', 'cream', ['coral', 'M0 0H512V175H0Z']],
  letter: [
    'love-letter',
    'cream',
    [
      'coral',
      'M228 155Q180 115 130 130Q95 150 105 215Q120 290 165 330Q260 330 340 305Q380 200 360 130Q330 85 280 105Q240 130 228 155Z',
    ],
  ],
  ranks: ['podium', 'gold', ['coral', 'M0 280H175V512H0Z'], ['jade', 'M351 330H512V512H351Z']],
  power: ['winged-sword', 'gold'],
  atlas: ['spell-book', 'teal', ['gold', 'M0 0H512V220H0Z']],
  anvil: ['anvil-impact', 'slate', ['wood', 'M0 290V60H292V258H120L60 290Z'], ['fire', 'M292 0H512V258H292Z']],
} as const satisfies Record<string, Picture>;

export type PictureName = keyof typeof pictures;

export function drawn(name: PictureName, px = 64): string {
  // The `Picture` type evens out entries of different length: `trophy` has no accents and gives an
  // empty list.
  const [shape, main, ...accents]: Picture = pictures[name];
  return icon(shape, px, main, accents);
}

/** A square tile with a drawing that takes up `share` of its side. */
export function tile(px: number, tone: ToneName, draw: (px: number) => Drawing, share = 0.72): string {
  // A 100 px tile passes 72 to `draw` and places the result from 14 to 86. `centred` only moves
  // it, so `draw` must honour the size it is given.
  const inner = px * share;
  // The lip lies below the square, so the plate of a 100 px tile reaches down to 106, while the
  // drawing is centred on the face alone.
  return stack(
    plate(px, px, { tone, r: px * 0.24, lip: px * 0.06 }),
    circle(px * 0.42, px * 0.38, px * 0.42, { fill: glow(tone), opacity: 0.5 }),
    centred(px / 2, px / 2, inner, draw(inner)),
    glint(px * 0.09, px * 0.09, px * 0.12),
  );
}

/** A tile with a plain glyph in one tone. */
export const glyphTile = (name: string, px = 96, tone: ToneName = 'teal') =>
  tile(px, tone, (inner) => icon(name, inner, 'cream'));
