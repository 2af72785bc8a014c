/*
 * Builds the `pet_lineup` table with one row per stage. The species names of the three teams are
 * flattened into one run of numbered columns, each holding a dragon's row id as text.
 */
import type { PetLineupConfig } from '../../../src/tables/rows';
import { table } from '../format.ts';
import { SPECIES } from '../names.ts';

/** Three teams of five per stage of the game: an offensive, a defensive and a fast one. */
const LINEUPS = [
  [
    '初级阵容',
    ['迅猛龙', '焰尾龙', '甲龙', '嫩叶龙', '水泡龙'],
    ['甲龙', '炭角龙', '牛龙', '水泡龙', '掘地龙'],
    ['似鸟龙', '云绒龙', '珊瑚龙', '迅猛龙', '嫩叶龙'],
  ],
  [
    '中级阵容',
    ['火羽龙', '双冠龙', '暴龙', '剑龙', '炉心龙'],
    ['龟背龙', '三角龙', '长颈龙', '炉心龙', '双冠龙'],
    ['翼龙', '夜灯龙', '珊瑚龙', '火羽龙', '牛龙'],
  ],
  [
    '顶级阵容',
    ['曜日龙', '影环龙', '暴龙', '晶角龙', '炉心龙'],
    ['熔甲龙', '雷冠龙', '骨角龙', '沧龙', '晨鹿龙'],
    ['星鲤龙', '晨鹿龙', '翼龙', '影环龙', '霜鬃龙'],
  ],
] as const;

/**
 * Throws while the module loads, so a misspelled species name stops the build instead of reaching
 * the table.
 */
function kindNamed(name: string): string {
  const species = SPECIES.find((one) => one.name === name);
  if (!species) throw new Error(`No dragon is called ${name}`);
  return String(110000000 + species.number);
}

/**
 * Column numbers follow the team order: Pet1 to Pet5 are the offensive team, Pet6 to Pet10 the
 * defensive one, Pet11 to Pet15 the fast one.
 */
export const petLineup = table<PetLineupConfig>(
  'pet_lineup',
  LINEUPS.map(([level, ...teams], index) => ({
    sid: 200000001 + index,
    level,
    ...Object.fromEntries(teams.flat().map((name, place) => [`Pet${place + 1}`, kindNamed(name)])),
  })),
);
