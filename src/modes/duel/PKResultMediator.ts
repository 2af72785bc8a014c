/*
 * Shows both players the end of a duel. The view contains a box for winning and one for losing;
 * `isWin` picks the visible one, and the goods decide the wording and the stake line. The button
 * closes the screen and may then lead to the battle tab.
 */
import { FightResult } from '../../battle';
import { BattleType, EventManager, fire, GameButtomTabIndex, RoleAttributeType } from '../../core';
import type { Goods, ResPkFightResult } from '../../net';
import { goodsName } from '../../tables';
import { LayerManager } from '../../ui';
import { PKResultViewUI } from './PKResultViewUI';

const { GOLD, GEMS } = RoleAttributeType;

/**
 * Searches from the end, so with gold followed by gems the gems are named. An entry of 800 becomes
 * the goods' name followed by *800; a list without gold or gems gives an empty text.
 */
function stakeOf(goods: readonly Goods[]): string {
  const stake = goods.findLast(({ id }) => id === GOLD || id === GEMS);
  return stake ? `${goodsName(stake.id)}*${stake.num}` : '';
}

/** The result of a duel, for both players. */
export class PKResultMediator extends FightResult<PKResultViewUI> {
  protected override readonly groups = ['UIObjs'] as const;
  protected readonly kinds = [BattleType.PVP_PK];

  constructor(private readonly result: ResPkFightResult) {
    super();
  }

  protected initView(): void {
    const view = this.show(new PKResultViewUI(), LayerManager.TIP_LAYER, { mask: true, many: true });
    const { isWin, goodsList } = this.result;
    // Goods of whatever kind select the longer notice, which leads into the stake line below it.
    const hasGoods = goodsList.length > 0;
    view.boxSuccess.visible = isWin;
    view.boxFail.visible = !isWin;
    view.lblWinNotice.text = hasGoods ? '恭喜您获胜赢得了奖励' : '恭喜您获胜赢得了比赛';
    view.lblFailNotice.text = hasGoods ? '很遗憾你被对手打败了,丢失了' : '很遗憾你被对手打败了';
    // Both boxes get the same text, since just one of them is visible.
    view.lblWinReward.text = stakeOf(goodsList);
    view.lblFailReward.text = stakeOf(goodsList);
    this.tap(view.btnSure, this.onBtnSure);
  }

  /** Doesn't switch to the battle tab while another fight is shown. */
  private onBtnSure(): void {
    this.dispose();
    if (this.log) fire(EventManager.BOTTOM_BTN_SELECT, GameButtomTabIndex.BATTLE);
  }
}
