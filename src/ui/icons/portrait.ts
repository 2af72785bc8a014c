import type { Image } from '../../engine';
import { iconOf } from './iconOf';

/** Default look, which every kind has. */
const PLAIN_LOOK = 11;

/** Shows a dragon's picture. If the picture of a look is missing, the default look is shown. */
export function showPortrait(image: Image, icon: string | undefined, look: number): void {
  const plain = icon ? iconOf.dragon(`${icon}${PLAIN_LOOK}`) : '';
  image.on('failed', image, showPlain, [plain]);
  image.skin = icon ? iconOf.dragon(`${icon}${look}`) : '';
}

function showPlain(this: Image, plain: string): void {
  if (this.skin !== plain) this.skin = plain;
}
