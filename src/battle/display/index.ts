import { ObjectPoolUtil } from '../../ui';
import { Enemy } from './Enemy';
import { Hero } from './Hero';

export { BaseRole, type RoleValue } from './BaseRole';
export { BubbleView } from './BubbleView';
export { BuffView } from './BuffView';
export { EnergyView } from './EnergyView';
export { RoleBloodBar } from './RoleBloodBar';
export type { RoleMethod } from './RoleModel';
export { Enemy, Hero };

const ROLES = 15;

/** Fills the pools of fighters. They grow if a fight needs more. */
export function fillRolePools(): void {
  ObjectPoolUtil.fill(ObjectPoolUtil.HERO_ROLE, ROLES, () => new Hero(), true);
  ObjectPoolUtil.fill(ObjectPoolUtil.ENEMY_ROLE, ROLES, () => new Enemy(), true);
}
