import type { PetInfo } from '../../src/net/messages.ts';
import type { NoticeKind } from '../../src/social/notice/NoticeKind.ts';
import type { Player } from '../Player.ts';
import { announce } from './chat.ts';
import { classOf } from './dragons.ts';

type DragonNews = NoticeKind.DRAWN | NoticeKind.REGISTERED | NoticeKind.HATCHED;

/** Dragons of a lower class are no news. */
const NOTABLE = 3;

/** Tells everybody of a fine dragon; its name leads to it. */
export function announceDragon(owner: Player, news: DragonNews, pet: PetInfo): void {
  if (classOf(owner, pet) < NOTABLE) return;
  const { petId, qualityId, configId } = pet;
  const ids = [owner.id, petId, qualityId].join();
  announce(owner.world, news, [owner.state.name, String(qualityId), String(configId)], ['', '', ids]);
}
