/*
 * Draws the blocked players and sends a request when one is to be unblocked. `refresh` runs on
 * opening and on FRIEND_BLACK_LIST_UPDATE, so an unblocked row stays until that event. The rows
 * and the count come from different lists, as entries without a name are counted but not drawn.
 */
import { EventManager, FriendAct } from '../../core';
import type { Sprite } from '../../engine';
import { ClientSender } from '../../net';
import { type FriendVo, GameDataManager } from '../../state';
import { ClientComData } from '../../tables';
import { Page } from '../../ui';
import { type BlackListItem, FriendBlackListUI } from './FriendBlackListUI';
import { byPresence } from './presence';
import { requestDetails, showPlayer } from './rows';

function drawBlocked(row: BlackListItem, blocked: FriendVo): void {
  showPlayer(row, blocked);
  row.lab_Lv.text = blocked.lv;
  row.lab_Force.text = blocked.force;
}

function onBlocked(blocked: FriendVo, hit: Sprite | undefined, row: BlackListItem): void {
  if (hit === row.spr_headIcon) requestDetails(blocked);
  else if (hit === row.btn_Cancel) ClientSender.reqFriendOperation(FriendAct.UNBLOCK, blocked.playerId);
}

/** Blocked players, who can be unblocked here. */
export class FriendBlackListMediator extends Page<FriendBlackListUI> {
  protected initView(): void {
    this.show(new FriendBlackListUI());
    this.listen(EventManager.FRIEND_BLACK_LIST_UPDATE, this.refresh);
    this.refresh();
  }

  private refresh(): void {
    const { pan_BlackList, lab_None, lab_Limit } = this.view;
    const blocked = GameDataManager.ins.blackListDic.values;
    // A stranger who was just blocked has only an id until the lists are requested again.
    const known = blocked.filter(({ playerName }) => playerName !== '');
    this.fill(pan_BlackList, byPresence(known), drawBlocked, onBlocked);
    // Note and count use the unfiltered list: with three blocked players, one of them still
    // nameless, there are two rows and the count is 3. A single nameless player gives no row, but
    // no note either.
    lab_None.visible = blocked.length === 0;
    lab_Limit.text = `${blocked.length}/${ClientComData.blackListLimit}`;
  }
}
