/*
 * Shows one parent of a breeding pair on its half of the screen. Both public methods turn their
 * dragon into a `Parent` and meet in `show`, which fills in the traits, quality and eggs, renews
 * the model and slides in the plate. A card can be shown repeatedly; only the model is carried
 * over, as long as it looks the same.
 */
import { GameConfig } from '../../core';
import { tween } from '../../engine';
import type { HeroVo } from '../../state';
import { ConfigManager } from '../../tables';
import { CommonUtil } from '../../ui';
import { inks } from '../../ui/parts';
import { UIRole } from '../../ui/roles';
import { DragonInfoVerUI } from './DragonInfoVerUI';
import { type Offer, offeredParent, ownParent, type Parent } from './Parent';
import { showTraits } from './traits';

/**
 * Frames of the egg clips.
 */
const USED = 1;
const LEFT = 0;

/** Positions of plate and details, mirrored for the two halves. `sizeGrid` is "top,right,bottom,left". */
const sides = {
  left: {
    plate: { x: -45, skin: 'mating/img_dk_l.png', sizeGrid: '29,357,70,20' },
    places: { spr_Info: 0, spr_Name: 86, clip_DragonQua: 8, img_sex: 306 },
    from: -408,
    beyond: 30,
  },
  right: {
    plate: { x: 0, skin: 'mating/img_dk_r.png', sizeGrid: '29,13,70,358' },
    places: { spr_Info: 40, spr_Name: 10, clip_DragonQua: 314, img_sex: 64 },
    from: 405,
    beyond: -30,
  },
} as const;

/** Card of a dragon chosen for breeding. */
export class DragonInfoVer extends DragonInfoVerUI {
  private readonly modelScale = CommonUtil.getHeroScale(252, 237);
  /**
   * `look` joins `configId` and `image`. While it stays equal the role is reused; otherwise the
   * old one is disposed before the next is built.
   */
  private model: { role: UIRole; look: string } | undefined;

  showByHeroVo(dragonInfo: HeroVo, left: boolean): void {
    this.show(ownParent(dragonInfo), left);
  }

  showByPetRegisterInfoVo(dragonInfo: Offer, left: boolean): void {
    this.show(offeredParent(dragonInfo), left);
  }

  private show(parent: Parent, left: boolean): void {
    const { qualityId, mating, matingLimit } = parent;
    showTraits(this, parent, true);
    const quality = ConfigManager.ins.getHeroQualityConfig(qualityId)?.getShowQualityInd() ?? 0;
    this.lab_Name.color = GameConfig.QUALITY_COLORS[quality] ?? inks.light;
    this.clip_DragonQua.index = CommonUtil.quaIdToNum(qualityId) ?? 0;
    // With a limit of 3 and 1 mating, the first three eggs are visible and the first is marked as
    // used. There are five clips, so a higher limit shows five.
    for (const [i, egg] of this.eggs.entries()) {
      egg.visible = i < matingLimit;
      egg.index = i < mating ? USED : LEFT;
    }
    // A negative horizontal scale mirrors the model on the left half.
    this.showModel(parent, left ? -1 : 1);
    this.slideIn(sides[left ? 'left' : 'right']);
  }

  private showModel({ configId, image }: Parent, facing: 1 | -1): void {
    const look = `${configId}/${image}`;
    if (this.model?.look === look) return;
    this.model?.role.dispose();
    const role = new UIRole(configId, false, image);
    role.addParent(this.spr_Dragon, 0, 0, facing * this.modelScale, this.modelScale);
    this.model = { role, look };
  }

  /**
   * The left plate starts at -408, overshoots to 30 in 150 ms and settles at 0 in another 100. The
   * start is set directly, so a repeated call slides in from outside again.
   */
  private slideIn({ plate, places, from, beyond }: (typeof sides)['left' | 'right']): void {
    Object.assign(this.img_bg_plate, plate);
    for (const [name, x] of Object.entries(places)) this[name as keyof typeof places].x = x;
    this.spr_move.x = from;
    const settle = () => tween(this.spr_move, { x: 0 }, 100, { owner: this });
    tween(this.spr_move, { x: beyond }, 150, { owner: this, done: settle });
  }
}
