// Fills, strokes and filters that pictures reference by id. Light always comes from the top left.
import { dusk, ink, line, mix, type Tone, type ToneName, tones } from './tones.ts';

/** A surface. */
export const face = (name: ToneName) => `url(#face-${name})`;
/** Words. */
export const letter = (name: ToneName) => `url(#letter-${name})`;
/** The inside of a frame, light in the middle. */
export const hollow = (name: ToneName) => `url(#hollow-${name})`;
/** Light that fades to nothing. */
export const glow = (name: ToneName) => `url(#glow-${name})`;
/** Land that darkens downwards. */
export const ground = (name: ToneName) => `url(#ground-${name})`;

/**
 * Meant for spreading: a key written after `...inked` wins, which is how `thin` and many drawings
 * change just the width.
 */
export const inked = { stroke: ink, strokeWidth: line.object, strokeLinejoin: 'round', strokeLinecap: 'round' };
export const thin = { ...inked, strokeWidth: line.fine };
/**
 * `style` is spread last and can override anything before it. `fill: 'none'` is needed because SVG
 * fills a path with black by default.
 */
export const outline = (color: string, strokeWidth: number, style?: Record<string, string | number>) => ({
  fill: 'none',
  stroke: color,
  strokeWidth,
  strokeLinecap: 'round',
  strokeLinejoin: 'round',
  ...style,
});
/** For irregular shapes. Plates and panels draw their own shadow. */
export const shaded = { filter: 'url(#shadow)' };

type Stop = [offset: number, color: string, opacity?: number];

/**
 * A stop without an opacity is fully opaque.
 */
const stops = (list: Stop[]) =>
  list.map(
    ([offset, color, opacity = 1]) => `<stop offset="${offset}" stop-color="${color}" stop-opacity="${opacity}"/>`,
  );
/**
 * Takes the colours first and the id later, so `definitionsFor` can name the result. The end point
 * is a fraction of the shape's box: (0.25, 1) runs down and slightly to the right. A perfectly
 * straight horizontal or vertical line has a box without area, and such a gradient would not paint
 * it.
 */
const linear =
  (x2: number, y2: number, ...list: Stop[]) =>
  (id: string) =>
    `<linearGradient id="${id}" x1="0" y1="0" x2="${x2}" y2="${y2}">${stops(list).join('')}</linearGradient>`;
/**
 * `place` is inserted directly after the id, so it must be empty or start with a space. Empty
 * means the SVG default, centred in the box.
 */
const radial =
  (place: string, ...list: Stop[]) =>
  (id: string) =>
    `<radialGradient id="${id}"${place}>${stops(list).join('')}</radialGradient>`;
const upperLeft = ' cx="0.44" cy="0.4" r="0.75"';
/**
 * The filter region is widened by half the box on each side, since a blur spreads beyond its shape
 * and would be cut off at the region's edge.
 */
const blur = (deviation: number) => (id: string) =>
  `<filter id="${id}" x="-50%" y="-50%" width="200%" height="200%"><feGaussianBlur stdDeviation="${deviation}"/></filter>`;

/**
 * The keys are the prefixes of the ids built above: `face` here answers `url(#face-gold)`. A new
 * kind of fill needs both.
 */
const ofTone: Record<string, (tone: Tone) => (id: string) => string> = {
  face: ({ light, base, deep }) =>
    linear(0.25, 1, [0, mix(light, base, 0.25)], [0.45, base], [1, mix(base, deep, 0.75)]),
  letter: ({ light, base, deep }) => linear(0, 1, [0.15, light], [0.85, mix(base, deep, 0.12)]),
  ground: ({ light, base, deep }) => linear(0, 1, [0, mix(light, base, 0.45)], [0.35, base], [1, mix(base, deep, 0.8)]),
  hollow: ({ light, base, deep }) =>
    radial(upperLeft, [0, mix(light, '#ffffff', 0.35)], [0.5, mix(light, base, 0.45)], [1, mix(base, deep, 0.35)]),
  // The colour stays the same while the opacity falls from 1 over 0.7 to 0, so the light fades
  // without changing its hue.
  glow: ({ light }) => radial('', [0, light], [0.35, light, 0.7], [1, light, 0]),
};

/** Light edge at the top left and shade at the bottom right: rounds a flat shape. `depth` is in pixels. */
const relief = (depth: number, surfaceScale: number) => (id: string) =>
  `<filter id="${id}" x="-5%" y="-5%" width="110%" height="110%" color-interpolation-filters="sRGB">
  <feGaussianBlur in="SourceAlpha" stdDeviation="${depth}" result="height"/>
  <feSpecularLighting in="height" surfaceScale="${surfaceScale}" specularConstant="1" specularExponent="26" lighting-color="#fffbe6" result="shine">
    <feDistantLight azimuth="235" elevation="40"/></feSpecularLighting>
  <feComposite in="shine" in2="SourceAlpha" operator="in" result="edge"/>
  <feOffset in="SourceAlpha" dx="${-depth * 0.8}" dy="${-depth * 1.1}" result="moved"/>
  <feComposite in="SourceAlpha" in2="moved" operator="out" result="rest"/>
  <feFlood flood-color="#3a1030" flood-opacity="0.35"/><feComposite in2="rest" operator="in" result="shade"/>
  <feMerge><feMergeNode in="SourceGraphic"/><feMergeNode in="shade"/><feMergeNode in="edge"/></feMerge></filter>`;

/**
 * The region leaves 15% above but 30% below, because the shadow falls 5 downwards.
 */
const shadow = (id: string) =>
  `<filter id="${id}" x="-15%" y="-15%" width="130%" height="145%" color-interpolation-filters="sRGB">` +
  `<feDropShadow dx="0" dy="5" stdDeviation="4" flood-color="${dusk}" flood-opacity="0.38"/></filter>`;

/**
 * Definitions found by their whole id. Some contain a hyphen, as `blur-s` does, so they must be
 * looked up before an id is split into kind and tone.
 */
const others: Record<string, (id: string) => string> = {
  relief: relief(2, 4),
  'relief-s': relief(0.9, 1.6),
  shadow,
  'blur-s': blur(3),
  'blur-m': blur(8),
  sheen: linear(0.25, 1, [0, '#fff', 0.9], [0.35, '#fff', 0.25], [0.7, '#fff', 0]),
  paper: linear(0, 1, [0, '#fff6df'], [1, '#f4deb0']),
  'paper-slice': linear(0, 1, [0.43, '#fff4da'], [0.57, '#f5e0b4']),
  sky: linear(0, 1, [0, '#4fb4c6'], [0.45, '#a5dfd8'], [0.8, '#fdeec6'], [1, '#ffe3b0']),
  rainbow: linear(
    1,
    1,
    [0, '#ff8a5c'],
    [0.2, '#ffd84d'],
    [0.4, '#7be08a'],
    [0.6, '#55c8f5'],
    [0.8, '#b07bf0'],
    [1, '#ff6f91'],
  ),
};

/** Definitions referenced by `url(#…)` in the content, except those that it defines itself. */
export function definitionsFor(content: string): string[] {
  // The set keeps one definition for each id however often it is used, and sorting makes the
  // result independent of the order of use.
  const names = new Set([...content.matchAll(/url\(#([\w-]+)\)/g)].map((match) => match[1] ?? ''));
  return [...names].sort().map((id) => {
    // `face-gold` gives `face` and `gold`; `sky` gives an empty tone name and is found in
    // `others`.
    const [kind = '', toneName = ''] = id.split('-');
    const tone = (tones as Record<string, Tone>)[toneName];
    const define = others[id] ?? (tone && ofTone[kind]?.(tone));
    // An id that neither table knows, such as a clip path defined in the content, yields an empty
    // string instead of an error.
    return define?.(id) ?? '';
  });
}
