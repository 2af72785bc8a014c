import { tidy } from '../../../ui/tidy';
import { ChatItemContentVo, type Shared } from '../ChatItemContentVo';
import type { Run, Words } from './flow';
import { sharedThing } from './sharedThing';

/** Name of a shared item that the tables don't know, for example one from a newer version. */
const UNKNOWN = '[未知物品]';

/** The faces that have a picture. */
export const FACES = Array.from({ length: 46 }, (_, i) => i + 1);

export const faceSkin = (face: unknown): string =>
  FACES.map(String).includes(String(face)) ? `res/outside/icons/faces/face${face}.png` : '';

/** Converts a chat line into runs: text in the style of `words`, faces, and names of shared things. */
export function runsOf(contents: readonly ChatItemContentVo[], words: Omit<Words, 'text'>): Run[] {
  return contents.map(({ type, data }): Run => {
    if (type === ChatItemContentVo.TYPE_MSG) return { ...words, text: tidy(String(data)) };
    if (type === ChatItemContentVo.TYPE_FACE) return { face: faceSkin(data) };
    const thing = sharedThing(data as Shared);
    if (!thing) return { ...words, text: UNKNOWN };
    const { name, color, tap } = thing;
    return { text: `[${name}]`, color, tap, bold: true, isLink: true, mask: words.mask };
  });
}
