import type { PetInfo } from '../../src/net/messages.ts';
import { NoticeKind } from '../../src/social/notice/NoticeKind.ts';
import type { Player } from '../Player.ts';
import { dailySection } from '../sections.ts';
import { rankOf } from './arena.ts';
import { announce } from './chat.ts';
import { classOf } from './dragons.ts';

type DragonNews = NoticeKind.DRAWN | NoticeKind.REGISTERED | NoticeKind.HATCHED;

/** Minimum quality class for an announcement. */
const MIN_ANNOUNCED = 3;

const taunts = [NoticeKind.TAUNT_1, NoticeKind.TAUNT_2, NoticeKind.TAUNT_3];

/** Announces a dragon, with a link to it. */
export function announceDragon(owner: Player, news: DragonNews, pet: PetInfo): void {
  if (classOf(owner, pet) < MIN_ANNOUNCED) return;
  const { petId, qualityId, configId } = pet;
  const ids = [owner.id, petId, qualityId].join();
  announce(owner.world, news, [owner.state.name, String(qualityId), String(configId)], ['', '', ids]);
}

/** What was announced today. It can be repeated at no cost, which would fill the marquee of all players. */
const announced = dailySection('announced', () => ({ isChampion: false, registered: [] as bigint[] }));

/** Announces a dragon on the breeding market, once a day. */
export function announceRegistered(owner: Player, pet: PetInfo): void {
  const { registered } = announced(owner);
  if (registered.includes(pet.petId)) return;
  registered.push(pet.petId);
  announceDragon(owner, NoticeKind.REGISTERED, pet);
}

/** Announces the arena's champion on the first login of a day. */
export function announceChampion(player: Player): void {
  const today = announced(player);
  if (rankOf(player) !== 1 || today.isChampion) return;
  today.isChampion = true;
  announce(player.world, NoticeKind.CHAMPION, [player.state.name], [String(player.id)]);
}

/** Announces the winner of a duel. Without a deposit, the winner taunts the loser instead. */
export function announceDuel({ world, state, id }: Player, loser: Player, hasDeposit: boolean): void {
  const [names, ids] = [[state.name], [String(id)]];
  if (hasDeposit) announce(world, NoticeKind.DUEL, [...names, loser.state.name], [...ids, String(loser.id)]);
  else announce(world, world.chance.pick(taunts) ?? NoticeKind.TAUNT_1, names, ids);
}
