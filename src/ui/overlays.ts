import type { Sprite } from '../engine';

/** One object for the whole run that is shown now here, now there. */
export interface Overlay {
  show(host: Sprite): void;
  hide(): void;
}

/** Views of features that stand over the bottom tabs. Each feature adds its own at the start. */
export const overlays = {
  /** Over the home village and the world map, lowest first. */
  entrances: [] as Overlay[],
  /** On the lower part of the battle tab, while the tab itself is shown. */
  battlePanels: [] as Overlay[],
  /** Puts the strip of system notices under the head bar; the battle tab has a place of its own for it. */
  showNotices(): void {},
  /** How far entrances under the head bar reach into the stage; 0 while there are none. */
  entrancesDepth: 0,
};
