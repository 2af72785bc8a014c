import type { ExpeditionPetInfo } from '../../net';
import type { HeroVo } from '../../state';

/** The hit points that a dragon of the player has today: those who have not fought have all. */
export function currentHpOf({ heroId, attInfo }: HeroVo, wounded: readonly ExpeditionPetInfo[]): number {
  return wounded.find(({ petId }) => petId === heroId)?.currentHp ?? attInfo?.hp ?? 0;
}
