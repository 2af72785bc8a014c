/*
 * Handles boss fights at gates, the idle fight, quick adventures and sweeps. MAP_SCENE_MAX_ID is
 * the gate still to be beaten and MAP_SCENEID the one where the idle fight takes place. A boss
 * fight works in two steps: the request decides it and moves the progress on at once, while the
 * rewards follow through `fightEndings`. Idle earnings are settled with `payIdle` before the idle
 * fight moves, at the end of a wave and at login.
 */
import { BattleType } from '../../src/core/enums/BattleType.ts';
import { RoleAttributeType as Attribute } from '../../src/core/enums/RoleAttributeType.ts';
import { Protocol } from '../../src/net/Protocol.ts';
import { ClientComData } from '../../src/tables/ClientComData.ts';
import type { GateSceneConfig } from '../../src/tables/rows/GateSceneConfig.ts';
import type { Player } from '../Player.ts';
import type { DecidedFight } from '../PlayerState.ts';
import { need, Reason, refuse } from '../Refusal.ts';
import type { ServerModule } from '../registry.ts';
import type { Requests } from '../requests.ts';
import { pay, priceOf } from '../rules/currencies.ts';
import { fight, monsters } from '../rules/fights.ts';
import { count, Goal } from '../rules/goals.ts';
import { drawItems, earnings, payIdle, withDragonExperience } from '../rules/idle.ts';
import { ranking } from '../rules/ranks.ts';
import { award, goodsOf } from '../rules/rewards.ts';

/**
 * The numbers go to the client as the report's type, so they can't be changed on this side alone.
 */
enum Report {
  OFFLINE = 1,
  QUICK = 2,
  SWEEP = 3,
}

const MINUTE = 60_000;
const SWEEP_BOUGHT = 10002;
/** Earnings of shorter absences are added without a report. */
const WORTH_A_REPORT = MINUTE;

/** Gates, the idle fight and its earnings. */
export const requests: Requests = {
  [Protocol.REQ_MAP_NORMAL_FIGHT]: endWave,
  [Protocol.REQ_MAP_NORMAL_FIGHT_END]: endWave,

  [Protocol.REQ_MAP_SCENE_FIGHT](player) {
    // Once all gates are cleared the attribute points past the last one, so the lookup finds no
    // row and refuses with this reason.
    const gate = gateOf(player, player.attribute(Attribute.MAP_SCENE_MAX_ID), Reason.ALL_GATES_CLEARED);
    const foes = monsters(player, gate.getMastersAry().map(Number));
    const { log } = fight(player, BattleType.PVE_BOSS, foes, gate.sid);
    // The client expects the new progress while it is still showing the fight.
    if (log.isWin) passGate(player, gate);
  },

  [Protocol.REQ_MAP_SPEED_FIGHT](player) {
    const { quickFightPrice, quickFightPriceLimit, quickFightBaseTime, quickFightAddTime, quickFightTimeLimit } =
      ClientComData;
    const made = player.attribute(Attribute.FIGHT_SPEED_NUM);
    const inAll = player.attribute(Attribute.FIGHT_SPEED_TOTAL_NUM);
    if (made >= (vipOf(player)?.quickTimes ?? 0)) refuse(Reason.NO_QUICK_ADVENTURES);
    // Priced by the number made so far, so this must come before the counter goes up.
    pay(player, Attribute.GEMS, priceOf(quickFightPrice, made, quickFightPriceLimit));
    player.setAttribute(Attribute.FIGHT_SPEED_NUM, made + 1);
    player.setAttribute(Attribute.FIGHT_SPEED_TOTAL_NUM, inAll + 1);
    count(player, Goal.QUICK_ADVENTURE);
    // `inAll` was read before the increase, so the first run gets the base time alone. If each run
    // adds 2 minutes up to a limit of 60, ten earlier runs add 20 and thirty or more add 60.
    const minutes = quickFightBaseTime + Math.min(inAll * quickFightAddTime, quickFightTimeLimit);
    const now = player.world.now();
    const earned = award(player, earnings(player, now, now + minutes * MINUTE));
    player.send(Protocol.RES_OFF_LINE_AWARD_INFO, { ...reportOf(player, Report.QUICK, minutes * MINUTE), ...earned });
  },

  [Protocol.REQ_MAP_SWEEP_FIGHT](player, { sceneId }) {
    const gate = gateOf(player, sceneId);
    const left = player.attribute(Attribute.SWEEP_NUM);
    // Strictly below: the gate still to be beaten can't be swept. With a value of 12, gates up to
    // 11 are open to sweeps.
    if (sceneId >= player.attribute(Attribute.MAP_SCENE_MAX_ID)) refuse(Reason.GATE_NOT_CLEARED);
    if (left <= 0) refuse(Reason.NO_SWEEPS);
    player.setAttribute(Attribute.SWEEP_NUM, left - 1);
    count(player, Goal.SWEEP);
    const won = award(player, spoilsOf(player, gate));
    // `sceneId` comes after the report's fields, because `reportOf` fills in the gate of the idle
    // fight and not the swept one.
    player.send(Protocol.RES_OFF_LINE_AWARD_INFO, { ...reportOf(player, Report.SWEEP, 0), sceneId, ...won });
  },

  [Protocol.REQ_MAP_BUY_SWEEP](player) {
    const made = player.attribute(Attribute.SWEEP_BUY_NUM);
    if (made >= (vipOf(player)?.sweepTimes ?? 0)) refuse(Reason.BOUGHT_ALL);
    pay(player, Attribute.GEMS, priceOf(ClientComData.sweepPrice, made, ClientComData.sweepPriceLimit));
    player.setAttribute(Attribute.SWEEP_BUY_NUM, made + 1);
    player.setAttribute(Attribute.SWEEP_NUM, player.attribute(Attribute.SWEEP_NUM) + 1);
    player.send(Protocol.RESP_OPREATE_SUCCESS, { code: SWEEP_BOUGHT });
  },

  [Protocol.REQ_MAP_CHANGE_SCENE](player, { sceneId }) {
    // Unlike a sweep, this allows the gate still to be beaten, as the idle fight may stand there.
    if (sceneId > player.attribute(Attribute.MAP_SCENE_MAX_ID)) refuse(Reason.GATE_CLOSED);
    payIdle(player);
    moveIdleFight(player, gateOf(player, sceneId));
  },

  [Protocol.REQ_MAP_SCENE_RANK](player) {
    const { place, rankList } = ranking(player, (one) => one.attribute(Attribute.MAP_SCENE_MAX_ID));
    const { tables } = player.world;
    // Players who have cleared all gates are listed with the last one.
    for (const one of rankList) if (!tables.getGateSceneConfig(one.num)) one.num--;
    player.send(Protocol.RES_MAP_SCENE_RANK, { selfRank: place, rankList });
  },
};

const vipOf = (player: Player) => player.world.tables.getVipConfig(player.attribute(Attribute.VIP));

const gateOf = ({ world }: Player, sceneId: number, reason = Reason.NO_GATE): GateSceneConfig =>
  need(world.tables.getGateSceneConfig(sceneId), reason);

/**
 * Takes the time in milliseconds and reports whole seconds: 90,500 becomes 90.
 */
const reportOf = (player: Player, type: Report, time: number) => ({
  type,
  offTime: Math.floor(time / 1000),
  sceneId: player.attribute(Attribute.MAP_SCENEID),
});

/** Pays the earnings since the previous wave. The client ends a wave every few seconds. */
function endWave(player: Player): void {
  const { goodsList, equipList } = payIdle(player, false);
  const hasEarned = goodsList.length > 0 || equipList.length > 0;
  if (hasEarned) player.send(Protocol.RES_FIGHT_END, { type: BattleType.PVE_FALSE, isWin: true, goodsList, equipList });
}

/** Moves the idle fight to this gate. */
function moveIdleFight(player: Player, gate: GateSceneConfig): void {
  player.setAttribute(Attribute.MAP_ID, gate.mapId);
  player.setAttribute(Attribute.MAP_SCENEID, gate.sid);
}

function passGate(player: Player, gate: GateSceneConfig): void {
  const next = player.world.tables.getGateSceneConfig(gate.nextId);
  payIdle(player);
  // After the last gate, the value is one higher, so that the last gate can be swept too.
  player.setAttribute(Attribute.MAP_SCENE_MAX_ID, next?.sid ?? gate.sid + 1);
  // The idle fight stays at the last gate, as there is none to move to.
  if (!next) return;
  // Keeps the highest map reached so far, even if the next gate lies on a map with a lower id.
  player.setAttribute(Attribute.MAP_MAX_ID, Math.max(next.mapId, player.attribute(Attribute.MAP_MAX_ID)));
  moveIdleFight(player, next);
}

/**
 * Fixed rewards plus a random number of draws between the gate's two bounds; shared by sweeps and
 * won boss fights.
 */
const spoilsOf = (player: Player, gate: GateSceneConfig) => [
  ...withDragonExperience(goodsOf(gate.awards_true)),
  ...drawItems(player, gate.awardsRandom_true, player.world.chance.between(gate.countMin_true, gate.countMax_true)),
];

/** Grants the rewards for a gate's boss. */
function endGate(player: Player, { isWin, about }: DecidedFight<number>): void {
  // Looked up by the id stored with the fight, since `passGate` has already moved the player's
  // progress on after a win.
  const gate = gateOf(player, about);
  // A defeat awards an empty list, so the message has the same fields either way.
  const won = award(player, isWin ? spoilsOf(player, gate) : [], false);
  const first = award(player, isWin ? goodsOf(gate.firstAwards_true) : [], false);
  player.send(Protocol.RES_FIGHT_END, {
    type: BattleType.PVE_BOSS,
    isWin,
    ...won,
    firstGoodsList: first.goodsList,
    firstEquipList: first.equipList,
  });
}

export const fightEndings: ServerModule['fightEndings'] = { [BattleType.PVE_BOSS]: endGate };

/** Reports the earnings of the idle fight during the player's absence. */
export function onLogin(player: Player): void {
  const { time, ...earned } = payIdle(player);
  if (time < WORTH_A_REPORT) return;
  player.send(Protocol.RES_OFF_LINE_AWARD_INFO, { ...reportOf(player, Report.OFFLINE, time), ...earned });
}
