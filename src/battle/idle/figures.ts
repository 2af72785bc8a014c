/*
 * Lends figures from two pools and takes them back by class: heroes to one, the others to the
 * enemy pool.
 */
import { ObjectPoolUtil } from '../../ui';
import { type BaseRole, type Enemy, Hero } from '../display';

const { HERO_ROLE, ENEMY_ROLE } = ObjectPoolUtil;

/** These pools create another figure if all are in use. */
export const borrowHero = (): Hero => ObjectPoolUtil.borrowObjcet<Hero>(HERO_ROLE) as Hero;
export const borrowEnemy = (): Enemy => ObjectPoolUtil.borrowObjcet<Enemy>(ENEMY_ROLE) as Enemy;

export function giveBack(roles: readonly BaseRole[]): void {
  for (const role of roles) {
    ObjectPoolUtil.stillObject(role instanceof Hero ? HERO_ROLE : ENEMY_ROLE, role);
    role.dispose();
    // Undoes the idle fight's scale of 0.8, which could otherwise reach the next borrower.
    Object.assign(role, { scaleX: 1, scaleY: 1 });
  }
}
