/*
 * Keeps one animated figure in a container and replaces it only when the look of the dragon
 * changes. Until `show` has created a figure, the motions do nothing.
 */
import type { Sprite } from '../../engine';
import type { HeroVo } from '../../state';
import { CommonUtil } from '../../ui';
import { RoleSpineAinName, UIRole } from '../../ui/roles';

const SIZE = CommonUtil.getHeroScale(240, 200);

/** Animated figure of the selected dragon. */
export class DragonFigure {
  private role: UIRole | undefined;
  private look = '';

  constructor(
    private readonly container: Sprite,
    private readonly size = SIZE,
  ) {}

  show({ configId, image }: HeroVo): void {
    // Two dragons with the same kind and image share a look, so switching between them keeps the
    // running figure.
    const look = `${configId},${image}`;
    if (look === this.look) return;
    this.look = look;
    // The field holds a single figure, so the old one is disposed of before its reference is lost.
    this.role?.dispose();
    this.role = new UIRole(configId, false, image);
    this.role.addParent(this.container, 0, 0, this.size, this.size);
  }

  playBite(): void {
    this.act(RoleSpineAinName.z_z_yao);
  }

  /** For a level-up. */
  playCheer(): void {
    this.act(RoleSpineAinName.z_z_buff);
  }

  private act(motion: string): void {
    // Reads `role` again when the motion ends, so the standing pose goes to the figure that is
    // current by then.
    this.role?.aniPlay(motion, false, () => this.role?.aniPlay(RoleSpineAinName.STAND));
  }
}
