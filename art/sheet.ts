// Writes contact sheets of all atlases and single pictures to .cache/sheets, with the names below them:
//   npx tsx art/sheet.ts [part of an asset path]
import { mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import sharp from 'sharp';
import type { AtlasFile } from '../src/engine/formats.ts';
import { rect } from './kit/svg.ts';
import { tones } from './kit/tones.ts';
import { text } from './kit/words.ts';
import { projectFolder } from './pipeline/modules.ts';
import { type Pixels, rasterize } from './pipeline/raster.ts';
import { artFolder, readState } from './pipeline/state.ts';

const WIDTH = 1500;
const GAP = 14;
const LABEL = 16;
/** Maximum height of a picture on a sheet. */
const MOST = 1400;

interface Shown {
  name: string;
  pixels: Pixels;
}

async function read(address: string): Promise<Pixels> {
  const { data, info } = await sharp(join(artFolder, address))
    .ensureAlpha()
    .raw()
    .toBuffer({ resolveWithObject: true });
  return { width: info.width, height: info.height, data };
}

/** The frames of an atlas as the game shows them, including their empty edges. */
async function framesOf(address: string): Promise<Shown[]> {
  const atlas: AtlasFile = JSON.parse(readFileSync(join(artFolder, address), 'utf8'));
  const pages = await Promise.all(atlas.pictures.map((name) => read(join(dirname(address), name))));
  const scale = atlas.scale ?? 1;
  return Object.entries(atlas.frames).map(([name, frame]) => {
    const page = pages[frame.picture ?? 0];
    const width = Math.round((frame.width ?? frame.w / scale) * scale);
    const height = Math.round((frame.height ?? frame.h / scale) * scale);
    const pixels = { width, height, data: new Uint8Array(width * height * 4) };
    const [left, top] = [Math.round((frame.left ?? 0) * scale), Math.round((frame.top ?? 0) * scale)];
    if (page) copy(page, frame, pixels, left, top);
    return { name, pixels };
  });
}

/** Copies an area of one picture into another. */
function copy(
  from: Pixels,
  area: { x: number; y: number; w: number; h: number },
  to: Pixels,
  x: number,
  y: number,
): void {
  for (let row = 0; row < Math.min(area.h, to.height - y); row++) {
    for (let column = 0; column < Math.min(area.w, to.width - x); column++) {
      const source = ((area.y + row) * from.width + area.x + column) * 4;
      const target = ((y + row) * to.width + x + column) * 4;
      const share = (from.data[source + 3] ?? 0) / 255;
      const under = (to.data[target + 3] ?? 0) / 255;
      const alpha = share + under * (1 - share);
      if (!alpha) continue;
      for (let i = 0; i < 3; i++) {
        const [top, bottom] = [from.data[source + i] ?? 0, to.data[target + i] ?? 0];
        to.data[target + i] = (top * share + bottom * under * (1 - share)) / alpha;
      }
      to.data[target + 3] = alpha * 255;
    }
  }
}

/** Breaks long strips of frames into columns. */
function folded({ name, pixels }: Shown): Shown {
  const columns = Math.ceil(pixels.height / MOST);
  if (columns === 1) return { name, pixels };
  const height = Math.ceil(pixels.height / columns);
  const sheet = { width: pixels.width * columns, height, data: new Uint8Array(pixels.width * columns * height * 4) };
  for (let i = 0; i < columns; i++) {
    const h = Math.min(height, pixels.height - i * height);
    copy(pixels, { x: 0, y: i * height, w: pixels.width, h }, sheet, i * pixels.width, 0);
  }
  return { name, pixels: sheet };
}

/** Arranges pictures in rows, the tallest first. */
function arrange(shown: Shown[]) {
  const places: (Shown & { x: number; y: number })[] = [];
  let [x, y, row] = [GAP, GAP, 0];
  for (const each of shown.map(folded).sort((a, b) => b.pixels.height - a.pixels.height)) {
    const width = Math.max(each.pixels.width, each.name.length * 7);
    if (x > GAP && x + width > WIDTH - GAP) {
      [x, y, row] = [GAP, y + row + LABEL + GAP, 0];
    }
    places.push({ ...each, x, y });
    x += width + GAP;
    row = Math.max(row, each.pixels.height);
  }
  return { places, height: y + row + LABEL + GAP };
}

async function writeSheet(name: string, shown: Shown[]): Promise<void> {
  const { places, height } = arrange(shown);
  const width = Math.max(WIDTH, ...places.map(({ x, pixels }) => x + pixels.width + GAP));
  const labels = places.map(({ name: words, pixels, x, y }) =>
    text(words, { x, y: y + pixels.height + 9, px: 12, anchor: 'start', fill: '#fff' }),
  );
  const size = `width="${width}" height="${height}"`;
  const ground = rect(0, 0, width, height, 0, { fill: tones.teal.base });
  const sheet = rasterize(`<svg xmlns="http://www.w3.org/2000/svg" ${size}>${ground}${labels.join('')}</svg>`);
  for (const { pixels, x, y } of places) copy(pixels, { x: 0, y: 0, w: pixels.width, h: pixels.height }, sheet, x, y);
  const file = join(projectFolder, '.cache/sheets', `${name.replaceAll('/', '.')}.png`);
  mkdirSync(dirname(file), { recursive: true });
  writeFileSync(
    file,
    await sharp(sheet.data, { raw: { width, height, channels: 4 } })
      .png()
      .toBuffer(),
  );
  console.log(file);
}

const filter = process.argv[2] ?? '';
const addresses = Object.values(readState())
  .flatMap(({ recipes }) => Object.values(recipes).flatMap(({ files }) => Object.keys(files)))
  .filter((address) => address.includes(filter));

for (const address of addresses.filter((name) => name.endsWith('.atlas'))) {
  await writeSheet(address.replace(/^res\/atlas\/|\.atlas$/g, ''), await framesOf(address));
}

const singles = addresses.filter((name) => /\.(png|jpg)$/.test(name) && !name.startsWith('res/atlas/'));
for (const folder of new Set(singles.map(dirname))) {
  const names = singles.filter((name) => dirname(name) === folder);
  const shown = names.map(async (name) => ({ name: name.slice(folder.length + 1), pixels: await read(name) }));
  await writeSheet(folder, await Promise.all(shown));
}
