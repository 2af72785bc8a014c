import { face, inked, outline, thin } from './fills.ts';
import { at, circle, clipped, type Drawing, group, path, rect, type Style, scene, stack } from './svg.ts';
import { dusk, ink, inks, line, radius, type ToneName, tones } from './tones.ts';

/** The soft shadow of a rounded box, drawn as thin layers, which is much faster than a blur. */
const cast = (width: number, height: number, r: number) =>
  [8, 6, 4, 2, 0].map((grow) =>
    rect(-grow / 2, 5 - grow / 2, width + grow, height + grow, r + grow, { fill: dusk, opacity: 0.07 }),
  );

/** The short bright stroke near the top left corner of glossy things. */
export const glint = (x: number, y: number, r: number) =>
  path(`M${x} ${y + r}Q${x} ${y} ${x + r} ${y}`, outline('#fff', 3.5, { opacity: 0.75 }));

export const diamond = (x: number, y: number, r: number, style?: Style) =>
  path(`M${x - r} ${y}L${x} ${y - r}L${x + r} ${y}L${x} ${y + r}Z`, style);

export interface PlateStyle {
  tone?: ToneName;
  r?: number;
  /** Visible thickness below the face. */
  lip?: number;
  raised?: boolean;
}

/** The base of most controls: a plate with thickness, outline, soft light and a bright inner edge. */
export function plate(width: number, height: number, style: PlateStyle = {}): string {
  const { tone = 'parchment', r = radius.m, lip = 5, raised = false } = style;
  return stack(
    raised && cast(width, height + lip, r),
    rect(0, lip, width, height, r, { fill: tones[tone].edge, ...inked }),
    rect(0, 0, width, height, r, { fill: face(tone), ...inked }),
    rect(3, 3, width - 6, height - 6, r - 3, outline('url(#sheen)', 2)),
  );
}

/** A recess in parchment for values, notes and empty slots. */
export const well = (width: number, height: number, r: number = radius.m) =>
  stack(
    rect(0, 2, width, height, r, { fill: inks.light, opacity: 0.8 }),
    rect(0, 0, width, height, r, { fill: '#f1dcae' }),
    rect(1.5, 1.5, width - 3, height - 3, r - 1.5, outline(tones.sand.edge, 3, { strokeOpacity: 0.35 })),
  );

/** A light card on parchment. */
export const card = (width: number, height: number, r: number = radius.m) =>
  stack(
    rect(0, 4, width, height, r, { fill: tones.parchment.edge, opacity: 0.45 }),
    rect(0, 0, width, height, r, { fill: face('cream'), stroke: tones.parchment.edge, strokeWidth: line.fine }),
    rect(4, 4, width - 8, height - 8, r - 4, outline('#fff', 2, { strokeOpacity: 0.8 })),
  );

const panelCorner = (x: number, y: number, sx: number, sy: number) =>
  group(
    { transform: `translate(${x} ${y}) scale(${sx} ${sy})` },
    path('M-3 62V24C-3 8 8 -3 24 -3H62C56 8 48 12 38 13C30 14 27 18 25 25C23 30 14 32 13 40C12 50 8 56 -3 62Z', {
      fill: face('gold'),
      ...inked,
    }),
    circle(19, 19, 8, { fill: face('jade'), ...thin }),
    circle(17, 16, 2.4, { fill: '#fff', opacity: 0.9 }),
  );

export interface PanelStyle {
  /** Omit them where round buttons cover them. */
  upperCorners?: boolean;
  /**
   * For pictures that are stretched later: full corners at any size, and a background that changes only between them.
   */
  slice?: boolean;
  r?: number;
}

/** Framed parchment. All ornament lies within 72 px of the corners. */
export function panel(width: number, height: number, style: PanelStyle = {}): string {
  const { upperCorners = true, slice = false, r = radius.l } = style;
  const ring = (inset: number, look: Style) =>
    rect(inset, inset, width - 2 * inset, height - 2 * inset, r - inset * 0.7, look);
  const s = slice ? 1 : Math.min(1, width / 300, height / 300);
  return stack(
    cast(width, height, r),
    ring(0, { fill: tones.gold.base, ...inked, strokeWidth: line.frame }),
    ring(3, outline(tones.gold.light, 2)),
    ring(8, { fill: tones.teal.base, ...thin }),
    ring(17, { fill: slice ? 'url(#paper-slice)' : 'url(#paper)', ...thin }),
    ring(21, outline(tones.parchment.edge, 6, { strokeOpacity: 0.22 })),
    upperCorners && [panelCorner(0, 0, s, s), panelCorner(width, 0, -s, s)],
    panelCorner(0, height, s, -s),
    panelCorner(width, height, -s, -s),
  );
}

/** A scene in a gold frame. */
export function framed(width: number, height: number, r: number, ...scene: Drawing[]): string {
  const ring = (grow: number, style?: Style) =>
    rect(-grow, -grow, width + 2 * grow, height + 2 * grow, r + grow, style);
  return stack(
    clipped(ring(0), ...scene),
    ring(0, outline(tones.gold.base, 10)),
    ring(5, outline(ink, line.object)),
    ring(2, outline(tones.gold.light, 2)),
    ring(-5, outline(ink, line.fine)),
  );
}

/** Width of the scene at the top of a page, within its frame. */
export const PAGE_HEAD = 632;

/** The scene at the top of a page of rewards. Its frame adds 18 px on each side. */
export const pageHead = (height: number, ...sights: Drawing[]) =>
  scene(PAGE_HEAD + 18, height + 18, 200, at(9, 9, framed(PAGE_HEAD, height, 20, ...sights)));

/** A dark rounded board behind values over a scene, and behind names in quality colours. */
export const board = (width: number, height: number, r: number) =>
  rect(0, 0, width, height, r, {
    fill: tones.teal.edge,
    fillOpacity: 0.95,
    stroke: tones.gold.base,
    strokeWidth: 2.5,
  });

/** The background of feature screens: deep teal with faint scales. */
export function backdrop(width: number, height: number): string {
  const scale = (row: number, column: number) =>
    `M${column * 80 - (row % 2) * 40} ${row * 40 - 40}q0 44 40 56q40 -12 40 -56`;
  const rows = Array.from({ length: Math.ceil(height / 40) + 1 }, (_, row) =>
    Array.from({ length: Math.ceil(width / 80) + 1 }, (_, column) => scale(row, column)).join(''),
  );
  return stack(
    rect(0, 0, width, height, 0, { fill: face('teal') }),
    path(rows.join(''), outline(tones.teal.light, 2, { opacity: 0.16 })),
    circle(width * 0.15, 0, width, { fill: 'url(#glow-wind)', opacity: 0.32 }),
  );
}
