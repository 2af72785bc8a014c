import type { Image, Label } from '../engine';
import type { ServerInfoVo } from '../tables';
import { image, inks, label, nameStyle } from '../ui/parts';

/** Text, colour and outline by server state. */
const states = [
  ['维护', '#FFD35B', inks.ink],
  ['爆满', '#ff0000', inks.light],
  ['流畅', '#C9F461', inks.ink],
] as const;

/** Icon, name and state of a server, for a background of 400 × 46. */
export const serverLine = <const S extends string>(state: S) =>
  [
    image('imgServState', { x: 14, y: 9 }),
    label('lblServName', { x: 52, y: 6, width: 236, fontSize: 26, bold: true, color: inks.ink }),
    label(state, { x: 302, y: 6, width: 84, fontSize: 26, align: 'center', ...nameStyle }),
  ] as const;

/** Fills a server line. Unknown higher states are shown as the last one. */
export function showServer(server: ServerInfoVo, name: Label, sign: Image, word: Label): void {
  name.text = server.serverName;
  const known = Math.min(Math.max(server.state, 0), states.length - 1);
  const [text, color, strokeColor] = states[known] ?? states[0];
  sign.skin = `login/img_state${known}.png`;
  Object.assign(word, { text, color, strokeColor });
}
