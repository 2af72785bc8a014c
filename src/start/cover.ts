const FADE_MS = 250;

/** The page shows a mark of its own until the stage has a picture. */
export function uncover(): void {
  const cover = document.getElementById('cover');
  if (!cover) return;
  cover.style.pointerEvents = 'none';
  cover.animate({ opacity: 0 }, FADE_MS).onfinish = () => cover.remove();
}
