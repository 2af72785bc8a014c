import { layout } from '../../engine';
import { cover, picture, roundButton, sheet, tab } from '../../ui/parts';

const PICTURE = { width: 597, height: 1034 } as const;

/** Three suggestions, each a picture of three teams. */
export class TeamRecommendViewUI extends layout({
  type: 'View',
  props: { width: 750, height: 1334 },
  child: [
    cover('img_Mask'),
    tab('btn_level0', '初级', 66, 114),
    tab('btn_level1', '中级', 240, 114),
    tab('btn_level2', '顶级', 414, 114),
    sheet(44, 186, 662, 1018),
    {
      type: 'ViewStack',
      var: 'vs_image',
      props: { x: 84, y: 182, scaleX: 0.975, scaleY: 0.975 },
      child: [
        picture('unpack/hero/img_chujizhenxing.png', { name: 'item0', ...PICTURE }),
        picture('unpack/hero/img_zhongjizhenxing.png', { name: 'item1', ...PICTURE }),
        picture('unpack/hero/img_gaojizhenxing.png', { name: 'item2', ...PICTURE }),
      ],
    },
    { type: 'Box', var: 'list_dragon', props: { x: 84, y: 182, scaleX: 0.975, scaleY: 0.975, ...PICTURE } },
    roundButton('btn_close', 'common/btn_close.png', 650, 162, { name: 'btnClose' }),
  ],
}) {}
