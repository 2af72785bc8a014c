import type { FriendVo } from '../../state';

type Presence = Pick<FriendVo, 'time' | 'near'>;

/** Online players first, in their given order; then offline ones, the longest absent first. */
export function byPresence<P extends Presence>(players: readonly P[]): P[] {
  const offline = players.filter(({ time }) => time > 0).sort((a, b) => a.time - b.time);
  return [...players.filter(({ time }) => time === 0), ...offline];
}

/** Online friends by closeness, then offline ones. */
export const friendOrder = <P extends Presence>(friends: readonly P[]): P[] =>
  byPresence([...friends].sort((a, b) => b.near - a.near));
