export { BaseRole, type RoleValue } from './BaseRole';
export { BubbleView } from './BubbleView';
export { BuffView } from './BuffView';
export { Enemy } from './Enemy';
export { EnergyView } from './EnergyView';
export { borrowEnemy, borrowHero, fillRolePools, giveBack } from './figures';
export { Hero } from './Hero';
export { RoleBloodBar } from './RoleBloodBar';
export type { RoleMethod } from './RoleModel';
