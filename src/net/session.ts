/**
 * Session code from the gate. It authenticates the client to the game server and is sent with usage records. Never log
 * it.
 */
export const session = { code: '' };
