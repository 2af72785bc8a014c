/** When the server draws a crusade's band: its `sid` is that of the band. */
export class CrusadeEnemyConfig {
  sid = 0;
  /** The player's level from which it comes. */
  level = 0;
  weight = 0;
}
