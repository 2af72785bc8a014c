// The keeper's talents on the roots of the old tree: slots, roots that light up, icons of the elements.
import {
  at,
  caption,
  centred,
  circle,
  column,
  type Drawing,
  document,
  face,
  glow,
  icon,
  ink,
  inked,
  line,
  outline,
  path,
  plate,
  rect,
  type ToneName,
  thin,
  tones,
  turned,
} from '../kit/index.ts';
import { range } from '../scenery/shapes.ts';
import { act } from './furniture.ts';
import { elements } from './marks.ts';
import { type Draw, sized, title, words } from './parts.ts';

/** Centre of a slot by its column from 1 to 5 and row from 1 to 8. */
export const placeOf = (position: number): readonly [x: number, y: number] => [
  [100, 232, 375, 518, 650][Math.floor(position / 10) - 1] ?? 0,
  344 + ((position % 10) - 1) * 84,
];

/** A root from one slot to the next: down to the left, or level to the left. The others are mirrored. */
const ways = { down: [-143, 84], level: [-132, 0] } as const;
type Way = keyof typeof ways;

const course = (way: Way): string => {
  const [dx, dy] = ways[way];
  return dy
    ? `M0 0C${dx * 0.08} ${dy * 0.75} ${dx * 0.55} ${dy * 0.2} ${dx} ${dy}`
    : `M0 0C${dx * 0.3} 16 ${dx * 0.65} -14 ${dx} 0`;
};

/** A root is wooden, and lights up when the next talent is available. */
export const root = (way: Way, lit: boolean): Drawing => {
  const d = course(way);
  return lit
    ? [
        path(d, outline(tones.lamp.light, 34, { opacity: 0.5, filter: 'url(#blur-m)' })),
        path(d, outline(ink, 23)),
        path(d, outline(tones.gold.deep, 16)),
        path(d, outline(tones.gold.base, 12)),
        path(d, outline('#fffbe0', 5)),
      ]
    : [
        path(d, outline(ink, 23)),
        path(d, outline(tones.wood.deep, 16)),
        path(d, outline(tones.wood.base, 7, { opacity: 0.7, transform: 'translate(-2 -3)' })),
      ];
};

const RIM = 30;
const rootPicture =
  (way: Way): Draw =>
  () => {
    const [dx, dy] = ways[way];
    return document(-dx + 2 * RIM, dy + 2 * RIM, at(RIM - dx, RIM, root(way, true)));
  };

/** Pointed leaves around a slot. */
const leaves = (count: number, r: number, length: number, width: number, fill: string) => {
  const [side, bend] = [width * 0.7, -r - length * 0.6];
  const leaf = `M${-width} ${-r}Q${-side} ${bend} 0 ${-r - length}Q${side} ${bend} ${width} ${-r}Z`;
  return range(count, (i) => turned((i * 360) / count, path(leaf, { fill, ...inked })));
};

interface Kind {
  px: number;
  /** Number of leaves. The silhouette shows the kind even when grey. */
  leaves: number;
}
const active: Kind = { px: 124, leaves: 8 };
const centre: Kind = { px: 124, leaves: 4 };
const small: Kind = { px: 88, leaves: 0 };

/** A slot of the tree: a dull seed, or open and glowing. */
const place = ({ px, leaves: count }: Kind, tone: ToneName, lit: boolean): Draw => {
  const r = px * (count ? 0.36 : 0.41);
  const rim = lit ? face('gold') : tones.stone.deep;
  return sized(
    px,
    px + 4,
    at(
      px / 2,
      px / 2,
      lit && circle(0, 0, px / 2, { fill: glow('lamp') }),
      count > 0 && leaves(count, r - 2, px * 0.12, count === 4 ? 19 : 12, rim),
      circle(0, 5, r, { fill: lit ? tones.gold.edge : tones.stone.edge, ...inked, strokeWidth: line.frame }),
      circle(0, 0, r, { fill: rim, ...inked, strokeWidth: line.frame }),
      circle(0, 0, r - 3, outline(lit ? tones.gold.light : tones.stone.base, 2)),
      circle(0, 0, r - 7, { fill: lit ? face(tone) : '#4c4152', ...thin }),
      lit && circle(0, 0, r - 13, { fill: face('cream'), ...thin }),
      !lit &&
        path(
          `M${-r * 0.56} ${-r * 0.3}A${r * 0.66} ${r * 0.66} 0 0 1 ${-r * 0.1} ${-r * 0.62}`,
          outline('#fff', 3, { opacity: 0.2 }),
        ),
    ),
  );
};

const choice = (px: number): Draw =>
  sized(
    px,
    px,
    at(
      px / 2,
      px / 2,
      circle(0, 0, px * 0.43, outline(tones.lamp.light, px * 0.1, { filter: 'url(#blur-s)' })),
      circle(0, 0, px * 0.43, outline(ink, px * 0.07)),
      circle(0, 0, px * 0.43, outline('#fffdf0', px * 0.04)),
      [45, 135, 225, 315].map((a) =>
        path(`M-9 ${-px * 0.49}H9L0 ${-px * 0.38}Z`, { fill: face('gold'), ...thin, transform: `rotate(${a})` }),
      ),
    ),
  );

/** The icon of an element: coloured when selected, otherwise like all tabs. */
const elementTab = (index: number): Draw => {
  const [tone, glyph] = elements[index] ?? ['fire', 'flame'];
  const tab = (chosen: boolean) => [
    chosen && rect(2, 2, 162, 78, 24, { fill: tones.lamp.light, opacity: 0.75, filter: 'url(#blur-s)' }),
    at(7, chosen ? 5 : 11, plate(152, chosen ? 66 : 58, { tone: chosen ? 'gold' : 'teal', r: 20 })),
    chosen && rect(14, 12, 138, 52, 14, { fill: face(tone), ...thin }),
    centred(46, chosen ? 38 : 40, 44, icon(glyph, 44, chosen ? 'cream' : tone)),
  ];
  return () => column(166, 84, tab(true), tab(false));
};

/** The element's name beside the icon. */
const elementName =
  (name: string): Draw =>
  () =>
    column(
      60,
      84,
      caption(name, { x: 28, y: 38, px: 36, tone: 'light' }),
      caption(name, { x: 28, y: 40, px: 36, tone: 'cream' }),
    );

/** Frames of the talents' atlas. */
export const talentTree = {
  'bgGrid_ll.png': place(centre, 'jade', false),
  'bgGrid_hl.png': place(centre, 'jade', true),
  'brGrid_ll.png': place(active, 'fire', false),
  'brGrid_hl.png': place(active, 'fire', true),
  'img_tu.png': place(active, 'earth', true),
  'img_feng.png': place(active, 'wind', true),
  'img_shui.png': place(active, 'water', true),
  'sgGrid_ll.png': place(small, 'jade', false),
  'sgGrid_hl.png': place(small, 'jade', true),
  'img_bg_tfktxz1.png': choice(104),
  'img_bg_tfktxz2.png': choice(144),
  'line_down.png': rootPicture('down'),
  'line_level.png': rootPicture('level'),
  'clip_0.png': elementTab(0),
  'clip_1.png': elementTab(1),
  'clip_2.png': elementTab(2),
  'clip_3.png': elementTab(3),
  'clip_text0.png': elementName('火'),
  'clip_text1.png': elementName('土'),
  'clip_text2.png': elementName('风'),
  'clip_text3.png': elementName('水'),
  'title.png': title('主角天赋'),
  'txt_points.png': words('天赋点', { px: 26, tone: 'cream' }),
  'btn_rest.png': act('重置', 'teal', (px) => icon('cycle', px, 'cream'), 60),
  'btn_fight.png': act('战斗技能', 'coral', (px) => icon('sword-array', px, 'cream'), 60),
} satisfies Record<string, Draw>;
