/*
 * Draws the card of one piece of equipment: icon, name, level, description and lock, with the
 * attributes left to an embedded view. The whole card is filled in one call, and the lock can be
 * refreshed alone afterwards. That refresh relies on the earlier call, which decides whether the
 * lock is visible at all.
 */
import { GameConfig } from '../../core';
import { layout } from '../../engine';
import type { EquipVo, HeroVo } from '../../state';
import { iconOf } from '../../ui';
import { image, inks, label, picture, sheet, titleStyle } from '../../ui/parts';
import { EquipInfoView } from './EquipInfoView';

/**
 * Spread after the title style, so these values win where both set the same property.
 */
const onStage = { stroke: 5, strokeColor: '#2b1420' } as const;

/**
 * The level has no x here because it follows the end of the name, whose width is known only at run
 * time.
 */
const EquipCardUI = layout({
  type: 'View',
  props: { width: 590, height: 789, mouseEnabled: true },
  child: [
    sheet(0, 0, 590, 789),
    picture('equip/detail/showcase.png', { x: 14, y: 14 }),
    image('img_Icon', { x: 52, y: 46, width: 108, height: 108 }),
    label('lab_EquipName', { x: 200, y: 38, ...titleStyle(34), ...onStage }),
    label('lab_Level', { y: 38, ...titleStyle(32, '#8ff0a8'), font: 'digits', bold: true, stroke: 4 }),
    label('lab_Desc', { x: 200, y: 92, width: 290, wordWrap: true, leading: 6, fontSize: 21, color: inks.light }),
    {
      type: 'Clip',
      var: 'clip_Lock',
      props: { x: 504, y: 26, skin: 'equip/detail/clip_lock.png', clipY: 2, visible: false },
      child: [{ type: 'Rect', renderType: 'hit', props: { x: -8, y: -8, width: 76, height: 80 } }],
    },
    image('img_Locked', { x: 30, y: 140, skin: 'equip/detail/img_locked.png', visible: false }),
    { type: 'View', runtime: EquipInfoView, var: 'equipInfo', props: { x: 15, y: 208 } },
  ],
});

/** The card of a piece of equipment in the bag, on a dragon, or of another player. */
export class EquipCard extends EquipCardUI {
  /** Only the owner sees the lock. */
  show(piece: EquipVo, { wearer, isOwn = true }: { wearer?: HeroVo | undefined; isOwn?: boolean } = {}): void {
    const { lab_EquipName, lab_Level } = this;
    // The row may be missing. Then the name and description have no text, and the colour is that
    // of quality 0.
    const row = piece.getEquipConfig();
    this.img_Icon.skin = row ? iconOf.equip(row.icon) : '';
    lab_EquipName.text = row?.name;
    lab_EquipName.color = GameConfig.QUALITY_COLORS[row?.quality ?? 0] ?? inks.light;
    lab_Level.text = piece.addLv > 0 ? `+${piece.addLv}` : '';
    // Must come after the name is set, as it measures it: a name 150 wide puts the level at 200 +
    // 150 + 8 = 358.
    lab_Level.x = lab_EquipName.x + lab_EquipName.textWidth + 8;
    this.lab_Desc.text = row?.desc;
    // Set before the lock is drawn, because the locked picture is shown only if this is visible.
    this.clip_Lock.visible = isOwn;
    this.showLock(piece);
    this.equipInfo.fillInfoData(piece, wearer);
  }

  /**
   * The lock's state doubles as the frame of the clip, which has two. On another player's card the
   * locked picture stays hidden even at 1.
   */
  showLock({ lock }: EquipVo): void {
    this.clip_Lock.index = lock;
    this.img_Locked.visible = this.clip_Lock.visible && lock === 1;
  }
}
