import { Dictionary } from '../../engine/platform/dictionary';
import { entriesOf } from '../lists';

/** A crafting recipe, from `equip_create.xml`. `sid` is the id of the blueprint. */
export class EquipCreateConfig {
  sid = 0;
  /** Required smelting value. */
  castingNum = 0;
  material = '';
  /** Required mastery level. */
  lv = 0;
  /** Mastery experience gained. */
  exp = 0;
  /** Row id of the crafted piece. */
  equip = 0;
  /** Price in gold. */
  cost = 0;

  MateriasDic: Dictionary<string | undefined, string> | undefined;

  /** Counts by material id, in column order. */
  praseMaterial(): Dictionary<string | undefined, string> {
    if (this.MateriasDic) return this.MateriasDic;
    this.MateriasDic = new Dictionary();
    for (const [id = '', count] of entriesOf(this.material)) this.MateriasDic.set(id, count);
    return this.MateriasDic;
  }
}
