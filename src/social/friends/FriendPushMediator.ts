import type { Sprite } from '../../engine';
import { ClientSender, Protocol } from '../../net';
import { FriendVo, pages } from '../../state';
import { Screen } from '../../ui';
import { type FriendPushItem, FriendPushUI } from './FriendPushUI';
import { lookAt, showPlayer } from './rows';

/** Proposes players, a batch at a time. */
export class FriendPushMediator extends Screen<FriendPushUI> {
  protected override readonly page = pages.MEDIATOR_RECOMMEND_FRIEND;
  /** Who of the batch was asked. */
  private readonly asked = new Set<bigint>();

  protected initView(): void {
    const view = this.show(new FriendPushUI());
    this.closeWith(view.btn_Close);
    this.tapWithSound(view.btn_Change, 'common_click_2', () => ClientSender.reqFriendPush());
    this.answer(Protocol.RES_FRIEND_PUSH, ({ pushList }) => this.showBatch(pushList.map((info) => new FriendVo(info))));
    ClientSender.reqFriendPush();
  }

  private showBatch(players: readonly FriendVo[]): void {
    const { pan_FriendPush, lab_None } = this.view;
    this.asked.clear();
    this.fill(pan_FriendPush, players, this.drawPlayer, this.onPlayer);
    pan_FriendPush.scrollTo(0);
    lab_None.visible = players.length === 0;
  }

  private drawPlayer(row: FriendPushItem, player: FriendVo): void {
    const isAsked = this.asked.has(player.playerId);
    showPlayer(row, player);
    row.lab_ID.text = player.playerId;
    row.lab_Force.text = player.force;
    row.btn_Apply.visible = !isAsked;
    row.img_Applied.visible = isAsked;
  }

  private onPlayer(player: FriendVo, hit: Sprite | undefined, row: FriendPushItem): void {
    if (hit === row.spr_headIcon) lookAt(player);
    if (hit !== row.btn_Apply) return;
    ClientSender.reqFriendApply(player.playerId);
    this.asked.add(player.playerId);
    this.view.pan_FriendPush.refresh();
  }
}
