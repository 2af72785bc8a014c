import { loader, stage } from '../engine';

const FADE_MS = 500;
/** The same size as on the login's dragons, independent of the window. */
const SCALE = '64px';
const rim = '0 0 0 2px #4a2a1a, 0 0 0 4px #fbc84c, 0 0 0 6px #4a2a1a, 0 0 28px 10px #0b2f3d';

/** Fills the page around the stage with a pattern of scales, and draws a golden border around the game. */
export function decorateSurroundings(): void {
  const picture = { url: 'res/outside/page/scales.png', kind: 'buffer', priority: 2 } as const;
  loader.fetch<Uint8Array<ArrayBuffer>>(picture, (bytes) => {
    if (!bytes) return;
    const address = URL.createObjectURL(new Blob([bytes], { type: 'image/avif' }));
    const wall = document.createElement('div');
    wall.style.cssText = `position: absolute; inset: 0; background: #164c5b url(${address}) center / ${SCALE}`;
    document.body.prepend(wall);
    wall.animate({ opacity: [0, 1] }, FADE_MS);
    stage.canvas.style.boxShadow = rim;
    stage.canvas.animate({ boxShadow: ['none', rim] }, FADE_MS);
  });
}
