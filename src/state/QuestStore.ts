import { ConfigManager } from '../tables/ConfigManager';
import { MailStore } from './MailStore';
import type { QuestActiveInfo } from './values/QuestActiveInfo';
import type { QuestEveryDayInfo } from './values/QuestEveryDayInfo';

/** Claimable tasks stand first, claimed ones last. */
const stateOrder: readonly number[] = [1, 0, 2];

/** Among the tasks that are not done, those furthest on stand first. */
function sortTasks(tasks: QuestEveryDayInfo[], progressOf: (task: QuestEveryDayInfo) => number): QuestEveryDayInfo[] {
  return tasks.sort((a, b) => {
    const byState = stateOrder.indexOf(a.state) - stateOrder.indexOf(b.state);
    return byState || (a.state === 0 ? progressOf(b) - progressOf(a) : 0);
  });
}

/** More than a task asks for counts no further; a task that the table does not know comes last. */
const dailyProgress = ({ questId, targetValue }: QuestEveryDayInfo): number =>
  Math.min(targetValue, ConfigManager.ins.getQuestDailyConfig(questId)?.targetValue ?? -1);

/** The growth quest, the tasks of the day and those of the clan, with the rewards for time online and for power. */
export class QuestStore extends MailStore {
  /** The current growth quest, 0 when none is left; whether it is done, and how far it has come. */
  taskMainId = 0;
  isTaskMainOk = false;
  taskMianNum = 0;

  questDailyList: QuestEveryDayInfo[] = [];
  activeDailyList: QuestActiveInfo[] = [];
  dailyActive = 0;
  dailyActiveMax = 0;
  /** A task of the day can be claimed. */
  isDailyNewMsg = false;

  clanQuestDailyList: QuestEveryDayInfo[] = [];
  clanActiveDailyList: QuestActiveInfo[] = [];
  clanDailyActive = 0;
  clanDailyActiveMax = 0;
  isClanDailyNewMsg = false;

  /** 0 when all are claimed. */
  OnlineRewardId = 0;
  /** Seconds until it can be claimed. */
  OnlineRewardTime = 0;
  /** Seconds until the rewards for power end. */
  ForceRewardTime = 0;
  ForceReceivedIDs: number[] = [];

  getQuestDailyListSort(): QuestEveryDayInfo[] {
    return sortTasks(this.questDailyList, dailyProgress);
  }

  getClanQuestDailyListSort(): QuestEveryDayInfo[] {
    return sortTasks(this.clanQuestDailyList, ({ targetValue }) => targetValue);
  }
}
