/*
 * Names the sound files of dragons and skills. A roar drops the final 0 of the model, so niulong0
 * gives roaring_niulong, while a skill sound is its key with a description of what is heard.
 */
import { SPECIES } from './species.ts';

/** Sound of a species when it hatches, in `sound/effect/`: `roaring_niulong`. */
export const roar = (model: string) => `roaring_${model.replace(/0$/, '')}`;
/**
 * In the order of SPECIES, so species number 1 is at index 0.
 */
export const ROARS: readonly string[] = SPECIES.map((species) => roar(species.model));

/** Sounds of skills, in `sound/effect/`. */
export const SKILL_SOUNDS = {
  skill_claw: 'claws cut the air twice',
  skill_bite: 'a snap of large teeth',
  skill_fire: 'a burst of flame',
  skill_land: 'stones roll and hit',
  skill_wind: 'a sharp gust',
  skill_water: 'a wave breaks',
  skill_dark: 'a low breath with a hiss',
  skill_light: 'a bright chord',
  skill_heal: 'soft chimes, rising',
  skill_shield: 'glass and brass ring together',
  skill_blessing: 'a warm horn, two notes',
  skill_curse: 'a falling, slightly false chord',
  skill_roar: 'a roar in the distance',
} as const;

/**
 * Grows with the keys of SKILL_SOUNDS; the descriptions play no part in it.
 */
export type SkillSound = keyof typeof SKILL_SOUNDS;
