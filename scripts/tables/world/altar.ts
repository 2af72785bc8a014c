import type { AltarCoinfig } from '../../../src/tables/rows';
import { items, roundSignificant, table } from '../format.ts';

const TOP = 60;

/** Interpolates costs between level 4 and the last upgrade. They grow by a smaller factor at each level. */
const rising = (from: number, to: number, level: number): number =>
  from * (to / from) ** (((level - 4) / (TOP - 5)) ** 0.8);

const FIRST_GOLD = [500, 850, 1250, 1700, 2310];
const FIRST_STONES = [1, 2, 3, 4, 6];

function cost(level: number): { gold: number; stones: number } {
  if (level === TOP) return { gold: 0, stones: 0 };
  if (level === TOP - 1) return { gold: 11001190, stones: 3899 };
  return {
    gold: FIRST_GOLD[level] ?? roundSignificant(rising(2310, 11001190, level)),
    stones: FIRST_STONES[level] ?? Math.round(rising(6, 3899, level)),
  };
}

/** Each level raises one of the attributes in turn: the first bonus, and the increase per further one. */
const BONUSES = { atk: [17, 5.619], def: [52, 15.524], spd: [34, 11.238], hp: [105, 33.242] } as const;

function raised(attribute: keyof typeof BONUSES, level: number): number {
  const turn = Object.keys(BONUSES).indexOf(attribute);
  const times = Math.floor((level + 3 - turn) / 4);
  const [first, more] = BONUSES[attribute];
  return Math.round(first * times + (more * times * (times - 1)) / 2);
}

export const altar = table<AltarCoinfig>(
  'altar',
  Array.from({ length: TOP + 1 }, (_, level) => {
    const { gold, stones } = cost(level);
    return {
      sid: level + 1,
      lv: level,
      gold,
      prop: stones ? items([401041001, stones]) : '0',
      atk: raised('atk', level),
      def: raised('def', level),
      spd: raised('spd', level),
      hp: level === TOP ? 5070 : raised('hp', level),
      modelId: 'gushu',
    };
  }),
);
