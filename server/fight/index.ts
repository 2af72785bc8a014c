export { powerOf } from './attributes';
export { dragonCombatant, enemyCombatants } from './combatants';
export { bonusOf, dragonAttributes } from './dragonAttributes';
export { type Skill, talents } from './effects';
export { exerciseFight } from './exerciseFight';
export type { Combatant } from './Fighter';
export { type FightResult, type Health, type Side, simulateFight } from './simulateFight';
