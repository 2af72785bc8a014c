import type { ExpeditionPetInfo } from '../../net';
import type { HeroVo } from '../../state';

/** The dragon's current hit points in today's expedition; full if it has not fought. */
export function currentHpOf({ heroId, attInfo }: HeroVo, wounded: readonly ExpeditionPetInfo[]): number {
  return wounded.find(({ petId }) => petId === heroId)?.currentHp ?? attInfo?.hp ?? 0;
}
