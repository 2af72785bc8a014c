export { BaseRole, type RoleValue } from './BaseRole';
export { BuffView } from './BuffView';
export { Enemy } from './Enemy';
export { borrowEnemy, borrowHero, fillRolePools, giveBack } from './figures';
export { Hero } from './Hero';
export { RoleBloodBar } from './RoleBloodBar';
