// Quests, settings.

import { atlas } from '../pipeline/pictures.ts';

/**
 * Lists six atlases by path and passes each an empty set of drawings, so none is drawn here.
 */
export default [
  atlas('res/atlas/quest.atlas', {}),
  atlas('res/atlas/setting.atlas', {}),
  atlas('res/atlas/role.atlas', {}),
  atlas('res/atlas/template.atlas', {}),
  atlas('res/atlas/template/ButtonTab.atlas', {}),
  atlas('res/atlas/template/PageBar.atlas', {}),
];
