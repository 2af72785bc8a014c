/*
 * Runs the crusade board: it asks for the targets on opening, keeps the latest answer and redraws
 * the cards and counters from it. A position in the target list is also the position of the card,
 * and taps use it to find their target. Challenges and refreshes are checked here first and then
 * sent; the counters change only when the server answers.
 */
import { GameConfig, RoleAttributeType } from '../../core';
import { ClientSender, Protocol, type ResTfFight, type ResTfInfo, type ResTfRefresh } from '../../net';
import { CollectionDataManager, GameDataManager, moduleEvents, pages } from '../../state';
import { ClientComData, ConfigManager } from '../../tables';
import { canPay, Screen, showPortrait, TipsManager } from '../../ui';
import { mapPictureOf } from './AgainstItem';
import { AgainstMainUI } from './AgainstMainUI';
import { TfMousterInfoVo } from './TfMousterInfoVo';

const RULE = 8;

/** The crusade board with four targets. */
export class AgainstMainMediator extends Screen<AgainstMainUI> {
  static readonly layout = AgainstMainUI;
  protected override readonly page = pages.MEDIATOR_POST_REAWARD;
  private atkNum = 0;
  private refreshNum = 0;
  private infoList: readonly TfMousterInfoVo[] = [];

  /** The pictures of all targets, so that new targets show at once. */
  protected override assets(): readonly string[] {
    return ConfigManager.ins.crusadeDic.values.map(mapPictureOf);
  }

  protected initView(): void {
    const view = this.show(new AgainstMainUI());
    this.closeWith(view.btn_Close);
    this.explainWith(view.btn_Rule, RULE);
    this.tapWithSound(view.btn_Flush, 'refresh_click', this.onFlush);
    // The handlers get the place, not the target, because a refresh replaces the targets while the
    // cards stay.
    for (const [i, { btn_Challenge, img_sceneBg }] of view.posters.entries()) {
      this.tapWithSound(btn_Challenge, 'common_click_2', () => this.onChallenge(i));
      this.tapWithSound(img_sceneBg, 'window_popup', () => this.onShowEnemyArr(i));
    }
    this.tap(view.pan_EnemyArr, () => {
      view.pan_EnemyArr.visible = false;
    });
    this.hideInFights();
    // Both messages share a handler, since a refresh brings a new list just as the first answer
    // does.
    this.answer(Protocol.RES_TF_INFO, this.onWebSocketResTfInfo);
    this.answer(Protocol.RES_TF_REFRESH, this.onWebSocketResTfInfo);
    this.answer(Protocol.RES_TF_FIGHT, this.onWebSocketResTfFight);
    ClientSender.reqTfInfo();
  }

  // Server messages

  private onWebSocketResTfInfo({
    atkNum = this.atkNum,
    refreshNum,
    infoList,
  }: ResTfRefresh & Partial<ResTfInfo>): void {
    // A message without the number of attempts keeps the present one, through the default in the
    // parameter.
    this.atkNum = atkNum;
    this.refreshNum = refreshNum;
    this.infoList = infoList.map((info) => new TfMousterInfoVo(info));
    // The open lineup belongs to a target that may just have been replaced.
    this.view.pan_EnemyArr.visible = false;
    this.updateView();
  }

  /** A defeat changes nothing. */
  private onWebSocketResTfFight({ isWin, atkNum, info }: ResTfFight): void {
    if (!isWin) return;
    this.atkNum = atkNum;
    // Replaced by id at the same index, so the beaten target stays on its card.
    if (info) this.infoList = this.infoList.map((one) => (one.id === info.id ? new TfMousterInfoVo(info) : one));
    this.updateView();
  }

  // Display

  private updateView(): void {
    const { view } = this;
    view.lab_surFightTime.text = this.atkNum;
    view.lab_surFlashTime.text = this.refreshNum;
    for (const [i, poster] of view.posters.entries()) {
      const band = this.infoList[i];
      if (band) poster.updateItem(band, i);
    }
    // Without refreshes left there is no price, so both the free label and the price label are
    // hidden.
    const price = this.refreshNum > 0 ? this.refreshPrice : undefined;
    view.btn_Flush.disabled = this.refreshNum <= 0;
    view.lab_FreeFlu.visible = price === 0;
    // False for 0 as well as for undefined: a free refresh has its own label.
    view.lab_Count.visible = Boolean(price);
    view.lab_Count.text = `*${price}`;
  }

  /** Undefined if the server allows more refreshes than the table has prices. */
  private get refreshPrice(): number | undefined {
    // Counts the refreshes already used. If the table allowed 5 and 3 were left, the index would
    // be 2, the third price; with all 5 left it would be 0, the first.
    return ClientComData.crusadeRefreshPrice[ClientComData.crusadeRefreshTimes - this.refreshNum];
  }

  // Actions

  private onChallenge(place: number): void {
    const band = this.infoList[place];
    const row = ConfigManager.ins.getCrusadeInfoConfig(band?.configId);
    if (!band || !row || band.isWin) return;
    if (this.atkNum <= 0) {
      TipsManager.ins.showCenterFloatMsg('挑战次数已用完');
      return;
    }
    // If the request reports failure, the map and the target for the fight stay as they were.
    if (!ClientSender.reqTfFight(band.id)) return;
    const state = GameDataManager.ins;
    state.pveMap = row.map;
    state.curAgainstId = band.id;
    const { level = 0n } = state.selfPlayerData;
    CollectionDataManager.ins.moduleEventSend(moduleEvents.ID_CRUSADE_AGAINST, `${level}_${band.configId}_${row.desc}`);
  }

  /**
   * Ids, powers and looks are matched by index, so the three lists must keep the same order. A
   * slot without an enemy is hidden, as the panel may have shown a longer lineup before.
   */
  private onShowEnemyArr(place: number): void {
    const { configId, forceList = [], imageList = [] } = this.infoList[place] ?? {};
    const row = ConfigManager.ins.getCrusadeInfoConfig(configId);
    if (!row) return;
    const ids = row.praseEnemyGroup();
    this.view.pan_EnemyArr.visible = true;
    for (const [i, slot] of this.view.enemies.entries()) {
      const enemy = ConfigManager.ins.getEnemyPropertyConfig(ids[i]);
      slot.visible = enemy !== undefined;
      if (!enemy) continue;
      const { clipBG, imgIcon, lab_lv, lab_name } = slot.iconView;
      showPortrait(imgIcon, enemy.icon, imageList[i] ?? 0);
      clipBG.index = enemy.quality;
      lab_lv.text = `${enemy.level}级`;
      lab_name.text = enemy.name;
      // A quality without a colour of its own keeps the label's present one.
      lab_name.color = GameConfig.QUALITY_COLORS[enemy.quality] ?? lab_name.color;
      lab_lv.visible = true;
      lab_name.visible = true;
      slot.lab_Force.text = forceList[i];
    }
  }

  private onFlush(): void {
    // The server has not answered yet.
    if (this.infoList.length === 0) return;
    if (this.refreshNum < 1) {
      TipsManager.ins.showCenterFloatMsg('剩余刷新次数不足');
      return;
    }
    if (!canPay(RoleAttributeType.GEMS, this.refreshPrice ?? 0)) return;
    ClientSender.reqTfRefresh();
    // The answer is still to come, so these are the counts from before the refresh; 3 refreshes
    // and 5 attempts left give 3_5.
    CollectionDataManager.ins.moduleEventSend(
      moduleEvents.ID_CRUSADE_AGAINST_REFRESH,
      `${this.refreshNum}_${this.atkNum}`,
    );
  }
}
