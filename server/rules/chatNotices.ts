import type { PetInfo } from '../../src/net/messages.ts';
import { NoticeKind } from '../../src/social/notice/NoticeKind.ts';
import type { Player } from '../Player.ts';
import { rankOf } from './arena.ts';
import { announce } from './chat.ts';
import { classOf } from './dragons.ts';

type DragonNews = NoticeKind.DRAWN | NoticeKind.REGISTERED | NoticeKind.HATCHED;

/** Dragons of a lower class are no news. */
const NOTABLE = 3;

const taunts = [NoticeKind.TAUNT_1, NoticeKind.TAUNT_2, NoticeKind.TAUNT_3];

/** Tells everybody of a fine dragon; its name leads to it. */
export function announceDragon(owner: Player, news: DragonNews, pet: PetInfo): void {
  if (classOf(owner, pet) < NOTABLE) return;
  const { petId, qualityId, configId } = pet;
  const ids = [owner.id, petId, qualityId].join();
  announce(owner.world, news, [owner.state.name, String(qualityId), String(configId)], ['', '', ids]);
}

/** Whoever holds the first place of the arena does not come unnoticed. */
export function announceChampion(player: Player): void {
  if (rankOf(player) !== 1) return;
  announce(player.world, NoticeKind.CHAMPION, [player.state.name], [String(player.id)]);
}

/** Tells everybody who has won a deposit; where there was none, the winner has a word for the loser. */
export function announceDuel({ world, state, id }: Player, loser: Player, hasDeposit: boolean): void {
  const [names, ids] = [[state.name], [String(id)]];
  if (hasDeposit) announce(world, NoticeKind.DUEL, [...names, loser.state.name], [...ids, String(loser.id)]);
  else announce(world, world.chance.pick(taunts) ?? NoticeKind.TAUNT_1, names, ids);
}
