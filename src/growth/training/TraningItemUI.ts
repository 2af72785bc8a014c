/*
 * Stacks the parts for all states of a training place in one view; the mediator shows those that
 * fit. Items are 400 px wide but can stand only 350 px apart, so they overlap, and `mouseThrough`
 * lets taps on empty areas reach the neighbour.
 */
import { layout } from '../../engine';
import { button, image, inks, label, picture } from '../../ui/parts';

/**
 * Same x and width as the label of the remaining time, so that the three texts are centred on one
 * axis.
 */
const gain = { x: 32, width: 166, align: 'center', fontSize: 18, color: inks.light } as const;

/** A place of the training ground: free, taken or locked. */
export class TraningItemUI extends layout({
  type: 'View',
  props: { width: 400, height: 400, mouseThrough: true },
  child: [
    {
      type: 'Clip',
      var: 'clip_halo',
      props: { x: 80, y: 180, width: 210, height: 105, skin: 'hero/lineup/clip_lineuppos.png', clipY: 2, index: 1 },
    },
    image('view_AddHero', { x: 70, y: 98, skin: 'training/img_platform.png', mouseEnabled: true }),
    {
      type: 'Box',
      var: 'view_training',
      child: [
        { type: 'Box', var: 'boxRoleUI', props: { x: 185, y: 234, scaleX: 0.6, scaleY: 0.6 } },
        picture('training/sign.png', { x: 19, y: 228 }),
        label('time_LeaveTraining', {
          ...{ x: 32, y: 248, width: 166, align: 'center' },
          ...{ fontSize: 25, font: 'digits', bold: true, color: '#ffe27a' },
        }),
        label('lab_Exp', { ...gain, y: 277 }),
        label('lab_SkillExp', { ...gain, y: 299 }),
        button('btn_Training', '结束训练', 'gold', { x: 201, y: 250, width: 142, height: 68 }),
      ],
    },
    image('view_close', { x: 135, y: 107, skin: 'training/img_lock.png', mouseEnabled: true }),
  ],
}) {}
