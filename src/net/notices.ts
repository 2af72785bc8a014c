/** What the link has to show the player. The floors above, which have a screen, take it over at the start. */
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

export function useNotices(parts: Partial<Notices>): void {
  Object.assign(notices, parts);
}
