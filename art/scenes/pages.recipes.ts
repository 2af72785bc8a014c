// Illustrated pages: recommended teams, traits of dragons, the catalogue, the guide's pictures.

import { petFeature } from '../../scripts/tables/dragons/features.ts';
import { petLineup } from '../../scripts/tables/dragons/lineups.ts';
import { ELEMENTS, FEATURES, SPECIES } from '../../scripts/tables/names.ts';
import { drawDragon } from '../figures/dragon.ts';
import { kindOf } from '../figures/kinds.ts';
import { portrait } from '../figures/portrait.ts';
import { inLook } from '../figures/species.ts';
import { figure } from '../figures/stills.ts';
import { glyphOf } from '../icons/glyphs.ts';
import {
  at,
  caption,
  card,
  centred,
  circle,
  count,
  type Drawing,
  document,
  face,
  fonts,
  framed,
  inks,
  mirrored,
  panel,
  plate,
  qualityFrame,
  relic,
  scene,
  type ToneName,
  text,
  thin,
  tile,
  titleBanner,
  well,
  zoom,
} from '../kit/index.ts';
import { atlas, picture } from '../pipeline/pictures.ts';
import * as land from '../scenery/index.ts';
import { elementBadge, elements } from '../ui/marks.ts';

// ---------------------------------------------------------------- recommended teams

/** Positions of a team's five dragons in its row. The game places touch areas of 90 over them. */
const places = [
  [353, 100],
  [429, 219],
  [260, 219],
  [86, 219],
  [148, 100],
] as const;
/** Distance between rows. */
const PITCH = 330;

/**
 * Ids are text: species number 7 has the id "110000007". An id that matches nothing, even
 * "undefined", gives the first species instead of an error.
 */
const speciesOf = (id: string) => SPECIES.find(({ number }) => String(110000000 + number) === id) ?? SPECIES[0];

/** A dragon in its frame with its name below. */
const member = (id: string, [x, y]: readonly [number, number], px = 90) => {
  const species = speciesOf(id);
  // Since unknown ids already fall back to the first species, this applies only when the list of
  // species is empty.
  if (!species) return '';
  const { name, rarity, number: row } = species;
  // The head is 14 smaller than the frame and placed at (7, 5): 7 free on each side, 5 above and 9
  // below.
  const inner = px - 14;
  // Several heads share one document, where SVG ids must differ. The species number therefore goes
  // into the prefix and replaces the word "frame" throughout the markup of the portrait.
  const head = portrait(drawDragon(inLook(kindOf(species.art), 11), row, `p${row}`), inner).replaceAll(
    'frame',
    `f${row}`,
  );
  // The name is centred 18 below the frame, outside px, so a row needs room for it. Its size
  // follows the frame: 18.9 for 90 and 16.8 for 80.
  const words = text(name, { x: px / 2, y: px + 18, px: px * 0.21, fill: inks.head });
  return at(x, y, qualityFrame(rarity, px), at(7, 5, head), words);
};

const plans = ['进攻', '坚守', '先手'];

/**
 * Returns a function, so that the level is fixed now and the drawing happens when that function is
 * called. A level without a row in the table gives no columns, and then all fifteen places show
 * the first species.
 */
const teams = (level: number) => () => {
  const columns = petLineup.rows[level] ?? {};
  // The table numbers its columns through all three teams: row 0 takes Pet1 to Pet5, row 2 takes
  // Pet11 to Pet15. For i = 1 and k = 2 that is Pet8, at (260, 549) on the page. The order of
  // places is thus the order of the columns, not from left to right.
  const row = (i: number) =>
    at(
      0,
      i * PITCH,
      at(4, 68, card(589, 280)),
      at(
        20,
        24,
        plate(92, 40, { tone: 'teal', r: 14 }),
        caption(plans[i] ?? '', { x: 46, y: 19, px: 25, tone: 'cream' }),
      ),
      places.map((place, k) => member(String(columns[`Pet${i * 5 + k + 1}`]), place)),
    );
  return document(597, 1034, [0, 1, 2].map(row));
};

// ---------------------------------------------------------------- traits

const dialogFrame = () =>
  document(
    750,
    1334,
    at(45, 190, panel(660, 950, { upperCorners: false })),
    at(165, 146, titleBanner('特征说明', 420)),
  );

/** Four traits a page. */
const traits = (page: number) => () =>
  document(
    750,
    1334,
    Object.values(FEATURES)
      .slice(page * 4, page * 4 + 4)
      .map(({ name, icon, glyph, tone }, i) =>
        at(
          85,
          290 + i * 186,
          card(580, 166),
          at(
            24,
            30,
            tile(104, tone, (px) => relic(glyphOf({ icon, glyph }), px, 'cream')),
          ),
          text(name, { x: 158, y: 54, px: 32, font: fonts.title, anchor: 'start', fill: inks.head }),
          text(effectOf(icon), { x: 158, y: 108, px: 24, anchor: 'start' }),
        ),
      ),
    [0, 1, 2, 3].map((dot) =>
      circle(315 + dot * 40, 1078, 9, { fill: face(dot === page ? 'gold' : 'stone'), ...thin }),
    ),
  );

/**
 * The icon links a feature to its row in the table; without a match or a description the line
 * stays empty. It can be declared below traits because it is called only from the inner function
 * there, which runs later.
 */
const effectOf = (icon: string) => String(petFeature.rows.find((row) => row.icon === icon)?.desc ?? '');

// ---------------------------------------------------------------- the guide's pictures

/** A page with a scene, a title and three short lines. */
const lesson = (title: string, lines: readonly string[], ...sights: Drawing[]) =>
  scene(
    660,
    860,
    200,
    at(10, 46, panel(640, 800, { upperCorners: false })),
    at(120, 4, titleBanner(title, 420)),
    at(
      60,
      146,
      framed(
        540,
        330,
        22,
        land.sky(540, 260),
        land.peak(110, 120, 110),
        land.peak(420, 110, 130),
        land.hill(
          [
            [-20, 226],
            [160, 206],
            [380, 222],
            [570, 200],
          ],
          160,
          'meadow',
          5,
        ),
        land.motes(10, 540, 260, 8),
        sights,
      ),
    ),
    lines.map((line, i) =>
      at(
        64,
        520 + i * 88,
        well(532, 70),
        circle(40, 35, 21, { fill: face('jade'), ...thin }),
        count(i + 1, { x: 40, y: 34, px: 27 }),
        text(line, { x: 80, y: 35, px: 25, anchor: 'start' }),
      ),
    ),
  );

/**
 * Sights count from the corner of the framed picture, which lesson puts at (60, 146) of the page.
 * Feet are at y = 312, the shadow grows with the figure, and a side of -1 mirrors both.
 */
const stands = (who: string, x: number, size: number, side = 1) =>
  mirrored(x, 312, side, land.footShadow(60 * size, 12 * size), zoom(size, figure(who, 'wait', 0.3)));
/**
 * The ground line is 20 higher than that of the figures, so buildings seem to stand further back.
 */
const building = (draw: () => string, x: number, size: number) => at(x, 292, zoom(size, draw()));
/**
 * Here x and y are the centre of the glyph, not its foot or corner.
 */
const floating = (glyph: string, tone: ToneName, x: number, y: number, px: number) =>
  centred(x, y, px, relic(glyph, px, tone));

/**
 * Each key becomes the name of a picture in the atlas, with ".png" added, so renaming a key
 * renames the picture. Within an entry, later sights are drawn over earlier ones.
 */
const lessons: Record<string, () => string> = {
  guide_jineng: () =>
    lesson(
      '宠物技能',
      ['宠物升级会获得技能点', '有红点的宠物可以领悟技能', '卡片打乱后，翻开一张看看结果'],
      stands('emberling', 150, 0.8),
      floating('fireball', 'fire', 330, 130, 110),
      floating('triple-claws', 'wind', 440, 210, 90),
    ),
  guide_longshe: () =>
    lesson(
      '龙舍',
      ['同一种类的一雌一雄可以繁衍', '后代继承父母的资质与特征', '孵化出的新宠物更有潜力'],
      building(land.dragonHouse, 280, 0.95),
    ),
  guide_qianghua: () =>
    lesson(
      '装备强化',
      ['铁匠铺可以打造装备', '强化石让装备变得更强', '穿上同一套装会有额外加成'],
      building(land.smithy, 210, 0.95),
      floating('rune-stone', 'jade', 420, 190, 110),
    ),
  // The second figure is mirrored, and the flame hangs at 275, halfway between 170 and 380.
  guide_zhujue: () =>
    lesson(
      '主角天赋',
      ['主角升级会获得天赋点', '四种元素，各有一棵天赋树', '学会的技能要上阵才能使用'],
      stands('boy', 170, 0.95),
      stands('girl', 380, 0.95, -1),
      floating('flame', 'fire', 275, 90, 70),
    ),
  guide_suipian: () =>
    lesson(
      '宠物碎片',
      ['关卡和商店可以得到碎片', '集齐碎片就能合成宠物', '在背包的碎片页中查看进度'],
      stands('gustbeak', 380, 0.8, -1),
      floating('jigsaw-piece', 'gold', 130, 140, 100),
      floating('jigsaw-box', 'gold', 200, 240, 80),
    ),
  guide_taofa: () =>
    lesson(
      '讨伐',
      ['讨伐告示会列出作乱的队伍', '星级越高，奖励越丰厚', '次数有限，先看清对方阵容'],
      stands('bramblehog', 150, 0.8),
      stands('lanternbat', 390, 0.8, -1),
      floating('scroll-unfurled', 'parchment', 270, 120, 100),
    ),
  guide_jjc: () =>
    lesson(
      '竞技场',
      ['与其他驯龙师的宠物较量', '名次越高，每日奖励越多', '竞技币可以在商店中兑换'],
      building(land.arena, 270, 0.95),
    ),
  guide_buluo1: () =>
    lesson(
      '加入部落',
      ['和伙伴们一起加入部落', '每天捐献可以获得部落币', '部落商店里有稀有的宝贝'],
      building(land.clanCamp, 270, 0.95),
    ),
  guide_buluo2: () =>
    lesson(
      '部落任务',
      ['部落任务每天都能完成', '捐献和购买商品都算进度', '活跃度越高，能开的宝箱越多'],
      stands('pebblebrute', 270, 1),
      at(90, 290, zoom(1.3, land.warDrum())),
    ),
  guide_yuanzheng: () =>
    lesson(
      '远征',
      ['十五座营地，一路向前', '受伤的宠物不会自动恢复', '每胜一场都能打开一个宝箱'],
      stands('mossox', 170, 0.75),
      floating('compass', 'gold', 400, 150, 120),
      floating('chest', 'wood', 420, 260, 80),
    ),
};

// ---------------------------------------------------------------- catalogue

/** Kinds of dragons by element, each with its head. */
const catalogue = () => {
  // The row i of a species is the index of its element in ELEMENTS, while the number of rows comes
  // from elements. Both lists must keep the same order, or species land beside the wrong badge. An
  // element that ELEMENTS lacks gives -1 and appears in no row.
  const byElement = elements.map((_, i) => SPECIES.filter(({ element }) => ELEMENTS.indexOf(element) === i));
  // Rows are 142 apart and 132 high, which leaves gaps of 10; six of them end at 842 of 860.
  // Badges count from 1, hence row + 1.
  return document(
    640,
    860,
    byElement.map((kinds, row) =>
      at(
        0,
        row * 142,
        at(0, 0, well(640, 132)),
        at(52, 66, elementBadge(row + 1, 74)),
        kinds.slice(0, 7).map((species, i) => member(String(110000000 + species.number), [104 + i * 88, 10], 80)),
      ),
    ),
  );
};

/**
 * The position of a name is its level, so chuji takes row 0 of the line-ups and gaoji row 2;
 * reordering the names swaps the teams. Pages of traits count from 0 in the code but from 1 in the
 * file names, and their number must match the four dots that traits draws.
 */
export default [
  ...['chuji', 'zhongji', 'gaoji'].map((name, level) => picture(`unpack/hero/img_${name}zhenxing.png`, teams(level))),
  picture('unpack/hero/img_feature_bg.png', dialogFrame),
  ...[0, 1, 2, 3].map((page) => picture(`unpack/hero/img_feature_content_${page + 1}.png`, traits(page))),
  picture('unpack/graphtag/grahtagjiatu.png', catalogue),
  atlas(
    'res/atlas/newguide.atlas',
    Object.fromEntries(Object.entries(lessons).map(([name, draw]) => [`${name}.png`, draw])),
    { scale: 1 },
  ),
];
