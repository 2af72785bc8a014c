/*
 * Runs the daily task list and the row of four activity chests. Both are drawn from
 * GameDataManager: refresh fills the list and then the chests, and a tap either sends a claim,
 * jumps to another screen or opens a preview. Claims change nothing here until their answer
 * arrives and triggers a redraw. A repeating timer makes claimable chests hop, and finished tasks
 * are reported while their rows are drawn.
 */
import { SoundsManager } from '../../core';
import type { Sprite } from '../../engine';
import { ClientSender } from '../../net';
import {
  CollectionDataManager,
  GameDataManager,
  moduleEvents,
  pages,
  type QuestActiveInfo,
  type QuestEveryDayInfo,
} from '../../state';
import { ConfigManager, goodsIn, type QuestDailyConfig } from '../../tables';
import { CommonUtil, GoodsPreviewDialog, ModuleRegister, NewGuideManager, Screen } from '../../ui';
import { buttonSkins, inks, rowSkins } from '../../ui/parts';
import { ResQuestEveryDayActiveAwardHandler, ResQuestEveryDayAwardHandler } from './handlers';
import { BAR, BOX_Y, inkOf, QuestViewUI, type TaskRow } from './QuestViewUI';

/**
 * These numbers are compared directly with the `state` of both tasks and chests, so they can't be
 * renumbered freely.
 */
enum State {
  OPEN = 0,
  DUE = 1,
  CLAIMED = 2,
}

/**
 * Two hops take 4 moves of 180 ms, or 720 ms, which ends well before the next round at 2000 ms.
 */
const BOUNCE = { every: 2000, ms: 180, height: 4 } as const;

/** Daily tasks. The list was requested before the screen opened. */
export class QuestMediator extends Screen<QuestViewUI> {
  protected override readonly page = pages.MEDIATOR_DAILY_TASK;

  protected initView(): void {
    const view = this.show(new QuestViewUI());
    this.closeWith(view.btnBack);
    // Only the index is bound here. onBox looks up the chest at the time of the tap, so a replaced
    // activeDailyList needs no new listeners.
    for (const [i, { clip }] of this.boxes.entries()) this.tapWithSound(clip, 'treasure_open', () => this.onBox(i));
    this.answer(ResQuestEveryDayAwardHandler, this.refresh);
    this.answer(ResQuestEveryDayActiveAwardHandler, this.resQuestEveryDayActiveAward);
    this.every(BOUNCE.every, this.bounce);
    this.refresh();
    NewGuideManager.ins.initGuide();
  }

  /** Each answer to a request for the tasks opens the screen. */
  override refill(): void {
    this.refresh();
  }

  /**
   * The order matters: position i here belongs to entry i of activeDailyList.
   */
  private get boxes() {
    const { view } = this;
    return [
      { clip: view.clip_box0, ground: view.img_boxBg0, num: view.lab_num0 },
      { clip: view.clip_box1, ground: view.img_boxBg1, num: view.lab_num1 },
      { clip: view.clip_box2, ground: view.img_boxBg2, num: view.lab_num2 },
      { clip: view.clip_box3, ground: view.img_boxBg3, num: view.lab_num3 },
    ];
  }

  private refresh(): void {
    const { listItem, lab_None } = this.view;
    const tasks = GameDataManager.ins.getQuestDailyListSort();
    this.fill(listItem, tasks, this.drawTask, this.onTask);
    lab_None.visible = tasks.length === 0;
    lab_None.text = ConfigManager.ins.getModuleConfig(ModuleRegister.questDailyMediator)?.gateReason();
    this.updateActiveInfo();
  }

  private drawTask(row: TaskRow, { questId, targetValue, state }: QuestEveryDayInfo): void {
    const task = ConfigManager.ins.getQuestDailyConfig(questId);
    const isDone = state === State.CLAIMED;
    const isDue = state === State.DUE;
    const needed = task?.targetValue ?? 0;
    row.img_row.skin = isDone ? rowSkins.done : isDue ? rowSkins.due : rowSkins.open;
    row.lblDesc.text = task?.name ?? '';
    row.lblDesc.color = inkOf(isDone, inks.head);
    // Progress is capped at the goal, so 7 of 5 reads 5/5. A task without a config reads 0/0.
    row.lab_progress.text = `进度：${Math.min(targetValue, needed)}/${needed}`;
    row.lab_progress.color = inkOf(isDone, inks.value);
    row.lab_Active.text = `活跃度:${task?.active ?? 0}`;
    row.lab_exp.text = task?.exp ? `角色经验：${task.exp}` : '';
    // A claimable task shows the button even if it has no screen to jump to; an open one needs a
    // target, and a claimed one has no button.
    row.btnGo.visible = isDue || (!isDone && hasTarget(task));
    row.btnGo.skin = isDue ? buttonSkins.gold : buttonSkins.teal;
    row.btnGo.label = isDue ? '领取' : '前往';
    row.img_finish.visible = isDone;
    // Drawing a row can happen many times, so the report has to filter out repeats itself.
    if (isDue) reportOnce(questId);
  }

  private onTask({ questId, state }: QuestEveryDayInfo, hit: Sprite | undefined, row: TaskRow): void {
    // Taps elsewhere on the row do nothing.
    if (hit !== row.btnGo) return;
    // Looked up before the window is disposed, since the cells belong to its view.
    const isFirst = this.view.listItem.cellAt(0) === row;
    if (state === State.DUE) {
      SoundsManager.ins.playEffect('task_complete');
      ClientSender.reqQuestEveryDayAward(questId);
    } else if (state === State.OPEN) {
      SoundsManager.ins.playEffect('window_popup');
      this.dispose();
      CommonUtil.jumpToMainModule(ConfigManager.ins.getQuestDailyConfig(questId)?.turnId ?? '');
      if (isFirst) this.guideStepDone();
    }
  }

  // Chests for activity points

  private updateActiveInfo(): void {
    const { dailyActive, dailyActiveMax, activeDailyList } = GameDataManager.ins;
    // With 30 of 120 points the share is 0.25 and the fill is 144 wide. The check for a maximum of
    // 0 avoids a division that would give NaN, and the cap keeps the fill inside the bar.
    const share = dailyActiveMax > 0 ? Math.min(1, dailyActive / dailyActiveMax) : 0;
    this.view.img_Fill.width = BAR * share;
    for (const [i, { clip, ground, num }] of this.boxes.entries()) {
      // A chest missing from the list is drawn as open with id 0, so the four places can be drawn
      // before data has arrived.
      const { activeId = 0, state = State.OPEN }: Partial<QuestActiveInfo> = activeDailyList[i] ?? {};
      num.text = ConfigManager.ins.getQuestActiveConfig(activeId)?.num ?? '';
      num.color = state === State.OPEN ? inks.light : '#ffe27a';
      clip.index = state === State.CLAIMED ? 0 : 1;
      ground.skin = `clan/img_bg_ghgx${state === State.OPEN ? '' : 3}.png`;
    }
  }

  private onBox(i: number): void {
    const box = GameDataManager.ins.activeDailyList[i];
    // Both unreached and already claimed chests fall through to the preview; a place without data
    // ignores the tap.
    if (box?.state === State.DUE) ClientSender.reqQuestEveryDayActiveAward(box.activeId);
    else if (box) {
      const award = ConfigManager.ins.getQuestActiveConfig(box.activeId)?.award ?? '';
      this.openChild(new GoodsPreviewDialog('奖励预览', goodsIn(award)));
    }
  }

  /**
   * Only the chests are redrawn, as claiming one does not alter the tasks.
   */
  private resQuestEveryDayActiveAward(): void {
    this.updateActiveInfo();
    const { dailyActive } = GameDataManager.ins;
    CollectionDataManager.ins.moduleEventSend(moduleEvents.ID_DAILY_ACTIVE, String(dailyActive));
  }

  /** Claimable chests hop twice. */
  private bounce(): void {
    for (const [i, { clip }] of this.boxes.entries())
      if (GameDataManager.ins.activeDailyList[i]?.state === State.DUE) this.hop(clip, 2);
  }

  /**
   * One hop is a move up and a move down, and the end of the second starts the next with one fewer
   * left. The last move ends at BOX_Y, so the chest returns to its place in the layout.
   */
  private hop(box: Sprite, times: number): void {
    if (times === 0) return;
    const down = () => this.move(box, { y: BOX_Y }, BOUNCE.ms, { done: () => this.hop(box, times - 1) });
    this.move(box, { y: BOX_Y - BOUNCE.height }, BOUNCE.ms, { done: down });
  }
}

/** Whether a task has a screen to jump to. */
const hasTarget = (task: QuestDailyConfig | undefined): boolean => task !== undefined && task.turnId !== '0';

/** Reports each finished task once per session. */
function reportOnce(questId: number): void {
  const { missionsId } = CollectionDataManager.ins;
  if (missionsId.includes(questId)) return;
  // The id is remembered in the shared manager rather than in the screen, so reopening the screen
  // does not report it again.
  missionsId.push(questId);
  CollectionDataManager.ins.moduleEventSend(moduleEvents.ID_DAILY_MISSION, String(questId));
}
