/*
 * Shows the current growth quest and lets one button either claim its rewards or jump to the place
 * where it is done. The quest's id, progress and finished flag live in GameDataManager, and
 * showTask draws the window from them. A claim only sends a request. The answer's handler stores
 * the next quest, after which the window floats the gains and draws itself again.
 */
import { ClientSender, type Message, type Protocol } from '../../net';
import { CollectionDataManager, GameDataManager, moduleEvents, pages } from '../../state';
import { ConfigManager, goodsIn, type MainTaskConfig } from '../../tables';
import { CommonUtil, floatGains, gainsOf, Screen, type ScreenGroup, showItems } from '../../ui';
import { buttonSkins } from '../../ui/parts';
import { CurrentTaskInfoUI } from './CurrentTaskInfoUI';
import { growthProgress } from './growthProgress';
import { ResQuestMainAwardHandler } from './handlers';

/**
 * targetUI is compared as a string, so this has to stay the text '0' and not the number.
 */
const NO_TARGET = '0';

/** The growth quest: a link to where it is done, and its rewards once it is finished. */
export class GrowTaksInfoMediator extends Screen<CurrentTaskInfoUI> {
  protected override readonly page = pages.MEDIATOR_GROWTH_TASK;
  protected override readonly groups: readonly ScreenGroup[] = ['UIObjs', 'battleUIObjs'];
  /**
   * The quest as last drawn, kept for onClick. It is undefined when no config exists for the
   * current id.
   */
  private taskConfig: MainTaskConfig | undefined;

  protected initView(): void {
    const view = this.show(new CurrentTaskInfoUI());
    this.tapWithSound(view.btn_close, 'close_click', this.onClose);
    this.tapWithSound(view.btn_Button, 'common_click_2', this.onClick);
    this.answer(ResQuestMainAwardHandler, this.update);
    this.showTask();
  }

  private showTask(): void {
    const { view } = this;
    const { taskMainId, isTaskMainOk, taskMianNum, selfPlayerData } = GameDataManager.ins;
    const task = ConfigManager.ins.getGrowTaskConfig(taskMainId);
    this.taskConfig = task;
    view.btn_Button.disabled = !task;
    // Returning here leaves the name, target and reward icons as they were; only the button
    // changes.
    if (!task) {
      view.btn_Button.label = '暂无主线可做';
      return;
    }
    view.btn_Button.skin = isTaskMainOk ? buttonSkins.gold : buttonSkins.teal;
    view.btn_Button.label = isTaskMainOk ? '领取' : '前往';
    view.lab_Name.text = task.name;
    view.lab_TaskInfo.text = task.target;
    view.lab_schedule.text = isTaskMainOk
      ? '(完成)'
      : growthProgress(task, taskMianNum, Number(selfPlayerData.level ?? 0));
    view.lab_schedule.color = isTaskMainOk ? '#11806c' : '#c8321e';
    const icons = showItems(view.sprite_Goods, goodsIn(task.award));
    // Spreads the icons with equal gaps, also at both ends. Three icons of width 104 in a box of
    // 568 leave 256, so the gap is 64 and they stand at 64, 232 and 400. Without icons the
    // division is still by 1 and the loop does nothing.
    const gap = (view.sprite_Goods.width - icons.length * (icons[0]?.width ?? 0)) / (icons.length + 1);
    for (const [i, icon] of icons.entries()) icon.x = gap * (i + 1) + icon.width * i;
  }

  private onClick(): void {
    const { taskConfig } = this;
    if (GameDataManager.ins.isTaskMainOk) {
      // When the request reports a falsy result, no event is recorded for the claim.
      if (!ClientSender.reqQuestMainAward()) return;
      // The event names the quest being claimed, because taskConfig changes only when the answer
      // redraws the window.
      CollectionDataManager.ins.moduleEventSend(moduleEvents.ID_GROW_MISSION, String(taskConfig?.sid ?? 0));
    } else if (taskConfig && taskConfig.targetUI !== NO_TARGET) {
      // Closing the window first would mark the battle tab as shown, and a jump there would not complete a guide step.
      CommonUtil.jumpToMainModule(taskConfig.targetUI);
      this.dispose();
    }
  }

  private onClose(): void {
    this.dispose();
    this.guideStepDone();
  }

  /** The handler has already stored the next quest. After the last one the texts stay. */
  private update({ goodsList, nextQuestId }: Message<typeof Protocol.RES_QUEST_MAIN_AWARD>): void {
    floatGains(gainsOf(goodsList, { times: '   X' }), 30);
    this.showTask();
    if (nextQuestId !== 0) this.guideStepDone();
  }
}
