/*
 * Shows a batch of recommended players and sends friend requests to those chosen. A batch is asked
 * for on opening and with each tap on `btn_Change`; the answer replaces the rows. `requested`
 * lives beside the rows, because `drawPlayer` reads it whenever a row is drawn again.
 */
import type { Sprite } from '../../engine';
import { ClientSender, Protocol } from '../../net';
import { FriendVo, pages } from '../../state';
import { Screen } from '../../ui';
import { type FriendPushItem, FriendPushUI } from './FriendPushUI';
import { requestDetails, showPlayer } from './rows';

/** Recommends players, one batch at a time. */
export class FriendPushMediator extends Screen<FriendPushUI> {
  protected override readonly page = pages.MEDIATOR_RECOMMEND_FRIEND;
  /** Players of the batch to whom a request was sent. */
  private readonly requested = new Set<bigint>();

  protected initView(): void {
    const view = this.show(new FriendPushUI());
    this.closeWith(view.btn_Close);
    this.tapWithSound(view.btn_Change, 'common_click_2', () => ClientSender.reqFriendPush());
    // Registered before the first request goes out, so that its answer finds a handler.
    this.answer(Protocol.RES_FRIEND_PUSH, ({ pushList }) => this.showBatch(pushList.map((info) => new FriendVo(info))));
    ClientSender.reqFriendPush();
  }

  private showBatch(players: readonly FriendVo[]): void {
    const { pan_FriendPush, lab_None } = this.view;
    // Cleared before `fill`, as drawing the new rows reads this set.
    this.requested.clear();
    this.fill(pan_FriendPush, players, this.drawPlayer, this.onPlayer);
    // The list may still be scrolled down from the previous batch.
    pan_FriendPush.scrollTo(0);
    lab_None.visible = players.length === 0;
  }

  private drawPlayer(row: FriendPushItem, player: FriendVo): void {
    const isRequested = this.requested.has(player.playerId);
    showPlayer(row, player);
    row.lab_ID.text = player.playerId;
    row.lab_Force.text = player.force;
    row.btn_Apply.visible = !isRequested;
    row.img_Applied.visible = isRequested;
  }

  private onPlayer(player: FriendVo, hit: Sprite | undefined, row: FriendPushItem): void {
    if (hit === row.spr_headIcon) requestDetails(player);
    if (hit !== row.btn_Apply) return;
    ClientSender.reqFriendApply(player.playerId);
    // Marked as soon as the request is sent, without waiting for an answer. The id must be in the
    // set before the refresh, or the row would keep its button.
    this.requested.add(player.playerId);
    this.view.pan_FriendPush.refresh();
  }
}
