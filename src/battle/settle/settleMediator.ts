/*
 * Shows how a fight between players ended. It opens the layout, reveals the panel for a win or a
 * defeat, fills it from the outcome and then plays the verdict. An outcome without a rank keeps
 * only the verdict, the button and, after a defeat, the shortcuts.
 */
import { BattleType } from '../../core';
import type { ResArenaResult } from '../../net';
import type { ModuleConfig } from '../../tables';
import { bindShortcuts, lockShortcuts } from '../../ui';
import { FightResult } from '../screens/FightResult';
import { settleUI } from './settleUI';

/** Rank and rewards are only set for arena fights. */
export type Outcome = Pick<ResArenaResult, 'isWin'> & Partial<ResArenaResult>;

/** The gap between the rank and its change. */
const GAP = 5;
const ARROW = 7;
/** Positions without the reward board. */
const TOGETHER = { verdict: 520, button: 740 };

/** The result of a fight between players. */
export class settleMediator extends FightResult<settleUI> {
  protected override readonly groups = ['UIObjs'] as const;
  protected readonly kinds = [BattleType.PVP_FRIEND, BattleType.PVP_AREAM, BattleType.PVP_EXPEDITION];

  constructor(
    row: ModuleConfig | undefined,
    private readonly outcome: Outcome = { isWin: false },
  ) {
    super(row);
  }

  protected initView(): void {
    const view = this.show(new settleUI(), undefined, { many: true });
    const { isWin } = this.outcome;
    this.tap(view.btn_Sure, this.dispose);
    (isWin ? view.pan_win : view.pan_lose).visible = true;
    if (isWin) this.showGains();
    else this.showShortcuts();
    // This must follow showGains, which may turn the gems back on. The check is for undefined, so
    // a rank of 0 still counts as set.
    if (this.outcome.rank === undefined) this.hideInfo();
    this.showVerdict(view.spr_pos, isWin);
  }

  private showGains(): void {
    const { rank = 0, upRank = 0, gems = 0, gold = 0 } = this.outcome;
    const { lab_rank, lab_change, img_uporDown, lab_Gold, lab_Gem, spr_gems } = this.view;
    lab_rank.text = rank;
    // The blanks leave room for the arrow.
    lab_change.text = upRank ? `(   ${upRank})` : '(-)';
    // The rank's text must be set before its width is read. With the rank at 308 and a text 90
    // wide, the change starts at 403 and the arrow at 410.
    lab_change.x = lab_rank.x + lab_rank.textWidth + GAP;
    img_uporDown.x = lab_change.x + ARROW;
    img_uporDown.visible = upRank !== 0;
    lab_Gold.text = gold;
    lab_Gem.text = gems;
    spr_gems.visible = gems !== 0;
  }

  private showShortcuts(): void {
    const { view } = this;
    view.lab_loseGold.text = this.outcome.gold ?? 0;
    bindShortcuts(view, (shortcut, go) => this.closeAndOpen(shortcut, go));
    lockShortcuts(view);
  }

  private hideInfo(): void {
    const { view } = this;
    for (const info of [view.img_board, view.spr_winHide, view.spr_gems, view.spr_loseHide]) info.visible = false;
    // Only a win moves the verdict and button together, because the defeat panel still has its
    // shortcuts between them.
    if (!this.outcome.isWin) return;
    view.spr_pos.y = TOGETHER.verdict;
    view.btn_Sure.y = TOGETHER.button;
  }
}
