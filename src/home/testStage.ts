import { frames, loader, stage } from '../engine';
import { ConfigManager } from '../tables';
import { LayerManager } from '../ui';

/** Opens the stage with its layers, on frames that the test steps, and reads the modules and these tables. */
export async function openStage(...tables: string[]): Promise<void> {
  frames.manual();
  await stage.start();
  LayerManager.ins.init();
  const files = ['module', ...tables].map((name) => ({ url: `res/config/${name}.xml`, kind: 'text' }) as const);
  await new Promise<void>((done) => loader.load(files, { done }));
  ConfigManager.ins.parseModuleConfigDic();
}
