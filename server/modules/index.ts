import type { Player } from '../Player.ts';
import type { Requests } from '../requests.ts';
import { activities } from './activities.ts';
import { altar } from './altar.ts';
import { bag, greetWithBag } from './bag.ts';
import { beasts } from './beasts.ts';
import { breeding } from './breeding.ts';
import { clans } from './clans.ts';
import { dragons, greetWithDragons } from './dragons.ts';
import { fights } from './fights.ts';
import { friends, greetWithFriends } from './friends.ts';
import { gacha } from './gacha.ts';
import { greetWithMails, mails } from './mails.ts';
import { greetWithEarnings, map } from './map.ts';
import { greetWithRecord, greetWithRewards, player } from './player.ts';
import { greetWithQuests, quests } from './quests.ts';
import { talents } from './talents.ts';
import { training } from './training.ts';

/** What players in the game can ask for. */
export const requests: Requests = {
  ...player,
  ...gacha,
  ...bag,
  ...dragons,
  ...breeding,
  ...altar,
  ...talents,
  ...training,
  ...clans,
  ...beasts,
  ...map,
  ...fights,
  ...mails,
  ...friends,
  ...quests,
  ...activities,
};

/** What a client is told after a login, in this order; the record has to come first. */
export const greetings: readonly ((player: Player) => void)[] = [
  greetWithRecord,
  greetWithBag,
  greetWithDragons,
  greetWithFriends,
  greetWithMails,
  greetWithQuests,
  greetWithRewards,
  greetWithEarnings,
];
