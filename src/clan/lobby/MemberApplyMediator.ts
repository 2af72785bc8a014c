/*
 * Shows the players who applied to the clan and lets them be accepted or rejected. The list is
 * requested on opening and kept in this.applicants. A tap sends a decision but leaves the array
 * alone; the row disappears when the server's answer arrives. Both kinds of answer end in
 * updateApplyList, which also controls the note for an empty list. The settings button opens the
 * entry terms as a child screen.
 */
import { TimerManager } from '../../core';
import { layout } from '../../engine';
import { ClientSender, Protocol, type ResClansApplyList, type ResClansCheckApply } from '../../net';
import { pages } from '../../state';
import { HeadIcon, Screen } from '../../ui';
import { button, emptyNote, framedWindow, inks, label, row, STAGE } from '../../ui/parts';
import { tidy } from '../../ui/tidy';
import { value } from '../parts';
import { ApplyTermSetMediator } from './ApplyTermSetMediator';
import { ClansApplyInfoVo } from './ClansApplyInfoVo';

/**
 * These codes go out with a decision and come back as the `type` of its answer, so both directions
 * must agree on them.
 */
const AGREE = 1;
const REJECT = 2;
const REJECT_ALL = 3;
/**
 * A row and its gap take 146 units, so the list's height of 750 holds five full rows: 5 × 138 + 4
 * × 8 = 722.
 */
const ROW = { width: 620, height: 138 } as const;

const MemberApplyUI = layout({
  type: 'View',
  props: STAGE,
  child: [
    ...framedWindow('申请列表', 700, 960),
    {
      type: 'List',
      var: 'list_apply',
      props: { x: 65, y: 256, width: ROW.width, height: 750, spaceY: 8, vScrollBarSkin: '' },
      child: [
        {
          type: 'Box',
          renderType: 'render',
          props: ROW,
          child: [
            row('ground', ROW.width, ROW.height),
            { type: 'View', runtime: HeadIcon, var: 'spr_HeadIcon', props: { x: 8, y: 8, scaleX: 0.95, scaleY: 0.95 } },
            label('lab_Name', { x: 132, y: 17, width: 208, fontSize: 24, bold: true }),
            label('lab_Time', { x: 344, y: 21, width: 138, align: 'right', fontSize: 19, bold: true }),
            ...value('lab_Id', 'ID:', 134, 56, 30, { width: 200, fontSize: 20, color: inks.quiet }),
            ...value('lab_Force', '战力:', 134, 90, 50, { width: 200 }),
            button('btn_Agree', '同意', 'jade', { x: 494, y: 8, width: 112, height: 60 }),
            button('btn_Reject', '拒绝', 'coral', { x: 494, y: 66, width: 112, height: 60 }),
          ],
        },
      ],
    },
    emptyNote('lab_None', '暂无申请', 690),
    button('btn_ApplySet', '申请设置', 'teal', { x: 270, y: 1030, width: 210 }),
  ],
});

/**
 * Derived from the layout, so the renderer and the tap handler know the row's parts by name and
 * type.
 */
type MemberApplyItem = InstanceType<typeof MemberApplyUI>['list_apply']['cells'][number];

function memberListRender(
  row: MemberApplyItem,
  { playerName, playerId, force, time, gender, fashionBorder }: ClansApplyInfoVo,
) {
  row.spr_HeadIcon.setData(true, gender, 1, String(fashionBorder));
  row.lab_Name.text = tidy(playerName);
  row.lab_Id.text = playerId;
  row.lab_Force.text = force;
  // Shows how long ago the player logged out. With a server time of 10,000 and a logout at 6,400,
  // toHourMin gets 3,600. The 0 of an online player must be caught first, or the whole server time
  // would count as the absence.
  row.lab_Time.text = time === 0 ? '在线' : `${TimerManager.toHourMin(TimerManager.getServerTime() - time)}前`;
  row.lab_Time.color = time === 0 ? inks.value : inks.quiet;
}

export class MemberApplyMediator extends Screen<InstanceType<typeof MemberApplyUI>> {
  protected override readonly page = pages.MEDIATOR_CLAN_APPLY;
  private applicants: ClansApplyInfoVo[] = [];

  protected initView(): void {
    const view = this.show(new MemberApplyUI());
    this.closeBeside();
    this.closeWith(view.btn_Close);
    this.tap(view.btn_ApplySet, () => this.openChild(new ApplyTermSetMediator()));
    this.answer(Protocol.RES_CLANS_APPLY_LIST, this.onWebSocketResClansApplyList);
    this.answer(Protocol.RES_CLANS_CHECK_APPLY, this.onWebSocketResClansCheckApply);
    // Comes after both answer calls, so the handler is ready when the list arrives.
    ClientSender.reqClansApplyList();
  }

  private onWebSocketResClansApplyList({ applyList }: ResClansApplyList): void {
    // Replaces the whole array, so a repeated answer doesn't add anyone twice.
    this.applicants = applyList.map((info) => new ClansApplyInfoVo(info));
    this.applicants.sort((a, b) => a.getAuthorityVal() - b.getAuthorityVal());
    this.updateApplyList();
  }

  /**
   * Removes whoever was decided on. Rejecting all empties the list whatever playerId says, and an
   * unknown type keeps everyone.
   */
  private onWebSocketResClansCheckApply({ type, playerId }: ResClansCheckApply): void {
    if (type === REJECT_ALL) this.applicants = [];
    else if (type === AGREE || type === REJECT)
      this.applicants = this.applicants.filter((one) => one.playerId !== playerId);
    this.updateApplyList();
  }

  private updateApplyList(): void {
    // Must run after each change to the array, since neither the note nor the rows follow it by
    // themselves.
    this.view.lab_None.visible = this.applicants.length === 0;
    // The buttons are told apart by the part that was hit; taps elsewhere on the row send nothing.
    this.fill(this.view.list_apply, this.applicants, memberListRender, ({ playerId }, hit, row) => {
      if (hit === row.btn_Agree) ClientSender.reqClansCheckApply(AGREE, playerId);
      else if (hit === row.btn_Reject) ClientSender.reqClansCheckApply(REJECT, playerId);
    });
  }
}
