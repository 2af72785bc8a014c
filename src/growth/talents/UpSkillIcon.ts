/*
 * Paints one slot from the state passed in and keeps none of its own. The owner handles the clicks
 * and switches the highlight `img_icon_bg`. The talent's picture ignores the mouse, so a click on
 * it reaches the frame beneath.
 */
import { layout } from '../../engine';
import type { RoleSkillConfig } from '../../tables';
import { iconOf } from '../../ui';
import { image, roundButton } from '../../ui/parts';

/**
 * The anchor puts the middle of each picture at 75, half of 150, so skins of different sizes stay
 * centred.
 */
const CENTRE = { x: 75, y: 75, anchorX: 0.5, anchorY: 0.5 } as const;

/** A slot for a talent in fights. */
export class UpSkillIcon extends layout({
  type: 'View',
  props: { width: 150, height: 150 },
  child: [
    image('img_icon_bg', { ...CENTRE, skin: 'roleskill/img_bg_tfktxz2.png', visible: false }),
    image('img_icon_bg1', { ...CENTRE, skin: 'roleskill/img_bg_tfkt6.png', mouseEnabled: true }),
    image('img_Icon', { ...CENTRE, scaleX: 0.6, scaleY: 0.6, mouseEnabled: false }),
    roundButton('btn_DownSkill', 'roleskill/btn_tfclose.png', 104, 0, { visible: false }),
  ],
}) {
  /** Without a talent the slot is empty. A locked slot is grey. */
  updateIcon(row: RoleSkillConfig | undefined, isOpen: boolean, isPvp: boolean): void {
    const { img_Icon: icon, img_icon_bg1: frame } = this;
    this.gray = !isOpen;
    this.btn_DownSkill.visible = row !== undefined;
    if (row) {
      frame.skin = 'roleskill/brGrid_hl.png';
      icon.skin = iconOf.talent(row.skillIcon);
    } else {
      // An empty slot differs by type of fight: frame 6 against players, frame 7 for adventures.
      frame.skin = `roleskill/img_bg_tfkt${isPvp ? 6 : 7}.png`;
      icon.skin = `roleskill/btn_tfmore${isPvp ? '' : 2}.png`;
    }
  }
}
