import type { Image, Label } from '../engine';

const states = [
  ['维护', '#FFD35B'],
  ['爆满', '#ff0000'],
  ['流畅', '#C9F461'],
] as const;

/** Shows a server's state by its sign, its word and its colour; what is above the known ones runs smoothly. */
export function showServerState(state: number, sign: Image, word: Label): void {
  const known = Math.min(Math.max(state, 0), states.length - 1);
  const [text, color] = states[known] ?? states[0];
  sign.skin = `login/img_state${known}.png`;
  word.text = text;
  word.color = color;
}
