/*
 * Feeds small made-up tables to a new `ConfigManager` and checks how they are read and looked up.
 * Each test puts its texts into `files`, from which the table hook serves them, then runs one of
 * the parse methods. Tables without an entry there count as missing, which is logged but does not
 * stop the others. The block words also need frames to be stepped by hand.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { GameConfig } from '../core/GameConfig';
import { frames } from '../engine/time';
import { ClientComData } from './ClientComData';
import { ConfigManager } from './ConfigManager';
import { provideTableHooks } from './hooks';

/**
 * The first argument becomes the type line, not a row. It has to stay third, since the block word
 * reader skips exactly three lines.
 */
const table = (types: string, ...rows: string[]) =>
  ["<?xml version='1.0' encoding='utf-8'?>", '<root>', `\t<datatype ${types} />`]
    .concat(
      rows.map((row) => `\t<element ${row} />`),
      '</root>',
      '',
    )
    .join('\r\n');

const files: Record<string, string> = {};
let tables: ConfigManager;

beforeEach(() => {
  tables = new ConfigManager();
  // Emptied in place because `files` is shared by all tests; a leftover table would be read by the
  // next one.
  for (const name of Object.keys(files)) delete files[name];
  provideTableHooks({ takeText: (path) => files[path.replace('res/config/', '')] });
  vi.spyOn(console, 'log').mockImplementation(() => {});
});
afterEach(() => vi.restoreAllMocks());

test('a missing or broken table is logged and the rest is read', () => {
  files['egg.xml'] = '<html>not found</html>';
  files['rule.xml'] = table("sid='0' title='1'", "sid='3' title='古树'");
  tables.parsePreLoadConfigs();
  expect(tables.getRule('3')?.title).toBe('古树');
  expect(tables.getEggConfig(1)).toBeUndefined();
  expect(console.log).toHaveBeenCalledWith('table missing or broken:egg.xml');
  expect(console.log).toHaveBeenCalledWith('table missing or broken:pay.xml');
});

// Row 1002 comes first in the second reading but keeps its old second place, with the new name.
// The gate keys are not doubled either.
test('reading again replaces rows and keeps their number and order', () => {
  files['map.xml'] = table("sid='0' name='1'", "sid='1001' name='a'", "sid='1002' name='b'");
  tables.parsePreLoadConfigs();
  files['map.xml'] = table("sid='0' name='1'", "sid='1002' name='c'", "sid='1001' name='a'");
  tables.parsePreLoadConfigs();
  expect(tables.mapDic.values.map(({ name }) => name)).toEqual(['a', 'c']);
  expect(GameConfig.GATE_MAP_KEYS).toEqual([1001, 1002]);
});

test('the first tables are read one after another, and the block words over the following frames', () => {
  files['new_guide.xml'] = table(
    "sid='0' endEvent='1'",
    "sid='1' endEvent='A'",
    "sid='2' endEvent='0'",
    "sid='3' endEvent='A'",
  );
  // With the rows below, 253 words follow the header. The empty one is dropped and the second `w0`
  // merges with the first, leaving 251.
  const words = Array.from({ length: 250 }, (_, i) => `name='w${i}'`);
  files['block_words.xml'] = table("name='1'", "name='a=b'", "name=''", "name='w0'", ...words);
  tables.parseGameConfigs();
  frames.step(30);
  expect([...tables.endEventTypeDic]).toEqual(['A']);
  expect(tables.blockWords).toHaveLength(0);
  frames.step(30);
  expect(tables.blockWords.slice(0, 2)).toEqual(['a=b', 'w0']);
  // One frame handles at most 100 lines, here giving 98 different words. Reading everything at
  // once would fail this check.
  expect(tables.blockWords.length).toBeLessThan(101);
  for (let frame = 0; frame < 4; frame++) frames.step(16);
  expect(tables.blockWords).toHaveLength(251);
});

// Sid 2 exists for both element 3 and element 4, and the latter wins. Element 5 belongs to no
// searched dictionary, so sid 9 is not found.
test('talents are found in the dictionaries of all elements, water before wind', () => {
  files['hero_skill.xml'] = table(
    "sid='0' elementType='0' skillName='1'",
    "sid='1' elementType='1' skillName='fire'",
    "sid='2' elementType='3' skillName='wind'",
    "sid='2' elementType='4' skillName='water'",
    "sid='9' elementType='5' skillName='none'",
  );
  tables.parseRoleSkill();
  expect([1, 2, 9].map((sid) => tables.getRoleSkillConfig(sid)?.skillName)).toEqual(['fire', 'water', undefined]);
});

test('after the last evolution step the last row applies, and buffs are found by type', () => {
  files['pet_evo.xml'] = table(
    "sid='0' level='0' quality='0'",
    "sid='1' level='0' quality='0'",
    "sid='2' level='0' quality='1'",
  );
  files['buff_effect.xml'] = table("sid='0' type='0'", "sid='1' type='19'");
  tables.parsePreLoadConfigs();
  // No row fits 6, so the last row of the table is returned, although its quality is 1.
  expect([tables.getHeroEvoConfig(0, 0)?.sid, tables.getHeroEvoConfig(6, 0)?.sid]).toEqual([1, 2]);
  expect([tables.getBuffEffectConfig(19)?.sid, tables.getBuffEffectConfig(1)]).toEqual([1, undefined]);
});

test('constants have the types of their rows, or keep their defaults without one', () => {
  files['client_com_data.xml'] = table(
    "key='1' dataType='0' value='1'",
    "key='bossBattlePauseTime' dataType='0' value='800'",
    "key='equipLuckyProb' dataType='1' value='500'",
    "key='heroPropertyQuality' dataType='2' value='D,C'",
    "key='gachaHeroTypeSids' dataType='2' value='3,1'",
    "key='commonBite' dataType='4' value='x'",
  );
  // The constants are static, so the new `ConfigManager` of each test does not reset them; the
  // default has to be checked before parsing.
  expect(ClientComData.bossBattlePauseTime).toBe(1000);
  ClientComData.parseConfig();
  // List pieces become numbers only where they are numeric. The unknown type 4 is skipped, so
  // `commonBite` keeps its default.
  expect({ ...ClientComData }).toMatchObject({
    bossBattlePauseTime: 800,
    equipLuckyProb: '500',
    heroPropertyQuality: ['D', 'C'],
    gachaHeroTypeSids: [3, 1],
    commonBite: 'common_bite',
  });
});
