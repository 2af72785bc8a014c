/*
 * Checks fights from the log to the screen: how a log is split into two sides, when a fight may
 * start, how report lines read, and how the background moves. The tests work on shared singletons
 * such as `GameDataManager`, `FightLogs` and `EventManager`, so state left by one can reach the
 * next. Queued fights and scrolling advance through `clock.step`, while pictures load in real time
 * and must be polled for.
 */
import { afterEach, beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { anyFight } from '../../server/fight/anyFight';
import { BattleType, EventManager, GameButtomTabIndex, GameConfig, BattleReportDataType as Line } from '../core';
import type { TestClock } from '../engine/testClock';
import { serveFiles, testPicture } from '../engine/testFiles';
import { GameDataManager } from '../state';
import { LayerManager, ModuleLoadingView, NoticeBtnViewMgr } from '../ui';
import { BattleReportData, FightLogs, MapManager, ResTrueFightLogHanlder } from '.';
import { FightLogInfo } from './log/FightLogInfo';
import { BattleReportVo } from './report/BattleReportVo';
import { prepareFights } from './testStage';

let clock: TestClock;

beforeAll(async () => {
  clock = await prepareFights();
  vi.spyOn(console, 'warn').mockImplementation(() => {});
});
// The duel test sets the player's id on this singleton, and a started fight sets
// `isChallengeBoss`. Both must not decide the outcome of a later test.
beforeEach(() => GameDataManager.ins.clearAll());
// Some tests end with a fight still held. It would keep the next test's fight waiting in the
// queue.
afterEach(() => FightLogs.ins.clear());

test('in a duel the player’s dragons are on the left, whoever the challenger was', () => {
  const duel = anyFight(1, BattleType.PVP_PK);
  const own = duel.toChallengePetList.map(({ petId }) => String(petId));
  // Builds a new `FightLogInfo` on each call, because the sides depend on who the player is at
  // that moment.
  const sides = () => {
    const { challenge, challengePetList, isWin } = new FightLogInfo(duel);
    const isOwn = challengePetList.every(({ roleId, isEnemy }) => own.includes(roleId) && !isEnemy);
    return { keeper: challenge?.playerId, isOwn, isWin };
  };
  // The player is neither of the two here, so the log keeps its own order.
  expect(sides()).toEqual({ keeper: duel.challenge?.playerId, isOwn: false, isWin: duel.isWin });
  GameDataManager.ins.selfPlayerData.playerId = duel.toChallenge?.playerId ?? 0n;
  // Now the player is the challenged one and the sides are swapped, but `isWin` keeps the value
  // from the log.
  expect(sides()).toEqual({ keeper: duel.toChallenge?.playerId, isOwn: true, isWin: duel.isWin });
});

test('monsters take their model from the enemy table, a rival’s dragons from the dragon table', () => {
  const foes = (kind: BattleType) => new FightLogInfo(anyFight(3, kind)).toChallengePetList;
  const [monster] = foes(BattleType.PVE_CRUSADE);
  expect(monster).toMatchObject({ isEnemy: true, lineupGrid: 0, posPoint: { x: 562.5, y: 290 } });
  expect(String(monster?.configId)).toMatch(/^3/);
  const [dragon] = foes(BattleType.PVP_AREAM);
  expect(String(dragon?.configId)).toMatch(/^11/);
  // The model name must end in a non-digit, a zero and two digits: `x012` passes, `1012` does not.
  for (const fighter of [monster, dragon]) expect(fighter?.modelId).toMatch(/\D0\d\d$/);
});

test('a fight without a screen locks nothing: the next fight starts, and a queued duel can’t be cancelled', () => {
  const pkApplyTimerDispose = vi.fn();
  NoticeBtnViewMgr.ins.duels = { showDepositView() {}, showApplySureView() {}, pkApplyTimerDispose };
  const heard: unknown[] = [];
  const listener = {};
  // An event sent without an argument counts as visible, hence the default.
  EventManager.ins.addEvent(EventManager.BATTLE_VISIBLE_VIEW, listener, (isVisible = true) => heard.push(isVisible));
  // The first fight finds no screen (`false`), all later ones do.
  const play = vi.fn().mockReturnValueOnce(false).mockReturnValue(true);
  const handler = new ResTrueFightLogHanlder(listener, play);
  // An answer without a log never reaches `play`, so it does not use up the single `false`.
  handler.success({});
  handler.success({ logInfo: anyFight(1, BattleType.PVP_AREAM) });
  expect([heard, GameDataManager.ins.isChallengeBoss]).toEqual([[false, true], false]);
  handler.success({ logInfo: anyFight(1, BattleType.PVE_CRUSADE) });
  handler.success({ logInfo: anyFight(1, BattleType.PVP_PK) });
  clock.step(16);
  // The duel is still missing although the clock has moved on, because the crusade fight is held.
  // Its apply timer is already disposed of while it waits.
  expect(play.mock.calls).toEqual([[BattleType.PVP_AREAM], [BattleType.PVE_CRUSADE]]);
  expect([GameDataManager.ins.isChallengeBoss, pkApplyTimerDispose.mock.calls.length]).toEqual([true, 1]);
  const { current } = FightLogs.ins;
  // Releasing the held fight is what lets the duel start at the next step.
  if (current) FightLogs.ins.release(current);
  clock.step(16);
  expect(play).toHaveBeenLastCalledWith(BattleType.PVP_PK);
  EventManager.ins.removeOwner(listener);
});

test('a fight waits until a screen has loaded, which would cover it', () => {
  const play = vi.fn();
  ModuleLoadingView.ins.show();
  new ResTrueFightLogHanlder({}, play).success({ logInfo: anyFight(1, BattleType.PVP_AREAM) });
  clock.step(16);
  expect(play).not.toHaveBeenCalled();
  ModuleLoadingView.ins.hide();
  clock.step(16);
  expect(play).toHaveBeenCalledOnce();
});

/**
 * The name `<b>` shows whether names are escaped, and the negative damage must appear as 350.
 */
const about = { atkName: '火龙', defName: '<b>', hurt: -350 };
const buffs = (...types: number[]) => ({ buffInfos: types.map((type) => ({ type })) });

test.each([
  { type: Line.HURT, text: '[火龙] 攻击 [<b>] 造成了 350 伤害 ' },
  { type: Line.SELF_HURT, text: '[火龙] 对自己造成了 350 伤害 ' },
  { type: Line.CURE, text: '[火龙] 发动 [治疗][<b>] 恢复了 350 生命 ' },
  { type: Line.SKILL, more: { skillName: '撕咬' }, text: '[火龙] 对 [<b>] 发动  [撕咬]  造成了 350 伤害 ' },
  {
    type: Line.SKILL,
    more: { skillName: '撕咬', hurt: 0, ...buffs(1, 4) },
    text: '[火龙] 对 [<b>] 发动  [撕咬] ，并造成[skill.effect1],[skill.effect4]效果 ',
  },
  { type: Line.BUFF, more: buffs(18), text: '[火龙] 流血  [350]' },
  { type: Line.BUFF, more: buffs(66), text: '[火龙] 攻击  [<b>]， [<b>] 闪避了攻击' },
  { type: Line.BUFF, more: buffs(67), text: '[火龙] 触发了免疫控制' },
  { type: Line.BUFF, more: buffs(20), text: '' },
  { type: Line.BATTLE_DIE, text: '[火龙] 攻击 [<b>] ，造成 350 伤害，[<b>] 死亡' },
  { type: Line.RELIFE, text: '[火龙] 发动  [复活]，[<b>] 重新加入了战斗，获得了 350 治疗 ' },
  {
    type: Line.REWARD,
    more: {
      rewardDatas: [
        { name: '金贝', num: 100n, qualityInd: 1 },
        { name: '蛋', num: 2, qualityInd: 9 },
      ],
    },
    text: ' 获得奖励 [金贝]x100;[蛋]x2',
  },
  { type: Line.FAIL, more: { sceneName: '边陲之地1' }, text: '挑战失败 边陲之地1' },
])('the report reads $text', ({ type, more, text }) => {
  // A row's `more` overrides the common fields. With `hurt: 0`, for example, the damage part
  // disappears from the skill line.
  const html = new BattleReportVo(type, { ...about, ...more }).getReportDataHtml();
  // Parsing drops the markup and decodes entities, so only the visible text is compared. An
  // unescaped `<b>` would become an element and vanish from that text.
  const page = new DOMParser().parseFromString(html, 'text/html');
  expect(page.body.textContent).toBe(text);
  expect(page.querySelectorAll('b')).toHaveLength(0);
});

test('the report keeps its latest hundred lines and notifies only the visible battle tab', () => {
  const heard = vi.fn();
  const listener = {};
  EventManager.ins.addEvent(EventManager.REPORT_DATA_UPDATE, listener, heard);
  // With 102 lines, the first two are dropped, leaving damages 3 to 102. The battle tab is open
  // only for the last one, so the listener hears just that.
  for (let hurt = 1; hurt <= 102; hurt++) {
    GameDataManager.showModuleViewInd = hurt < 102 ? GameButtomTabIndex.HOME : GameButtomTabIndex.BATTLE;
    BattleReportData.ins.addBattleReportVo(Line.HURT, { hurt });
  }
  EventManager.ins.removeOwner(listener);
  const { reportVos } = BattleReportData.ins;
  expect([reportVos.length, reportVos[0]?.hurt, reportVos[99]?.hurt]).toEqual([100, 3, 102]);
  expect(heard.mock.calls).toEqual([[reportVos[99]]]);
});

test('the background strips scroll at three speeds, repeat, and stop when switched off', async () => {
  const strip = (height: number) => testPicture(90, height, 'green');
  const land = 'res/outside/map/1001/';
  serveFiles({ [`${land}far.jpg`]: strip(5), [`${land}middle.png`]: strip(5), [`${land}near.png`]: strip(30) });
  const map = MapManager.ins;
  map.initGridMapConfig();
  expect([GameConfig.LINEUP_GRID_WIDTH, GameConfig.PVP_LINEUP_GRID_WIDTH]).toEqual([160, 125]);
  map.enterMap(1001);
  const { bgLayer, bgNearLayer } = LayerManager.ins;
  const strips = [...bgLayer.children, ...bgNearLayer.children] as unknown as {
    fx: number;
    mapWidth: number;
    y: number;
  }[];
  // A strip has no width until its picture has loaded.
  await expect.poll(() => strips.every(({ mapWidth }) => mapWidth > 0)).toBe(true);
  expect(strips[2]?.y).toBe(850);
  // Advances the clock by 30 ms per scroll step and continues from the previous position, so the
  // order of the calls matters.
  const places = (steps: number) => {
    clock.step(30 * steps);
    return strips.map(({ fx }) => fx);
  };
  // The strips move 1, 3 and 5 per step and start again at the picture width of 90. After 18 steps
  // the near one is at 90, thus 0; after 32 the middle one is at 96, thus 6.
  expect([places(18), places(1), places(13)]).toEqual([
    [18, 54, 0],
    [19, 57, 5],
    [32, 6, 70],
  ]);
  const enemiesMove = vi.fn();
  Object.assign(map, { enemyMoveByMap: enemiesMove, enemyMoveSwitch: true });
  map.setBattleScroll(false);
  expect(places(2)).toEqual([32, 6, 70]);
  // With the strips halted, the enemies are moved instead: one call covers both steps, with 2 × 3
  // = 6.
  expect(enemiesMove.mock.calls).toEqual([[6]]);
  map.setBattleScroll(true);
  // This switch alone also halts the strips, even while battle scrolling is on.
  map.mapScrollSwitch = false;
  expect(places(1)).toEqual([32, 6, 70]);
  map.dispose();
  expect([bgLayer.childCount, bgNearLayer.childCount]).toEqual([0, 0]);
  Object.assign(map, { mapScrollSwitch: true, enemyMoveSwitch: false });
});
