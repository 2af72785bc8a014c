/*
 * Shows the clan's buildings and lets members with the right job upgrade them from the clan's
 * wealth. The screen asks for the list when it opens, and both server answers replace the stored
 * wealth and buildings before the view is drawn again. A click on a card either sends an upgrade
 * request or fires an event with the text about the levels, which the same screen shows in a
 * dialog.
 */
import { EventManager, fire } from '../../core';
import { ClientSender, Protocol, type ResClansBuildInfo, type ResClansBuildUp } from '../../net';
import { type ClanBuildConfig, ConfigManager } from '../../tables';
import { LayerManager, Screen, SureDialog, TipsManager } from '../../ui';
import { rightsOf } from '../parts';
import { type BuildItem, BuildMainUI } from './BuildMainUI';
import { ClansBuildInfoVo } from './ClansBuildInfoVo';

/**
 * Title pictures by building type. Other types, and buildings without a table row, get the default
 * below.
 */
const nameSkins: Partial<Record<number, string>> = {
  1: 'clan/img_txt_blsd.png',
  2: 'clan/img_txt_task.png',
  3: 'clan/img_txt_blsl.png',
};
const DEFAULT_NAME_SKIN = 'clan/img_txt_blzb.png';

/** The clan's buildings, which its wealth can upgrade. */
export class BuildMainMediator extends Screen<BuildMainUI> {
  /**
   * Taken from the server's answers and never reduced here, so the display changes when an upgrade
   * is confirmed, not when it is requested.
   */
  private money = 0;
  private buildings: ClansBuildInfoVo[] = [];
  private explanation: SureDialog | undefined;

  constructor(
    private readonly job: number,
    private readonly lv: number,
  ) {
    super();
  }

  protected initView(): void {
    const view = this.show(new BuildMainUI());
    this.closeWith(view.btn_Close);
    this.answer(Protocol.RES_CLANS_BUILD_INFO, this.onWebSocketResClansBuildInfo);
    this.answer(Protocol.RES_CLANS_BUILD_UP, this.onWebSocketResClansBuildUp);
    this.listen(EventManager.SHOW_BUILD_EXPLAIN, this.onShowExplainDialog);
    // Sent last, when the handlers for the answers are in place.
    ClientSender.reqClansBuildInfo();
  }

  private onWebSocketResClansBuildInfo({ money, buildList }: ResClansBuildInfo): void {
    this.money = money;
    this.buildings = buildList.map((info) => new ClansBuildInfoVo(info)).sort((a, b) => a.buildType - b.buildType);
    this.updateView();
  }

  private onWebSocketResClansBuildUp({ money, buildInfo }: ResClansBuildUp): void {
    this.money = money;
    const upgraded = new ClansBuildInfoVo(buildInfo);
    // Matched by type and not by id, because the table has a row for each level and the id selects
    // the row. The position in the sorted list stays the same.
    this.buildings = this.buildings.map((one) => (one.buildType === upgraded.buildType ? upgraded : one));
    this.updateView();
  }

  private updateView(): void {
    this.view.lab_CurMoney.text = this.money;
    this.fill(this.view.pan_Builds, this.buildings, this.drawBuilding, (building, hit, card) => {
      const row = building.getBuildConfig();
      if (row && hit === card.btn_Up) this.upgrade(row);
      else if (row && hit === card.btn_Explain) explainLevels(row);
    });
  }

  private drawBuilding(card: BuildItem, building: ClansBuildInfoVo): void {
    const row = building.getBuildConfig();
    const refusal = row && this.lockReason(row);
    card.img_buildName.skin = nameSkins[row?.buildType ?? 0] ?? DEFAULT_NAME_SKIN;
    card.img_Build.skin = row && `res/outside/icons/build/${row.icon}.png`;
    // A `nextBuild` of 0 marks the highest level, which is shown as a word instead of a number.
    card.lab_Lv.text = row?.nextBuild === 0 ? '满级' : `${building.buildLv}级`;
    card.lab_up.text = refusal ? '—' : row?.cost;
    card.btn_Up.visible = !refusal;
    card.box_Tip.visible = refusal !== undefined;
    card.lab_Tip.text = refusal;
  }

  /**
   * Returns the text for the card's lock, or undefined if the upgrade may be offered. The clan's
   * level is tested first: with level 1 and a required level of 3 the text names level 3, whatever
   * the player's job.
   */
  private lockReason({ clanLevel }: ClanBuildConfig): string | undefined {
    if (this.lv < clanLevel) return `需要${clanLevel}级公会`;
    return rightsOf(this.job)?.isBuilding ? undefined : '您的权限不足';
  }

  private upgrade({ sid, nextBuild, cost }: ClanBuildConfig): void {
    // Tested before the cost, so a finished building never reports a lack of wealth. Wealth equal
    // to the cost is enough.
    if (nextBuild === 0) TipsManager.ins.showCenterFloatMsg('已经升级到满级');
    else if (this.money < cost) TipsManager.ins.showCenterFloatMsg('部落财富不足');
    else ClientSender.reqClansBuildUp(sid);
  }

  private onShowExplainDialog([title, text]: readonly [title: string, text: string]): void {
    // Created on first use and then kept, so later explanations only replace the title and the
    // text.
    this.explanation ??= this.place(new SureDialog(true, true), LayerManager.UI_LAYER, { many: true });
    this.explanation.ShowMask(true);
    this.explanation.SetTitle(title);
    this.explanation.SetText(text);
    this.explanation.show();
  }
}

/** Lists the effects of each level of a building. */
function explainLevels({ buildType, name }: ClanBuildConfig): void {
  // One row for each level of this type, in the order of the table.
  const levels = ConfigManager.ins.clanBuildDic.values.filter((row) => row.buildType === buildType);
  const text = levels.map(({ level, desc }) => `${level}级:${desc}\n`).join('');
  fire(EventManager.SHOW_BUILD_EXPLAIN, [`${name}等级说明`, text]);
}
