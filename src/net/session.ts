/** What the gate handed out at the login; it opens the game server and goes with the usage records. Never log it. */
export const session = { code: '' };
