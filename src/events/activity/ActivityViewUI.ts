import { layout } from '../../engine';
import { banner, cover, emptyNote, image, page, picture, roundButton, STAGE } from '../../ui/parts';

/** The activity centre: a strip of tabs, and the container for the selected page. */
export class ActivityViewUI extends layout({
  type: 'View',
  props: STAGE,
  child: [
    cover('img_Mask'),
    page(14, 232, 722, 1072),
    ...banner('lab_title', '活动', 192, 'large'),
    picture('unpack/Activity/morning.png', { x: 50, y: 300 }),
    emptyNote('lab_None', '暂无活动', 900),
    { type: 'Box', var: 'A_ViewStack', props: STAGE },
    picture('unpack/Activity/light_bar.png', { mouseEnabled: true }),
    {
      type: 'List',
      var: 'm_list',
      props: { x: 55, y: 14, width: 640, height: 150, repeatY: 1, repeatX: 4, hScrollBarSkin: '', elastic: true },
      child: [
        {
          type: 'Box',
          renderType: 'render',
          props: { name: 'render', width: 160, height: 140 },
          child: [
            { type: 'Clip', var: 'clip_activity', props: { clipY: 2 } },
            image('title_red', { x: 126, y: 4, skin: 'Activity/h07.png' }),
          ],
        },
      ],
    },
    roundButton('a_left', 'common/btn_left.png', 10, 50, { width: 52, height: 52 }),
    roundButton('a_right', 'common/btn_right.png', 688, 50, { width: 52, height: 52 }),
    roundButton('btn_close', 'common/btn_close.png', 668, 216, { name: 'btnClose' }),
  ],
}) {}
