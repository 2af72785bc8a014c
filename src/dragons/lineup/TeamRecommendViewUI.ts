/*
 * Lays out the dialog of recommended teams, with a stack of pictures switched by tabs and an empty
 * box above it for the tap areas of the dragons.
 */
import { layout } from '../../engine';
import { cover, picture, roundButton, sheet, tab } from '../../ui/parts';

/**
 * The order must match the tabs, whose index selects the picture.
 */
export const pictures = ['chuji', 'zhongji', 'gaoji'].map((level) => `unpack/hero/img_${level}zhenxing.png`);
const PICTURE = { width: 597, height: 1034 } as const;
/**
 * Shared by the pictures and the tap areas, so both use the same coordinates.
 */
const PLACE = { x: 88, y: 194, scaleX: 0.96, scaleY: 0.96 } as const;

/** Three tabs, each with a picture of three teams. */
export class TeamRecommendViewUI extends layout({
  type: 'View',
  props: { width: 750, height: 1334 },
  child: [
    cover('img_Mask'),
    tab('btn_level0', '初级', 66, 126),
    tab('btn_level1', '中级', 240, 126),
    tab('btn_level2', '顶级', 414, 126),
    sheet(44, 198, 662, 1004),
    {
      type: 'ViewStack',
      var: 'vs_image',
      props: PLACE,
      child: pictures.map((skin, i) => picture(skin, { name: `item${i}`, ...PICTURE })),
    },
    { type: 'Box', var: 'list_dragon', props: { ...PLACE, ...PICTURE } },
    roundButton('btn_close', 'common/btn_close.png', 650, 174, { name: 'btnClose' }),
  ],
}) {}
