import type { Player } from '../Player.ts';
import { section, worldSection } from '../sections.ts';
import type { World } from '../World.ts';
import { Activity, moneyOf, spentBy, tiersOf } from './activities.ts';
import { sendMail } from './mails.ts';
import { rankedBy } from './ranks.ts';
import { treasureOf } from './rewards.ts';

/** Rankings by what players spend or recharge during a week, with the title of their mails. */
const rankings = {
  [Activity.SPENDING_RANK]: { title: '消费排行奖励', totalOf: spentBy },
  [Activity.RECHARGE_RANK]: { title: '充值排行奖励', totalOf: moneyOf },
};

export type RankActivity = keyof typeof rankings;

/** The next Monday at midnight. */
function nextMonday(now: number): number {
  const days = 1 + ((7 - new Date(now).getDay()) % 7);
  return new Date(now).setHours(24 * days, 0, 0, 0);
}

const week = worldSection('activityRanks', (world) => ({
  /** Time in milliseconds. */
  end: nextMonday(world.now()),
}));

/** The player's totals at the start of the week. */
const totalsBefore = section('activityRanks', (): Partial<Record<RankActivity, number>> => ({}));

/** What the player has spent or recharged this week. */
export const thisWeek = (player: Player, activity: RankActivity): number =>
  rankings[activity].totalOf(player) - (totalsBefore(player)[activity] ?? 0);

export const secondsLeft = (world: World): number => Math.max(0, Math.ceil((week(world).end - world.now()) / 1000));

/** Ends the week: sends the rewards by mail, and starts anew. If the server was down at that time, this happens later. */
export function endWeek(world: World): void {
  if (world.now() < week(world).end) return;
  week(world).end = nextMonday(world.now());
  payRanking(world, Activity.SPENDING_RANK);
  payRanking(world, Activity.RECHARGE_RANK);
}

function payRanking(world: World, activity: RankActivity): void {
  const { title, totalOf } = rankings[activity];
  for (const [at, player] of rankedBy(world, (one) => thisWeek(one, activity)).entries()) {
    totalsBefore(player.edit())[activity] = totalOf(player);
    const box = tiersOf(player, activity).find((tier) => at < tier.at)?.box;
    if (!box) continue;
    const content = `本期活动已结束，你的最终排名是第${at + 1}名。这是你的奖励！`;
    sendMail(player, { title, content, goodsList: treasureOf(player, box) });
  }
}
