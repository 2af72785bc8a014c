/*
 * Sends the rewards for hunting a giant beast by mail: one for the last blow, and one for a
 * hunter's rank. Both find the beast's table row among the world beasts first, then among those of
 * clans. Amounts are mostly written as `id,count` pairs joined by semicolons, which `goodsOf`
 * turns into goods.
 */
import { RoleAttributeType } from '../../src/core/enums/RoleAttributeType.ts';
import type { Goods } from '../../src/net/messages.ts';
import type { BossAwardConfig } from '../../src/tables/rows/BossAwardConfig.ts';
import type { Player } from '../Player.ts';
import type { World } from '../World.ts';
import { sendMail } from './mails.ts';
import { goodsOf } from './rewards.ts';

/** The last rank of each bracket. The last reward is for all other ranks. */
const RANKS = [1, 2, 3, 10, 20, 50];

const nameOf = ({ tables }: World, bossId: number): string => tables.getEnemyPropertyConfig(bossId)?.name ?? '巨兽';

/** The table row of a world boss or clan boss. */
const placeOf = ({ tables }: World, bossId: number) =>
  tables.getBossLocationConfig(bossId) ?? tables.getClanBossLocationConfig(bossId);

export function rewardKiller(player: Player, bossId: number): void {
  const { gold = 0, propId = 0, propNum = 0 } = placeOf(player.world, bossId) ?? {};
  sendMail(player, {
    title: '巨兽终结者',
    content: `你给了${nameOf(player.world, bossId)}最后一击，整片大陆都记住了你的名字！`,
    goodsList: goodsOf(`${RoleAttributeType.GOLD},${gold};${propId},${propNum}`),
  });
}

/** Sends the reward for a rank. It is higher if the boss was killed. */
export function rewardRank(player: Player, bossId: number, rank: number, isKilled: boolean): void {
  const { tables } = player.world;
  const place = placeOf(player.world, bossId);
  const awards = (isKilled ? place?.winAwardId : place?.loseAwardId)?.split(',') ?? [];
  // The bracket's index picks the award: rank 7 is first covered by 10, hence index 3. Rank 60 is
  // in no bracket, so `findIndex` gives -1, which `at` reads as the last entry. Without a list,
  // the key is 0.
  const award = tables.getBossAwardConfig(awards.at(RANKS.findIndex((last) => rank <= last)) ?? 0);
  if (!award) return;
  sendMail(player, {
    title: '巨兽讨伐奖励',
    content: `你在讨伐${nameOf(player.world, bossId)}的勇士中名列第${rank}，这是你应得的奖励。`,
    goodsList: awardGoods(player.world, award, bossId),
  });
}

function awardGoods({ tables }: World, award: BossAwardConfig, bossId: number): Goods[] {
  const { gold, gems, propItem, groupNum } = award;
  // The result is discarded, and `BossProp` is read from the row only after this call. Keep that
  // order, and don't move `BossProp` into the destructuring above.
  award.getProp(bossId);
  return [
    ...goodsOf(`${RoleAttributeType.GOLD},${gold};${RoleAttributeType.GEMS},${gems};${propItem}`),
    ...(tables.getPropConfig(award.BossProp) ? [{ id: award.BossProp, num: BigInt(groupNum) }] : []),
  ];
}
