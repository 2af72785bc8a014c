import { layout } from '../../engine';
import { button, cover, inks, label, page, STAGE, screenTitle, tray, well, words } from '../../ui/parts';
import { HeroIconByBlood } from './HeroIconByBlood';

/** The choice of the expedition lineup. */
export class ChangeArrayUI extends layout({
  type: 'View',
  props: STAGE,
  child: [
    cover('img_dark'),
    page(14, 128, 722, 1062),
    ...screenTitle('调整阵容'),
    tray(38, 198, 674, 820),
    {
      type: 'List',
      var: 'pan_Dragons',
      props: { x: 70, y: 222, width: 610, height: 768, repeatX: 5, spaceY: 10, vScrollBarSkin: '' },
      child: [{ type: 'View', renderType: 'render', runtime: HeroIconByBlood }],
    },
    label('lab_NoPet', { x: 70, y: 560, width: 610, align: 'center', fontSize: 28, color: inks.light }),
    well(62, 1050, 236, 72),
    words('已选择:', { x: 86, y: 1071, fontSize: 26, bold: true }),
    label('lab_selectedCount', {
      ...{ x: 184, y: 1063, width: 96, align: 'center' },
      ...{ font: 'digits', bold: true, fontSize: 36, color: inks.value },
    }),
    button('btn_Sure', '确定', 'gold', { x: 330, y: 1030, width: 352, height: 112, skin: 'common/btn_gold.png' }),
  ],
}) {}
