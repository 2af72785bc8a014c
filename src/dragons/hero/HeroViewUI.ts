import { layout } from '../../engine';
import { backdrop, redDot, sheet, tab } from '../../ui/parts';

/** The dragon screen: the selected dragon above, its tabs in the middle, the list of dragons below. */
export class HeroViewUI extends layout({
  type: 'View',
  props: { width: 750, height: 1334 },
  child: [
    backdrop,
    { type: 'Box', var: 'boxTopView' },
    tab('btnAttr', '属性', 30, 514),
    tab('btnSkill', '技能', 204, 514),
    tab('btnSpecial', '特征', 378, 514),
    sheet(-2, 576, 754, 300),
    redDot('img_SkillNew', 342, 514),
    { type: 'Box', var: 'boxMiddleView' },
    { type: 'Box', var: 'box_Board', props: { y: 852 } },
  ],
}) {}
