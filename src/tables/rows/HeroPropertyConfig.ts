/** An aptitude grade of a dragon species, from `pet_property.xml`. The ninth digit of `sid` is the grade. */
export class HeroPropertyConfig {
  sid = 0;
  baseHp = 0;
  baseAtk = 0;
  baseDef = 0;
  baseSpd = 0;
  hpMax = 0;
  atkMax = 0;
  defMax = 0;
  spdMax = 0;

  // Used only by the server.
  qsName = '';
  hpMin = 0;
  atkMin = 0;
  defMin = 0;
  spdMin = 0;
}
