import type { GateSceneConfig } from '../../../src/tables/rows';
import { type Amount, items, roundSignificant, table } from '../format.ts';
import { PRAY } from '../items/goods.ts';
import { MODULES } from '../modules.ts';
import { idleEnemiesOf, mastersOf } from './enemies.ts';
import { experiencePerHour, goldPerHour } from './income.ts';
import { ALL_GATES, type Gate } from './maps.ts';

/** Item id, count and weight of a possible reward. */
type Drop = readonly [id: number, count: number, weight: number];

const drops = (list: readonly Drop[]): string => list.map((drop) => drop.join(',')).join(';');

/** The altar opens at this gate, and with it the stones that it needs are found. */
const ALTAR_GATE = 10014;

/** Later chapters give better food and materials. */
function dropsOf({ sid, order, map }: Gate): Drop[] {
  const food = 401011001 + Math.min(4, Math.floor(order / 13));
  const material = 401021001 + 2 * Math.min(3, Math.floor(order / 16));
  return [
    [food, 2, 4000],
    [401031001, 2, 3000],
    [material, 1, 2000],
    [order % 3 === 0 ? 401071000 + fragmentAt(map, order) : material + 1, 1, 1000],
    ...(sid >= ALTAR_GATE ? [[PRAY, 1, 1000] as const] : []),
  ];
}

/** Species of the fragments found at a gate. Each chapter has two. */
const fragmentAt = (map: number, order: number): number => {
  const kinds = {
    1001: [10, 4],
    1002: [11, 5],
    1003: [18, 22],
    1004: [14, 20],
    1005: [15, 16],
    1006: [21, 13],
    1007: [24, 25],
    1008: [7, 26],
    1009: [23, 21],
    1010: [19, 3],
    1011: [27, 30],
    1012: [29, 31],
    1013: [15, 32],
  };
  return kinds[map as keyof typeof kinds]?.[Math.floor(order / 3) % 2] ?? 10;
};

/** The next module to be unlocked. The victory screen announces it. */
const nextModule = ({ sid }: Gate): number =>
  MODULES.filter(({ openScene, parentSid }) => openScene > sid && parentSid === '100001')
    .sort((a, b) => a.openScene - b.openScene)
    .at(0)?.sid ?? 0;

/** Items needed for the next step of the guide, as rewards of the preceding gate. */
const GUIDED: Partial<Record<number, readonly Amount[]>> = {
  10001: [[401011001, 5]],
  10002: [[414100011, 1]],
  // Proficiency for four levels of each skill in the lineup, enough for the next rank.
  10003: [
    [104, 8650],
    [409991003, 1],
  ],
  10011: [[401071010, 10]],
  10013: [[401041001, 5]],
  10018: [
    [401081001, 1],
    [401021001, 5],
  ],
};

/** Rewards for the first clearance: experience and gold, plus gems and an awakening fruit at every fifth gate. */
function firstAwards(gate: Gate): Amount[] {
  const experience = roundSignificant(Math.max(120, experiencePerHour(gate.level) * 0.5));
  const gold = roundSignificant(goldPerHour(gate.level) * 0.6);
  const ruler: Amount[] = [
    [999, gate.place === 10 ? 100 : 50],
    [409991003, 1],
  ];
  const usual: Amount[] = gate.place % 5 === 0 ? ruler : [[401031001, 5]];
  return [[101, experience], [102, gold], ...(GUIDED[gate.sid] ?? usual)];
}

export const scene = table<GateSceneConfig>(
  'scene',
  ALL_GATES.map((gate) => {
    const { sid, name, map, level } = gate;
    const damage = 60 + 30 * level;
    const random = drops(dropsOf(gate));
    return {
      sid,
      gateName: name,
      mapId: map,
      level,
      nextId: ALL_GATES.find(({ order }) => order === gate.order + 1)?.sid ?? 0,
      atkValues: `${damage},${damage * 2}`,
      atkCount: 3,
      hangUpMasters: idleEnemiesOf(map)
        .map((enemy) => `${enemy},2000`)
        .join(';'),
      masterCount: 3,
      masters: mastersOf(gate).join(','),
      awardsRandom_true: random,
      awardsRandom_false: '0',
      awards_true: items(
        [101, roundSignificant(experiencePerHour(level) / 6)],
        [102, roundSignificant(goldPerHour(level) / 6)],
      ),
      awards_false: '0',
      awardsRandom_offline: random,
      awards_offline: items([101, experiencePerHour(level)], [102, goldPerHour(level)]),
      countMin_true: 1,
      countMax_true: 3,
      firstAwards_true: items(...firstAwards(gate)),
      fakeMoney: goldPerHour(level),
      fakeExp: experiencePerHour(level),
      moduleID: nextModule(gate),
    };
  }),
);
