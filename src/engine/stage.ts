import { Sprite } from './sprite';

export declare class Stage extends Sprite {
  /** Starts the renderer and puts its canvas on the page; the whole design area is always shown, centred on black. */
  start(options?: { parent?: HTMLElement; renderer?: 'webgl' | 'canvas' }): Promise<void>;
  readonly canvas: HTMLCanvasElement;
}

/** The one stage, 750 × 1334 design pixels. */
export declare const stage: Stage;
