/*
 * Maps names to functions that open a screen with sample data. Two of them go through the module
 * manager by name; the others construct the screen directly, with callbacks that do nothing where
 * one is needed.
 */
import { AttAllInfo, HeroVo } from '../state';
import { ModuleManager } from '../ui';
import { COME_FROM } from './COME_FROM';
import { ApplyList } from './offers/ApplyList';
import { ManualSearch } from './offers/ManualSearch';
import { MarketList } from './offers/MarketList';
import { unbornPreviewMediator } from './preview/unbornPreviewMediator';
import { SureFreeMediator } from './release/SureFreeMediator';

/**
 * One object serves each entry that needs a dragon, so a screen that changes it changes it for the
 * others too.
 */
const hero = Object.assign(new HeroVo(), {
  heroId: 1n,
  configId: 110000002,
  image: 11,
  qualityId: 10005,
  attInfo: new AttAllInfo(),
});
const nothing = () => {};

export default {
  BreedSuccess: () => ModuleManager.ins.showScreen('BreedSuccess', { eggId: 1n }),
  GetDragonInfo: () => ModuleManager.ins.showScreen('GetDragonInfo', hero),
  ApplyList: () => new ApplyList(hero, [], nothing).open(),
  ManualSearch: () => new ManualSearch(1n, nothing).open(),
  MarketList: () => new MarketList(nothing).open(),
  // The coin total of 50 is simply passed in; it is not worked out from the sample dragon.
  SureFreeMediator: () => new SureFreeMediator([hero], 50, nothing).open(),
  unbornPreviewMediator: () => new unbornPreviewMediator(COME_FROM.MARKET_HOOK, hero).open(),
};
