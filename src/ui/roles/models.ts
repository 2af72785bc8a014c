import { GameConfig } from '../../core';
import type { SkeletonFile } from '../../engine';

const ROLES = 'res/outside/spine/role/';

/** Files to try in order: the figure's own model, its default look, and the default dragon. */
export function roleModels(modelId: string): string[] {
  const plain = modelId.replace(/\d\d$/, '11');
  return [...new Set([modelId, plain, GameConfig.HERO_DEFAULT_ANI_MODELID])].map((name) => `${ROLES}${name}.sk`);
}

/** Tries each file once. If none can be loaded, the file creates empty figures, whose animations still end. */
export function loadModel(file: SkeletonFile, [url, ...others]: readonly string[], done: () => unknown): void {
  if (url === undefined) done();
  else file.load(url, () => (file.loaded ? done() : loadModel(file, others, done)));
}
