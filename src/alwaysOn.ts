import { fightAnswers } from './battle/ResFightEndHander';
import { clanAnswers } from './clan/handlers';
import { breedingAnswers } from './dragonhouse/handlers';
import { dragonAnswers } from './dragons/handlers';
import { dragonSkillAnswers } from './dragons/skillHandlers';
import { ActivityManager } from './events/activity/ActivityManager';
import { activityAnswers } from './events/activity/handlers';
import { questAnswers } from './events/quests/handlers';
import { rewardAnswers } from './events/rewards/handlers';
import { growthAnswers } from './growth/handlers';
import { itemAnswers } from './items/handlers';
import { mainAnswers } from './main/handlers';
import { shopAnswers } from './shop/handlers';
import { ChatDataManager } from './social/chat/ChatDataManager';
import { chatAnswers } from './social/chat/handlers';
import { friendAndMailAnswers } from './social/handlers';
import { type AlwaysOn, GameDataManager } from './state/GameDataManager';

/** The answers that change the player's state. They are heard from the start of the client to its end. */
export const alwaysOn: AlwaysOn = [
  ...dragonAnswers,
  ...dragonSkillAnswers,
  ...itemAnswers,
  ...breedingAnswers,
  ...growthAnswers,
  ...mainAnswers,
  ...fightAnswers,
  ...shopAnswers,
  ...chatAnswers,
  ...friendAndMailAnswers,
  ...clanAnswers,
  ...questAnswers,
  ...rewardAnswers,
  ...activityAnswers,
];

/** Lets the store hear the server, and hands it the features' answers and what they keep of the account. */
export function keepStateCurrent(): void {
  GameDataManager.ins.registerComSocketHandler();
  GameDataManager.ins.hearAlways(alwaysOn);
  GameDataManager.ins.clearsToo(ChatDataManager.ins);
  GameDataManager.ins.clearsToo(ActivityManager.ins);
}
