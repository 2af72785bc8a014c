import { loader } from '../engine';
import { preloadPictures } from './PreLoadingView';
import { laterResources, requiredResources } from './preloadList';

/** Lower than the priority of files that a screen needs now. */
const SOON = 2;
const LATER = 3;

/** Loads the game's resources in the background while the player is on the login screens. */
export function beginPreload(loadFeatures: () => Promise<void>): void {
  loader.load(preloadPictures.map((url) => ({ url, priority: SOON })));
  loader.load(['scenes.json', 'icons.json'], {
    done: () => {
      void loadFeatures();
      loader.load(requiredResources().map((entry) => ({ ...entry, priority: SOON })));
      loader.load(laterResources().map((entry) => ({ ...entry, priority: LATER })));
    },
  });
}
