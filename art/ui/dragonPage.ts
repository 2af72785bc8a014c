// The dragon screen: actions for the selected dragon, and icons.
import { at, button, caption, column, drawn, glyph, glyphTile, group, icon, relic, tones, zoom } from '../kit/index.ts';
import { act } from './furniture.ts';
import { attributes, padlock } from './marks.ts';
import { type Draw, medal, sized } from './parts.ts';

/** The best attribute of a species: attack, defence, speed or life. */
const kinds = ['attack', 'defence', 'speed', 'life'] as const;

const kindTiles: Draw = () =>
  column(44, 46, ...kinds.map((name) => at(2, 1, glyphTile(attributes[name][0], 40, attributes[name][1]))));

const kindNames: Draw = () =>
  column(
    52,
    30,
    ...['攻击', '防御', '速度', '生命'].map((name) => caption(name, { x: 26, y: 14, px: 22, tone: 'cream' })),
  );

const lock: Draw = () =>
  column(
    60,
    64,
    ...[true, false].map((open) =>
      at(
        30,
        30,
        medal(54, open ? 'teal' : 'coral', (px) => padlock(px, open)),
      ),
    ),
  );

/** The main button of the screen, with an icon of its effect. */
const feed = sized(
  190,
  96,
  at(8, 14, button('', { width: 176, height: 66, studs: false })),
  at(4, 4, drawn('meat', 70)),
  caption('喂养', { x: 118, y: 45, px: 36, tone: 'cream', edge: tones.gold.edge }),
);

/** Silhouettes for empty equipment slots: head, back, legs, tail. */
const ghosts: Draw = () =>
  column(
    76,
    76,
    ...['crown', 'cape', 'boots', 'ring'].map((name) =>
      group({ fill: tones.sand.edge, opacity: 0.32 }, at(17, 16, zoom(42 / 512, glyph(name)))),
    ),
  );

/** Frames of the dragons' atlas. */
export const dragonPage = {
  'clip_kind.png': kindTiles,
  'clip_kind_name.png': kindNames,
  'clip_lock.png': lock,
  'clip_slot.png': ghosts,
  'btn_feed.png': feed,
  'btn_lineup.png': act('阵容', 'teal', (px) => drawn('swords', px), 60),
  'btn_free.png': act('放生', 'teal', (px) => icon('dove', px, 'cream'), 60),
  'btn_dress.png': act('一键换装', 'jade', (px) => relic('breastplate', px, 'gold', 'water'), 60),
} satisfies Record<string, Draw>;
