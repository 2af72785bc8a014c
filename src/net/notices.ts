/** Notifications from the connection to the player. Upper layers provide the views. */
export interface Notices {
  /** Shows the reason for a refused request as floating text in the middle of the stage. */
  failure(text: string): void;
  /** Opens a confirmation dialog. Both buttons call `answered`. */
  connectionLost(text: string, answered: () => void): void;
  /**
   * Called when the player has confirmed the lost connection. Returns to the login screen unless the player is still
   * there.
   */
  leaveGame(): void;
  /** Called when the connection has closed unexpectedly. */
  closed(): void;
}

export const notices: Notices = {
  failure: (text) => console.warn(text),
  connectionLost: (text) => console.warn(text),
  leaveGame() {},
  closed() {},
};

/** Overrides some of the callbacks. */
export function provideNotices(parts: Partial<Notices>): void {
  Object.assign(notices, parts);
}
