/** A dragon species, from `pet_type.xml`. `sid` is the `configId` of dragons and fighters. */
export class HeroTypeConfig {
  sid = 0;
  name = '';
  /** Prefix of the icon name; a skin number follows. */
  icon = '';
  /** Prefix of the model name; a skin number follows. */
  modelId = '';
  /** In ten-thousandths. */
  modelSize = 0;
  /** Scale of the whole figure, in ten-thousandths. */
  scale = 0;
  /** Family, used for grouping in the handbook and in lists. */
  professionTypeKey = 0;
  /** Eight row ids of `pet_property.xml`, one per aptitude grade. */
  quality = '';
  /** Innate skill. */
  skillKey = 0;
  /** Maximum number of matings. */
  matingLimit = 0;
  atkStar = 0;
  defStar = 0;
  hpStar = 0;
  spdStar = 0;
  /** Row id in `pet_skill_group.xml`, for the skills it can learn. */
  skillGroup = 0;
  /** Bone point for hit effects. */
  atkPosType = 0;
  dragonRoaring = '';
  rarity = 0;
  recommendSkill = '';
  /** Maximum number of this species in the lineup. */
  restriction = 0;
  /** Skin numbers. */
  skins = '';
  lowest = 0;

  // Used only by the server.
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

  /** Players can own it. Higher ids belong to the dragons of a new player's first fight. */
  get isCollectible(): boolean {
    return this.sid <= 110001000;
  }
}
