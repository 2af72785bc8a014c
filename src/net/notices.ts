/** Messages that the connection shows to the player. Upper layers provide the views. */
export interface Notices {
  /** A refused request: floats in the middle of the stage. */
  failure(text: string): void;
  /** The gate refused the login: floats in the middle of the stage. */
  loginRefused(text: string): void;
  /** Asks yes or no; either answer calls `answered`. */
  connectionLost(text: string, answered: () => void): void;
  /** The lost connection is answered: whoever was past the login goes back to it. */
  leaveGame(): void;
  /** The connection has ended by itself. */
  closed(): void;
}

export const notices: Notices = {
  failure: (text) => console.warn(text),
  loginRefused: (text) => console.warn(text),
  connectionLost: (text) => console.warn(text),
  leaveGame() {},
  closed() {},
};

/** Replaces some of the notices. */
export function provideNotices(parts: Partial<Notices>): void {
  Object.assign(notices, parts);
}
