// Items, equipment and eggs, 90 × 90, for the light background of a quality frame.
import { EGG_ICONS, EQUIP_SETS, type Icon, PROPS } from '../../scripts/tables/names.ts';
import { drawEgg, type EggElement } from '../figures/eggs.ts';
import {
  at,
  caption,
  centred,
  clipped,
  document,
  fonts,
  rect,
  relic,
  scene,
  type ToneName,
  thin,
  turned,
  zoom,
} from '../kit/index.ts';
import { fence } from '../lands/works.ts';
import { picture } from '../pipeline/pictures.ts';
import * as land from '../scenery/index.ts';
import { star } from '../ui/marks.ts';
import { glyphOf } from './glyphs.ts';

const SIDE = 90;
/** Icons are shown at fixed sizes, so their files can have a higher resolution. */
const sharp = { scale: 1.5 };
/**
 * The size of a drawing and also of the box that `middle` centres. Both have to agree, or the
 * drawing sits off the middle.
 */
const INNER = 66;

/**
 * Centred 2 above the middle of the card: a drawing of 66 leaves 12 at each side, 10 above and 14
 * below.
 */
const middle = (drawing: string) => document(SIDE, SIDE, centred(SIDE / 2, SIDE / 2 - 2, INNER, drawing));

/** Ten tickets at once: a fan of three. */
const fan = (tone: ToneName) =>
  document(
    SIDE,
    SIDE,
    [-24, 0, 24].map((angle, i) =>
      at(45, 54, turned(angle, at(-27, -40 + Math.abs(i - 1) * 3, relic('ticket', 54, tone)))),
    ),
    caption(10, { x: 66, y: 72, px: 26, font: fonts.number, tone: 'cream' }),
  );

/**
 * Shards are recognised by the prefix of their icon alone, so a new prop named this way gets the
 * broken shield without an entry here.
 */
const shards = Object.values(PROPS).filter(({ icon }) => icon.startsWith('shard_'));

/**
 * Drawings that replace the plain glyph, by icon name. `goods` looks here first, for props and
 * equipment alike, and falls back to the relic of the glyph when there is no entry.
 */
const drawings: Record<string, () => string> = {
  ...Object.fromEntries(
    shards.map(({ icon, tone }) => [icon, () => middle(relic('broken-shield', INNER, tone, tone))]),
  ),
  ticket_gold_ten: () => fan('gold'),
  ticket_gems_ten: () => fan('dark'),
};

/**
 * The drawing is handed over as a function, and the icon name decides both the file name and the
 * lookup in `drawings`.
 */
const goods = (folder: string, { icon, glyph, tone }: Icon) =>
  picture(
    `res/outside/icons/${folder}/${icon}.png`,
    drawings[icon] ?? (() => middle(relic(glyphOf({ icon, glyph }), INNER, tone))),
    sharp,
  );

/** The elements of eggs in the order of their icons. */
const eggElements: readonly EggElement[] = ['fire', 'land', 'wind', 'water', 'dark', 'light'];
/**
 * The egg has its origin at y = 80, 10 above the lower edge, and is always drawn with quality 3.
 */
const egg = (element: EggElement) => document(SIDE, SIDE, at(SIDE / 2, 80, zoom(0.53, drawEgg(element, 3))));

/** The ground below every clan building. */
const plot = () =>
  scene(
    290,
    210,
    200,
    clipped(
      rect(1, 1, 288, 208, 16),
      rect(0, 0, 290, 130, 0, { fill: 'url(#sky)' }),
      land.peak(70, 74, 60),
      land.peak(230, 66, 70),
      land.hill(
        [
          [-10, 104],
          [150, 90],
          [300, 102],
        ],
        160,
        'meadow',
        4,
      ),
      at(
        14,
        108,
        fence(
          [
            [0, 0],
            [262, 0],
          ],
          22,
        ),
      ),
    ),
    rect(1, 1, 288, 208, 16, { fill: 'none', ...thin }),
  );

/**
 * Egg icons and `eggElements` are paired by index, so both lists must keep the same order. An icon
 * beyond the sixth would be drawn as a fire egg.
 */
export default [
  ...Object.values(PROPS).map((prop) => goods('props', prop)),
  ...EQUIP_SETS.flatMap(({ pieces }) => pieces.map((piece) => goods('equip', piece))),
  ...EGG_ICONS.map((icon, i) =>
    picture(`res/outside/icons/egg/${icon}.png`, () => egg(eggElements[i] ?? 'fire'), sharp),
  ),
  picture(
    'res/outside/icons/props/I_exp.png',
    () =>
      document(
        SIDE,
        SIDE,
        at(45, 45, zoom(0.86, star(34), caption('EXP', { y: 4, px: 24, font: fonts.number, tone: 'cream' }))),
      ),
    sharp,
  ),
  picture('res/outside/icons/build/0.png', plot, sharp),
];
