/** An egg, from `egg.xml`. */
export class EggConfig {
  sid = 0;
  name = '';
  quality = 0;
  icon = '';
  sortId = 0;
}
