import { drawIndex, weightedOf } from '../draws';

/** An enemy or boss of `enemy_property.xml`. */
export class EnemyPropertyConfig {
  sid = 0;
  name = '';
  icon = '';
  level = 0;
  quality = 0;
  /** Followed by an image number. */
  modelId = '';
  /** In ten-thousandths. */
  modelSize = 0;
  /** Of the whole figure, in ten-thousandths. */
  scale = 0;
  /** Image numbers with their weights out of 10000. */
  image = '';
  skillKeys = '';
  /** A further skill of bosses. */
  franticSkill = 0;
  /** The bone point where hits are shown. */
  atkPosType = 0;
  professionType = 0;
  elementType = 0;
  hp = 0;

  // The server's own.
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

  /** Draws the image number of one figure; 0 when the weights leave a gap and the draw falls into it. */
  getWeightImage(): number {
    const images = weightedOf(this.image);
    return Number(images[drawIndex(images, 10000)]?.key ?? 0);
  }
}
