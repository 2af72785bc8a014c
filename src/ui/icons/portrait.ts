import type { Image } from '../../engine';
import { iconOf } from './iconOf';

/** Every kind has this look. */
const PLAIN_LOOK = 11;

/** Shows a dragon's picture; a look whose picture is missing shows its kind's plain one. */
export function showPortrait(image: Image, icon: string | undefined, look: number): void {
  const plain = icon ? iconOf.dragon(`${icon}${PLAIN_LOOK}`) : '';
  image.on('failed', image, showPlain, [plain]);
  image.skin = icon ? iconOf.dragon(`${icon}${look}`) : '';
}

function showPlain(this: Image, plain: string): void {
  if (this.skin !== plain) this.skin = plain;
}
