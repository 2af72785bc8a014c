import { tween } from '../../engine';
import { type Part, Tableau } from './Tableau';

const STAYS = 1350;
const LEAVES = 250;
const WIDTH = 800;

/** A band flies in, a roaring dragon's head appears on it, then the text. */
const parts: readonly Part[] = [
  { skin: 'verdict/boss_band.png', from: { x: -WIDTH }, ms: 280, ease: 'expoOut' },
  { skin: 'verdict/boss_head.png', x: -250, from: { scaleX: 0, scaleY: 0 }, delay: 220, ms: 280, ease: 'backOut' },
  { skin: 'verdict/boss_words.png', x: 70, from: { scaleX: 2, scaleY: 2, alpha: 0 }, delay: 400, ms: 160 },
];

/** Announces a boss across the stage, and removes itself. */
export function bossBanner(x: number, y: number): Tableau {
  const banner = new Tableau(parts, () => {
    const done = () => banner.destroy();
    tween(banner, { x: x + WIDTH }, LEAVES, { delay: STAYS, ease: 'backIn', owner: banner, done });
  });
  return Object.assign(banner, { x, y });
}
