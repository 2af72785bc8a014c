/*
 * Lists the rewards by rank bracket and shows the player's own below. A row's place follows from
 * its reward's sid, so the order of the table does not matter. It is drawn once, from the tables
 * and the shared SELF_RANK; a rank that changes while the window is open shows at the next
 * opening.
 */
import { RoleAttributeType } from '../../core';
import { arenaRanks } from '../../state';
import { type ArenaRankRewardConfig, arenaBrackets, ConfigManager, goodsIn } from '../../tables';
import { Screen, showItems } from '../../ui';
import { BossAwardItemUI } from '../boss/BossAwardUI';
import { RewardExplainUI } from './RewardExplainUI';

const GAP = 10;
const MEDALS = 3;
const { GOLD, ARENA_COIN } = RoleAttributeType;

/**
 * A bracket starts one after the limit of the one before. With limits of 10 and 20 at places 3 and
 * 4, bracket 4 is named 11-20. Bracket 0 has none before it and starts at 1, and a limit of
 * Infinity gives an open end.
 */
function nameOf(bracket: number): string {
  const first = (arenaBrackets[bracket - 1] ?? 0) + 1;
  const last = arenaBrackets[bracket] ?? first;
  return last === Infinity ? `${first}及以后` : `${first}-${last}`;
}

function showReward(row: BossAwardItemUI, { goldNum, pvpNum, extraItem }: ArenaRankRewardConfig): void {
  const coins = [
    { id: GOLD, num: goldNum },
    { id: ARENA_COIN, num: pvpNum },
  ];
  // The coins take the first two cells, before the extra items. The amounts are written onto the
  // finished icons, 0 where one has no goods.
  for (const icon of showItems(row.sprite_GoodsShow, [...coins, ...goodsIn(extraItem)]))
    icon.setNum(icon.goods?.num ?? 0);
}

/** The daily rewards of all arena ranks. */
export class RewardExplainMediator extends Screen<RewardExplainUI> {
  protected initView(): void {
    const view = this.show(new RewardExplainUI());
    this.closeWith(view.btn_Close);
    for (const reward of ConfigManager.ins.arenaRankRewardDic.values) this.addRow(reward);
    this.showOwn(arenaRanks.SELF_RANK);
  }

  private addRow(reward: ArenaRankRewardConfig): void {
    // The sid counts from 1 and the brackets from 0. Rewards beyond the known brackets get no row.
    const bracket = reward.sid - 1;
    if (bracket >= arenaBrackets.length) return;
    const row = this.view.pan_list.addChild(new BossAwardItemUI());
    // With rows 150 high, sid 3 is bracket 2 and stands at 2 * (150 + 10) = 320.
    row.y = bracket * (row.height + GAP);
    if (bracket < MEDALS) row.img_RankBg.skin = `arena/img_no${reward.sid}.png`;
    else row.lab_AwardRank.text = nameOf(bracket);
    showReward(row, reward);
  }

  /** Hidden until the server has sent the player's rank. */
  private showOwn(rank: number): void {
    const { box_self } = this.view;
    const reward = ConfigManager.ins.getArenaRankReward(rank);
    // A rank for which the table has no reward hides the box as well.
    box_self.visible = rank > 0 && reward !== undefined;
    box_self.lab_AwardRank.text = rank;
    if (reward) showReward(box_self, reward);
  }
}
