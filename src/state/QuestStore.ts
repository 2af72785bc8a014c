import { now } from '../engine/clock';
import { ConfigManager } from '../tables/ConfigManager';
import { MailStore } from './MailStore';
import type { QuestActiveInfo } from './values/QuestActiveInfo';
import type { QuestEveryDayInfo } from './values/QuestEveryDayInfo';

const SECOND = 1000;

const secondsTo = (time: number): number => Math.max(0, Math.ceil((time - now()) / SECOND));

/** Task states in display order: claimable, unfinished, claimed. */
const stateOrder: readonly number[] = [1, 0, 2];

/** Sorts unfinished tasks by progress, highest first. */
function sortTasks(tasks: QuestEveryDayInfo[], progressOf: (task: QuestEveryDayInfo) => number): QuestEveryDayInfo[] {
  return tasks.sort((a, b) => {
    const byState = stateOrder.indexOf(a.state) - stateOrder.indexOf(b.state);
    return byState || (a.state === 0 ? progressOf(b) - progressOf(a) : 0);
  });
}

/** Progress never exceeds the task's target. Tasks without a table row come last. */
const dailyProgress = ({ questId, targetValue }: QuestEveryDayInfo): number =>
  Math.min(targetValue, ConfigManager.ins.getQuestDailyConfig(questId)?.targetValue ?? -1);

/** The growth quest, daily and clan tasks, and the rewards for time online and for power. */
export class QuestStore extends MailStore {
  /** The current growth quest (0 if none is left), whether it is complete, and its progress. */
  taskMainId = 0;
  isTaskMainOk = false;
  taskMianNum = 0;

  questDailyList: QuestEveryDayInfo[] = [];
  activeDailyList: QuestActiveInfo[] = [];
  dailyActive = 0;
  dailyActiveMax = 0;
  /** Whether a daily task can be claimed. */
  isDailyNewMsg = false;

  clanQuestDailyList: QuestEveryDayInfo[] = [];
  clanActiveDailyList: QuestActiveInfo[] = [];
  clanDailyActive = 0;
  clanDailyActiveMax = 0;
  isClanDailyNewMsg = false;

  /** 0 if all are claimed. */
  OnlineRewardId = 0;
  ForceReceivedIDs: number[] = [];
  /** Times of the device in milliseconds, since the server’s clock is still unknown when they arrive at login. */
  private onlineRewardDue = 0;
  private forceRewardEnd = 0;

  /** Seconds until the reward for time online can be claimed. */
  get OnlineRewardTime(): number {
    return secondsTo(this.onlineRewardDue);
  }
  set OnlineRewardTime(seconds: number) {
    this.onlineRewardDue = now() + seconds * SECOND;
  }

  /** Seconds until the power rewards end. */
  get ForceRewardTime(): number {
    return secondsTo(this.forceRewardEnd);
  }
  set ForceRewardTime(seconds: number) {
    this.forceRewardEnd = now() + seconds * SECOND;
  }

  getQuestDailyListSort(): QuestEveryDayInfo[] {
    return sortTasks(this.questDailyList, dailyProgress);
  }

  getClanQuestDailyListSort(): QuestEveryDayInfo[] {
    return sortTasks(this.clanQuestDailyList, ({ targetValue }) => targetValue);
  }
}
