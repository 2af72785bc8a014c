// Figures as still pictures for scenes and icons.
import type { MonsterKey } from '../../scripts/tables/names/monsters.ts';
import { drawDragon } from './dragon.ts';
import { drawKeeper, type KeeperName } from './keepers.ts';
import { KINDS, kindOf } from './kinds.ts';
import { MONSTERS } from './monsters.ts';
import { still } from './pose.ts';
import type { Figure } from './rig.ts';
import { inLook, type Species } from './species.ts';

let count = 0;

/** A dragon, a monster, "boy" or "girl". `look` changes a dragon's features or colours. */
function figureOf(who: string, look: Partial<Species> = {}): Figure {
  if (who in KINDS) {
    const species = inLook(kindOf(who), 11);
    return drawDragon({ ...species, ...look, colors: { ...species.colors, ...look.colors } }, 1, `${who}${count++}`);
  }
  return who in MONSTERS ? MONSTERS[who as MonsterKey](0) : drawKeeper(who as KeeperName);
}

/** The figure at a time of a motion. Its base is at (0, 0), it is about 270 high and faces right. */
export const figure = (who: string, motion = 'wait', time = 0, look: Partial<Species> = {}): string =>
  still(figureOf(who, look), motion, time);

const stone = {
  skin: '#cbbfae',
  belly: '#e2d8c8',
  accent: '#b5a794',
  mark: '#b5a794',
  horn: '#e2d8c8',
  iris: '#8f8170',
  blush: '#cbbfae',
};

/** The figure as a stone statue. */
export const statue = (who: string): string => figure(who, 'wait', 0, { colors: stone });
