/*
 * Checks the finished tables by content instead of testing the code that builds them. Single rows
 * are compared with known values, and further tests cover rules that span whole tables: the shape
 * of the talent tree, the order of the growth quests and the experience steps. All of them read
 * rows through `rowsOf`, so a change in any generator shows up here as a changed row.
 */
import { expect, test } from 'vitest';
import { tables } from './files.ts';

/**
 * An unknown table name gives an empty list, not an error. In the tests of single rows the search
 * then finds undefined, which fails the match.
 */
const rowsOf = (name: string) => tables.find(({ file }) => file === `${name}.xml`)?.rows ?? [];

/** Values that screens, the guide or the server depend on. */
test.each([
  ['altar', 2, { gold: 850, prop: '401041001,2', atk: 17, def: 0 }],
  ['altar', 5, { gold: 2310, prop: '401041001,6', atk: 17, def: 52, spd: 34, hp: 105 }],
  ['altar', 60, { gold: 11001190, prop: '401041001,3899', atk: 845, def: 2410, spd: 1690, hp: 4495 }],
  ['pet_property', 101002101, { baseHp: 738 }],
  ['pet_property', 101002103, { baseHp: 1014 }],
  ['pet_property', 101002105, { baseHp: 1320 }],
  ['pet_quality', 10001, { name: 'd', property: 0 }],
  ['pet_quality', 10010, { name: 'a-', property: 3 }],
  ['pet_quality', 10015, { name: 's', property: 4, lockSkillPrice: 160 }],
  ['pet_quality', 10029, { name: 'ex+', property: 7, lockSkillPrice: 220 }],
  ['pet_feature', 100001, { desc: '攻击+25' }],
  ['pet_skill', 131210911, { skillEffect1: '13,250,0,0,10000,11' }],
  ['equip_intensify', 1000, { add1: 710, add2: 1860, add3: 400, lvLimit: 10 }],
  ['equip_intensify', 6019, { prop: '401031001,1150;409991105,70', lvLimit: 20 }],
  ['equip_create', 401081009, { castingNum: 100, exp: 1000, cost: 10000, equip: 414100211 }],
  ['equip_create_level', 29, { exp: 0, fix: 11450 }],
  ['expedition_reward', 3, { money: 45, item: '102,6000;401021002,4' }],
  ['expedition_reward', 5, { money: 55, item: '102,8500;409999001,1' }],
  ['pvp_reward', 1, { extraItem: '999,250;401079903,3' }],
  ['boss_rank_reward', 1, { gold: 500000, gems: 200, propItem: '409991003,2', groupId: 40107, groupNum: 10 }],
  ['signup', 2, { normalReward: '999,100', vipRequest: 1 }],
  ['signup', 5, { normalReward: '409999003,5', specialReward: '999,100;401021001,15;401021002,5', vipRequest: 2 }],
  ['signup', 60, { month: 2, day: 29, normalReward: '401081016,1', vipRequest: 0 }],
  // the reward for five days in July
  ['signup', 187, { month: 7, day: 5, specialReward: '999,100;401021001,15;401021002,5' }],
  ['signup', 183, { month: 7, day: 1, normalReward: '102,350000' }],
  ['signup', 366, { month: 12, day: 31, normalReward: '102,350000' }],
  ['scene', 10019, { gateName: '龙语森林9', mapId: 1002 }],
  ['scene', 10013, { awardsRandom_offline: expect.not.stringContaining('401041001') }],
  ['scene', 10014, { awardsRandom_true: expect.stringContaining(';401041001,1,') }],
  ['scene', 10130, { awardsRandom_offline: expect.stringContaining(';401041001,1,') }],
  ['task_main', 1000068, { target: '通关无尽沙漠第10关', targetValue: 10130, nextId: 0 }],
  ['treasure', 65, { fixedAwards: '401079901,20;409991003,1;401031001,100;102,50000' }],
  ['treasure', 81, { fixedAwards: '102,100000;999,75' }],
])('%s %i', (name, sid, expected) => {
  // Only the listed columns are compared, so other columns of a row may change freely. A missing
  // sid fails.
  expect(rowsOf(name).find((row) => row.sid === sid)).toMatchObject(expected);
});

/** The talent screen fills its slots in table order and has 22 fixed lines between them. */
test('the talent tree is the same for each element', () => {
  // Each pair reads as position, then the position of a skill that follows it: 31_22 leads from 31
  // to 22.
  const lines =
    '31_22 31_42 22_12 22_33 42_33 42_52 33_24 33_44 24_14 24_35 44_35 44_54 35_26 35_46 26_16 26_37 46_37 46_56 37_28 37_48 28_18 48_58';
  const places = [22, 12, 24, 14, 26, 16, 28, 18, 31, 33, 35, 37, 42, 52, 44, 54, 46, 56, 48, 58];
  const rows = rowsOf('hero_skill');
  // Keys are strings because `rearSkillId` holds ids as comma-separated text.
  const placeOf = new Map(rows.map((row) => [String(row.sid), row.skilPosition]));
  for (const element of [1, 2, 3, 4]) {
    const own = rows.filter(({ elementType }) => elementType === element);
    // Narrows the rows to one per position. They are deliberately not sorted, since the table
    // order itself is compared with `places`.
    const born = own.filter(({ sid, skillLevel }) => Number(sid) % 100 === 11 && skillLevel === 1);
    expect(born.map(({ skilPosition }) => skilPosition)).toEqual(places);
    const drawn = own.flatMap(({ skilPosition, rearSkillId }) =>
      rearSkillId === '0'
        ? []
        : String(rearSkillId)
            .split(',')
            .map((rear) => `${skilPosition}_${placeOf.get(rear)}`),
    );
    // Rows at the same position can repeat a line, so duplicates are dropped. Both sides are
    // sorted because the order of the lines does not matter here.
    expect([...new Set(drawn)].sort()).toEqual(lines.split(' ').sort());
  }
});

test('growth quests come after the gates that open their modules', () => {
  const [SWEEP, GATE] = [1, 2];
  const SWEEP_MODULE = '200901';
  const openings = new Map(rowsOf('module').map(({ sid, openScene }) => [String(sid), Number(openScene)]));
  // The furthest gate open to the player at this point of the chain. It starts with the first gate
  // and is updated inside the filter, so the rows have to be visited in table order.
  let reached = 10001;
  const early = rowsOf('task_main').filter(({ targetType, targetValue, targetUI }) => {
    // Sweep quests are checked against the sweep module itself instead of the module they lead to.
    const modules = targetType === SWEEP ? [SWEEP_MODULE] : String(targetUI).split(',');
    // A module id that is not in the table counts as never opening, so a mistyped lead is reported
    // as early.
    const isEarly = modules.some((sid) => (openings.get(sid) ?? Infinity) > reached);
    // Updated after the check, so a gate quest is judged by the gates before it. Passing gate
    // 10004 opens 10005, and the next quest may use modules that open there.
    if (targetType === GATE) reached = Number(targetValue) + 1;
    return isEarly;
  });
  expect(early).toEqual([]);
});

test('each level requires more experience than the last, and the highest level none', () => {
  for (const name of ['pet_level', 'hero_level']) {
    const steps = rowsOf(name).map(({ exp }) => Number(exp));
    expect(steps.length).toBe(60);
    expect(steps.at(-1)).toBe(0);
    // The first step has no predecessor and is compared with 0. The last one is left out because
    // it has to be 0.
    expect(steps.slice(0, -1).every((exp, index) => exp > 0 && exp >= (steps[index - 1] ?? 0))).toBe(true);
  }
});
