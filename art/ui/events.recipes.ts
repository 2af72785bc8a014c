// Activities, quests, settings.

import { at, outline, plate, rect, type ToneName, tones } from '../kit/index.ts';
import { atlas, picture } from '../pipeline/pictures.ts';
import { dot } from './marks.ts';
import { type Draw, labels, sized, titles } from './parts.ts';

/** A day of the monthly sign-in. */
const day = (tone: ToneName, rim: ToneName): Draw =>
  sized(
    124,
    140,
    at(3, 2, plate(118, 128, { tone, r: 18, lip: 6 })),
    rect(11, 10, 102, 112, 12, outline(tones[rim].base, 3)),
  );

export default [
  atlas('res/atlas/Activity.atlas', {
    'h07.png': dot,
    'img_bg_mrqdb.png': day('gold', 'cream'),
    'img_bg_mrqds.png': day('parchment', 'sand'),
    ...labels({ img_ligm: '立即购买', img_licz: '立即充值' }),
  }),
  atlas('res/atlas/quest.atlas', titles({ img_txt_mrrw: '每日任务' })),
  atlas('res/atlas/setting.atlas', {}),
  atlas('res/atlas/btnimg.atlas', {}),
  atlas('res/atlas/role.atlas', {}),
  atlas('res/atlas/template.atlas', {}),
  atlas('res/atlas/template/ButtonTab.atlas', {}),
  atlas('res/atlas/template/PageBar.atlas', {}),
  picture(
    'unpack/Activity/light_bar.png',
    sized(
      750,
      170,
      rect(0, 0, 750, 170, 0, { fill: tones.teal.edge, opacity: 0.55 }),
      rect(0, 0, 750, 4, 0, { fill: tones.gold.base }),
      rect(0, 166, 750, 4, 0, { fill: tones.gold.base }),
    ),
  ),
];
