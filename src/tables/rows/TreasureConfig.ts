/** A reward box, from `treasure.xml`. Other tables refer to it. */
export class TreasureConfig {
  sid = 0;
  /** Guaranteed contents. */
  fixedAwards = '';

  // Used only by the server.
  weightAwards = '';
  weightNum = 0;
  randomAwards = '';
  equipNum = 0;
  warNum = 0;

  /** Each entry is an item id and its count. */
  getFixedAwards(): string[] {
    return this.fixedAwards.split(';');
  }
}
