import { loader } from '../engine';
import { tellTables } from './outside';

export { ClientComData } from './ClientComData';
export { ConfigManager } from './ConfigManager';
export { drawIndex, type Weighted, weightedOf } from './draws';
export { EquipAttVo } from './EquipAttVo';
export { goodsIn } from './lists';
export { type Outside, tellTables } from './outside';
export { readRows } from './reader';
export { HTTPReqType } from './records/HTTPReqType';
export { LineupGridVo } from './records/LineupGridVo';
export { ServerInfoVo } from './records/ServerInfoVo';
export { SkillUpLvVo } from './records/SkillUpLvVo';
export * from './rows';

// Programs outside the client read the tables from disk: they import `ConfigManager` itself and tell it how.
tellTables({
  takeText(path) {
    const text = loader.cached<string>(path);
    loader.drop(path);
    return text;
  },
});
