type Handler = (() => unknown) | undefined;

/** The operating system. */
export const system: 'android' | 'ios' | 'other' = systemOf(globalThis.navigator?.userAgent ?? '');

function systemOf(userAgent: string): typeof system {
  if (/android/i.test(userAgent)) return 'android';
  return /iphone|ipad|ipod/i.test(userAgent) ? 'ios' : 'other';
}

/** Browsers block unencrypted connections from pages served over https. */
export const schemeFor = (protocol: 'http' | 'ws'): string =>
  globalThis.location?.protocol === 'https:' ? `${protocol}s` : protocol;

let focusHandler: Handler;
let blurHandler: Handler;
let inFront = !globalThis.document?.hidden;

/** There is one handler each. A new one replaces the previous one. */
export function onWindowFocus(handler: Handler): void {
  focusHandler = handler;
}

/** A page that was opened in a background tab counts as blurred. */
export function onWindowBlur(handler: Handler): void {
  blurHandler = handler;
  if (!inFront) handler?.();
}

/**
 * Both events are needed: phones hide the page without a blur event, and desktop windows can lose the focus while
 * visible.
 */
function turn(toFront: boolean): void {
  if (toFront === inFront) return;
  inFront = toFront;
  if (toFront) focusHandler?.();
  else blurHandler?.();
}

if (globalThis.document) {
  window.addEventListener('focus', () => turn(true));
  window.addEventListener('blur', () => turn(false));
  document.addEventListener('visibilitychange', () => turn(!document.hidden));
}
