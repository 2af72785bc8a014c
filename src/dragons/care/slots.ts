import { EquipPosition } from '../../core/enums';
import type { EquipVo } from '../../state';

const { HEAD, BACK, LEG, TAIL } = EquipPosition;

export interface Slot {
  worn: EquipVo | undefined;
  /** The strongest piece in the bag for this slot, if it is stronger than the worn one. */
  better: EquipVo | undefined;
}

/** The four slots of a dragon from head to tail. Of equally strong pieces the first one counts. */
export function slotsOf(worn: readonly EquipVo[], bag: readonly EquipVo[]): Slot[] {
  return [HEAD, BACK, LEG, TAIL].map((position) => {
    const fits = (piece: EquipVo) => piece.getEquipConfig()?.position === position;
    const now = worn.findLast(fits);
    let best = { piece: now, power: now?.CalEquipFight() ?? Number.NEGATIVE_INFINITY };
    for (const piece of bag.filter(fits)) {
      const power = piece.CalEquipFight();
      if (power > best.power) best = { piece, power };
    }
    return { worn: now, better: best.piece === now ? undefined : best.piece };
  });
}
