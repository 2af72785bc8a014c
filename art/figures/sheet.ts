// Writes contact sheets of figures to .cache/sheets: npx tsx art/figures/sheet.ts looks|motion|people [name ...]
import { mkdirSync } from 'node:fs';
import { join } from 'node:path';
import sharp from 'sharp';
import { LOOKS } from '../../scripts/tables/names/species.ts';
import { projectFolder } from '../pipeline/modules.ts';
import { rasterize } from '../pipeline/raster.ts';
import { drawDragon } from './dragon.ts';
import { drawKeeper } from './keepers.ts';
import { KINDS, kindOf } from './kinds.ts';
import { MONSTERS } from './monsters.ts';
import { still } from './pose.ts';
import type { Figure } from './rig.ts';
import { inLook } from './species.ts';

interface Cell {
  svg: string;
  label: string;
}

/** Figures in rows, each on the ground line of its cell. */
async function write(
  name: string,
  cells: Cell[],
  columns: number,
  [width, height] = [380, 400],
  zoom = Number(process.env.ZOOM ?? 0.5),
): Promise<void> {
  // An incomplete last row still takes a full row: 20 cells in 6 columns need 4 rows.
  const rows = Math.ceil(cells.length / columns);
  const drawn = cells.map(({ svg, label }, i) => {
    // With cells of 380 by 400 in 6 columns, cell 7 stands in column 1 of row 1, at x 577.6 and y
    // 766. The 34 below the ground line hold the label.
    const [x, y] = [(i % columns) * width + width * 0.52, Math.floor(i / columns) * height + height - 34];
    return `<g transform="translate(${x} ${y})"><ellipse rx="92" ry="13" fill="#4a2a20" opacity=".16"/>${svg}<text y="26" text-anchor="middle" font-family="Noto Sans SC" font-size="20" fill="#8a7460">${label}</text></g>`;
  });
  const size = `width="${columns * width}" height="${rows * height}"`;
  // The rest of the result must be the size of the raw pixels, because sharp can't read it from
  // bare data.
  const { data, ...box } = rasterize(
    `<svg xmlns="http://www.w3.org/2000/svg" ${size}><rect ${size} fill="#e9dfcc"/>${drawn.join('')}</svg>`,
    zoom,
  );
  const folder = join(projectFolder, '.cache/sheets');
  mkdirSync(folder, { recursive: true });
  const file = join(folder, `figures.${name}.png`);
  await sharp(data, { raw: { ...box, channels: 4 } })
    .png()
    .toFile(file);
  console.log(file);
}

/**
 * Image 11 is the plain look: own colours, not awakened. The last argument differs between two
 * looks of one species, as in emberling11 and emberling12.
 */
const dragon = (name: string, image = 11): Figure => drawDragon(inLook(kindOf(name), image), 1, `${name}${image}`);

const cell = (label: string, figure: Figure): Cell => ({ svg: still(figure), label });

const motions = (label: string, figure: Figure): Cell[] =>
  Object.entries(figure.rig.motions).flatMap(([name, { duration, loop }]) =>
    Array.from({ length: 8 }, (_, i) => {
      // A loop ends where it starts, so its last moment is left out: 1.6 seconds give 0, 0.2 and
      // so on to 1.4. A motion that runs once is divided by 7, so that the eighth picture shows
      // its end.
      const time = (duration * i) / (loop ? 8 : 7);
      return { svg: still(figure, name, time), label: `${label} ${name} ${time.toFixed(2)}` };
    }),
  );

const [what = 'looks', ...names] = process.argv.slice(2);
/**
 * Functions, so that only the figures asked for are drawn.
 */
const people: Record<string, () => Figure> = {
  boy: () => drawKeeper('boy'),
  girl: () => drawKeeper('girl'),
  ...Object.fromEntries(Object.entries(MONSTERS).map(([name, draw]) => [name, () => draw(0)])),
};
/**
 * Without names, all dragons are chosen. The "people" sheet ignores this list.
 */
const chosen = names.length ? names : Object.keys(KINDS);
if (what === 'born') {
  const newborn = chosen.map((name) => cell(name, dragon(name)));
  await write('born', newborn, 6);
} else if (what === 'looks') {
  const looks = chosen.flatMap((name) => LOOKS.map((image) => cell(`${name} ${image}`, dragon(name, image))));
  await write('looks', looks, 6);
} else if (what === 'motion') {
  // One sheet for each name. Eight columns match the eight moments of a motion, so each motion
  // fills one row; change both together. The fixed zoom overrides ZOOM.
  for (const name of chosen)
    await write(`motion.${name}`, motions(name, people[name]?.() ?? dragon(name)), 8, [460, 420], 0.4);
} else if (what === 'people') {
  const keepers = (['boy', 'girl'] as const).map((name) => cell(name, drawKeeper(name)));
  const monsters = ([0, 1, 2] as const).flatMap((look) =>
    Object.entries(MONSTERS).map(([name, draw]) => cell(name, draw(look))),
  );
  await write('people', [...keepers, ...monsters], 7);
}
