/** A grade of dragon training, from `dragon_training.xml`. */
export class TrainingConfig {
  sid = 0;
  moneyType = 0;
  moneyAmount = 0;
  /** In minutes. */
  trainingTime = 0;
  /** Per minute. */
  dragonExp = 0;
  /** Per minute. */
  dragonskillExp = 0;

  // Used only by the server.
  elementType = 0;
}
