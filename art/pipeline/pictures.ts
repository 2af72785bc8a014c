import type { AtlasFile, AtlasFrame } from '../../src/engine/formats.ts';
import { groups, type Page, pack } from './pack.ts';
import { type Area, cellsOf, type Encoding, encode, type Pixels, rasterize, sizeOf, visibleArea } from './raster.ts';
import type { Files, Recipe } from './recipe.ts';

/** Pixels per design pixel in atlases: sharp on phones that are 1080 wide. */
export const SCALE = 1.5;
/** Maximum texture size on phones. */
const LIMIT = 4096;
/**
 * Pixels per page of an atlas. Small pages are decoded at the same time, and only while they are shown, so frames that
 * are shown together should follow each other.
 */
const PAGE = 2 ** 19;

/** An SVG document whose width and height are the picture's size in design pixels. */
type Picture = string;

interface PictureSettings extends Encoding {
  /**
   * Pixels per design pixel. A single file can't store its scale, so only pictures that are shown at a fixed size may
   * have more than 1.
   */
  scale?: number;
}

/** One picture file. */
export const picture = (address: string, draw: () => Picture, settings: PictureSettings = {}): Recipe => ({
  files: [address],
  plan: () => [draw(), settings],
  make: async () => ({ [address]: await encode(rasterize(draw(), settings.scale), settings) }),
});

interface AtlasSettings extends PictureSettings {
  /** Prefix of the frames' names. The default is the atlas's path without "res/atlas/" and ".atlas", and a slash. */
  prefix?: string;
  /** Puts all frames on one page, whatever its size. */
  single?: boolean;
}

interface Frame {
  name: string;
  svg: Picture;
}

interface AtlasPlan {
  frames: Frame[];
  settings: AtlasSettings;
}

/**
 * An atlas with its frames, drawn separately and packed without their empty edges. A name with a slash is a full path,
 * so an atlas can contain frames of another atlas that is loaded earlier, and single pictures ("unpack/…") that need an
 * atlas's resolution.
 */
export function atlas(
  address: string,
  frames: Record<string, () => Picture>,
  settings: AtlasSettings = {},
): Recipe<AtlasPlan> {
  const path = address.replace(/^res\/atlas\//, '').replace(/\.atlas$/, '');
  const { prefix = `${path}/` } = settings;
  const names = Object.keys(frames).map((name) => (name.includes('/') ? name : prefix + name));
  return {
    files: [address],
    frames: names,
    plan: () => ({
      frames: Object.values(frames).map((draw, i) => ({ name: names[i] ?? '', svg: draw() })),
      settings,
    }),
    make: (plan) => atlasFiles(address, plan.frames, plan.settings),
  };
}

/** The files of an atlas. */
export async function atlasFiles(address: string, drawn: readonly Frame[], settings: AtlasSettings): Promise<Files> {
  const { pages, scale, frames } = sheetOf(drawn, settings);
  const names = pages.map((_, i) => address.replace(/\.atlas$/, i ? `-${i}.png` : '.png'));
  const pictures = names.map((name) => name.replace(/^.*\//, ''));
  const atlasFile: AtlasFile = { pictures, prefix: '', scale, frames };
  const files = await Promise.all(pages.map(async (page, i) => [names[i], await encode(page, settings)] as const));
  return { [address]: JSON.stringify(atlasFile), ...Object.fromEntries(files) };
}

interface Sheet extends Required<Pick<AtlasFile, 'scale' | 'frames'>> {
  pages: Pixels[];
}

/** Packs frames onto pages. */
export function sheetOf(frames: readonly Frame[], { scale = SCALE, single = false }: AtlasSettings): Sheet {
  const boxes = frames.map((each) => withRim(cut(each, scale)));
  const pages = (single ? [boxes] : groups(boxes, PAGE)).flatMap((group) => pack(group, LIMIT));
  return {
    scale,
    frames: Object.fromEntries(pages.flatMap(({ places }, i) => places.map((place) => frame(place, i, scale)))),
    pages: pages.map(paint),
  };
}

interface Cut {
  name: string;
  /** Design size. */
  size: { width: number; height: number };
  cells: AtlasFrame['cells'];
  pixels: Pixels;
  /** The part that is kept after trimming. */
  area: Area;
}

function cut({ name, svg }: Frame, scale: number): Cut {
  const pixels = rasterize(svg, scale);
  return { name, size: sizeOf(svg), cells: cellsOf(svg), pixels, area: visibleArea(pixels) };
}

/** Each frame is extended by one pixel that repeats its edge, so that neighbours don't bleed into it. */
const RIM = 1;

const withRim = (drawn: Cut) => ({ ...drawn, w: drawn.area.w + 2 * RIM, h: drawn.area.h + 2 * RIM });

function paint({ width, height, places }: Page<Cut>): Pixels {
  const data = new Uint8Array(width * height * 4);
  const within = (value: number, length: number) => Math.min(length - 1, Math.max(0, value));
  for (const { pixels, area, x, y } of places) {
    const source = new Uint32Array(pixels.data.buffer, pixels.data.byteOffset, pixels.width * pixels.height);
    const target = new Uint32Array(data.buffer);
    for (let row = -RIM; row < area.h + RIM; row++) {
      const from = (area.y + within(row, area.h)) * pixels.width + area.x;
      const to = (y + RIM + row) * width + x + RIM;
      target.set(source.subarray(from, from + area.w), to);
      for (let edge = 1; edge <= RIM; edge++) {
        target[to - edge] = source[from] ?? 0;
        target[to + area.w - 1 + edge] = source[from + area.w - 1] ?? 0;
      }
    }
  }
  return { width, height, data };
}

function frame({ name, size, cells, pixels, area, x, y }: Page<Cut>['places'][number], picture: number, scale: number) {
  const trimmed = area.w < pixels.width || area.h < pixels.height;
  const edge = { left: area.x / scale, top: area.y / scale };
  return [
    name,
    {
      ...(picture && { picture }),
      x: x + RIM,
      y: y + RIM,
      w: area.w,
      h: area.h,
      ...size,
      ...(trimmed && edge),
      ...(cells && { cells }),
    },
  ] as const;
}
