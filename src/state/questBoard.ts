import type { QuestActiveInfo as ChestInfo } from '../net/messages';
import { QuestActiveInfo } from './values/QuestActiveInfo';
import type { QuestEveryDayInfo } from './values/QuestEveryDayInfo';

const CLAIMED = 2;

export const chestsOf = (list: readonly ChestInfo[]): QuestActiveInfo[] =>
  list.map((info) => new QuestActiveInfo(info));

/** The activity points of a full bar: those of the last chest, or the highest of the table if it has no row. */
export function fullActivity(chests: readonly ChestInfo[], rows: readonly { sid: number; num: number }[]): number {
  const last = rows.find(({ sid }) => sid === chests.at(-1)?.activeId);
  return last?.num ?? Math.max(0, ...rows.map(({ num }) => num));
}

/** Sets the new state of a task. Returns false if it was already claimed. */
export function claimTask(tasks: readonly QuestEveryDayInfo[], questId: number, state: number): boolean {
  const task = tasks.find((other) => other.questId === questId);
  if (!task || task.state === CLAIMED) return false;
  task.state = state;
  return true;
}

export function claimChest(chests: readonly QuestActiveInfo[], claimed: ChestInfo | undefined): void {
  for (const chest of chests) if (chest.activeId === claimed?.activeId) chest.state = claimed.state;
}
