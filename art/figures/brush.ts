// The common painting style for all solid parts of figures. All functions return SVG text.
import { type Color, shadow } from './color.ts';
import { between, type Curve, curve, item, type Line, path, points } from './outline.ts';

export const LINE = '#4a2a20';
const LINE_WIDTH = 5;
const GLOW = '#fff3c4';

const stop = (offset: number, color: Color, opacity = 1) =>
  `<stop offset="${offset}" stop-color="${color}" stop-opacity="${opacity}"/>`;
const EVERYWHERE = 'x="-600" y="-600" width="1200" height="1200"';

interface Solid {
  /** Painted on the surface and clipped to the outline. */
  inside?: string;
  /** Width of the shading. */
  depth?: number;
  /** Width of the outline. */
  width?: number;
  /** The shape fades into what is below it between these two points. */
  fade?: Line;
}

export type Brush = ReturnType<typeof brush>;

/**
 * `name` keeps the ids of gradients, clips and masks unique when several parts share one picture. `zoom` is a later
 * enlargement of the drawing: lines are drawn thinner by it, so that all have the same weight.
 */
export function brush(name: string, zoom = 1) {
  let count = 0;
  const id = () => `${name}-${count++}`;
  const weight = (width: number) => (width / zoom).toFixed(2);

  /** A path with the outline that everything has. */
  const outlined = (d: string, color: Color = 'none', width = LINE_WIDTH) =>
    `<path d="${d}" fill="${color}" stroke="${LINE}" stroke-width="${weight(width)}" stroke-linejoin="round"/>`;

  /** Flat colour without an outline. */
  const fill = (line: Line, color: Color, opacity = 1) =>
    `<path d="${path(curve(line))}" fill="${color}"${opacity < 1 ? ` opacity="${opacity}"` : ''}/>`;

  /** A soft spot around (x, y). */
  const glow = (x: number, y: number, rx: number, ry: number, color: Color, opacity: number) => {
    const soft = id();
    return (
      `<radialGradient id="${soft}">${stop(0.35, color, opacity)}${stop(1, color, 0)}</radialGradient>` +
      `<ellipse cx="${x}" cy="${y}" rx="${rx}" ry="${ry}" fill="url(#${soft})"/>`
    );
  };

  /** An inner line; thinner than outlines. */
  const ink = (line: Line, width = 3.2, color: Color = LINE) =>
    `<path d="${path(curve(line, false))}" fill="none" stroke="${color}" stroke-width="${weight(width)}" ` +
    'stroke-linecap="round" stroke-linejoin="round"/>';

  /** Soft light from the top left, two steps of shade on the other side, a thin rim of light at the bottom right. */
  const shading = (shape: Curve, depth: number, color: Color) => {
    const [d, dark, soft] = [path(shape), shadow(color), id()];
    // The shape and its moved copy, filled by the even-odd rule, leave a crescent along one edge.
    const crescent = (dx: number, dy: number, tone: Color, opacity: number) =>
      `<path fill-rule="evenodd" d="${d}${path(shape, dx, dy)}" fill="${tone}" opacity="${opacity}"/>`;
    const stops = stop(0, GLOW, 0.3) + stop(0.5, GLOW, 0) + stop(0.5, dark, 0) + stop(1, dark, 0.16);
    return (
      `<linearGradient id="${soft}" x1=".2" y1="0" x2=".7" y2="1">${stops}</linearGradient>` +
      `<path d="${d}" fill="url(#${soft})"/>` +
      crescent(-depth, -depth * 1.2, dark, 0.22) +
      crescent(-depth * 0.45, -depth * 0.55, dark, 0.2) +
      crescent(4.5, 5.5, GLOW, 0.4) +
      crescent(-3.6, -3.6, GLOW, 0.34)
    );
  };

  const melt = (svg: string, fade: Line) => {
    const [from, to] = [item(points(fade), 0), item(points(fade), 1)];
    const [mask, [x1, y1, x2, y2]] = [id(), [from[0], from[1], to[0], to[1]].map((v) => Math.round(v * 10) / 10)];
    return (
      `<linearGradient id="${mask}g" gradientUnits="userSpaceOnUse" x1="${x1}" y1="${y1}" x2="${x2}" y2="${y2}">` +
      `${stop(0, '#000')}${stop(1, '#fff')}</linearGradient>` +
      `<mask id="${mask}" maskUnits="userSpaceOnUse" ${EVERYWHERE}><rect ${EVERYWHERE} fill="url(#${mask}g)"/></mask>` +
      `<g mask="url(#${mask})">${svg}</g>`
    );
  };

  const clipped = (d: string, color: Color, inside: string) => {
    const clip = id();
    return (
      `<clipPath id="${clip}"><path d="${d}"/></clipPath>` +
      `<g clip-path="url(#${clip})"><path d="${d}" fill="${color}"/>${inside}</g>`
    );
  };

  /** A solid shape: colour, surface, shading and outline. */
  const solid = (line: Line, color: Color, { inside = '', depth = 10, width = LINE_WIDTH, fade }: Solid = {}) => {
    const shape = curve(line);
    const d = path(shape);
    let shades = shading(shape, depth, color);
    if (fade) {
      // Shading starts later than colour, so that no bright edge crosses the joint.
      const [from, to] = [item(points(fade), 0), item(points(fade), 1)];
      shades = melt(shades, [to, between(from, to, 1.9)]);
    }
    const svg = clipped(d, color, inside + shades) + outlined(d, 'none', width);
    return fade ? melt(svg, fade) : svg;
  };

  /** An opening, such as a mouth: colour and outline without shading. */
  const hollow = (line: Line, color: Color, inside = '', width = 3.6) => {
    const d = path(curve(line));
    return clipped(d, color, inside) + outlined(d, 'none', width);
  };

  /** A patch of another colour on an existing solid, clipped to its outline and with its shading. */
  const patch = (host: Line, line: Line, color: Color, { inside = '', depth = 10 }: Solid = {}) => {
    const shape = curve(host);
    const [d, mask, clip] = [path(shape), id(), id()];
    return (
      `<mask id="${mask}" maskUnits="userSpaceOnUse" ${EVERYWHERE}>` +
      `<path d="${d}" fill="#fff" stroke="#000" stroke-width="${LINE_WIDTH - 1}"/></mask>` +
      `<clipPath id="${clip}"><path d="${path(curve(line))}"/></clipPath><g mask="url(#${mask})">` +
      `<g clip-path="url(#${clip})"><path d="${d}" fill="${color}"/>${inside}${shading(shape, depth, color)}</g></g>`
    );
  };

  return { id, outlined, fill, glow, ink, solid, hollow, patch };
}
