import type { Sprite } from '../../engine';
import type { HeroVo } from '../../state';
import { CommonUtil } from '../../ui';
import { RoleSpineAinName, UIRole } from '../../ui/roles';

const SIZE = CommonUtil.getHeroScale(240, 200);

/** The chosen dragon in the flesh. It breathes and blinks by itself. */
export class DragonFigure {
  private role: UIRole | undefined;
  private look = '';

  constructor(
    private readonly stand: Sprite,
    private readonly size = SIZE,
  ) {}

  show({ configId, image }: HeroVo): void {
    const look = `${configId},${image}`;
    if (look === this.look) return;
    this.look = look;
    this.role?.dispose();
    this.role = new UIRole(configId, false, image);
    this.role.addParent(this.stand, 0, 0, this.size, this.size);
  }

  /** Snaps up its food. */
  eat(): void {
    this.act(RoleSpineAinName.z_z_yao);
  }

  /** Stretches and shouts for joy. */
  cheer(): void {
    this.act(RoleSpineAinName.z_z_buff);
  }

  private act(motion: string): void {
    this.role?.aniPlay(motion, false, () => this.role?.aniPlay(RoleSpineAinName.STAND));
  }
}
