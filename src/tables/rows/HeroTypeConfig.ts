/** A dragon kind of `pet_type.xml`; its `sid` is the `configId` of dragons and fighters. */
export class HeroTypeConfig {
  sid = 0;
  name = '';
  /** Followed by the dragon's image number. */
  icon = '';
  /** Followed by the dragon's image number. */
  modelId = '';
  /** In ten-thousandths. */
  modelSize = 0;
  /** Of the whole figure, in ten-thousandths. */
  scale = 0;
  /** The family, by which handbook and lists group the kinds. */
  professionTypeKey = 0;
  /** Eight `pet_property.xml` sids, one for each aptitude grade. */
  quality = '';
  /** The innate skill. */
  skillKey = 0;
  /** How often a dragon of this kind can mate. */
  matingLimit = 0;
  atkStar = 0;
  defStar = 0;
  hpStar = 0;
  spdStar = 0;
  /** The `pet_skill_group.xml` row of the skills that it can study. */
  skillGroup = 0;
  /** The bone point where hits are shown. */
  atkPosType = 0;
  dragonRoaring = '';
  rarity = 0;
  recommendSkill = '';
  /** How many of this kind the lineup may hold. */
  restriction = 0;
  /** The image numbers of its skins. */
  skins = '';
  lowest = 0;

  // The server's own.
  debrisCount = 0;
  exterior = '';
  evade = 0;
  hitEffectRate = 0;
  resist = 0;
  doubleAtk = 0;
  hurt = 0;
  tenacity = 0;
  injury = 0;
  heal = 0;
}
