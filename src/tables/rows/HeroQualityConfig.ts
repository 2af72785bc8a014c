/** A quality grade of dragons, of `pet_quality.xml`. */
export class HeroQualityConfig {
  sid = 0;
  /** The grade's letters. */
  name = '';
  /** The quality frame; some icons start one lower. */
  property = 0;
  qualityType = 0;
  lockSkillPrice = 0;

  // The server's own.
  propertyNum = 0;
  releaseMoney = 0;

  /** The quality class that is shown, from 0. */
  getShowQualityInd(): number {
    return Math.max(0, this.qualityType - 1);
  }
}
