import { loader } from '../engine';
import { provideTableHooks } from './hooks';

export { ClientComData } from './ClientComData';
export { ConfigManager } from './ConfigManager';
export { drawIndex, weightedOf } from './draws';
export { goodsName, type Names } from './goodsName';
export { provideTableHooks } from './hooks';
export { goodsIn } from './lists';
export { ServerInfoVo } from './records/ServerInfoVo';
export { SkillUpLvVo } from './records/SkillUpLvVo';
export * from './rows';

// Programs outside the browser read the tables from disk. They import `ConfigManager` directly and provide their own
// hook.
provideTableHooks({
  takeText(path) {
    const text = loader.cached<string>(path);
    loader.drop(path);
    return text;
  },
});
