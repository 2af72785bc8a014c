/*
 * Checks the events, the lineup and the JSON that `PlayerData` and `roleReport` produce. Two spies
 * write into one shared list, `fired`, so a single assertion covers the order of events and of the
 * role report among them. The list and the player are renewed before each test. Tests that first
 * set attributes through the player empty the list again, so that only the call under test counts.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { AndroidJSCallUtil } from '../core/AndroidJSCallUtil';
import { EventManager } from '../core/EventManager';
import { RoleAttributeType } from '../core/enums';
import { LineupGridVo } from '../tables/records/LineupGridVo';
import { ServerInfoVo } from '../tables/records/ServerInfoVo';
import { PlayerData } from './PlayerData';
import { roleReport } from './roleReport';
import { HeroVo } from './values/HeroVo';

let fired: string[] = [];
let player: PlayerData;

beforeEach(() => {
  fired = [];
  player = new PlayerData();
  vi.spyOn(EventManager.ins, 'dispatchEvent').mockImplementation((type) => {
    fired.push(type);
  });
  // `setAttribute` reports a level-up before it stores the value, so an entry `report 10` shows
  // that the new level was handed over separately; the record still holds 9 then.
  vi.spyOn(AndroidJSCallUtil, 'jsCallAndroidSetRoleInfo').mockImplementation((report) => {
    fired.push(`report ${JSON.parse(report).gameRoleLevel}`);
  });
});
afterEach(() => vi.restoreAllMocks());

const { LV, SWEEP_BUY_NUM, GOLD } = RoleAttributeType;

// A level-up needs a known level and a larger new one: undefined to 12 and 10 to 10 fire none, 9
// to 10 does.
test.each([
  ['a first level', LV, undefined, 12n, ['MODULE_OPEN_UPDATE']],
  ['a higher level', LV, 9n, 10n, ['ROLE_LEVEL_UP', 'report 10', 'MODULE_OPEN_UPDATE']],
  ['the same level', LV, 10n, 10n, ['MODULE_OPEN_UPDATE']],
  ['bought sweeps', SWEEP_BUY_NUM, 1n, 2n, ['SWEEP_BUY_TIME_CHANGE', 'SWEEP_RES_TIME_CHANGE']],
  ['gold', GOLD, 1n, 2n, []],
  ['an unknown attribute', 212, undefined, 2n, []],
])('%s fires its events in order', (_, type, before, value, events) => {
  if (before !== undefined) player.setAttribute(type, before);
  fired = [];
  player.setAttribute(type, value);
  expect(fired).toEqual([...events, 'UPDATE_PLAYER_INFO']);
});

test('changes are added, also to attributes never sent, and do not trigger a level-up', () => {
  player.setAttributeAdd(GOLD, -500n);
  player.setAttribute(LV, 9n);
  fired = [];
  // Raises 9 to 10 like the table above, but this path never compares levels, so neither
  // `ROLE_LEVEL_UP` nor a report appears.
  player.setAttributeAdd(LV, 1n);
  expect([player.gold, player.level, fired]).toEqual([-500n, 10n, ['MODULE_OPEN_UPDATE', 'UPDATE_PLAYER_INFO']]);
});

test('dragons that swap cells also swap their state in the idle fight', () => {
  const [a, b, c] = [1n, 2n, 3n].map((heroId) => Object.assign(new HeroVo(), { heroId }));
  if (!a || !b || !c) throw new Error();
  for (const hero of [a, b, c]) player.heroVoDic.set(hero.heroId, hero);
  // Fills cells 0, 1 and so on. A later call overwrites the same `gridId` keys, so no cell keeps
  // its former dragon.
  const line = (...heroIds: bigint[]) => {
    for (const [gridId, heroId] of heroIds.entries())
      player.heroLineupDic.set(gridId, Object.assign(new LineupGridVo(), { gridId, heroId }));
    player.updateUpHeros();
  };
  line(1n, 2n);
  Object.assign(a, { battleDieAttTimes: 7, isAtted: true });
  // The fight state stays with the cell: dragon 2 moves to cell 0 and takes over 7 and true, while
  // dragon 1 gets the 1000 of cell 1.
  line(2n, 1n);
  expect(player.upHeroVos).toEqual([a, b]);
  expect([a, b, c].map(({ lineupGrid }) => lineupGrid)).toEqual([1, 0, -1]);
  expect([a.battleDieAttTimes, b.battleDieAttTimes, b.isAtted]).toEqual([1000, 7, true]);
});

// An unset clan gives the number 0, clan 0n the string '0'. `vipLevel` is one below `vipId`, so 3n
// becomes '2'.
test.each([
  ['without a clan', {}, { vipLevel: '0', gameRoleBalance: '0', partyId: 0, partyName: '无' }],
  [
    'with clan 0',
    { clanId: 0n, vipId: 3n, gems: 5n },
    { vipLevel: '2', gameRoleBalance: '5', partyId: '0', partyName: '' },
  ],
])('the report of a role %s', (_, known, told) => {
  const server = Object.assign(new ServerInfoVo(), { serverId: 7 });
  const role = Object.assign(player, { playerName: 'a"b', createTime: 1_600_000_000 }, known);
  const report = JSON.parse(roleReport(role, server));
  // Joining the keys also pins their order, which `toMatchObject` ignores.
  expect(Object.keys(report).join()).toBe(
    'serverID,serverName,gameRoleName,gameRoleID,gameRoleBalance,vipLevel,gameRoleLevel,roleCreateTime,partyId,' +
      'partyName,gameRoleGender,gameRolePower,partyRoleId,professionId,profession,friendlist',
  );
  expect(report).toMatchObject({ ...told, serverID: '7', gameRoleName: 'a"b', roleCreateTime: '1600000000000' });
  expect(JSON.parse(roleReport(role, server, { isCreate: true }))).toMatchObject({ vipLevel: 0, gameRoleBalance: 0 });
});
