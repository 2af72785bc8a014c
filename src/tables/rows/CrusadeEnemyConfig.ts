/** Draw conditions of a crusade stage, used by the server. `sid` is the id of the stage. */
export class CrusadeEnemyConfig {
  sid = 0;
  /** Minimum player level. */
  level = 0;
  weight = 0;
}
