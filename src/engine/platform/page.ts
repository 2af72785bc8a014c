type Handler = (() => unknown) | undefined;

/** The operating system under the page. */
export const system: 'android' | 'ios' | 'other' = systemOf(globalThis.navigator?.userAgent ?? '');

function systemOf(userAgent: string): typeof system {
  if (/android/i.test(userAgent)) return 'android';
  return /iphone|ipad|ipod/i.test(userAgent) ? 'ios' : 'other';
}

let focusHandler: Handler;
let blurHandler: Handler;
let inFront = true;

/** One slot each; a new handler replaces the old. */
export function onWindowFocus(handler: Handler): void {
  focusHandler = handler;
}

export function onWindowBlur(handler: Handler): void {
  blurHandler = handler;
}

/** Phones hide a page without taking its focus, desktops take the focus of a page that stays visible. */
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
