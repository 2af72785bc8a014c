/*
 * Checks the generated tables against the files in `res/config`, against the row classes with
 * which the client reads them, and against each other, by following ids from one table to the
 * next. The rows for the references come from `tables` in memory, while columns and language keys
 * are read from disk. The tables must therefore be written out before the tests run, or the first
 * test reports them as stale. The reference checks collect the unknown ids and expect an empty
 * list, so that a failure names them.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { join, resolve } from 'node:path';
import { describe, expect, test, vi } from 'vitest';
import { tablesFromDisk } from '../../src/tables/fromDisk';
import { attributesOf, readRows } from '../../src/tables/reader';
import { TablePhases } from '../../src/tables/TablePhases';
import { files, tables } from './files.ts';

const project = resolve(import.meta.dirname, '../..');
const config = join(project, 'res/config');

type Row = Readonly<Record<string, number | string>>;
const rowsOf = (name: string): readonly Row[] => {
  const found = tables.find(({ file }) => file === `${name}.xml`);
  // Throws instead of returning no rows, so that a misspelled table name cannot pass as an empty
  // table.
  if (!found) throw new Error(`No table ${name}`);
  return found.rows;
};
const sidsOf = (name: string): Set<number> => new Set(rowsOf(name).map(({ sid }) => Number(sid)));

test('the tables in res/config are up to date and complete', () => {
  const written = readdirSync(config).map((file) => ({ file, text: readFileSync(join(config, file), 'utf8') }));
  // A file that was never written has no text here and counts as stale too.
  const stale = files.filter(({ file, text }) => written.find((one) => one.file === file)?.text !== text);
  expect(stale.map(({ file }) => file)).toEqual([]);
  // Also finds files in the folder that `files` does not contain.
  expect(written.map(({ file }) => file).sort()).toEqual(files.map(({ file }) => file).sort());
});

/** File name and row class of each table that the client reads. */
const read = vi.spyOn(TablePhases.prototype as any, 'read');
// Has to run after the spy is set, and outside of a test, since `test.each` needs the list of
// calls while the tests are being collected. The spy still calls the real method.
tablesFromDisk();
const tablesRead = read.mock.calls as [file: string, Row: new () => object][];

test.each(tablesRead)('%s has only columns of its row class, with the same types', (file, Row) => {
  const [read = {}] = readRows(readFileSync(join(config, file), 'utf8'), Row);
  const fresh = new Row();
  const types = (row: object) => Object.entries(row).map(([column, value]) => `${column}: ${typeof value}`);
  // Works in one direction: a column that the class lacks, or whose type differs, is reported, but
  // not a field of the class that the row lacks. Only the first row is examined.
  expect(types(read).filter((type) => !types(fresh).includes(type))).toEqual([]);
});

describe('references', () => {
  // `0` means no reference in these columns, so each of the three parsers turns it into an empty
  // list.
  const list = (value: string): number[] => (value === '0' ? [] : value.split(',').map(Number));
  // Takes the id in front of each entry: `102,5000;107,100` gives 102 and 107.
  const first = (value: string): number[] =>
    value === '0' ? [] : value.split(';').map((entry) => Number(entry.split(',')[0]));
  const single = (value: string): number[] => (Number(value) === 0 ? [] : [Number(value)]);

  const currencies = [101, 102, 103, 104, 105, 106, 107, 108, 109, 999];
  // Targets that are not tables. An `item` may be a currency, a prop, a piece of equipment or a
  // dragon, so its ids come from several tables.
  const targets: Record<string, Set<number>> = {
    item: new Set([...currencies, ...sidsOf('prop'), ...sidsOf('equip'), ...sidsOf('pet_type')]),
    currency: new Set(currencies),
  };

  test.each([
    ['pet_type', 'quality', list, 'pet_property'],
    ['pet_type', 'skillKey', single, 'pet_skill'],
    ['pet_type', 'skillGroup', single, 'pet_skill_group'],
    ['pet_type', 'recommendSkill', list, 'pet_skill'],
    ['pet_type', 'skins', list, 'skin'],
    ['pet_type', 'lowest', single, 'pet_quality'],
    ['pet_ori', 'sid', single, 'pet_type'],
    ['pet_lineup', 'Pet7', single, 'pet_type'],
    ['pet_skill_group', 'mainPool', first, 'pet_skill'],
    ['pet_skill_group', 'subPool', first, 'pet_skill'],
    ['pet_skill', 'nextId', single, 'pet_skill'],
    ['pet_skill', 'rankNextId', single, 'pet_skill'],
    ['pet_feature', 'evo', first, 'pet_feature'],
    ['skin', 'petConfigId', single, 'pet_type'],
    ['skin', 'award', first, 'item'],
    ['hero_skill', 'preSkillId', list, 'hero_skill'],
    ['hero_skill', 'rearSkillId', list, 'hero_skill'],
    ['hero_skill', 'skillLink1', single, 'hero_skill'],
    ['hero_skill', 'skillLink2', single, 'hero_skill'],
    ['hero_skill', 'nextSkillId', single, 'hero_skill'],
    ['enemy_property', 'skillKeys', list, 'pet_skill'],
    ['enemy_property', 'franticSkill', single, 'pet_skill'],
    ['map', 'nextId', single, 'map'],
    ['map', 'sceneId', single, 'scene'],
    ['scene', 'mapId', single, 'map'],
    ['scene', 'nextId', single, 'scene'],
    ['scene', 'masters', list, 'enemy_property'],
    ['scene', 'hangUpMasters', first, 'enemy_property'],
    ['scene', 'awardsRandom_true', first, 'item'],
    ['scene', 'firstAwards_true', first, 'item'],
    ['scene', 'moduleID', single, 'module'],
    ['boss_location', 'sid', single, 'enemy_property'],
    ['boss_location', 'mapId', single, 'map'],
    ['boss_location', 'winAwardId', list, 'boss_rank_reward'],
    ['boss_location', 'loseAwardId', list, 'boss_rank_reward'],
    ['boss_clan_location', 'sid', single, 'enemy_property'],
    ['boss_clan_location', 'winAwardId', list, 'boss_rank_reward'],
    ['boss_clan_location', 'loseAwardId', list, 'boss_rank_reward'],
    ['boss_rank_reward', 'propItem', first, 'item'],
    ['crusade_info', 'idGroup', list, 'enemy_property'],
    ['crusade_info', 'map', single, 'scene'],
    ['crusade_info', 'reward', first, 'item'],
    ['expedition_reward', 'item', first, 'item'],
    ['pvp_reward', 'extraItem', first, 'item'],
    ['altar', 'prop', first, 'item'],
    ['equip', 'evoLink', single, 'equip'],
    ['equip', 'refineItem', first, 'item'],
    ['equip_set', 'ids', list, 'equip'],
    ['equip_create', 'sid', single, 'prop'],
    ['equip_create', 'equip', single, 'equip'],
    ['equip_create', 'material', first, 'item'],
    ['equip_intensify', 'prop', first, 'item'],
    ['treasure', 'fixedAwards', first, 'item'],
    ['shop', 'goodsList', first, 'item'],
    ['shop', 'moneyType', single, 'currency'],
    ['vip_data', 'vipDailyTreasure', single, 'treasure'],
    ['vip_data', 'vipPrerogativeTreasure', single, 'treasure'],
    ['online_reward', 'rewardId', single, 'treasure'],
    ['power_reward', 'rewardId', single, 'treasure'],
    ['signup', 'normalReward', first, 'item'],
    ['signup', 'specialReward', first, 'item'],
    ['task', 'turnId', list, 'module'],
    ['task', 'sceneId', single, 'scene'],
    ['task_active', 'award', first, 'item'],
    ['task_main', 'targetUI', list, 'module'],
    ['task_main', 'award', first, 'item'],
    ['friend_gift', 'item', single, 'prop'],
    ['friend_gift', 'awardsId', single, 'item'],
    ['clan_build', 'nextBuild', single, 'clan_build'],
    ['clan_donate', 'costType', single, 'currency'],
    ['clan_donate_reward', 'reward', first, 'item'],
    ['clan_task_active', 'award', first, 'item'],
    ['module', 'openScene', single, 'scene'],
    ['module', 'parentSid', list, 'module'],
    ['module', 'subSid', list, 'module'],
    ['new_guide', 'triggerModuleId', list, 'module'],
  ] as const)('all ids in %s.%s exist', (name, column, parse, target) => {
    // The groups in `targets` come first; any other name is read as a table, whose `sid` values
    // are the known ids.
    const known = targets[target] ?? sidsOf(target);
    // A column that does not exist becomes the text `undefined` and then NaN, which is not a known
    // id, so a wrong column name fails as well.
    const values = rowsOf(name).map((row) => String(row[column]));
    const missing = values.flatMap(parse).filter((sid) => !known.has(sid));
    // Without rows there would be no missing ids, and the test would pass without checking
    // anything.
    expect(values.length).toBeGreaterThan(0);
    // 10100 is the gate of the bag's fifth tab, which is not available yet.
    expect([...new Set(missing)].filter((sid) => sid !== 10100)).toEqual([]);
  });

  test('all reward boxes of chests, activities and constants exist', () => {
    const boxes = sidsOf('treasure');
    const chests = rowsOf('prop').filter(({ effect }) => effect === 14);
    // Values up to 5 in `arg2` are not treated as ids of boxes.
    const tiers = rowsOf('activity').flatMap(({ arg2 }) => list(String(arg2)).filter((sid) => sid > 5));
    const handbook = rowsOf('client_com_data').find(({ key }) => key === 'handBookTypeAward');
    // If the handbook constant is missing, its value turns into NaN and is reported like an
    // unknown box.
    const named = [...chests.map(({ number1 }) => Number(number1)), ...tiers, ...list(String(handbook?.value))];
    expect(named.filter((sid) => !boxes.has(sid))).toEqual([]);
    expect(chests.length).toBeGreaterThan(5);
  });

  test('everything that shops sell and split equipment yields has a use', () => {
    const idsIn = (name: string, column: string) => rowsOf(name).flatMap((row) => first(String(row[column])));
    const [FOOD, FRAGMENT, BLUEPRINT, CHEST] = [1, 7, 8, 14];
    const LUCK_STONE = 409991201;
    const constants = ['gachaGoldOneItem', 'gachaGemsOneItem', 'skillAdvancedItem', 'lockingProps'];
    // An item counts as useful if its effect is one of the four above, if one of the constants
    // names it, or if it is listed as material for making equipment, for strengthening it or for
    // the altar. Currencies are not added, so a shop that offered one as goods would fail.
    const useful = new Set([
      LUCK_STONE,
      ...rowsOf('prop').flatMap(({ sid, effect }) =>
        [FOOD, FRAGMENT, BLUEPRINT, CHEST].includes(Number(effect)) ? [Number(sid)] : [],
      ),
      ...rowsOf('client_com_data').flatMap(({ key, value }) =>
        constants.includes(String(key)) ? [Number(value)] : [],
      ),
      ...idsIn('equip_create', 'material'),
      ...idsIn('equip_intensify', 'prop'),
      ...idsIn('altar', 'prop'),
    ]);
    const offered = [...idsIn('shop', 'goodsList'), ...idsIn('equip', 'refineItem')];
    expect(offered.length).toBeGreaterThan(0);
    expect(offered.filter((sid) => !useful.has(sid))).toEqual([]);
  });
});

test('the language file has every text used in the code', () => {
  const keys = readFileSync(join(config, 'language.txt'), 'utf8')
    .split('\r\n')
    .map((line) => line.slice(0, line.indexOf(':')));
  const code = readdirSync(join(project, 'src'), { recursive: true, encoding: 'utf8' })
    .filter((path) => path.endsWith('.ts') && !path.endsWith('.test.ts'))
    .map((path) => readFileSync(join(project, 'src', path), 'utf8'))
    .join('\n');
  // Finds only keys written as a literal in the call, where the closing quote must match the
  // opening one. Keys passed in a variable are not checked.
  const used = [...code.matchAll(/getTXT\(\s*(['"`])(.+?)\1/g)].map(([, , key = '']) => key);
  const isKnown = (key: string) => {
    // A key with a placeholder is checked by its fixed beginning alone: `name_${id}` needs at
    // least one key that starts with `name_`.
    const prefix = key.split('${')[0] ?? '';
    return prefix === key ? keys.includes(key) : keys.some((one) => one.startsWith(prefix));
  };
  expect(used.length).toBeGreaterThan(0);
  expect(used.filter((key) => !isKnown(key))).toEqual([]);
});

test('all values can be read back completely', () => {
  for (const { file, text, rows } of tables) {
    const lines = text.split('\r').filter((line) => line.includes('<element'));
    const cells = lines.map((line) => attributesOf(line).length);
    // Each line must give as many attributes as the first row has columns, so the set of counts
    // has one member. A value that breaks the quoting of its line, or a row with fewer columns
    // than the first, would add another count.
    expect(new Set(cells), file).toEqual(new Set([Object.keys(rows[0] ?? {}).length]));
  }
});
