// Writes contact sheets of all atlases and single pictures to .cache/sheets, with the names below them:
//   npx tsx art/sheet.ts [part of an asset path]
import { mkdirSync, readFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import sharp, { type OutputInfo, type Sharp } from 'sharp';
import type { AtlasFile } from '../src/engine/formats.ts';
import { rect } from './kit/svg.ts';
import { tones } from './kit/tones.ts';
import { text } from './kit/words.ts';
import { projectFolder } from './pipeline/modules.ts';
import { rasterize } from './pipeline/raster.ts';
import { artFolder, readState } from './pipeline/state.ts';

/**
 * Collects the addresses of all files in the recorded state and writes one sheet for each atlas
 * and one for each folder of single pictures. Both kinds become named raw pixels first, so
 * `writeSheet` treats them alike: it folds tall pictures, arranges the parts in rows, draws ground
 * and labels as an SVG and lays the pixels on top. The loops at the end wait for each sheet before
 * they start the next, so the pixels of all sheets are not requested at once.
 */
const WIDTH = 1500;
const GAP = 14;
const LABEL = 16;
/** Maximum height of a picture on a sheet. */
const MOST = 1400;

interface Pixels {
  data: Buffer;
  info: OutputInfo;
}

interface Shown extends Pixels {
  name: string;
}

/**
 * All pixels get an alpha channel, so pages without one can still be extended with transparent
 * edges. The result includes the size.
 */
const decoded = (image: Sharp): Promise<Pixels> => image.ensureAlpha().raw().toBuffer({ resolveWithObject: true });
/**
 * Raw bytes say nothing about their size or channels, so the info has to travel with them.
 */
const open = ({ data, info }: Pixels): Sharp => sharp(data, { raw: info });

/** The frames of an atlas as the game shows them, including their empty edges. */
async function framesOf(address: string): Promise<Shown[]> {
  const { pictures, frames, scale = 1 }: AtlasFile = JSON.parse(readFileSync(join(artFolder, address), 'utf8'));
  const pages = await Promise.all(pictures.map((name) => decoded(sharp(join(artFolder, dirname(address), name)))));
  const shown = Object.entries(frames).map(async ([name, { picture = 0, x, y, w, h, ...whole }]) => {
    // Margins and whole sizes are multiplied by the scale, while x, y, w and h are used as pixels
    // of the page. At a scale of 0.5, a `left` of 10 becomes 5.
    const [left, top] = [Math.round((whole.left ?? 0) * scale), Math.round((whole.top ?? 0) * scale)];
    // What remains of the whole width: 100 at a scale of 0.5 is 50, less 5 on the left and 40 of
    // picture, leaves 5. Rounding can make this -1, and a frame without a whole width gives a
    // negative number too; both become 0.
    const right = Math.max(0, Math.round((whole.width ?? 0) * scale) - left - w);
    const bottom = Math.max(0, Math.round((whole.height ?? 0) * scale) - top - h);
    const part = open(pages[picture] as Pixels).extract({ left: x, top: y, width: w, height: h });
    return { name, ...(await decoded(part.extend({ left, top, right, bottom, background: '#0000' }))) };
  });
  return Promise.all(shown);
}

/** Breaks long strips of frames into several pictures. */
function folded(shown: Shown): Shown[] | Promise<Shown[]> {
  const { name, info } = shown;
  // A picture of 3000 needs three parts of 1000. One that fits keeps its name without a number.
  const count = Math.ceil(info.height / MOST);
  if (count === 1) return [shown];
  const height = Math.ceil(info.height / count);
  const parts = Array.from({ length: count }, async (_, i) => {
    // The last part takes what is left: 2900 is cut into 967, 967 and 966. A full height there
    // would reach past the picture.
    const area = { left: 0, top: i * height, width: info.width, height: Math.min(height, info.height - i * height) };
    return { name: `${name} ${i + 1}`, ...(await decoded(open(shown).extract(area))) };
  });
  return Promise.all(parts);
}

/** Arranges pictures in rows, the tallest first. */
function arrange(shown: Shown[]) {
  const places: (Shown & { x: number; y: number })[] = [];
  let [x, y, row] = [GAP, GAP, 0];
  // Sorting changes the given array, which is harmless to `writeSheet` because it passes a new
  // one. With the tallest first, a row has pictures of similar height and wastes little space.
  for (const each of shown.sort((a, b) => b.info.height - a.info.height)) {
    // Reserves about 7 for each letter, so a long name below a narrow picture doesn't run into the
    // next: 20 letters take 140.
    const width = Math.max(each.info.width, each.name.length * 7);
    // The first place of a row is taken in any case. Without that check, a picture wider than the
    // sheet would leave an empty row before it.
    if (x > GAP && x + width > WIDTH - GAP) {
      [x, y, row] = [GAP, y + row + LABEL + GAP, 0];
    }
    places.push({ ...each, x, y });
    x += width + GAP;
    row = Math.max(row, each.info.height);
  }
  return { places, height: y + row + LABEL + GAP };
}

async function writeSheet(name: string, shown: Shown[]): Promise<void> {
  // `folded` returns a list or the promise of one. `Promise.all` accepts both and keeps the order,
  // and `flat` joins the lists.
  const { places, height } = arrange((await Promise.all(shown.map(folded))).flat());
  // Grows beyond the usual width for an oversized picture, as one that sticks out can't be
  // composited.
  const width = Math.max(WIDTH, ...places.map(({ x, info }) => x + info.width + GAP));
  const labels = places.map(({ name: words, info, x, y }) =>
    text(words, { x, y: y + info.height + 9, px: 12, anchor: 'start', fill: '#fff' }),
  );
  const size = `width="${width}" height="${height}"`;
  const ground = rect(0, 0, width, height, 0, { fill: tones.teal.base });
  const { data } = rasterize(`<svg xmlns="http://www.w3.org/2000/svg" ${size}>${ground}${labels.join('')}</svg>`);
  const file = join(projectFolder, '.cache/sheets', `${name.replaceAll('/', '.')}.png`);
  mkdirSync(dirname(file), { recursive: true });
  // The raw bytes must match this size exactly, with four channels, so the SVG has to be
  // rasterized at its own size.
  await sharp(data, { raw: { width, height, channels: 4 } })
    .composite(places.map(({ data: input, info: raw, x: left, y: top }) => ({ input, raw, left, top })))
    .png()
    .toFile(file);
  console.log(file);
}

const filter = process.argv[2] ?? '';
/**
 * Without an argument the filter is empty, and every address includes the empty string.
 */
const addresses = Object.values(readState())
  .flatMap(({ recipes }) => Object.values(recipes).flatMap(({ files }) => Object.keys(files)))
  .filter((address) => address.includes(filter));

for (const address of addresses.filter((name) => name.endsWith('.atlas'))) {
  await writeSheet(address.replace(/^res\/atlas\/|\.atlas$/g, ''), await framesOf(address));
}

/**
 * The pages of atlases are left out, since their frames are already on the atlas sheets.
 */
const singles = addresses.filter((name) => /\.(png|jpg)$/.test(name) && !name.startsWith('res/atlas/'));
for (const folder of new Set(singles.map(dirname))) {
  const names = singles.filter((name) => dirname(name) === folder);
  const shown = names.map(async (name) => ({
    name: name.slice(folder.length + 1),
    ...(await decoded(sharp(join(artFolder, name)))),
  }));
  await writeSheet(folder, await Promise.all(shown));
}
