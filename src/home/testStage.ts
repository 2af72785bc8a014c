import { frames, loader, stage } from '../engine';
import { ConfigManager } from '../tables';
import { LayerManager } from '../ui';

/** Opens the stage with its layers and manual frames, and reads the module table and `tables`. */
export async function openStage(...tables: string[]): Promise<void> {
  frames.manual();
  await stage.start();
  LayerManager.ins.init();
  const files = ['module', ...tables].map((name) => ({ url: `res/config/${name}.xml`, kind: 'text' }) as const);
  await new Promise<void>((done) => loader.load(files, { done }));
  ConfigManager.ins.parseModuleConfigDic();
}
