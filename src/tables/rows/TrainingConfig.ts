/** A grade of dragon training, of `dragon_training.xml`. */
export class TrainingConfig {
  sid = 0;
  moneyType = 0;
  moneyAmount = 0;
  /** In minutes. */
  trainingTime = 0;
  /** A minute. */
  dragonExp = 0;
  /** A minute. */
  dragonskillExp = 0;

  // The server's own.
  elementType = 0;
}
