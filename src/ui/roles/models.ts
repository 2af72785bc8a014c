import { GameConfig } from '../../core';
import type { SkeletonFile } from '../../engine';

const ROLES = 'res/outside/spine/role/';

/** A figure's own model, the same in its plain look, and the dragon that stands in for all others. */
export function roleModels(modelId: string): string[] {
  const plain = modelId.replace(/\d\d$/, '11');
  return [...new Set([modelId, plain, GameConfig.HERO_DEFAULT_ANI_MODELID])].map((name) => `${ROLES}${name}.sk`);
}

/** Tries each address once. When none can be loaded, the file gives empty figures, which end their plays all the same. */
export function loadModel(file: SkeletonFile, [url, ...others]: readonly string[], done: () => unknown): void {
  if (url === undefined) done();
  else file.load(url, () => (file.loaded ? done() : loadModel(file, others, done)));
}
