import { sceneChanges } from './sceneChanges';
import { stage } from './stage';

type Type = 'down' | 'move' | 'up' | 'cancel';

function send(type: Type, x: number, y: number, pointerId = 1): void {
  const { left, top, width } = stage.canvas.getBoundingClientRect();
  const scale = width / stage.width;
  const at = { clientX: left + x * scale, clientY: top + y * scale };
  stage.canvas.dispatchEvent(new PointerEvent(`pointer${type}`, { ...at, pointerId, bubbles: true }));
}

/** Sends a pointer event at a stage position. Pending scene changes count as seen. */
export function point(type: Type, x: number, y: number, pointerId?: number): void {
  if (type === 'down') sceneChanges.clear();
  send(type, x, y, pointerId);
}

export function tap(x: number, y: number): void {
  point('down', x, y);
  point('up', x, y);
}

/** Taps without marking pending scene changes as seen. */
export function quickTap(x: number, y: number): void {
  send('down', x, y);
  send('up', x, y);
}
