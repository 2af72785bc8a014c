import { BaseRole } from './BaseRole';

/** A figure of the player's side. */
export class Hero extends BaseRole {
  override initRole(...setUp: Parameters<BaseRole['initRole']>): void {
    super.initRole(...setUp);
    this.moveTo(setUp[0].posPoint);
  }
}
