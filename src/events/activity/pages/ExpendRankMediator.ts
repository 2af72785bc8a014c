/*
 * Supplies the gem-spending variant of the ranking page: RankPage does the drawing, while this
 * class fills in the texts, the rule number and the line with the player's own consumption.
 */
import type { Message, Protocol } from '../../../net';
import { ConfigManager } from '../../../tables';
import { ActivityManager } from '../ActivityManager';
import { RankPage } from './RankPage';

type Info = Message<typeof Protocol.RES_ACTIVITY_CONSUME_SOLO_RANK_INFO>;

/** Ranking by gems spent. */
export class ExpendRankMediator extends RankPage<Info> {
  protected readonly title = '消费排行';
  /**
   * Looked up once, when the page is constructed; without a table row the description stays empty.
   */
  protected readonly content =
    ConfigManager.ins.getActivityConfig(ActivityManager.ACTIVITY_SELF_EXPEND_RANK)?.desc ?? '';
  protected readonly rule = 101;
  protected readonly noPlace = '暂未加入排行!';
  protected readonly caption = '消耗值：';

  protected ownValue = ({ consume }: Info): string => `我的当前消耗：${consume}钻石`;
}
