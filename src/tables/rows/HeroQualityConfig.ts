/** A dragon quality, from `pet_quality.xml`. */
export class HeroQualityConfig {
  sid = 0;
  /** Displayed letters. */
  name = '';
  /** Number of the quality frame. Some icons use this number minus one. */
  property = 0;
  qualityType = 0;
  lockSkillPrice = 0;

  // Used only by the server.
  propertyNum = 0;
  releaseMoney = 0;

  /** Displayed quality class, starting at 0. */
  getShowQualityInd(): number {
    return Math.max(0, this.qualityType - 1);
  }
}
