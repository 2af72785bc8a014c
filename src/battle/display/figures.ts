/*
 * Keeps one pool of figures for each side. A fight borrows from them and hands its figures to
 * `giveBack`, which resets them for other fighters.
 */
import { ObjectPoolUtil } from '../../ui';
import type { BaseRole } from './BaseRole';
import { Enemy } from './Enemy';
import { Hero } from './Hero';

const { HERO_ROLE, ENEMY_ROLE } = ObjectPoolUtil;
const ROLES = 15;

/** Fills the pools of fighters. They grow if a fight needs more. */
export function fillRolePools(): void {
  ObjectPoolUtil.fill(HERO_ROLE, ROLES, () => new Hero(), true);
  ObjectPoolUtil.fill(ENEMY_ROLE, ROLES, () => new Enemy(), true);
}

export const borrowHero = (): Hero => ObjectPoolUtil.borrowObjcet<Hero>(HERO_ROLE) as Hero;
export const borrowEnemy = (): Enemy => ObjectPoolUtil.borrowObjcet<Enemy>(ENEMY_ROLE) as Enemy;

export function giveBack(roles: readonly BaseRole[]): void {
  for (const role of roles) {
    ObjectPoolUtil.stillObject(role instanceof Hero ? HERO_ROLE : ENEMY_ROLE, role);
    role.dispose();
    // `dispose` doesn't touch the figure's own scale, so a change made during a fight would carry
    // over to the next borrower.
    Object.assign(role, { scaleX: 1, scaleY: 1 });
  }
}
