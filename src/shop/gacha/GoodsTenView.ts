import { SoundsManager } from '../../core';
import { HeroVo } from '../../state';
import { GetHeroView } from '../../ui';
import { GoodsTenViewUI } from './GoodsTenViewUI';
import { HuntPage } from './HuntPage';
import type { PrizeCard } from './PrizeCard';

/** Keeps the glow of a card behind the other cards. */
const BEHIND_OTHERS = 2;

/** The results of ten draws, revealed one by one. Each dragon opens its own reveal first. */
export class GoodsTenView extends HuntPage<GoodsTenViewUI> {
  private cards: readonly PrizeCard[] = [];
  /** The next result, while a dragon's reveal is open. */
  private next: number | undefined;

  protected initView(): void {
    const view = this.show(new GoodsTenViewUI());
    this.cards = view.cards;
    view.box_End.visible = false;
    view.img_CoinType.skin = this.hunt.coin;
    view.lab_Price.text = this.hunt.ten;
    this.tapWithSound(view.btnAgain, 'common_click_2', () => this.leave(true));
    this.tapWithSound(view.btnSure, 'determine_click', () => this.leave(false));
    this.tap(view, this.revealNext);
    this.playerIconShow(0);
  }

  /** Also runs on a tap: another dragon's reveal may have replaced ours, which then never calls back. */
  private revealNext(): void {
    const { next } = this;
    this.next = undefined;
    if (next !== undefined) this.playerIconShow(next);
  }

  private playerIconShow(i: number): void {
    const card = this.cards[i];
    const prize = this.items[i];
    if (!card || !prize) {
      this.view.box_End.visible = true;
      return;
    }
    SoundsManager.ins.playEffect('item_get');
    card.fill(prize);
    if (card.hasGlow) this.view.setChildIndex(card, BEHIND_OTHERS);
    Object.assign(card, { visible: true, alpha: 0, scaleX: 0.01, scaleY: 0.01 });
    const done = () => {
      this.next = i + 1;
      if (prize instanceof HeroVo) GetHeroView.ins.show(prize, this.whileOpen(this.revealNext));
      else this.revealNext();
    };
    this.move(card, { alpha: 1, scaleX: 1, scaleY: 1 }, 300, { done });
  }
}
