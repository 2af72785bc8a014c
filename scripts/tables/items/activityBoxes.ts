import { type Boxes, boxes, FRUIT, GEM_TICKET, GEMS, GENE, GOLD, LUCK, PRAY, STONES } from './goods.ts';

/** Reward boxes of the activities. `activity.xml` refers to them by id. */
export const ACTIVITY_BOXES: Boxes = {
  // recharge ranking, from the first rank to the last bracket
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
  // reaching a level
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
  // daily recharge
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
  // single recharge of a fixed amount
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
  // total recharge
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
  // login on seven consecutive days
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
