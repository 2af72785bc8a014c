/*
 * Runs a screen in which one thing of a list is selected and handed to the `share` callback.
 * Subclasses supply the things, the cells and the card; `chosen` ties them together, as it decides
 * which cell is marked, which card is shown and what is shared. The board with the list can be
 * expanded and folded again.
 */
import { SoundsManager } from '../../../core';
import type { Sprite } from '../../../engine';
import { Screen } from '../../../ui';
import { ShareViewUI } from './ShareViewUI';

/** Additional height of the expanded board. */
const EXTRA_HEIGHT = 400;

/** Lets the player choose something for a chat line, and passes it to `share`. */
export abstract class ShareMediator<T, C extends Sprite> extends Screen<ShareViewUI> {
  /** Space between cells. */
  protected readonly space: { readonly x: number; readonly y: number } = { x: 0, y: 0 };
  private isBoardOpen = false;
  private chosen: T | undefined;

  constructor(private readonly share: (thing: T) => unknown) {
    super();
  }

  protected abstract things(): readonly T[];
  protected abstract newCell(): C;
  protected abstract drawCell(cell: C, thing: T, isChosen: boolean): void;
  /** Shows the card of the selected thing above the board. */
  protected abstract showThing(thing: T): void;

  protected initView(): void {
    const view = this.show(new ShareViewUI());
    this.closeWith(view.btnClose);
    this.tapWithSound(view.btnShare, 'determine_click', this.onBtnShare);
    this.tapWithSound(view.btn_switchBoard, 'common_click_2', this.switchBoard);
    const { x: spaceX, y: spaceY } = this.space;
    Object.assign(view.list_Things, { spaceX, spaceY, template: () => this.newCell() });
    const things = this.things();
    // The first thing is selected before the list is filled, so its cell can be marked from the
    // start. With no things it stays undefined and no card is shown.
    this.chosen = things[0];
    this.fill(
      view.list_Things,
      things,
      (cell: C, thing) => this.drawCell(cell, thing, thing === this.chosen),
      this.choose,
    );
    if (this.chosen) this.showThing(this.chosen);
  }

  private choose(thing: T): void {
    SoundsManager.ins.playEffect('common_click_2');
    // Must be set before the refresh, because the cells are compared with it when they are drawn.
    this.chosen = thing;
    this.view.list_Things.refresh();
    this.showThing(thing);
  }

  private onBtnShare(): void {
    // With nothing to choose from, the button does nothing and the screen stays open.
    if (!this.chosen) return;
    this.share(this.chosen);
    this.dispose();
  }

  private switchBoard(): void {
    this.isBoardOpen = !this.isBoardOpen;
    const growth = this.isBoardOpen ? EXTRA_HEIGHT : -EXTRA_HEIGHT;
    const { box_Board, img_dragonBoard, list_Things, img_btn } = this.view;
    // Moving up by as much as the height grows keeps the lower edge in place: the tray goes from
    // 852 with height 346 to 452 with height 746, and ends at 1198 both times.
    box_Board.y -= growth;
    img_dragonBoard.height += growth;
    list_Things.height += growth;
    list_Things.scrollTo(0);
    img_btn.scaleY = this.isBoardOpen ? -1 : 1;
  }
}
