import { loader } from '../engine';
import { provideTableHooks } from './hooks';

export { ClientComData } from './ClientComData';
export { ConfigManager } from './ConfigManager';
export { drawIndex, type Weighted, weightedOf } from './draws';
export { EquipAttVo } from './EquipAttVo';
export { goodsName, type Names } from './goodsName';
export { provideTableHooks, type TableHooks } from './hooks';
export { goodsIn } from './lists';
export { readRows } from './reader';
export { HTTPReqType } from './records/HTTPReqType';
export { LineupGridVo } from './records/LineupGridVo';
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
