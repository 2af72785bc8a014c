const FADE_MS = 250;

/** Fades out the page's own logo, which covers the stage until its first picture. */
export function uncover(): void {
  const cover = document.getElementById('cover');
  if (!cover) return;
  cover.style.pointerEvents = 'none';
  cover.animate({ opacity: 0 }, FADE_MS).onfinish = () => cover.remove();
}
