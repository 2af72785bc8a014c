/*
 * Checks the weekly rankings of spent and recharged gems over two changes of the week. Players pay
 * or recharge through `world.change`, the clock is moved, and `rewardsOf` ends the week if it is
 * due and reads the rewards from the mails.
 */
import { beforeEach, expect, test } from 'vitest';
import { RoleAttributeType as Attribute } from '../../src/core/enums/RoleAttributeType.ts';
import { Protocol } from '../../src/net/Protocol.ts';
import { Activity } from '../rules/activities.ts';
import { endWeek } from '../rules/activityRanks.ts';
import { pay } from '../rules/currencies.ts';
import { recharge } from '../rules/recharge.ts';
import type { TestClient } from '../testClient.ts';
import { TestWorld } from '../testWorld.ts';

const DAY = 86_400_000;
const SATURDAY = new Date(2026, 4, 23).getTime();

let world: TestWorld;
let ann: TestClient;

beforeEach(async () => {
  world = await TestWorld.start(SATURDAY);
  ann = await world.enter('ann');
  // Ben exists but is offline, so his rewards must reach him without a connection.
  await world.leave('ben', await world.enter('ben'));
});

const spend = (name: string, gems: number) => world.change(name, (player) => pay(player, Attribute.GEMS, gems));

function spending() {
  const asked = { activityId: Activity.SPENDING_RANK };
  return ann.ask(Protocol.REQ_SINGLE_ACTIVITY_INFO, asked, Protocol.RES_ACTIVITY_CONSUME_SOLO_RANK_INFO);
}

/** Ends the week if it is over. Returns title and gems of all rewards that the player has received. */
function rewardsOf(name: string) {
  world.change(name, ({ world }) => endWeek(world));
  return world
    .playerOf(name)
    .state.mails.filter(({ title }) => title.includes('排行'))
    .map(({ title, goodsList }) => [title, goodsList.find(({ id }) => id === Attribute.GEMS)?.num]);
}

test('rankings end on Monday, send their rewards once, and start anew', async () => {
  spend('ann', 20);
  spend('ben', 30);
  world.change('ann', (player) => recharge(player, 6));
  // Two days are left until Monday, given in seconds.
  expect(await spending()).toMatchObject({ consume: 20, rank: 2, endTime: (2 * DAY) / 1000 });
  // Sunday noon: the week is not over, so there are no rewards yet.
  world.clock.now += 1.5 * DAY;
  expect(rewardsOf('ann')).toEqual([]);

  // The server may have been down at midnight.
  world.clock.now += DAY;
  const rewards = [
    ['消费排行奖励', 2000n],
    ['充值排行奖励', 3000n],
  ];
  expect(rewardsOf('ann')).toEqual(rewards);
  expect(rewardsOf('ben')).toEqual([['消费排行奖励', 3000n]]);
  expect(await spending()).toMatchObject({ consume: 0, rank: -1, rankList: [] });

  spend('ann', 10);
  // It is Monday noon, hence six and a half days to the next change.
  expect(await spending()).toMatchObject({ consume: 10, rank: 1, endTime: (6.5 * DAY) / 1000 });
  world.clock.now += 7 * DAY;
  // The earlier mails are still there, each of them once, and only the new week adds one.
  expect(rewardsOf('ann')).toEqual([...rewards, ['消费排行奖励', 3000n]]);
});
