/*
 * Lets residents approach the players who are online. In each tick every online player gets three
 * independent rolls, and a hit picks a random resident: a friend for gifts and letters, a stranger
 * for applications. The chosen action then changes the state and ends with new friend lists or a
 * mail.
 */
import { ClientComData } from '../../src/tables/ClientComData.ts';
import type { Player } from '../Player.ts';
import { giveGift, timesGiven } from '../rules/friendGifts.ts';
import { apply, friendOf } from '../rules/friendship.ts';
import { letters } from '../rules/letters.ts';
import { sendMail } from '../rules/mails.ts';
import { goodsOf } from '../rules/rewards.ts';
import type { World } from '../World.ts';
import { sendFriends } from './friends.ts';

const FREE_GIFT = 1;

/** Average seconds between events of each kind. */
const GIFT_PAUSE = 1500;
const LETTER_PAUSE = 3600;
const MEETING_PAUSE = 2400;

/** Residents send gifts, letters and friend applications to players who are online. */
export function tickWorld(world: World): void {
  const { chance } = world;
  for (const player of world.online) {
    const meet = (act: (player: Player, resident: Player) => void, isFriend: boolean) => {
      // `friendOf` is turned into a boolean, so one filter serves both cases. If no resident fits,
      // nothing is picked and the event is dropped.
      const others = world.all.filter((one) => one.isResident && Boolean(friendOf(player, one.id)) === isFriend);
      const resident = chance.pick(others);
      if (resident) act(player.edit(), resident.edit());
    };
    if (chance.onceIn(GIFT_PAUSE)) meet(present, true);
    if (chance.onceIn(LETTER_PAUSE)) meet(write, true);
    if (chance.onceIn(MEETING_PAUSE)) meet(ask, false);
  }
}

function present(player: Player, resident: Player): void {
  const gift = player.world.tables.getFriendGiftConfig(FREE_GIFT);
  // The limit counts what this resident gave to this player, so other residents' gifts do not use
  // it up.
  if (!gift || timesGiven(resident, FREE_GIFT, player.id) >= gift.times) return;
  giveGift(resident, player, gift);
  sendFriends(player);
}

function write(player: Player, { state }: Player): void {
  // If no letter is picked, the three parts stay undefined and no mail is sent.
  const [title, content, goods] = player.world.chance.pick(letters) ?? [];
  if (title && content && goods)
    sendMail(player, { title, content: `${content}\n——${state.name}`, goodsList: goodsOf(goods) });
}

function ask(player: Player, resident: Player): void {
  const { applicants, blocked, friends } = player.state;
  const isOpen = applicants.length < ClientComData.applyLimit && friends.length < ClientComData.friendLimit;
  // A resident who has already applied or is blocked does not ask again, so an id is not added
  // twice.
  if (!isOpen || [...applicants, ...blocked].includes(resident.id)) return;
  // The applicant comes first here, the reverse of this function's own parameters.
  apply(resident, player);
  sendFriends(player);
}
