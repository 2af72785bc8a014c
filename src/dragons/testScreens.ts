/*
 * Opens dragon screens with sample data, each through a function that runs when called.
 */
import { HeroVo } from '../state';
import { ModuleManager, ModuleRegister } from '../ui';
import { HeroFeedMediator } from './care/HeroFeedMediator';
import { HeroTabFeatureHelpDialog } from './features/HeroTabFeatureHelpDialog';
import type { HeroMediator } from './hero/HeroMediator';
import { TeamRecommendMediator } from './lineup/TeamRecommendMediator';

/**
 * The lineup is shown from within the hero screen, so that one is opened through the module
 * manager first. The hero screen is what gets returned.
 */
function openLineup(): HeroMediator {
  const screen = ModuleManager.ins.showModuleMediator(ModuleRegister.heroMediator) as HeroMediator;
  screen.showLineupMediator();
  return screen;
}

const heroVo = Object.assign(new HeroVo(), { configId: 110000001 });

export default {
  HeroFeedMediator: () => new HeroFeedMediator(heroVo).open(),
  HeroTabFeatureHelpDialog: () => new HeroTabFeatureHelpDialog().open(),
  LineupMediator: openLineup,
  TeamRecommendMediator: () => new TeamRecommendMediator().open(),
};
