/*
 * Supplies the recharge variant of the ranking page: RankPage does the drawing, and this class
 * gives it fixed texts, a rule number, its own wording for the end time and the line with the
 * player's payNum.
 */
import type { Message, Protocol } from '../../../net';
import { timeLeft } from '../ActivityPage';
import { RankPage } from './RankPage';

type Info = Message<typeof Protocol.RES_ACTIVITY_PAY_SOLO_RANK_INFO>;

/** Ranking by total recharge. */
export class RechargRankMediator extends RankPage<Info> {
  protected readonly title = '充值排行';
  protected override readonly ending = timeLeft('活动时间：');
  protected readonly content = '活动时间内按照累积充值金额进行排行，活动结束后根据排名情况发放奖励';
  protected readonly rule = 103;
  protected readonly noPlace = '未加入排名';
  protected readonly caption = '充值金额:';

  protected ownValue = ({ payNum }: Info): string => `我的当前充值：${payNum}`;
}
