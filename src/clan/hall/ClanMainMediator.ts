/*
 * Forms the root of the clan's screens: a tap on a building opens a child. Showing the hall also
 * fires ENTER_IN_CLAN, on which ClanApplyMediator closes itself. The tasks take a longer way,
 * since their button merely requests the quests and the window opens when the answer comes.
 * EXIT_CLAN disposes of the hall.
 */
import { EventManager, fire, ShopType } from '../../core';
import { ClientSender, type ResClansEnterInfo } from '../../net';
import { pages } from '../../state';
import type { ModuleConfig } from '../../tables';
import { ModuleManager, Screen, TipsManager } from '../../ui';
import { memberCount } from '../../ui/memberCount';
import { BoardMainMediator } from '../board/BoardMainMediator';
import { ResClansQuestInfoHandler } from '../handlers';
import { ClanLobbyMediator } from '../lobby/ClanLobbyMediator';
import { HALL } from '../parts';
import { BuildMainMediator } from '../works/BuildMainMediator';
import { ClanTaskMediator } from '../works/ClanTaskMediator';
import { ClanMainUI } from './ClanMainUI';

const RULE = 7;

/** The clan's hall, which leads to all of its screens. When the player leaves the clan, they all close. */
export class ClanMainMediator extends Screen<ClanMainUI> {
  static readonly layout = ClanMainUI;
  protected override readonly page = pages.MEDIATOR_CLAN;
  /**
   * Starts from the entry data and follows SELF_JOB_CHANGE. Screens opened later get the new
   * value, but a board that is already open keeps the one it was given.
   */
  private job: number;
  private tasks: ClanTaskMediator | undefined;

  constructor(
    row?: ModuleConfig,
    private readonly clan: Partial<ResClansEnterInfo> = {},
  ) {
    super(row);
    this.job = clan.job ?? 0;
  }

  /**
   * ClanApplyMediator loads the same list ahead, so a player who comes from there need not wait
   * for it from the start.
   */
  protected override assets(): readonly string[] {
    return HALL;
  }

  protected initView(): void {
    const view = this.show(new ClanMainUI());
    this.tapWithSound(view.btn_Close, 'cancel_click', this.dispose);
    this.explainWith(view.btn_Rule, RULE);
    this.openBuildings(view);
    this.answer(ResClansQuestInfoHandler, this.openTasks);
    this.listen(EventManager.SELF_JOB_CHANGE, (job) => {
      this.job = job;
    });
    this.listen(EventManager.EXIT_CLAN, this.dispose);
    // The entry data may be partial or empty; numbers that are absent count as 0.
    const { isCreate, gx = 0, memberNum = 0, lv = 0 } = this.clan;
    if (isCreate) TipsManager.ins.showCenterFloatMsg('公会创建成功');
    fire(EventManager.ENTER_IN_CLAN);
    view.lab_ConVal.text = gx;
    view.lab_ClanPerson.text = memberCount(memberNum, lv);
    ClientSender.reqClansBossListInfo();
  }

  private openBuildings(view: ClanMainUI): void {
    // Takes a function and not a screen, so that each tap builds a new one and reads this.job at
    // that moment rather than when the buttons are bound.
    const open = (building: typeof view.btn_Board, make: () => Screen) =>
      this.tapWithSound(building, 'common_click_2', () => this.openChild(make()));
    open(view.btn_ClanLobby, () => new ClanLobbyMediator(this.job));
    open(view.btn_Board, () => new BoardMainMediator(this.job));
    open(view.btn_BuildCenter, () => new BuildMainMediator(this.job, this.clan.lv ?? 0));
    this.tapWithSound(view.btn_Tasks, 'common_click_2', ClientSender.reqClansQuestInfo);
    this.tapWithSound(view.btn_Shop, 'common_click_2', this.openShop);
    this.tapWithSound(view.btn_Pvp, 'common_click_2', this.notOpen);
    this.tap(view.btn_Pve, this.notOpen);
  }

  /** Every answer opens the tasks, but only once if they are open already. */
  private openTasks(): void {
    if (this.tasks) this.closeChild(this.tasks);
    this.tasks = this.openChild(new ClanTaskMediator());
  }

  private openShop(): void {
    // Opened through ModuleManager and not openChild, so it is added to subMediators by hand to
    // count among the hall's own screens. If no screen is returned, there is nothing to add.
    const shop = ModuleManager.ins.showScreen('ShopMediator', ShopType.SHOP_CLAN);
    if (shop) this.subMediators.push(shop);
  }

  private notOpen(): void {
    TipsManager.ins.showCenterFloatMsg('此功能暂未开放');
  }
}
