/*
 * Draws a ranking page from a server message: the player's own value and rank, the end time and a
 * row per ranked player. Subclasses supply only texts, the rule number and ownValue. initView sets
 * what stays fixed, and update fills in the rest with each message.
 */
import type { ActivityRankInfo } from '../../../net';
import { tidy } from '../../../ui/tidy';
import { ActivityPage } from '../ActivityPage';
import { RankPageUI } from './RankPageUI';

/**
 * Rank the server sends for a player who is not in the ranking.
 */
const NOT_RANKED = -1;
/**
 * The first places, index 0 to 2, show a medal picture instead of a number.
 */
const MEDALS = 3;

/** A ranking with the player's own rank. Its rewards are sent by mail. */
export abstract class RankPage<
  M extends { rank: number; endTime: number; rankList: ActivityRankInfo[] },
> extends ActivityPage<M, RankPageUI> {
  protected abstract readonly title: string;
  protected abstract readonly content: string;
  protected abstract readonly rule: number;
  /** Text for players without a rank. */
  protected abstract readonly noPlace: string;
  /** Caption of the ranked value. */
  protected abstract readonly caption: string;

  protected abstract ownValue(message: M): string;

  /**
   * Reads title, content and rule, which subclasses define as fields, so it must run after their
   * construction is complete and not from a base constructor.
   */
  protected initView(): void {
    const view = this.show(new RankPageUI());
    view.lab_title.text = this.title;
    view.lab_content.text = `活动内容：${this.content}`;
    this.showEnd(view.lab_time);
    this.explainWith(view.btn_rule, this.rule);
  }

  update(message: M): void {
    const { view } = this;
    const { rank, endTime, rankList } = message;
    view.lab_own.text = this.ownValue(message);
    view.lab_curRank.text = `我的当前排名：${rank === NOT_RANKED ? this.noPlace : rank}`;
    this.showEnd(view.lab_time, endTime);
    // A row's place is its index in rankList, so the list has to arrive in ranking order.
    this.fill(view.list_rank, rankList, this.drawPlayer);
    view.lab_None.visible = rankList.length === 0;
  }

  private drawPlayer(row: RankPageUI['list_rank']['cells'][number], player: ActivityRankInfo, index: number): void {
    const hasMedal = index < MEDALS;
    row.a_top3.visible = hasMedal;
    // Pictures are numbered from 1: index 0 takes img_jjcf1, index 2 img_jjcf3. From index 3 on
    // the number is written out, beginning with 4.
    if (hasMedal) row.a_top3.skin = `arena/img_jjcf${index + 1}.png`;
    row.fc_order.text = hasMedal ? '' : index + 1;
    row.head.setData(true, player.gender);
    row.head.addCheckInfoEvent(player.playerId);
    row.a_name.text = tidy(player.playerName);
    // vipId is one above the level shown: 4 gives VIP3, and both 1 and 0 give VIP0.
    row.a_vip.text = `VIP${Math.max(0, player.vipId - 1)}`;
    row.tribe_name.text = tidy(player.clanName);
    row.lab_caption.text = this.caption;
    row.rank_costNum.text = player.num;
  }
}
