import type { FriendVo } from '../../state';

type Presence = Pick<FriendVo, 'time' | 'near'>;

/** Those who are there come first, in their own order; then the others, who left first at the top. */
export function byPresence<P extends Presence>(players: readonly P[]): P[] {
  const gone = players.filter(({ time }) => time > 0).sort((a, b) => a.time - b.time);
  return [...players.filter(({ time }) => time === 0), ...gone];
}

/** The closest friends first, as long as they are there. */
export const friendOrder = <P extends Presence>(friends: readonly P[]): P[] =>
  byPresence([...friends].sort((a, b) => b.near - a.near));
