import { drawIndex, weightedOf } from '../draws';

/** An enemy or boss, from `enemy_property.xml`. */
export class EnemyPropertyConfig {
  sid = 0;
  name = '';
  icon = '';
  level = 0;
  quality = 0;
  /** Prefix of the model name; a skin number follows. */
  modelId = '';
  /** In ten-thousandths. */
  modelSize = 0;
  /** Scale of the whole figure, in ten-thousandths. */
  scale = 0;
  /** Skin numbers with weights out of 10,000. */
  image = '';
  skillKeys = '';
  /** Additional skill of a boss. */
  franticSkill = 0;
  /** Bone point for hit effects. */
  atkPosType = 0;
  professionType = 0;
  elementType = 0;
  hp = 0;

  // Used only by the server.
  atk = 0;
  def = 0;
  speed = 0;
  evade = 0;
  heal = 0;
  hitEffectRate = 0;
  resist = 0;
  doubleAtk = 0;
  hurt = 0;
  tenacity = 0;
  injury = 0;
  franticHp = 0;
  elementLevel = 0;
  elementValue = 0;

  /** Draws a skin number. Returns 0 if the weights add up to less than 10,000 and the draw exceeds them. */
  getWeightImage(): number {
    const images = weightedOf(this.image);
    return Number(images[drawIndex(images, 10000)]?.key ?? 0);
  }
}
