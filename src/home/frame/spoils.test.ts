/*
 * Checks the naming of spoils against the real tables and language file read from disk, so the
 * expected names and qualities change with that data.
 */
import { readFileSync } from 'node:fs';
import { beforeAll, expect, test } from 'vitest';
import type { Spoil } from '../../battle/handlers';
import { LG } from '../../core/LG';
import { EquipVo } from '../../state/values/EquipVo';
import { GoodsVo } from '../../state/values/GoodsVo';
import { WarInfoVo } from '../../state/values/WarInfoVo';
import { tablesFromDisk } from '../../tables/fromDisk';
import { namedSpoils } from './spoils';

const FEAST = 401011005;
const SCARF = 414100011;

beforeAll(() => {
  tablesFromDisk();
  LG.parse(readFileSync('res/config/language.txt', 'utf8'));
});

const goods = (id: number, num: bigint) => new GoodsVo({ id, num });

test('rewards are listed by name; those without a quality take that of the item before', () => {
  // The first item has no quality and takes the starting 2. The feast brings 4, which the next two
  // inherit. The scarf's own 0 counts as a quality and replaces the 4. The last two have no name
  // and drop out.
  const spoils: Spoil[] = [
    goods(102, 70n),
    goods(FEAST, 2n),
    goods(104, 5n),
    goods(999, 1n),
    new EquipVo().parseBaseData({ configId: SCARF }),
    new WarInfoVo(),
    goods(409999999, 1n),
  ];
  expect(namedSpoils(spoils).map(({ name, num, qualityInd }) => `${name}*${num} ${qualityInd}`)).toEqual([
    '金贝*70 2',
    '丰收大餐*2 4',
    '技能经验*5 4',
    '钻石*1 4',
    '棉布头巾*1 0',
  ]);
});
