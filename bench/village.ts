/*
 * Measures the village while it is dragged, against a bare scene. The village is first built up
 * completely under manual frames, and the same stepping then drives the measured work.
 */
import { frames, loader, Skeleton, type Sprite } from '../src/engine/index.ts';
import { PlayerVillageMediator } from '../src/home/village/PlayerVillageMediator.ts';
import { GameDataManager } from '../src/state/index.ts';
import { ConfigManager } from '../src/tables/index.ts';
import { LayerManager, ModuleManager, ModuleRegister } from '../src/ui/index.ts';
import { againstBareScene, filesArrive, startQuarter } from './bareScene.ts';
import type { Times } from './measurements.ts';

const FRAME = 16;
/** The buildings and the player. */
const FIGURES = 15;

const load = (url: string) => new Promise<void>((done) => loader.load({ url }, { done }));
/**
 * Counts the node itself and all its descendants: a skeleton holding two others gives 3.
 */
const figuresIn = (node: Sprite): number =>
  node.children.reduce((count, child) => count + figuresIn(child), node instanceof Skeleton ? 1 : 0);

/** Opens the village with all buildings unlocked. */
async function enterVillage(): Promise<PlayerVillageMediator> {
  frames.manual();
  await startQuarter();
  LayerManager.ins.init();
  await load('res/config/module.xml');
  await load('res/atlas/playervillage.atlas');
  // Needs `module.xml`, so it runs after that file has loaded and before the module is shown.
  ConfigManager.ins.parseModuleConfigDic();
  GameDataManager.ins.firstIntoMain = false;
  Object.assign(GameDataManager.ins.selfPlayerData, { level: 99n, mapSceneMaxId: 99999n });
  ModuleManager.ins.register('PlayerVillageMediator', PlayerVillageMediator);
  const village = ModuleManager.ins.showModuleMediator(ModuleRegister.playerVillageMediator) as PlayerVillageMediator;
  // Figures appear as their files arrive, so each round steps a frame and then lets files in.
  // Measuring earlier would miss some of them.
  while (figuresIn(village.getView()) < FIGURES) {
    frames.step(FRAME);
    await filesArrive();
  }
  return village;
}

/** Frames of the village while it is dragged, all buildings animated, against a plain scene of the same pictures. */
export async function homeVillage(): Promise<Times> {
  const { sprElements } = (await enterVillage()).getView();
  return againstBareScene(() => {
    // One pixel per frame, so that no two frames show the village at the same place.
    sprElements.x--;
    frames.step(FRAME);
  });
}
