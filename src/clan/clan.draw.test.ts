import { beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { openStageWithTables } from '../battle/testStage';
import { type ClansInfo, ClientSender, Protocol, type ResClansEnterInfo } from '../net';
import { receive } from '../net/testHandlers';
import { GameDataManager } from '../state';
import { provideTableHooks } from '../tables';
import { TipsManager, UIManager } from '../ui';
import { ClanMainMediator } from './hall/ClanMainMediator';
import { ClanApplyMediator } from './join/ClanApplyMediator';
import { ClanDetailMediator } from './join/ClanDetailMediator';
import { BuildMainMediator } from './works/BuildMainMediator';
import { ClanTaskMediator } from './works/ClanTaskMediator';

const LEADER = 4;
/** The clan's shop at level 2, which a clan of level 2 can upgrade. */
const SHOP = 11002;

beforeAll(async () => {
  await openStageWithTables();
  provideTableHooks({ showReason: (reason) => TipsManager.ins.showCenterFloatMsg(reason) });
});

beforeEach(() => {
  const player = { playerId: 1n, clanId: 0n, level: 20n, force: 900n, mapSceneMaxId: 10_023n };
  Object.assign(GameDataManager.ins.selfPlayerData, player);
});

const openScreen = <T extends object>(kind: new (...args: never[]) => T): T | undefined =>
  [...UIManager.ins.UIObjs].find((one): one is typeof one & T => one instanceof kind);

async function openHall() {
  const entry: Partial<ResClansEnterInfo> = { job: LEADER, lv: 1, memberNum: 3, gx: 50 };
  const hall = new ClanMainMediator(undefined, entry).open();
  await vi.waitUntil(() => hall.getView(), 30_000);
  return { hall, view: hall.getView() };
}

test('the hall follows donations, the clan’s level and its members', async () => {
  const { hall, view } = await openHall();
  const figures = () => [view.lab_ConVal.text, view.lab_ClanPerson.text];
  expect(figures()).toEqual(['50', '3/20']);
  receive(Protocol.RES_CLANS_DONATE, { lv: 1, doanteInfo: { donateId: 1, num: 1 } });
  expect(figures()).toEqual(['150', '3/20']);
  receive(Protocol.RES_CLANS_DONATE, { lv: 2 });
  receive(Protocol.RES_CLANS_MEMBER_LIST_INFO, { memberList: [{}, {}, {}, {}, {}] });
  receive(Protocol.RES_CLANS_CHANGE_JOB, { playerId: 7n, job: 0 });
  expect(figures()).toEqual(['150', '4/25']);

  view.btn_BuildCenter.emit('click');
  receive(Protocol.RES_CLANS_BUILD_INFO, { money: 0, buildList: [{ buildId: SHOP, buildLv: 2 }] });
  const [shop] = openScreen(BuildMainMediator)?.getView().pan_Builds.cells ?? [];
  expect(shop?.btn_Up.visible).toBe(true);
  hall.dispose();
});

test('a late answer about the tasks does not close what was opened meanwhile', async () => {
  const { hall, view } = await openHall();
  const tasksArrive = () => receive(Protocol.RES_CLANS_QUEST_INFO, { active: 0, activeList: [], questList: [] });
  view.btn_Tasks.emit('click');
  view.btn_BuildCenter.emit('click');
  tasksArrive();
  expect([openScreen(BuildMainMediator), openScreen(ClanTaskMediator)]).toEqual([expect.anything(), undefined]);
  view.btn_Tasks.emit('click');
  tasksArrive();
  expect([openScreen(BuildMainMediator), openScreen(ClanTaskMediator)]).toEqual([undefined, expect.anything()]);
  hall.dispose();
});

test.each([
  ['everybody who fits', {}, {}, '已申请'],
  ['players who have not unlocked clans', { mapSceneMaxId: 10_022n }, {}, 'module.open.tip2'],
  ['members of a clan', { clanId: 5n }, {}, '已有部落！'],
  ['weak players', { force: 899n }, {}, '战力不满足该帮派条件'],
  ['a full clan', {}, { memberNum: 20 }, '该帮派人数已满,请选择其他帮派申请'],
])('an application from a clan’s details: %s', (_, player, terms, tip) => {
  const shown = vi.spyOn(TipsManager.ins, 'showCenterFloatMsg');
  const sent = vi.spyOn(ClientSender, 'reqClansApplyJoin').mockReset();
  Object.assign(GameDataManager.ins.selfPlayerData, player);
  const clan = {
    clansId: 9n,
    clansName: '云海',
    masterName: '石头',
    lv: 1,
    memberNum: 19,
    checkLv: 20,
    checkForce: 900,
    ...terms,
  };
  const card = new ClanDetailMediator(undefined, clan as ClansInfo).open();
  card.getView().btn_Apply.emit('click');
  expect(shown).toHaveBeenLastCalledWith(tip);
  expect(sent).toHaveBeenCalledTimes(tip === '已申请' ? 1 : 0);
  card.dispose();
});

test('new clans to join are shown from the first', () => {
  const clansInfoList = Array.from({ length: 20 }, (_, i) => ({ clansId: BigInt(i), clansName: '云海' }) as ClansInfo);
  const screen = new ClanApplyMediator(undefined, { clansInfoList }).open();
  const { pan_ClanList } = screen.getView();
  pan_ClanList.scrollTo(9);
  expect(pan_ClanList.cellAt(0)).toBeUndefined();
  receive(Protocol.RES_CLANS_LIST_REFRESH, { clansInfoList });
  expect(pan_ClanList.cellAt(0)).toBeDefined();
  screen.dispose();
});
