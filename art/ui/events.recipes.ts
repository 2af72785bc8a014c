// Quests, settings.

import { atlas } from '../pipeline/pictures.ts';
import { titles } from './parts.ts';

export default [
  atlas('res/atlas/quest.atlas', titles({ img_txt_mrrw: '每日任务' })),
  atlas('res/atlas/setting.atlas', {}),
  atlas('res/atlas/btnimg.atlas', {}),
  atlas('res/atlas/role.atlas', {}),
  atlas('res/atlas/template.atlas', {}),
  atlas('res/atlas/template/ButtonTab.atlas', {}),
  atlas('res/atlas/template/PageBar.atlas', {}),
];
