/*
 * Shows a card for one clan member and lets the player promote, demote, dismiss or hand over
 * leadership to them. The player's job and the member's data come in through the constructor, and
 * showJob derives the visible buttons from both once, on opening. Actions only send requests. A
 * promotion or demotion keeps the card open and comes back as an event that updates the label,
 * while a dismissal or handover closes the card after a confirmation.
 */
import { EventManager } from '../../core';
import { layout } from '../../engine';
import { ClientSender, type ResClansChangeJob } from '../../net';
import { ConfirmationDialog, HeadIcon, Screen, TipsManager } from '../../ui';
import { button, framedWindow, inks, label, STAGE, well, words } from '../../ui/parts';
import { rightsOf } from '../parts';
import type { MemberInfoVo } from './MemberInfoVo';

/**
 * Higher numbers are higher jobs. 0 lies below the lowest real job and is sent to remove a member.
 */
const LOWEST_JOB = 1;
const DISMISSED = 0;

/**
 * Stacks at a step of 56 in the layout below, which leaves a gap of 8 between wells 48 high.
 * Caption and value both keep 16 units from the well's edges: the value ends at 586 of 602.
 */
const line = <const V extends string>(name: V, caption: string, y: number) =>
  [
    well(296, y, 306, 48),
    words(caption, { x: 312, y: y + 13, fontSize: 20, color: inks.quiet }),
    label(name, { x: 372, y: y + 10, width: 214, align: 'right', fontSize: 24, bold: true, color: inks.value }),
  ] as const;

const MemberDetailUI = layout({
  type: 'View',
  props: STAGE,
  child: [
    ...framedWindow('成员信息', 560, 560),
    well(146, 466, 134, 216),
    { type: 'View', runtime: HeadIcon, var: 'spr_HeadIcon', props: { x: 141, y: 502, scaleX: 1.2, scaleY: 1.2 } },
    ...line('lab_Id', 'ID', 466),
    ...line('lab_Job', '职位', 522),
    ...line('lab_lv', '等级', 578),
    ...line('lab_Force', '战力', 634),
    button('btn_UpPost', '提升职位', 'jade', { x: 146, y: 714, width: 220, visible: false }),
    button('btn_DownPost', '降低职位', 'teal', { x: 384, y: 714, width: 220, visible: false }),
    button('btn_KickOut', '踢出公会', 'coral', { x: 146, y: 802, width: 220, visible: false }),
    button('btn_BossTrans', '转移会长', 'gold', { x: 384, y: 802, width: 220, visible: false }),
    label('lab_None', {
      ...{ x: 146, y: 786, width: 458, align: 'center', fontSize: 23, color: inks.quiet },
      text: '一起为部落努力的伙伴',
    }),
  ],
});

/** Another member's profile, with the actions that the player's job allows. */
export class MemberDetailView extends Screen<InstanceType<typeof MemberDetailUI>> {
  constructor(
    private readonly job: number,
    private readonly member: MemberInfoVo,
  ) {
    super();
  }

  protected initView(): void {
    const view = this.show(new MemberDetailUI());
    const { playerId, lv, force, gender, fashionBorder } = this.member;
    this.closeBeside();
    this.closeWith(view.btn_Close);
    this.tap(view.btn_UpPost, this.onUpPost);
    this.tap(view.btn_DownPost, this.onDownPost);
    this.tap(view.btn_KickOut, this.onKickOut);
    this.tap(view.btn_BossTrans, this.onBossTrans);
    // Keeps the job current while the card is open; the next promotion or demotion counts from it.
    this.listen(EventManager.MEMBER_JOB_CHANGE, this.memberJobChanged);
    view.spr_HeadIcon.setData(true, gender, 1, String(fashionBorder));
    view.lab_Id.text = playerId;
    view.lab_lv.text = lv;
    view.lab_Force.text = force;
    this.showJob();
  }

  private showJob(): void {
    const { view, job, member } = this;
    const { isHandover, isChangeRank, isExpel } = rightsOf(job) ?? {};
    // Strictly lower: a player with job 3 can act on job 2, but not on another 3.
    const isLower = member.job < job;
    view.lab_Job.text = rightsOf(member.job)?.name;
    // Handing over leadership depends on the right alone, not on the member's job.
    view.btn_BossTrans.visible = isHandover === 1;
    view.btn_UpPost.visible = isChangeRank === 1 && isLower;
    view.btn_DownPost.visible = isChangeRank === 1 && isLower;
    view.btn_KickOut.visible = isExpel === 1 && isLower;
    // The note lies where the two lower buttons are, so it appears only when both are hidden. The
    // promotion buttons sit higher and don't matter here.
    view.lab_None.visible = !view.btn_BossTrans.visible && !view.btn_KickOut.visible;
  }

  /** Only the label changes. If buttons appeared or disappeared, a quick second tap could hit another one. */
  private memberJobChanged({ playerId, job }: ResClansChangeJob): void {
    // The event is sent for any member, so other IDs are skipped. A dismissal has no job to show.
    if (playerId !== this.member.playerId || job === DISMISSED) return;
    // Without this, a second tap on promote would ask for the same job again: after 2 became 3,
    // the next request must be for 4.
    this.member.job = job;
    this.view.lab_Job.text = rightsOf(job)?.name;
  }

  private onUpPost(): void {
    const { playerId, job } = this.member;
    // Compares again because the buttons stay after a promotion: once the member's job equals the
    // player's, a tap gives the message instead of a request.
    if (job < this.job) ClientSender.reqClansChangeJob(playerId, job + 1);
    else TipsManager.ins.showCenterFloatMsg('无权限继续提升该成员职位');
  }

  private onDownPost(): void {
    const { playerId, job } = this.member;
    // Stops at job 1, since one step further would be 0, and that request would dismiss the
    // member.
    if (job > LOWEST_JOB) ClientSender.reqClansChangeJob(playerId, job - 1);
    else TipsManager.ins.showCenterFloatMsg('该成员的职位已到最低，无法降低');
  }

  private onKickOut(): void {
    const { playerId, playerName } = this.member;
    ConfirmationDialog.ins.show(`是否要将${playerName}踢出公会`, () => {
      // Dismissal uses the same request as a job change. The hall removes the row when the answer
      // with job 0 arrives.
      ClientSender.reqClansChangeJob(playerId, DISMISSED);
      this.dispose();
    });
  }

  private onBossTrans(): void {
    const { playerId, playerName } = this.member;
    // Nothing is sent until the player confirms; the hall then updates both jobs from the answer.
    ConfirmationDialog.ins.show(`是否要将会长职位转移给${playerName}`, () => {
      ClientSender.reqClansChangeMaster(playerId);
      this.dispose();
    });
  }
}
