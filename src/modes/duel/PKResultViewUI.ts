/*
 * Lays out the result of a duel as two boxes in the same place, one for each verdict. The mediator
 * shows one and hides the other, while the background and the button lie outside them and serve
 * both.
 */
import { layout } from '../../engine';
import { button, inks, label, picture } from '../../ui/parts';

/**
 * Both notices share this whole style; the rewards below leave the colour to each box.
 */
const notice = { x: 60, y: 82, width: 630, align: 'center', fontSize: 27, color: inks.light } as const;
const reward = { y: 124, width: 750, align: 'center', fontSize: 34, bold: true } as const;

/**
 * Negative y values put the scene and the title above the panel's upper edge, where they stand out
 * of the box.
 */
const verdict = (scene: string, title: string) =>
  [
    picture(`unpack/pk/${scene}.png`, { y: -508 }),
    picture(`pk/${title}.png`, { x: 375, y: -46, anchorX: 0.5, scaleX: 1.15, scaleY: 1.15 }),
  ] as const;

/** The result of a duel. */
export class PKResultViewUI extends layout({
  type: 'View',
  props: { width: 750, height: 280 },
  child: [
    picture('common/img_bg6deep.png', { width: 750, height: 190, sizeGrid: '26,26,26,26' }),
    {
      type: 'Box',
      var: 'boxSuccess',
      props: { width: 750, height: 190 },
      child: [
        ...verdict('won', 'img_txt_jdsl'),
        label('lblWinNotice', notice),
        label('lblWinReward', { ...reward, color: '#ffe27a' }),
      ],
    },
    {
      type: 'Box',
      var: 'boxFail',
      props: { width: 750, height: 190 },
      child: [
        ...verdict('lost', 'img_txt_jdsb'),
        label('lblFailNotice', notice),
        label('lblFailReward', { ...reward, color: '#ffb59a' }),
      ],
    },
    button('btnSure', '确定', 'gold', { x: 255, y: 206, width: 240, height: 92 }),
  ],
}) {}
