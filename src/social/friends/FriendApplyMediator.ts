/*
 * Draws the players in `friendApplyDic` as rows and turns taps into requests. `refresh` runs once
 * on opening and again on FRIEND_APPLY_UPDATE. A tap changes nothing on the page itself, so an
 * answered row stays until the dictionary has changed and that event arrives.
 */
import { EventManager, FriendAct } from '../../core';
import type { Sprite } from '../../engine';
import { ClientSender } from '../../net';
import { type FriendVo, GameDataManager } from '../../state';
import { ClientComData } from '../../tables';
import { Page } from '../../ui';
import { buttonSkins } from '../../ui/parts';
import { type FriendApplyItem, FriendApplyUI } from './FriendApplyUI';
import { byPresence } from './presence';
import { requestDetails, showPlayer } from './rows';

/**
 * Takes the place of a player id in the request that refuses the whole list.
 */
const ALL = 0n;

function drawApplicant(row: FriendApplyItem, applicant: FriendVo): void {
  showPlayer(row, applicant);
  row.lab_Lv.text = applicant.lv;
  row.lab_FightVal.text = applicant.force;
}

/**
 * `hit` is the part of the row that was tapped, compared by identity; a tap elsewhere on the row
 * does nothing.
 */
function onApplicant(applicant: FriendVo, hit: Sprite | undefined, row: FriendApplyItem): void {
  if (hit === row.spr_headIcon) requestDetails(applicant);
  else if (hit === row.btn_Agree) ClientSender.reqFriendOperation(FriendAct.AGREE, applicant.playerId);
  else if (hit === row.btn_Reject) ClientSender.reqFriendOperation(FriendAct.REFUSE, applicant.playerId);
}

/** Players who want to become friends. */
export class FriendApplyMediator extends Page<FriendApplyUI> {
  protected initView(): void {
    const { btn_RejectAll } = this.show(new FriendApplyUI());
    this.tap(btn_RejectAll, this.onRejectAll);
    this.listen(EventManager.FRIEND_APPLY_UPDATE, this.refresh);
    this.refresh();
  }

  private refresh(): void {
    const { pan_FriendApply, lab_None, lab_ApplyLimit, btn_RejectAll } = this.view;
    const applicants = byPresence(GameDataManager.ins.friendApplyDic.values);
    this.fill(pan_FriendApply, applicants, drawApplicant, onApplicant);
    lab_None.visible = applicants.length === 0;
    lab_ApplyLimit.text = `${applicants.length}/${ClientComData.applyLimit}`;
    btn_RejectAll.skin = buttonSkins[applicants.length > 0 ? 'coral' : 'off'];
  }

  private onRejectAll(): void {
    // With no applicants `refresh` swaps just the skin of the button, so the request for an empty
    // list is held back here.
    if (GameDataManager.ins.friendApplyDic.length > 0) ClientSender.reqFriendOperation(FriendAct.REFUSE, ALL);
  }
}
