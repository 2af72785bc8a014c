import { Dictionary } from '../../engine/platform/dictionary';
import { entriesOf } from '../lists';

/** A crafting recipe of `equip_create.xml`; its `sid` is the blueprint's. */
export class EquipCreateConfig {
  sid = 0;
  /** The smelting value that it takes. */
  castingNum = 0;
  material = '';
  /** The mastery level that it takes. */
  lv = 0;
  /** The mastery that it brings. */
  exp = 0;
  /** The piece that is made. */
  equip = 0;
  /** In gold. */
  cost = 0;

  MateriasDic: Dictionary<string | undefined, string> | undefined;

  /** Material to count, in the order of the column. */
  praseMaterial(): Dictionary<string | undefined, string> {
    if (this.MateriasDic) return this.MateriasDic;
    this.MateriasDic = new Dictionary();
    for (const [id = '', count] of entriesOf(this.material)) this.MateriasDic.set(id, count);
    return this.MateriasDic;
  }
}
