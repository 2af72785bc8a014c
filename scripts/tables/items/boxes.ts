import type { TreasureConfig } from '../../../src/tables/rows';
import { type Amount, items, table } from '../format.ts';

const GOLD = 102;
const GEMS = 999;
const STONES = 401031001;
const PRAY = 401041001;
const FRUIT = 409991003;
const LUCK = 409991201;
const GENE = 409993001;
const GOLD_TICKET = 401091001;
const GEM_TICKET = 401091003;

type Boxes = Record<number, readonly Amount[]>;

/** Numbers the boxes of one kind from the first on. */
const boxes = (first: number, ...contents: readonly (readonly Amount[])[]): Boxes =>
  Object.fromEntries(contents.map((content, index) => [first + index, content]));

const VIP_LEVELS = Array.from({ length: 16 }, (_, level) => level);
/** The last VIP level came later and has its boxes elsewhere. */
const vip = (first: number, last: number, content: (level: number) => readonly Amount[]): Boxes => ({
  ...boxes(first, ...VIP_LEVELS.slice(0, 15).map(content)),
  [last]: content(15),
});

const BLUEPRINTS_OF_SET = (first: number): readonly Amount[] => [0, 1, 2, 3].map((place) => [first + place, 1]);

const CONTENTS: Boxes = {
  // daily boxes and the smith's
  ...boxes(
    1,
    [
      [GOLD, 5000],
      [401011001, 5],
    ],
    [
      [GOLD, 10000],
      [STONES, 5],
    ],
    [
      [GOLD, 15000],
      [PRAY, 3],
      [401011002, 3],
    ],
    [
      [GEMS, 20],
      [GOLD, 20000],
      [GOLD_TICKET, 1],
    ],
    [[STONES, 200]],
  ),
  ...vip(6, 63, (level) => [
    [GOLD, 5000 * (level + 1)],
    [STONES, 5 + 3 * level],
    [401011001 + Math.floor(level / 4), 3],
  ]),
  ...vip(21, 64, (level) => [
    [STONES, [20, 50, 100, 200, 300, 400, 500, 700, 900, 1100, 1300, 1500, 1800, 2100, 2500, 3000][level] ?? 0],
  ]),
  // time online
  ...boxes(
    36,
    [
      [414100211, 1],
      [401011002, 5],
    ],
    [
      [414100221, 1],
      [GEMS, 20],
    ],
    [
      [414100231, 1],
      [STONES, 10],
    ],
    [
      [414100241, 1],
      [GOLD, 50000],
    ],
    [[401071013, 20]],
    [[FRUIT, 1]],
    [
      [401021001, 10],
      [401021002, 3],
    ],
    [
      [401011003, 5],
      [GOLD, 100000],
    ],
    [[GEMS, 50]],
    [[401071005, 20]],
  ),
  // power
  ...boxes(
    46,
    [
      [GOLD, 50000],
      [GEMS, 50],
    ],
    [[STONES, 20]],
    [[401071024, 20]],
    [[GOLD, 100000]],
    [[401011004, 10]],
    [[PRAY, 20]],
    [[GEMS, 100]],
    [
      [409991103, 10],
      [STONES, 20],
    ],
    [[GOLD, 200000]],
    [[GEMS, 200]],
    [[GEMS, 200]],
  ),
  // the first of the recharge ranking down to everyone on it
  ...boxes(
    57,
    [
      [GEMS, 3000],
      [401079902, 20],
      [FRUIT, 10],
    ],
    [
      [GEMS, 2000],
      [401079902, 10],
      [FRUIT, 8],
    ],
    [
      [GEMS, 1500],
      [401079902, 5],
      [FRUIT, 6],
    ],
    [
      [GEMS, 800],
      [FRUIT, 4],
    ],
    [
      [GEMS, 500],
      [FRUIT, 2],
    ],
    [
      [GEMS, 200],
      [FRUIT, 1],
    ],
  ),
  65: [
    [401079901, 20],
    [FRUIT, 1],
    [STONES, 100],
    [GOLD, 50000],
  ],
  ...boxes(66, ...Array.from({ length: 7 }, (): readonly Amount[] => [[FRUIT, 1]])),
  // purses and blueprint cases
  ...boxes(73, ...[2000, 5000, 10000, 20000, 50000].map((gold): readonly Amount[] => [[GOLD, gold]])),
  78: BLUEPRINTS_OF_SET(401081017),
  79: BLUEPRINTS_OF_SET(401081021),
  // the level race
  ...boxes(
    80,
    [
      [GOLD, 50000],
      [GEMS, 50],
    ],
    [
      [GOLD, 100000],
      [GEMS, 75],
    ],
    [
      [GOLD, 150000],
      [GEMS, 100],
    ],
    [
      [GOLD, 200000],
      [GEMS, 150],
    ],
    [
      [GOLD, 300000],
      [GEMS, 200],
      [FRUIT, 1],
    ],
    [
      [GOLD, 400000],
      [GEMS, 250],
      [FRUIT, 2],
    ],
    [
      [GOLD, 500000],
      [GEMS, 300],
      [FRUIT, 3],
    ],
    [
      [GOLD, 800000],
      [GEMS, 500],
      [FRUIT, 5],
    ],
  ),
  // recharging day by day
  ...boxes(
    88,
    [
      [GOLD, 100000],
      [STONES, 30],
    ],
    [
      [GOLD, 100000],
      [PRAY, 50],
    ],
    [
      [GOLD, 100000],
      [409991103, 5],
    ],
    [
      [GOLD, 100000],
      [401081013, 1],
    ],
    [
      [GOLD, 100000],
      [FRUIT, 1],
    ],
  ),
  // gems spent
  ...boxes(
    93,
    [
      [GOLD, 50000],
      [STONES, 20],
    ],
    [
      [GOLD, 100000],
      [PRAY, 20],
    ],
    [
      [GOLD, 150000],
      [GENE, 5],
    ],
    [
      [GOLD, 200000],
      [GEM_TICKET, 1],
    ],
    [
      [GOLD, 300000],
      [FRUIT, 2],
      [LUCK, 2],
    ],
    [
      [GOLD, 500000],
      [FRUIT, 3],
      [GEM_TICKET, 2],
    ],
    [
      [GOLD, 800000],
      [401141111, 1],
      [LUCK, 5],
    ],
    [
      [GOLD, 1000000],
      [401141121, 1],
      [GEM_TICKET, 5],
    ],
  ),
  // one recharge of a fixed amount
  ...boxes(
    103,
    [
      [GOLD, 50000],
      [STONES, 30],
    ],
    [
      [GOLD, 200000],
      [FRUIT, 1],
      [GEM_TICKET, 1],
    ],
    [
      [GOLD, 400000],
      [FRUIT, 3],
      [GEM_TICKET, 2],
    ],
    [
      [GOLD, 600000],
      [FRUIT, 5],
      [GEM_TICKET, 4],
    ],
    [
      [GOLD, 1200000],
      [401141121, 1],
      [GEM_TICKET, 8],
    ],
  ),
  // all recharges together
  ...boxes(
    108,
    [
      [GOLD, 100000],
      [STONES, 50],
    ],
    [
      [GOLD, 200000],
      [GEM_TICKET, 1],
    ],
    [
      [GOLD, 300000],
      [FRUIT, 2],
      [GEM_TICKET, 2],
    ],
    [
      [GOLD, 500000],
      [FRUIT, 4],
      [GENE, 20],
    ],
    [
      [GOLD, 1000000],
      [401141111, 1],
      [GEM_TICKET, 5],
    ],
    [
      [GOLD, 2000000],
      [401141121, 1],
      [FRUIT, 10],
    ],
    [
      [GOLD, 3000000],
      [401079902, 20],
      [GEM_TICKET, 10],
    ],
    [
      [GOLD, 5000000],
      [401079903, 20],
      [GEM_TICKET, 20],
    ],
  ),
  // seven days in a row
  ...boxes(
    126,
    [
      [GEMS, 15000],
      [401141121, 2],
      [STONES, 3000],
    ],
    [
      [GEMS, 18000],
      [409999004, 200],
      [401011005, 300],
    ],
    [
      [GEMS, 21000],
      [GOLD, 20000000],
      [409991104, 1000],
    ],
    [
      [GEMS, 24000],
      [PRAY, 2000],
      [FRUIT, 30],
    ],
    [
      [GEMS, 27000],
      [401141111, 2],
      [401011005, 500],
    ],
    [
      [GEMS, 30000],
      [409991105, 1000],
      [STONES, 3000],
    ],
    [
      [GEMS, 40000],
      [GOLD, 50000000],
      [409999005, 120],
    ],
  ),
};

export const treasure = table<TreasureConfig>(
  'treasure',
  Object.entries(CONTENTS).map(([sid, content]) => ({
    sid: Number(sid),
    fixedAwards: items(...content),
    weightAwards: '0',
    weightNum: 0,
    randomAwards: '0',
    equipNum: 0,
    warNum: 0,
  })),
);
