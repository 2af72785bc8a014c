import { loader } from '../engine';
import { preloadPictures } from './PreLoadingView';
import { awaited, following } from './preloadList';

/** Whatever somebody asks for passes these. */
const SOON = 2;
const LATER = 3;

/** Fetches what the game needs while the player is still at the login, where the line has nothing else to do. */
export function beginPreload(loadFeatures: () => Promise<void>): void {
  loader.load(preloadPictures.map((url) => ({ url, priority: SOON })));
  loader.load(['scenes.json', 'icons.json'], {
    done: () => {
      void loadFeatures();
      loader.load(awaited().map((entry) => ({ ...entry, priority: SOON })));
      loader.load(following().map((entry) => ({ ...entry, priority: LATER })));
    },
  });
}
