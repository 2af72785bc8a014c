/*
 * Collects all reward boxes in one record keyed by box id and writes it as the `treasure` table.
 * Boxes have fixed contents only, so the columns for weighted and random rewards are constant.
 * Groups are numbered from a first id and merged by spreading, so their id ranges must not
 * overlap.
 */
import type { TreasureConfig } from '../../../src/tables/rows';
import { type Amount, items, table } from '../format.ts';
import { ACTIVITY_BOXES } from './activityBoxes.ts';
import { type Boxes, boxes, FRUIT, GEMS, GOLD, GOLD_TICKET, PRAY, STONES } from './goods.ts';

const VIP_LEVELS = Array.from({ length: 16 }, (_, level) => level);
/** The boxes of the highest VIP level do not follow the ids of the others. */
const vip = (first: number, last: number, content: (level: number) => readonly Amount[]): Boxes => ({
  ...boxes(first, ...VIP_LEVELS.slice(0, 15).map(content)),
  [last]: content(15),
});

/**
 * Relies on the four blueprints of a set having consecutive ids: 401081017 gives 401081017 to
 * 401081020, one of each.
 */
const BLUEPRINTS_OF_SET = (first: number): readonly Amount[] => [0, 1, 2, 3].map((place) => [first + place, 1]);

/**
 * On equal ids the later spread silently wins. The power rewards fill 46 to 56 and the recharge
 * ranking starts at 57, so a twelfth power reward would replace the first ranking box.
 */
const CONTENTS: Boxes = {
  ...ACTIVITY_BOXES,
  // daily chests and the smith's chest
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
  ...vip(6, 63, (level) => {
    const gold: Amount = [GOLD, 5000 * (level + 1)];
    // Level 0 gets gold only. Level 5 gets 30000 gold, 20 stones and three of 401011002, because
    // the food improves every fourth level.
    return level === 0 ? [gold] : [gold, [STONES, 5 + 3 * level], [401011001 + Math.floor(level / 4), 3]];
  }),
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
  // power rewards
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
  ...boxes(66, ...Array.from({ length: 7 }, (): readonly Amount[] => [[FRUIT, 1]])),
  // gold purses and blueprint cases
  ...boxes(73, ...[2000, 5000, 10000, 20000, 50000].map((gold): readonly Amount[] => [[GOLD, gold]])),
  78: BLUEPRINTS_OF_SET(401081017),
  79: BLUEPRINTS_OF_SET(401081021),
};

/**
 * Object keys are strings, so `Number` is needed for `table` to declare the sid column as numeric.
 * Integer keys are listed in ascending order, whatever the order of the groups above.
 */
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
