/*
 * Serves settings, gift codes, gold purchases and the rewards for VIP levels, power and time
 * online, and keeps a player's clocks at entry, midnight and departure. Time online is held as
 * `left`, the seconds still to wait, and `since`, the moment that value was taken.
 * `greetWithRecord` restarts the count and `stopClocks` stores what remains, so time spent offline
 * isn't counted. Rewards are marked as claimed before they are given, apart from the online
 * reward, whose step moves on afterwards.
 */
import { RoleAttributeType as Attribute } from '../../src/core/enums/RoleAttributeType.ts';
import { Protocol } from '../../src/net/Protocol.ts';
import { ClientComData } from '../../src/tables/ClientComData.ts';
import type { Player } from '../Player.ts';
import { need, Reason, refuse } from '../Refusal.ts';
import { modules } from '../registry.ts';
import type { Requests } from '../requests.ts';
import { clanOf } from '../rules/clans.ts';
import { add, pay, priceOf } from '../rules/currencies.ts';
import { dayOf, startDay } from '../rules/days.ts';
import { ranking } from '../rules/ranks.ts';
import { claim, claimedOf, give, goodsOf, treasureOf } from '../rules/rewards.ts';

/** Period after the creation of the player in which power rewards can be claimed, in seconds. */
const POWER_PERIOD = 30 * 86_400;
const GUIDE_SAVED = 10007;

/** Multipliers for bought gold, with weights. */
const LUCKY: readonly (readonly [times: number, weight: number])[] = [
  [1, 80],
  [2, 15],
  [5, 5],
];

/**
 * Keys are in capitals, as the entered code is converted before the lookup. Values list goods as
 * `id,number`, separated by semicolons.
 */
const GIFT_CODES: Readonly<Record<string, string>> = {
  LONG666: '102,66666;999,66',
  KAIXIN: '401011003,10;401031001,50',
};

/** Settings, gift codes, and rewards for VIP levels, power and time online. */
export const requests: Requests = {
  [Protocol.REQ_GUIDE_UPDATE](player, { guideId }) {
    // Set directly, as sending the attribute would move the client's guide back to this step.
    player.state.attributes[Attribute.GUIDEID] = guideId;
    player.send(Protocol.RESP_OPREATE_SUCCESS, { code: GUIDE_SAVED });
  },

  [Protocol.REQ_SET_GAME_SETTING](player, { isRejectPk }) {
    player.state.isRejectPk = isRejectPk === 1 ? 1 : 0;
    player.send(Protocol.RES_SET_GAME_SETTING, { isRejectPk: player.state.isRejectPk });
  },

  [Protocol.REQ_VIP_AWARD](player, { type, vipId }) {
    const own = player.attribute(Attribute.VIP);
    const row = need(player.world.tables.getVipConfig(vipId), Reason.NO_REWARD);
    // Type 1 is the daily reward, open only for the player's exact level and marked by an
    // attribute. The other reward can be claimed for each level up to the player's own and is
    // recorded per level.
    if (type === 1) {
      if (vipId !== own) refuse(Reason.BAD_REQUEST);
      if (player.attribute(Attribute.VIP_TODAY_AWARD) > 0) refuse(Reason.ALREADY_CLAIMED);
      player.setAttribute(Attribute.VIP_TODAY_AWARD, 1);
    } else {
      if (vipId > own) refuse(Reason.VIP_TOO_LOW);
      claim(player, 'vip', vipId);
    }
    give(player, treasureOf(player, type === 1 ? row.vipDailyTreasure : row.vipPrerogativeTreasure));
    player.send(Protocol.RES_VIP_AWARD, { type, vipId });
  },

  [Protocol.REQ_ONLINE_REWARD](player) {
    const { online } = player.state;
    // When the `nextId` of the last step has no row, the next request is refused here.
    const step = need(player.world.tables.getOnlineReward(online.sid), Reason.NO_REWARD);
    if (onlineLeft(player) > 0) refuse(Reason.NOT_EARNED);
    give(player, treasureOf(player, step.rewardId));
    const left = player.world.tables.getOnlineReward(step.nextId)?.time ?? 0;
    player.state.online = { sid: step.nextId, left, since: player.world.seconds };
    player.send(Protocol.RES_ONLINE_REWARD_INFO, { sid: step.nextId, time: left });
  },

  [Protocol.REQ_FORCE_REWARD](player, { sid }) {
    const row = need(player.world.tables.powerDic.get(sid), Reason.NO_REWARD);
    if (powerLeft(player) <= 0) refuse(Reason.NO_ACTIVITY);
    if (player.attribute(Attribute.FORCE) < row.power) refuse(Reason.NOT_EARNED);
    claim(player, 'power', sid);
    give(player, treasureOf(player, row.rewardId));
    // Type 1 carries only the newly claimed id, whereas the message at login has type 0 and the
    // full list.
    player.send(Protocol.RES_FORCE_REWARD_INFO, { type: 1, time: powerLeft(player), getList: [sid] });
  },

  [Protocol.REQ_CDK_REWARD](player, { cdk }) {
    const code = cdk.trim().toUpperCase();
    // A code typed as long666 is found as LONG666. An unknown one yields false, which `need`
    // refuses.
    const goods = need(Object.hasOwn(GIFT_CODES, code) && GIFT_CODES[code], Reason.BAD_GIFT_CODE);
    if (player.state.claimed.codes?.includes(code)) refuse(Reason.GIFT_CODE_USED);
    claim(player, 'codes', code);
    player.send(Protocol.RES_CDK_REWARD, { goods: give(player, goodsOf(goods)) });
  },

  [Protocol.REQ_GEM_TO_GOLD](player) {
    const { tables, chance } = player.world;
    const made = player.attribute(Attribute.GEM_TO_GOLD_TIME);
    const most = tables.getVipConfig(player.attribute(Attribute.VIP))?.buyGoldTimes ?? 0;
    if (made >= most) refuse(Reason.BOUGHT_ALL);
    pay(player, Attribute.GEMS, priceOf(ClientComData.buyGoldPrice, made));
    // Of 100 draws, about 80 give the plain amount, 15 the double and 5 the fivefold.
    const [times] = chance.weighted(LUCKY, ([, weight]) => weight) ?? [1];
    const golds = times * (tables.getRoleLevelConfig(player.attribute(Attribute.LV))?.gold ?? 0);
    add(player, Attribute.GOLD, golds);
    player.setAttribute(Attribute.GEM_TO_GOLD_TIME, made + 1);
    // `times` in the reply is the number of purchases made, not the multiplier drawn above.
    player.send(Protocol.RES_GEM_TO_GOLD, { times: made + 1, golds });
  },

  [Protocol.REQ_FORCE_RANK](player) {
    const { place, rankList } = ranking(player, (one) => one.attribute(Attribute.FORCE));
    player.send(Protocol.RES_FORCE_RANK, { selfRank: place, rankList });
  },
};

/**
 * Turns negative once the 30 days are over, which is why the claim tests for 0 or less.
 */
const powerLeft = ({ state, world }: Player): number => state.createTime + POWER_PERIOD - world.seconds;

/**
 * With 300 seconds left at 1000 and a clock at 1120, 180 remain; the result never falls below 0.
 */
const onlineLeft = ({ state: { online }, world }: Player): number =>
  Math.max(0, online.left - (world.seconds - online.since));

/** Starts a new day for residents, and for players who are online without sending requests. */
export function tickPlayer(player: Player, from: number, to: number): void {
  if (player.isResident) startDay(player);
  // Players who are offline are passed over here, as `greetWithRecord` starts their day on entry.
  if (!player.connection || dayOf(from) === dayOf(to)) return;
  player.edit();
  startDay(player);
  for (const { onMidnight } of modules) onMidnight?.(player);
}

/** The player's record. The client needs it before any other message. */
export function greetWithRecord(player: Player): void {
  const { state, world } = player;
  // Must run before the attributes are sent, so that the record shows the new day's values.
  startDay(player);
  state.leftAt = 0;
  state.online.since = world.seconds;
  player.send(Protocol.RESP_PLAYER_INFO, {
    playerInfo: {
      userId: state.userId,
      playerId: state.id,
      playerName: state.name,
      createTime: state.createTime,
      gender: state.gender,
      clansName: clanOf(player)?.name,
      payList: Object.keys(state.paid.times).map(Number),
      vipAwardList: claimedOf(player, 'vip'),
    },
    playerAttributeList: player.attributeList,
  });
  // The record just sent holds the attribute list, so changes noted before it need not be sent
  // again.
  player.forgetChanges();
}

export function onLogin(player: Player): void {
  const { isRejectPk } = player.state;
  if (isRejectPk) player.send(Protocol.RES_SET_GAME_SETTING, { isRejectPk });
  player.send(Protocol.RES_ONLINE_REWARD_INFO, { sid: player.state.online.sid, time: onlineLeft(player) });
  const getList = claimedOf(player, 'power');
  player.send(Protocol.RES_FORCE_REWARD_INFO, { type: 0, time: powerLeft(player), getList });
}

/** Stops counting the time online. */
export function stopClocks(player: Player): void {
  const { state, world } = player;
  // Has to come before `since` is moved: afterwards the elapsed time would be 0 and the time
  // online lost.
  state.online.left = onlineLeft(player);
  state.online.since = world.seconds;
  state.leftAt = world.seconds;
}
