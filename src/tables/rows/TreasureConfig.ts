/** A reward box of `treasure.xml`, which other tables name. */
export class TreasureConfig {
  sid = 0;
  /** What the box surely holds. */
  fixedAwards = '';

  // The server's own.
  weightAwards = '';
  weightNum = 0;
  randomAwards = '';
  equipNum = 0;
  warNum = 0;

  /** Each an item and its count. */
  getFixedAwards(): string[] {
    return this.fixedAwards.split(';');
  }
}
