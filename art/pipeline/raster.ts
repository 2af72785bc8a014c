import { createRequire } from 'node:module';
import { Resvg } from '@resvg/resvg-js';
import sharp from 'sharp';
import type { AtlasFrame } from '../../src/engine/formats.ts';
import { spread } from './spread.ts';

/** RGBA with 4 bytes per pixel, not premultiplied. */
export interface Pixels {
  width: number;
  height: number;
  data: Uint8Array;
}

const { resolve } = createRequire(import.meta.url);
const fontFiles = {
  'ZCOOL KuaiLe': '@expo-google-fonts/zcool-kuaile/400Regular/ZCOOLKuaiLe_400Regular.ttf',
  'Noto Sans SC': '@expo-google-fonts/noto-sans-sc/700Bold/NotoSansSC_700Bold.ttf',
  'Baloo 2': '@expo-google-fonts/baloo-2/800ExtraBold/Baloo2_800ExtraBold.ttf',
};

/** Loading a font takes longer than drawing a button, so each picture only loads the fonts it uses. */
const fontsOf = (svg: string) =>
  Object.entries(fontFiles).flatMap(([family, file]) => (svg.includes(family) ? [resolve(file)] : []));

/** Renders an SVG document. `scale` is in pixels per unit. */
export function rasterize(svg: string, scale = 1): Pixels {
  const cells = cellsOf(svg);
  if (cells) return parted(render(svg, scale), cells);
  const bleed = Number(/^<svg data-bleed="(\d+)"/.exec(svg)?.[1] ?? 0);
  if (!bleed) return render(svg, scale);
  const { width, height } = sizeOf(svg);
  const [wide, high] = [width + 2 * bleed, height + 2 * bleed];
  const view = `width="${wide}" height="${high}" viewBox="${-bleed} ${-bleed} ${wide} ${high}"`;
  const whole = render(svg.replace(/ width="[\d.]+" height="[\d.]+"/, ` ${view}`), scale);
  const edge = Math.round(bleed * scale);
  return crop(whole, { x: edge, y: edge, w: Math.ceil(width * scale), h: Math.ceil(height * scale) });
}

/** The design size of a picture. */
export function sizeOf(svg: string): { width: number; height: number } {
  const [, width, height] = /^<svg[^>]*? width="([\d.]+)" height="([\d.]+)"/.exec(svg) ?? [];
  if (!width || !height) throw new Error(`A picture needs a width and a height: ${svg.slice(0, 120)}`);
  return { width: Number(width), height: Number(height) };
}

/** The equal cells of a picture, if it has any; see `AtlasFrame`. */
export function cellsOf(svg: string): AtlasFrame['cells'] {
  const [, columns, rows, overlap] = /^<svg data-cells="(\d+),(\d+),([\d.]+)"/.exec(svg) ?? [];
  return columns ? [Number(columns), Number(rows), Number(overlap)] : undefined;
}

/** Makes the borders between cells transparent, so that no cell shows a part of its neighbour. */
function parted(pixels: Pixels, [columns, rows]: [columns: number, rows: number, overlap: number]): Pixels {
  const { width, height } = pixels;
  const data = new Uint32Array(pixels.data.buffer, pixels.data.byteOffset, width * height);
  const edges = (length: number, count: number) =>
    Array.from({ length: count - 1 }, (_, i) => ((i + 1) * length) / count).flatMap((at) => [
      Math.ceil(at) - 1,
      Math.floor(at),
    ]);
  for (const x of edges(width, columns)) for (let y = 0; y < height; y++) data[y * width + x] = 0;
  for (const y of edges(height, rows)) data.fill(0, y * width, (y + 1) * width);
  return pixels;
}

export interface Area {
  x: number;
  y: number;
  w: number;
  h: number;
}

/** Crops a picture. */
export function crop(from: Pixels, { x, y, w, h }: Area): Pixels {
  const data = new Uint8Array(w * h * 4);
  for (let row = 0; row < h; row++) {
    const start = ((y + row) * from.width + x) * 4;
    data.set(from.data.subarray(start, start + w * 4), row * w * 4);
  }
  return { width: w, height: h, data };
}

function render(svg: string, scale: number): Pixels {
  const image = new Resvg(svg, {
    fitTo: { mode: 'zoom', value: scale },
    font: { fontFiles: fontsOf(svg), loadSystemFonts: false },
  }).render();
  return { width: image.width, height: image.height, data: straight(image.pixels) };
}

/** Converts the renderer's premultiplied colours to plain ones, as picture files need them. */
function straight(data: Uint8Array): Uint8Array {
  for (let i = 0; i < data.length; i += 4) {
    const alpha = data[i + 3] ?? 0;
    if (alpha === 0 || alpha === 255) continue;
    for (let k = i; k < i + 3; k++) data[k] = Math.min(255, Math.round(((data[k] ?? 0) * 255) / alpha));
  }
  return data;
}

/** The smallest area with all visible pixels, or a single pixel if there are none. */
export function visibleArea({ width, height, data }: Pixels): Area {
  const alphaAt = (x: number, y: number) => data[(y * width + x) * 4 + 3] ?? 0;
  const rowSeen = (y: number) => {
    for (let x = 0; x < width; x++) if (alphaAt(x, y) > 3) return true;
    return false;
  };
  let [top, bottom] = [0, height - 1];
  while (top < height && !rowSeen(top)) top++;
  if (top === height) return { x: 0, y: 0, w: 1, h: 1 };
  while (!rowSeen(bottom)) bottom--;
  const columnSeen = (x: number) => {
    for (let y = top; y <= bottom; y++) if (alphaAt(x, y) > 3) return true;
    return false;
  };
  let [left, right] = [0, width - 1];
  while (!columnSeen(left)) left++;
  while (!columnSeen(right)) right--;
  return { x: left, y: top, w: right - left + 1, h: bottom - top + 1 };
}

export interface Encoding {
  /** 1 to 100. */
  quality?: number;
}

/** For large paintings, which are viewed for a long time. */
export const PAINTED: Encoding = { quality: 56 };
/** For animations, where small artefacts are not noticeable. */
export const MOVING: Encoding = { quality: 45 };

/**
 * Encodes as AVIF, whatever the file's extension. Browsers detect the format from the content, and no other format
 * keeps outlines and soft light this clean at this size.
 */
export function encode(pixels: Pixels, { quality = 50 }: Encoding = {}): Promise<Uint8Array> {
  const { width, height, data } = spread(pixels);
  const image = sharp(data, { raw: { width, height, channels: 4 } });
  // An alpha channel takes half as long to decode as the colours, even if it is opaque.
  return (isOpaque(pixels) ? image.removeAlpha() : image).avif({ quality, effort: 2, tune: 'iq' }).toBuffer();
}

function isOpaque({ data }: Pixels): boolean {
  for (let i = 3; i < data.length; i += 4) if (data[i] !== 255) return false;
  return true;
}
