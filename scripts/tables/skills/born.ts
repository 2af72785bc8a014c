/*
 * Defines the innate skills as plain data: a cooldown, a cast for the look and sound, and a list
 * of effects. Rows are not built here; petSkills.ts takes the designs by index, pairs them with
 * the names in BORN_SKILLS and scales them for each rank and level. The numbers below are
 * therefore the values at rank 1, level 1. Moving an entry gives its skill to another species, and
 * a species without an entry makes petSkills.ts throw. ELDER_DESIGNS carry their own names and
 * icons, so they do not depend on that pairing.
 */
import type { Element } from '../names.ts';
import { attack, type Cast, cast, support } from './casts.ts';
import {
  bleed,
  cleanse,
  control,
  dispel,
  type Effect,
  extraTurn,
  heal,
  hit,
  immunity,
  lifesteal,
  lower,
  pierce,
  poison,
  raise,
  reflect,
  regenerate,
  revive,
  shield,
  TARGET,
  taunt,
} from './effects.ts';

export interface Design {
  /**
   * Copied unchanged to each rank and level; only the effects are scaled.
   */
  readonly cd: number;
  /**
   * Its fields are spread into the finished row, so their names must match the table columns.
   */
  readonly cast: Cast;
  /**
   * The row has three effect columns, filled in this order, so a design can hold at most three
   * effects. The order also shapes the description, where an effect with the same target as the
   * one before it refers back to that target with a pronoun. hit(enemy, 13500, 60) becomes the
   * column 14,60,13500,0,10000,41 at the lowest level: attack damage of 135% plus 60 on one enemy.
   */
  readonly effects: readonly Effect[];
}

/**
 * The parameter is called `look` so that it does not hide the imported `cast` function.
 */
const design = (cd: number, look: Cast, ...effects: Effect[]): Design => ({ cd, cast: look, effects });
const { self, ownSide, enemy, threeEnemies, enemies, weakestFriend, weakestEnemy } = TARGET;
/**
 * Calls `cast` directly because `attack` would add the aura and the sound of the element. Without
 * an aura, the caster's effect stays at the contact point of the bite, the head, and does not move
 * to the body.
 */
const claw = (element: Element): Cast => cast('z_z_yao', 'common_attack', `${element}_strike`, 'skill_claw');

/** The innate skill of each species, in the order of the species. */
export const BORN_DESIGNS: readonly Design[] = [
  design(3, claw('wind'), hit(enemy, 13500, 60), extraTurn(3500)),
  design(3, attack('fire', 'z_z_saowei', true), hit(threeEnemies, 6500, 40), bleed(threeEnemies, 1500, 15, 2, 6000)),
  design(3, attack('fire', 'z_z_yao'), pierce(4000), hit(enemy, 18500, 90)),
  design(4, support('land', 'shield'), taunt(2), raise(7, self, 3000, 2), raise(8, self, 1000, 2)),
  design(4, support('land', 'heal', 'skill_heal'), heal(ownSide, 700, 60, 'health'), raise(7, ownSide, 800, 2)),
  design(4, support('wind', 'rally'), raise(10, ownSide, 1800, 2), raise(12, ownSide, 500, 2)),
  design(4, support('water', 'shield', 'skill_shield'), shield(ownSide, 160, 2)),
  design(4, support('fire', 'shield'), raise(7, self, 2500, 3), reflect(self, 2500, 3)),
  design(3, support('water', 'heal', 'skill_heal'), heal(weakestFriend, 1500, 90, 'health')),
  design(3, support('land', 'heal', 'skill_heal'), heal(weakestFriend, 12000, 70), cleanse(weakestFriend)),
  design(3, attack('land', 'z_z_caidi'), hit(weakestEnemy, 16000, 70)),
  design(4, attack('water', 'z_z_saowei', true), hit(threeEnemies, 5800, 40), control(24, threeEnemies, 1, 2500)),
  design(4, support('wind', 'shield'), raise(8, ownSide, 1000, 2), raise(9, ownSide, 800, 2)),
  design(4, attack('land', 'z_z_saowei', true), hit(enemies, 2600, 40, 'defence')),
  design(3, attack('fire', 'z_z_buff', true), hit(threeEnemies, 7100, 50), bleed(threeEnemies, 1800, 20, 2, 7000)),
  design(3, support('wind', 'rally'), raise(10, self, 3000, 3), raise(12, self, 1500, 3), raise(1, self, 1500, 3)),
  design(4, support('water', 'shield', 'skill_shield'), shield(self, 520, 3), taunt(2)),
  design(4, attack('dark', 'z_z_buff', true), hit(enemy, 11000, 50), control(25, enemy, 1, 5500)),
  design(4, support('fire', 'heal', 'skill_heal'), regenerate(ownSide, 450, 30, 3)),
  design(4, attack('land', 'z_z_touchui'), hit(enemy, 6800, 70, 'defence'), control(25, enemy, 1, 4500)),
  design(3, attack('wind', 'z_z_touchui'), hit(enemy, 9500, 80, 'speed')),
  design(4, attack('dark', 'z_z_buff', true), hit(enemies, 4000, 30), poison(enemies, 600, 3, 7000)),
  design(4, attack('water', 'z_z_buff', true), hit(enemies, 4000, 40), lower(10, enemies, 2000, 2, 8000)),
  design(3, attack('water', 'z_z_yao'), lifesteal(4500, 2), hit(enemy, 17000, 90)),
  design(4, support('fire', 'shield'), raise(8, self, 2000, 3), reflect(self, 4000, 3), taunt(2)),
  design(5, support('light', 'revive', 'skill_heal'), revive(3500), heal(weakestFriend, 9000, 60)),
  design(
    4,
    attack('dark', 'z_z_touchui'),
    hit(enemy, 5800, 70, 'defence'),
    control(23, enemy, 2, 6500),
    raise(7, self, 2000, 2),
  ),
  design(4, attack('wind', 'z_z_buff', true), raise(2, self, 2500, 2), hit(enemies, 5600, 50)),
  design(
    4,
    support('light', 'shield', 'skill_shield'),
    immunity(ownSide, 2),
    reflect(ownSide, 1800, 2),
    raise(7, ownSide, 1500, 2),
  ),
  design(3, attack('dark', 'z_z_saowei'), hit(enemy, 18000, 90), control(23, enemy, 2, 7000)),
  design(3, attack('light', 'z_z_saowei', true), dispel(enemies, 1), hit(threeEnemies, 6800, 50)),
  design(4, attack('light', 'z_z_buff', true), hit(enemies, 6500, 60), raise(1, ownSide, 1500, 2)),
];

/** The stronger skills of the two adult dragons in the opening fight. */
export const ELDER_DESIGNS: readonly { name: string; icon: string; design: Design }[] = [
  {
    name: '疾爪连袭',
    icon: 'skill_raptor_claws',
    design: design(2, claw('wind'), hit(enemy, 26000, 400), extraTurn(5000)),
  },
  {
    name: '暴君之咬',
    icon: 'skill_tyrant_bite',
    design: design(2, attack('fire', 'z_z_yao'), hit(enemies, 9900, 400)),
  },
];
