import { stage } from './stage';

/** Sends a pointer event as the page does, at a point of the stage. */
export function point(type: 'down' | 'move' | 'up' | 'cancel', x: number, y: number, pointerId = 1): void {
  const { left, top, width } = stage.canvas.getBoundingClientRect();
  const scale = width / stage.width;
  const at = { clientX: left + x * scale, clientY: top + y * scale };
  stage.canvas.dispatchEvent(new PointerEvent(`pointer${type}`, { ...at, pointerId, bubbles: true }));
}

export function tap(x: number, y: number): void {
  point('down', x, y);
  point('up', x, y);
}
