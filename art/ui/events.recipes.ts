// Quests, settings.

import { atlas } from '../pipeline/pictures.ts';
import { title } from './parts.ts';

export default [
  atlas('res/atlas/quest.atlas', { 'img_txt_mrrw.png': title('每日任务') }),
  atlas('res/atlas/setting.atlas', {}),
  atlas('res/atlas/role.atlas', {}),
  atlas('res/atlas/template.atlas', {}),
  atlas('res/atlas/template/ButtonTab.atlas', {}),
  atlas('res/atlas/template/PageBar.atlas', {}),
];
