import type { Sprite } from '../engine';

/** A view with a single instance that moves between screens. */
export interface Overlay {
  show(host: Sprite): void;
  hide(): void;
}

/** Views of features above the bottom tabs. Each feature registers its own at startup. */
export const overlays = {
  /** On the home village and the world map, lowest first. */
  entrances: [] as Overlay[],
  /** On the lower part of the battle tab. */
  battlePanels: [] as Overlay[],
  /** Shows system notices under the head bar. The battle tab has its own place for them. */
  showNotices(): void {},
};
