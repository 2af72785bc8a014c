/*
 * Shows the clan's daily tasks, the activity points earned with them and four chests that the
 * points open. All that is drawn is read from `GameDataManager` and the tables, and the screen
 * keeps no copy. Clicks send a claim to the server, and the answers to both kinds of claim draw
 * the whole screen again.
 */
import { SoundsManager } from '../../core';
import { ClientSender } from '../../net';
import { CollectionDataManager, GameDataManager, moduleEvents, pages, type QuestEveryDayInfo } from '../../state';
import { ConfigManager, goodsIn } from '../../tables';
import { GoodsPreviewDialog, Screen } from '../../ui';
import { ChestState, placeChests } from '../chest';
import { ResClansQuestActiveAwardHandler, ResClansQuestAwardHandler } from '../handlers';
import { BAR, ClanTaskViewUI, type TaskRow } from './ClanTaskViewUI';

const DONE = 1;
const CLAIMED = 2;

/**
 * Indexed by the task's state, so the order must match: 0 in progress, 1 done, 2 claimed.
 */
const backgrounds = ['clan/task.png', 'clan/task_due.png', 'clan/task_done.png'];
/** By the task's target type. */
const icons: Partial<Record<number, string>> = { 6: 'clan/task_hunt.png', 35: 'clan/task_shop.png' };

/**
 * Sets every changing part of the row on each call, so nothing remains from a task drawn there
 * before. A task without a table row gets the default icon and no texts.
 */
function drawTask(row: TaskRow, { questId, targetValue, state }: QuestEveryDayInfo): void {
  const task = ConfigManager.ins.getClanTaskConfig(questId);
  const isClaimed = state === CLAIMED;
  row.ground.skin = backgrounds[state];
  row.img_icon.skin = icons[task?.targetType ?? 0] ?? 'clan/task_coin.png';
  row.img_icon.alpha = isClaimed ? 0.65 : 1;
  row.lblDesc.text = task?.name;
  // The progress is capped at the goal: 12 of 10 is shown as 10/10. The first `targetValue` is the
  // progress, the one from the table is the goal.
  row.lab_schedule.text = task && `${Math.min(targetValue, task.targetValue)}/${task.targetValue}`;
  row.lab_Active.text = task?.active;
  row.lab_exp.text = task?.exp;
  row.lab_exp.visible = (task?.exp ?? 0) > 0;
  row.lab_roleExp.visible = row.lab_exp.visible;
  row.btnGo.visible = !isClaimed;
  // The button stays visible but gray while the task is in progress, and gives way to the stamp
  // once the reward is claimed.
  row.btnGo.gray = state !== DONE;
  row.img_state.visible = isClaimed;
}

/** The clan's daily tasks and their chests. */
export class ClanTaskMediator extends Screen<ClanTaskViewUI> {
  protected override readonly page = pages.MEDIATOR_CLAN_TASK;

  protected initView(): void {
    const view = this.show(new ClanTaskViewUI());
    this.closeWith(view.btnBack);
    // The chests are spread along the bar by the points that they need, one for each row of the
    // table.
    placeChests(
      this.chests,
      ConfigManager.ins.clanTaskActiveDic.values.map(({ num }) => num),
      BAR,
    );
    for (const [i, chest] of this.chests.entries()) this.tap(chest, () => this.onChest(i));
    this.answer(ResClansQuestAwardHandler, this.refresh);
    this.answer(ResClansQuestActiveAwardHandler, this.refresh);
    // The first drawing uses the state that is already there; no request is sent for it.
    this.refresh();
  }

  /**
   * The order matters: a chest's index is also the index of its entry in `clanActiveDailyList`.
   */
  private get chests() {
    const { img_box_0, img_box_1, img_box_2, img_box_3 } = this.view;
    return [img_box_0, img_box_1, img_box_2, img_box_3];
  }

  private refresh(): void {
    const { view } = this;
    const state = GameDataManager.ins;
    const { clanDailyActive: points, clanDailyActiveMax: max } = state;
    view.lab_now_active.text = points;
    // With 50 of 100 points the bar is 288 wide, and from 100 points on it stays at 576. A maximum
    // of 0 gives an empty bar instead of a division by zero.
    view.progress_Bar.width = max > 0 ? BAR.width * Math.min(1, points / max) : 0;
    for (const [i, chest] of this.chests.entries()) {
      const info = state.clanActiveDailyList[i];
      const row = info && ConfigManager.ins.getClanTaskActiveConfig(info.activeId);
      // A chest without an entry is drawn closed, with 0 points.
      chest.show(info?.state ?? ChestState.CLOSED, row?.num ?? 0);
    }
    this.fill(view.listItem, state.getClanQuestDailyListSort(), drawTask, (task, hit, row) => {
      if (hit === row.btnGo) this.claim(task);
    });
  }

  private claim({ questId, state }: QuestEveryDayInfo): void {
    SoundsManager.ins.playEffect('task_complete');
    // Only a finished, unclaimed task is requested. The row changes when the answer triggers
    // `refresh`.
    if (state !== DONE) return;
    ClientSender.reqClansQuestAward(questId);
    CollectionDataManager.ins.moduleEventSend(moduleEvents.ID_CLAN_MISSION, '0');
  }

  private onChest(index: number): void {
    const info = GameDataManager.ins.clanActiveDailyList[index];
    if (!info) return;
    // A chest that is due is claimed. In any other state, a click previews its contents instead.
    if (info.state === ChestState.DUE) {
      SoundsManager.ins.playEffect('treasure_open');
      ClientSender.reqClansQuestActiveAward(info.activeId);
      return;
    }
    SoundsManager.ins.playEffect('common_click_2');
    const row = ConfigManager.ins.getClanTaskActiveConfig(info.activeId);
    if (row) this.openChild(new GoodsPreviewDialog('奖励预览', goodsIn(row.award)));
  }
}
