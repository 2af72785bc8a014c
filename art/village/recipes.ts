/*
 * Lists the recipes for the village's art: two wide paintings that are cut into files, two single
 * pictures, an atlas of signs and the animated figures of the buildings. The default export ties
 * these parts together. Drawings are wrapped in functions, so listing a recipe does not draw it
 * yet. Entrances come in as plain data, and `building` turns each into a figure whose layers are
 * shifted by the distance from origin to foot.
 */
import { figure } from '../figures/export.ts';
import { atRest, type Layers, moving } from '../figures/moving.ts';
import { face } from '../kit/fills.ts';
import { at, type Drawing, document, ellipse, scene } from '../kit/svg.ts';
import { pieces } from '../lands/pieces.ts';
import { atlas, picture } from '../pipeline/pictures.ts';
import { PAINTED } from '../pipeline/raster.ts';
import type { Recipe } from '../pipeline/recipe.ts';
import { range } from '../scenery/shapes.ts';
import { footShadow, small } from '../scenery/things.ts';
import { farmPlot } from './buildings/front.ts';
import { wishStone } from './buildings/valley.ts';
import { type Entrance, INLAND, NEAR } from './entrances.ts';
import { front, NEAR_WIDTH } from './front.ts';
import { drift, HEIGHT, inland, WIDTH } from './inland.ts';
import { reminder, sign } from './signs.ts';
import { thing } from './standing.ts';

/**
 * Names bring their own extension, since the paintings are a mix of .png and .jpg.
 */
const painted = (name: string) => `unpack/playervillage/${name}`;
const model = (name: string) => `res/outside/spine/village/${name}.sk`;

/** How far objects extend past the edges of the paintings. */
const BLEED = 200;
/** Left edges of the two halves of the middle painting. */
const [FIRST, SECOND] = [100, 1114];

/** The near layer extends past its end, for players who drag the village too far. */
const END = NEAR_WIDTH + 150;

// ---------------------------------------------------------------- buildings

/** Moves layers whose origin is not the building's base. */
function moved(layers: Layers, dx: number, dy: number): Layers {
  // `about` shifts with the drawing, so the two keep their relative position. A missing `about`
  // counts as [0, 0] and becomes [dx, dy]. A layer without a drawing stays without one.
  const shift = ([name, { drawing, about: [x, y] = [0, 0], ...layer }]: [string, Layers[string]]) => {
    return [name, { ...layer, drawing: drawing && at(dx, dy, drawing), about: [x + dx, y + dy] }];
  };
  return Object.fromEntries(Object.entries(layers).map(shift));
}

/** Some origins are far above the building's base. */
const PLANE = { left: -330, top: -480, width: 660, height: 700 };

function building({ model: name, draw, origin, foot, size, scale = 0.5, isTurned = false }: Entrance): Recipe {
  // Dividing by `size` turns the distance into units of the unscaled drawing: a foot 60 to the
  // right of the origin gives a dx of 120 at size 0.5. Turned buildings get the opposite dx.
  const [dx, dy] = [(foot[0] - origin[0]) / size, (foot[1] - origin[1]) / size];
  return figure(model(name), () => moving(4, moved(draw(), isTurned ? -dx : dx, dy)), {
    size: size / scale,
    sharpness: 1.3 * size,
    turned: isTurned,
    plane: PLANE,
  });
}

// ---------------------------------------------------------------- small pictures

/** The ground below the pot, starting at (-15, 160) of its control. */
const hearth = () =>
  document(
    140,
    60,
    at(
      69,
      36,
      footShadow(62, 16),
      ellipse(0, 0, 58, 15, { fill: face('sand') }),
      range(9, (i) => {
        // Nine stones stand 40 degrees apart, and 0.3 radians turn the whole ring by about 17
        // degrees. The first lies near (51.6, 4.1), just inside the edge of the sand.
        const angle = (i / 9) * 2 * Math.PI + 0.3;
        const stone = small('M-9 4C-10 -4 -4 -8 2 -7C8 -7 11 -1 9 4C4 7 -5 7 -9 4Z', face('stone'));
        return at(54 * Math.cos(angle), 14 * Math.sin(angle), stone);
      }),
    ),
  );

/**
 * Keys become part of the picture names, so `hunt` ends up as img_txt_hunt.png. Boards grow with
 * their words: two characters make a picture 98 wide, four make 150.
 */
const SIGNS = {
  hunt: '狩猎',
  house: '龙舍',
  smithy: '铁匠铺',
  send: '讨伐',
  tree: '古树',
  arena: '竞技场',
  country: '部落',
  train: '驯龙场',
  expedition: '远征',
  protagonist: '主角',
  enail: '邮箱',
  store: '神秘商人',
  wish: '许愿石',
  cook: '烹饪',
  grow: '种植',
};

const signs = Object.entries(SIGNS).map(([name, words]) => [`img_txt_${name}.png`, () => sign(words)]);

const stone = () => thing(atRest(wishStone()), 578, 458, 0.86);
const painting = (width: number, draw: () => Drawing) => () => scene(width, HEIGHT, BLEED, draw());

/**
 * Crops of one painting must meet without gaps. The middle one is cut at 100, 1114 and WIDTH, and
 * its last 20 units go to near_r.jpg. The second near picture starts where the first ends, at
 * 1015, but holds just the part below 494.
 */
export default [
  pieces(
    painting(WIDTH + 20, () => inland(stone())),
    {
      [painted('img_middle1.png')]: { x: FIRST, y: 0, w: SECOND - FIRST, h: HEIGHT },
      [painted('img_middle2.png')]: { x: SECOND, y: 0, w: WIDTH - SECOND, h: HEIGHT },
      [painted('near_r.jpg')]: { x: WIDTH, y: 0, w: 20, h: HEIGHT },
    },
    PAINTED,
  ),
  pieces(
    painting(END, () => front()),
    {
      [painted('bg_near.png')]: { x: 0, y: 0, w: 1015, h: HEIGHT },
      [painted('bg_near2.png')]: { x: 1015, y: 494, w: END - 1015, h: HEIGHT - 494 },
    },
    PAINTED,
  ),
  picture(painted('btn_plant.png'), () => document(280, 130, at(140, 110, farmPlot()))),
  picture(painted('img_cloud1.png'), () => scene(WIDTH, 190, BLEED, drift(WIDTH))),
  atlas('res/atlas/playervillage.atlas', {
    ...Object.fromEntries(signs),
    'img_blackshop.png': () => sign('黑市'),
    'btn_cooking.png': hearth,
  }),
  ...[...INLAND, ...NEAR].map(building),
  figure(model('tixingbiaozhi'), () => moving(1.6, reminder()), { turned: false, sharpness: 1.5 }),
];
