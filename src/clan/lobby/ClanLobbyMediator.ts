/*
 * Runs the clan hall: it keeps the member list, shows the actions that the player's job allows,
 * and opens the applicant list and member cards as child screens. The list is requested on opening
 * and kept in this.members; later answers about jobs change that array and draw it again. Open
 * cards learn of job changes through an event. Leaving or dissolving the clan goes through a
 * confirmation and then closes the hall.
 */
import { EventManager, fire } from '../../core';
import {
  ClientSender,
  type MemberInfo,
  Protocol,
  type ResClansChangeJob,
  type ResClansChangeMaster,
  type ResClansMemberListInfo,
} from '../../net';
import { GameDataManager, pages } from '../../state';
import { ClientComData } from '../../tables';
import { ConfirmationDialog, Screen, TipsManager } from '../../ui';
import { inks } from '../../ui/parts';
import { tidy } from '../../ui/tidy';
import { rightsOf } from '../parts';
import { ClanLobbyUI, type MemberItem } from './ClanLobbyUI';
import { MemberApplyMediator } from './MemberApplyMediator';
import { MemberDetailView } from './MemberDetailView';
import { MemberInfoVo } from './MemberInfoVo';
import { MemberSimpleInfoVo } from './MemberSimpleInfoVo';

function drawMember(row: MemberItem, { playerName, job, gx, time }: MemberSimpleInfoVo): void {
  // A time of 0 marks a member as online; anything else gives the grey look.
  const isOnline = time === 0;
  row.bg.skin = isOnline ? 'clan/member.png' : 'clan/member_off.png';
  row.img_job.skin = `clan/job_${job}.png`;
  row.img_job.alpha = isOnline ? 1 : 0.6;
  row.lab_Name.text = tidy(playerName);
  row.lab_Job.text = rightsOf(job)?.name;
  row.lab_Gx.text = gx;
  row.lab_Time.text = isOnline ? '在线' : '离线';
  row.lab_Time.color = isOnline ? inks.value : inks.quiet;
}

const ownId = (): bigint => GameDataManager.ins.selfPlayerData.playerId;

/** The members of the clan. Players leave it here, and leaders accept new members. */
export class ClanLobbyMediator extends Screen<ClanLobbyUI> {
  protected override readonly page = pages.MEDIATOR_CLAN_LOBBY;
  private members: MemberSimpleInfoVo[] = [];
  private card: MemberDetailView | undefined;

  constructor(private job: number) {
    super();
  }

  protected initView(): void {
    const view = this.show(new ClanLobbyUI());
    view.lab_consumeGem.text = ClientComData.clanRecruitCost;
    this.closeWith(view.btn_Close);
    this.tapWithSound(view.btn_Quit, 'cancel_click', this.onQuit);
    this.tap(view.btn_Dissolve, this.onDissolve);
    this.tap(view.btn_Recruit, this.onRecruit);
    this.tap(view.btn_ApplyList, () => this.openChild(new MemberApplyMediator()));
    this.answer(Protocol.RES_CLANS_MEMBER_LIST_INFO, this.resMembers);
    this.answer(Protocol.RES_CLANS_MEMBER_INFO, this.showCard);
    this.answer(Protocol.RES_CLANS_CHANGE_JOB, this.resJob);
    this.answer(Protocol.RES_CLANS_CHANGE_MASTER, this.resMaster);
    this.showRights();
    // Sent last, when the handlers for the answers are in place.
    ClientSender.reqClansMemberListInfo();
  }

  private resMembers({ memberList }: ResClansMemberListInfo): void {
    this.members = memberList.map((info) => new MemberSimpleInfoVo(info));
    this.showMembers();
  }

  private showMembers(): void {
    // Puts the highest key first. Sorting at each redraw lets a row move when a job change alters
    // its key.
    this.members.sort((a, b) => b.getAuthorityVal() - a.getAuthorityVal());
    this.fill(this.view.list_Member, this.members, drawMember, ({ playerId }) => {
      // A tap on the player's own row requests nothing, so no card opens for it.
      if (playerId !== ownId()) ClientSender.reqClansMemberInfo(playerId);
    });
  }

  /**
   * Quit and dissolve share one place, so exactly one of them is shown: isDelete 1 gives dissolve,
   * anything else quit. A job without an entry in rightsOf gets quit alone.
   */
  private showRights(): void {
    const { view } = this;
    const { isDelete, isChangeInfo, isApproval } = rightsOf(this.job) ?? {};
    view.btn_Dissolve.visible = isDelete === 1;
    view.btn_Quit.visible = isDelete !== 1;
    view.btn_Recruit.visible = isChangeInfo === 1;
    view.img_showConsume.visible = isChangeInfo === 1;
    view.btn_ApplyList.visible = isApproval === 1;
  }

  private showCard({ memberInfo }: { memberInfo?: MemberInfo | undefined }): void {
    // Closes the previous card first, so that tapping several members doesn't stack cards. An
    // answer without memberInfo ends here.
    if (this.card) this.closeChild(this.card);
    if (memberInfo) this.card = this.openChild(new MemberDetailView(this.job, new MemberInfoVo(memberInfo)));
  }

  private resJob(change: ResClansChangeJob): void {
    const { playerId, job } = change;
    // Job 0 means that the member was dismissed, so the row goes away instead of getting a new
    // job.
    if (job === 0) this.members = this.members.filter((member) => member.playerId !== playerId);
    else this.setJob(playerId, job);
    // MemberDetailView keeps its own copy of the job and updates it from this event.
    fire(EventManager.MEMBER_JOB_CHANGE, change);
    this.showMembers();
  }

  /**
   * Handles a change of leader. `job` is the player's own new job, while toJob goes to the member
   * named by toPlayerId; both rows need the update before the list is sorted again.
   */
  private resMaster({ job, toPlayerId, toJob }: ResClansChangeMaster): void {
    fire(EventManager.SELF_JOB_CHANGE, job);
    this.job = job;
    this.setJob(toPlayerId, toJob);
    this.setJob(ownId(), job);
    this.showMembers();
  }

  /**
   * Does nothing for an unknown ID, for example when a change arrives before the member list.
   */
  private setJob(playerId: bigint, job: number): void {
    const member = this.members.find((one) => one.playerId === playerId);
    if (member) member.job = job;
  }

  private onQuit(): void {
    ConfirmationDialog.ins.show('是否要退出公会', () => this.exit(ClientSender.reqClansQuit));
  }

  private onDissolve(): void {
    ConfirmationDialog.ins.show('是否要解散公会', () => {
      // Checks the right again on confirmation, because resMaster can change the job while the
      // dialog is open.
      if (rightsOf(this.job)?.isDelete) this.exit(ClientSender.reqClansDelete);
    });
  }

  /** Closes the hall with all of its screens. */
  private exit(request: () => unknown): void {
    request();
    fire(EventManager.EXIT_CLAN);
    this.dispose();
  }

  private onRecruit(): void {
    // Both the right and enough gems are needed; otherwise nothing is sent and no success message
    // appears.
    if (!rightsOf(this.job)?.isChangeInfo || !canRecruit()) return;
    ClientSender.reqClansRecruit();
    TipsManager.ins.showCenterFloatMsg('发布招募成功');
  }
}

const canRecruit = (): boolean => GameDataManager.ins.gemsCompare(ClientComData.clanRecruitCost);
