import { layout } from '../../engine';
import { image } from '../../ui/parts';

/** A pin with the boss's head; its tip marks the position. */
export class BossStandUI extends layout({
  type: 'View',
  props: { width: 180, height: 160, anchorX: 0.5, anchorY: 1, hitTestPrior: true, mouseThrough: false },
  child: [
    {
      type: 'Image',
      var: 'img_ShowBossBox',
      props: { x: 5, y: 5, skin: 'boss/map/img_icon_boslx.png' },
      child: [image('img_BossHead', { x: 33, y: 16, width: 94, height: 94 })],
    },
  ],
}) {}
