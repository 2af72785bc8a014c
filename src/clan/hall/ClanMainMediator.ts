import { EventManager, ShopType } from '../../core';
import { ClientSender, Protocol, type ResClansChangeJob, type ResClansDonate, type ResClansEnterInfo } from '../../net';
import { GameDataManager, pages } from '../../state';
import { ConfigManager, type ModuleConfig } from '../../tables';
import { ConfirmationDialog, type Disposable, ModuleManager, Screen, TipsManager } from '../../ui';
import { memberCount } from '../../ui/memberCount';
import { BoardMainMediator } from '../board/BoardMainMediator';
import { ResClansQuestInfoHandler } from '../handlers';
import { ClanLobbyMediator } from '../lobby/ClanLobbyMediator';
import { HALL } from '../parts';
import { BuildMainMediator } from '../works/BuildMainMediator';
import { ClanTaskMediator } from '../works/ClanTaskMediator';
import { ClanMainUI } from './ClanMainUI';

const RULE = 7;
/** Sent in place of a job when a member is dismissed. */
const DISMISSED = 0;

const ownClan = (): bigint => GameDataManager.ins.selfPlayerData.clanId ?? 0n;

/** The clan's hall, which leads to all of its screens. When the player leaves the clan, they all close. */
export class ClanMainMediator extends Screen<ClanMainUI> {
  static readonly layout = ClanMainUI;
  protected override readonly page = pages.MEDIATOR_CLAN;
  private job: number;
  /** From the player's record, which may be updated later than `clan`. */
  private clanId = ownClan();
  /** The open screen of the hall. There is never more than one, even if an answer arrives late. */
  private openScreen: Disposable | undefined;
  /** Whether the answer about the tasks opens them. Another building that is opened meanwhile prevents it. */
  private awaitsTasks = false;

  constructor(
    row?: ModuleConfig,
    private clan: Partial<ResClansEnterInfo> = {},
  ) {
    super(row);
    this.job = clan.job ?? 0;
  }

  protected override assets(): readonly string[] {
    return HALL;
  }

  protected initView(): void {
    const view = this.show(new ClanMainUI());
    this.tapWithSound(view.btn_Close, 'cancel_click', this.dispose);
    this.explainWith(view.btn_Rule, RULE);
    this.openBuildings(view);
    this.answer(ResClansQuestInfoHandler, () => this.awaitsTasks && this.enter(new ClanTaskMediator()));
    this.answer(Protocol.RES_CLANS_DONATE, this.donated);
    this.answer(Protocol.RES_CLANS_MEMBER_LIST_INFO, ({ memberList }) => this.update({ memberNum: memberList.length }));
    this.answer(Protocol.RES_CLANS_CHANGE_JOB, this.jobChanged);
    this.listen(EventManager.SELF_JOB_CHANGE, (job) => {
      this.job = job;
    });
    this.listen(EventManager.UPDATE_PLAYER_INFO, this.leaveIfDismissed);
    this.listen(EventManager.EXIT_CLAN, this.dispose);
    if (this.clan.isCreate) TipsManager.ins.showCenterFloatMsg('公会创建成功');
    EventManager.ins.dispatchEvent(EventManager.ENTER_IN_CLAN);
    this.update({});
    ClientSender.reqClansBossListInfo();
  }

  private openBuildings(view: ClanMainUI): void {
    const open = (building: typeof view.btn_Board, make: () => Screen) =>
      this.tapWithSound(building, 'common_click_2', () => this.enter(make()));
    open(view.btn_ClanLobby, () => new ClanLobbyMediator(this.job));
    open(view.btn_Board, () => new BoardMainMediator(this.job));
    open(view.btn_BuildCenter, () => new BuildMainMediator(this.job, this.clan.lv ?? 0));
    this.tapWithSound(view.btn_Tasks, 'common_click_2', this.requestTasks);
    this.tapWithSound(view.btn_Shop, 'common_click_2', this.openShop);
    this.tapWithSound(view.btn_Pvp, 'common_click_2', this.notOpen);
    this.tap(view.btn_Pve, this.notOpen);
  }

  private update(changes: Partial<ResClansEnterInfo>): void {
    this.clan = { ...this.clan, ...changes };
    const { gx = 0, memberNum = 0, lv = 0 } = this.clan;
    this.view.lab_ConVal.text = gx;
    this.view.lab_ClanPerson.text = memberCount(memberNum, lv);
  }

  private donated({ lv, doanteInfo }: ResClansDonate): void {
    // Absent when another member has donated.
    const kind = doanteInfo && ConfigManager.ins.getClanDonate(doanteInfo.donateId);
    this.update({ lv, gx: (this.clan.gx ?? 0) + (kind?.clanGx ?? 0) });
  }

  private requestTasks(): void {
    this.awaitsTasks = true;
    ClientSender.reqClansQuestInfo();
  }

  private enter(openScreen: Screen): void {
    this.awaitsTasks = false;
    if (this.openScreen) this.closeChild(this.openScreen);
    this.openScreen = this.openChild(openScreen);
  }

  private openShop(): void {
    this.awaitsTasks = false;
    const shop = ModuleManager.ins.showScreen('ShopMediator', ShopType.SHOP_CLAN);
    if (shop) this.subMediators.push(shop);
  }

  private notOpen(): void {
    TipsManager.ins.showCenterFloatMsg('此功能暂未开放');
  }

  private jobChanged({ playerId, job }: ResClansChangeJob): void {
    if (job === DISMISSED) this.update({ memberNum: (this.clan.memberNum ?? 1) - 1 });
    else if (playerId === GameDataManager.ins.selfPlayerData.playerId)
      EventManager.ins.dispatchEvent(EventManager.SELF_JOB_CHANGE, job);
  }

  private leaveIfDismissed(): void {
    const before = this.clanId;
    this.clanId = ownClan();
    if (before === 0n || this.clanId !== 0n) return;
    // An open question about the clan no longer applies.
    ConfirmationDialog.ins.dispose();
    TipsManager.ins.showCenterFloatMsg('你已不在这个部落');
    EventManager.ins.dispatchEvent(EventManager.EXIT_CLAN);
  }
}
