/*
 * Builds the list of a boss's rewards once, when the window opens. The boss's hp at that moment
 * decides which list of award ids counts, and the table turns the ids into rows. The kill's reward
 * goes into the row that the layout already holds, and the rank rows are added below it. If the
 * boss has no awards, the window opens without any of this filled in.
 */
import { RoleAttributeType } from '../../core';
import { type BossAwardConfig, ConfigManager } from '../../tables';
import { type Goods, Screen, showItems } from '../../ui';
import { BossAwardItemUI, BossAwardUI } from './BossAwardUI';
import type { BossVo } from './BossVo';

const GAP = 15;
/** The gap between icons for four and for three in a row. */
const [NARROW, WIDE] = [4, 50];
/** The rank brackets; the first three show medals. */
const BRACKETS = ['', '', '', '4-10', '11-20', '21-50', '51-'];
const MEDALS = 3;
const { GOLD, GEMS } = RoleAttributeType;

/** The rewards by damage rank, which are higher once the boss is killed. */
export class BossAwardMediator extends Screen<BossAwardUI> {
  constructor(private readonly boss: BossVo) {
    super();
  }

  protected initView(): void {
    const view = this.show(new BossAwardUI());
    this.closeWith(view.btn_Exit);
    const { awards, hp } = this.boss;
    if (!awards) return;
    awards.parseString();
    // A boss with hp above 0 takes the ids for one that lives, otherwise those for one that was
    // killed. Ids without a table row drop out before the numbering, so the place among the rows
    // that remain decides the bracket.
    const rows = (hp > 0 ? awards.arr_LoseAwardId : awards.arr_WinAwardId)
      .map((id) => ConfigManager.ins.getBossAwardConfig(id))
      .filter((row) => row !== undefined);
    for (const [i, row] of rows.entries()) this.setRankAward(i, row);
    this.setKiilAward([
      { id: GOLD, num: awards.gold },
      { id: awards.propId, num: awards.propNum },
    ]);
  }

  /**
   * Turns the common row into that of the kill: the killer's picture replaces the rank's
   * background and label. The leading undefined keeps the first cell free, so the goods start at
   * the second.
   */
  private setKiilAward(goods: readonly Goods[]): void {
    const { img_Killer, img_RankBg, lab_AwardRank, sprite_GoodsShow } = this.view.UI_KillerAward;
    img_Killer.visible = true;
    img_RankBg.visible = false;
    lab_AwardRank.visible = false;
    showItems(sprite_GoodsShow, [undefined, ...goods], { gapX: NARROW });
  }

  private setRankAward(index: number, award: BossAwardConfig): void {
    const row = this.view.panel_PlayerAward.addChild(new BossAwardItemUI());
    // The kill's row stands at the top, hence the 1 added: with rows 150 high, index 0 goes to 165
    // and index 1 to 330.
    row.y = (index + 1) * (row.height + GAP);
    if (index < MEDALS) row.img_RankBg.skin = `arena/img_no${index + 1}.png`;
    // The first three brackets have an empty name, because their medal tells the rank; a row
    // beyond the known brackets gets no name either.
    row.lab_AwardRank.text = BRACKETS[index] ?? '';
    const goods = this.getProVo(award);
    // Counts cells and not goods: gold, gems and an empty item cell are three and get the wide
    // gap, while a fragment makes four and needs the narrow one.
    showItems(row.sprite_GoodsShow, goods, { gapX: goods.length > 3 ? NARROW : WIDE });
  }

  /** The boss's fragments are last, if there are any. */
  private getProVo(award: BossAwardConfig): (Goods | undefined)[] {
    // Called for its effect, since the result is dropped; it comes before the item is read from
    // the award.
    award.getProp(this.boss.bossId);
    const item = { id: award.parsePropTtem(1), num: award.parsePropTtem(2) };
    const fragment = { id: award.BossProp, num: award.groupNum };
    return [
      { id: GOLD, num: award.gold },
      { id: GEMS, num: award.gems },
      item.id ? item : undefined,
      ...(ConfigManager.ins.getPropConfig(fragment.id) ? [fragment] : []),
    ];
  }
}
