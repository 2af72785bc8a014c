/*
 * Exports the dragon card and player card screens by class name.
 */
import { LookHeroView } from './LookHeroView';
import { LookPlayerView } from './LookPlayerView';

export default { LookHeroView, LookPlayerView };
