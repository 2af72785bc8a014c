/*
 * Tests rewards from the player's side: that each kind can be claimed once, that surplus equipment
 * arrives by mail, and that chests opened together all count. Every test starts a fresh world with
 * one client. It prepares the player directly through `world.change`, then sends requests as that
 * client or inspects the state.
 */
import { beforeEach, expect, test } from 'vitest';
import { RoleAttributeType } from '../../src/core/enums/RoleAttributeType.ts';
import { Protocol } from '../../src/net/Protocol.ts';
import type { Player } from '../Player.ts';
import type { TestClient } from '../testClient.ts';
import { TestWorld } from '../testWorld.ts';
import type { RequestId } from '../wire.ts';
import { addProp, BAG_LIMITS, propOf } from './bag.ts';
import { found } from './clans.ts';
import { claims } from './clanTasks.ts';
import { count, Goal } from './goals.ts';
import { sendMail } from './mails.ts';
import { give, goodsOf } from './rewards.ts';

const { GOLD, GEMS, FORCE, MAP_SCENE_MAX_ID } = RoleAttributeType;
/** A purse with 2000 gold. */
const PURSE = 409999001;
const CROWN = 414100211;

let world: TestWorld;
let ann: TestClient;

beforeEach(async () => {
  world = await TestWorld.start();
  ann = await world.enter('ann');
});

const sweepOnce = (player: Player): void => {
  player.setAttribute(MAP_SCENE_MAX_ID, 10014);
  count(player, Goal.SWEEP);
};

// A row holds the name, the request, its fields and the step that earns the reward. The step is
// empty where a new player already qualifies.
test.each<[string, RequestId, object, (player: Player) => unknown]>([
  [
    'a mail',
    Protocol.REQ_MAIL_AWARD,
    {},
    (player) => sendMail(player, { title: '礼物', content: '', goodsList: [{ id: GEMS, num: 1n }] }),
  ],
  ['a growth quest', Protocol.REQ_QUEST_MAIN_AWARD, {}, sweepOnce],
  ['a daily quest', Protocol.REQ_QUEST_EVERYDAY_AWARD, { questId: 10002 }, sweepOnce],
  [
    'activity points',
    Protocol.REQ_QUEST_EVERYDAY_ACTIVE_AWARD,
    { activeId: 10001 },
    ({ state }) => Object.assign(state.today, { activity: 25 }),
  ],
  [
    'clan activity',
    Protocol.REQ_CLANS_QUEST_ACTIVE_AWARD,
    { activeId: 10001 },
    (player) => {
      found(player, '晨曦');
      claims(player).activity = 25;
    },
  ],
  ['power', Protocol.REQ_FORCE_REWARD, { sid: 1 }, (player) => player.setAttribute(FORCE, 30_000)],
  ['a login day', Protocol.REQ_ACTIVITY_TOTAL_DAY_LOGIN_AWARD, { day: 1 }, () => {}],
  ['a VIP level', Protocol.REQ_VIP_AWARD, { type: 2, vipId: 1 }, () => {}],
])('the reward for %s is given once', async (_, request, fields, earn) => {
  world.change('ann', earn);
  /** Fails if the server refuses the request. */
  const claim = async () => {
    // Drops what was heard during the previous claim, so that an old heartbeat answer is not left
    // over for this one.
    ann.heard.length = 0;
    ann.send(request, fields as never);
    // The heartbeat follows the request, so its answer marks the end of the claim. This spares
    // each row from naming the response it expects.
    ann.send(Protocol.REQ_SERV_HERT);
    await ann.next(Protocol.RESP_SERV_HERT);
  };
  // The first claim has to succeed, as a refusal here fails the test. Only the second may be
  // refused.
  await claim();
  await expect(claim()).rejects.toThrow('refused');
});

test('equipment that does not fit into the bag is sent by mail', () => {
  const { equips } = world.playerOf('ann').state;
  const before = equips.length;
  world.change('ann', (player) => void give(player, goodsOf(`${CROWN},${BAG_LIMITS.equipMaxNum + 1}`)));
  const { state } = world.playerOf('ann');
  expect(state.equips).toHaveLength(BAG_LIMITS.equipMaxNum);
  // The bag has room for the limit minus `before`, and one more than the limit is given. With 2
  // items and a limit of 100, 98 of 101 fit and 3 are mailed, which is `before + 1`.
  expect(state.mails.flatMap(({ equipList }) => equipList)).toHaveLength(before + 1);
});

test('several chests opened at once give the contents of each', async () => {
  world.change('ann', (player) => addProp(player, PURSE, 5));
  const player = world.playerOf('ann');
  // Only the difference is compared later, so the gold that a new player starts with doesn't
  // matter.
  const gold = player.attribute(GOLD);
  await ann.ask(Protocol.REQ_USE, { propId: propOf(player, PURSE)?.propId ?? 0n, num: 3 }, Protocol.RES_OPEN_BOX);
  // Three purses of 2000 gold make 6000, and 2 of the 5 remain.
  expect([player.attribute(GOLD) - gold, propOf(player, PURSE)?.num]).toEqual([6000, 2]);
});
