import { MailStore } from './MailStore';
import type { QuestActiveInfo } from './values/QuestActiveInfo';
import type { QuestEveryDayInfo } from './values/QuestEveryDayInfo';

/** Claimable tasks stand first, claimed ones last. */
const places: readonly number[] = [1, 0, 2];

function sortTasks(tasks: QuestEveryDayInfo[]): QuestEveryDayInfo[] {
  return tasks.sort((a, b) => {
    const byState = places.indexOf(a.state) - places.indexOf(b.state);
    return byState || (a.state === 0 ? b.targetValue - a.targetValue : 0);
  });
}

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

  /** 0 when all are claimed. */
  OnlineRewardId = 0;
  /** Seconds until it can be claimed. */
  OnlineRewardTime = 0;
  /** Seconds until the rewards for power end. */
  ForceRewardTime = 0;
  ForceReceivedIDs: number[] = [];

  getQuestDailyListSort(): QuestEveryDayInfo[] {
    return sortTasks(this.questDailyList);
  }

  getClanQuestDailyListSort(): QuestEveryDayInfo[] {
    return sortTasks(this.clanQuestDailyList);
  }
}
