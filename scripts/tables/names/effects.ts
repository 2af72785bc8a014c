/**
 * Frame animations of skills and buffs, drawn from the fight's stock of effects.
 * Timelines lie under `res/ani/skills/`, frames under `res/atlas/ani/`.
 */
export const SKILL_EFFECTS = {
  common_attack: { art: 'claws', idea: 'three white claw marks: every plain blow of a claw' },
  common_bite: { art: 'bite', idea: 'fangs snap shut' },
  fire_strike: { art: 'fireStrike', idea: 'comet of fire on one target' },
  fire_burst: { art: 'fireBurst', idea: 'flames under all' },
  fire_aura: { art: 'fireAura', idea: 'embers rise round the caster' },
  land_strike: { art: 'earthStrike', idea: 'a boulder falls' },
  land_burst: { art: 'earthBurst', idea: 'spikes of stone break the ground' },
  land_aura: { art: 'earthAura', idea: 'stones circle the caster' },
  wind_strike: { art: 'windStrike', idea: 'a crescent of wind' },
  wind_burst: { art: 'windBurst', idea: 'a whirl lifts the dust' },
  wind_aura: { art: 'windAura', idea: 'feathers circle the caster' },
  water_strike: { art: 'waterStrike', idea: 'a jet of water' },
  water_burst: { art: 'waterBurst', idea: 'a wave breaks over all' },
  water_aura: { art: 'waterAura', idea: 'bubbles rise round the caster' },
  dark_strike: { art: 'darkStrike', idea: 'claws of night' },
  dark_burst: { art: 'darkBurst', idea: 'a black moon opens' },
  dark_aura: { art: 'darkAura', idea: 'smoke coils round the caster' },
  light_strike: { art: 'lightStrike', idea: 'a lance of light' },
  light_burst: { art: 'lightBurst', idea: 'rays fall from above' },
  light_aura: { art: 'lightAura', idea: 'wings of light open' },
  heal: { art: 'heal', idea: 'leaves open, crosses of life rise' },
  shield: { art: 'shield', idea: 'scales close to a shield' },
  revive: { art: 'revival', idea: 'an egg of light breaks open' },
  critical: { art: 'critical', idea: 'the star of a critical hit' },
  cleanse: { art: 'cleanse', idea: 'a drop washes dark spots away' },
  dispel: { art: 'dispel', idea: 'gold rings shatter' },
  rally: { art: 'rally', idea: 'arrows of gold rise: something grows' },
  weaken: { art: 'weaken', idea: 'arrows of violet sink: something shrinks' },
  drain: { art: 'drain', idea: 'red drops fly back to the caster' },
  buff_liuxue: { art: 'bleed', idea: 'bubble, loop: dripping wound' },
  buff_zhongdu: { art: 'poison', idea: 'bubble, loop: venomous drop with a skull' },
  buff_yiwang: { art: 'forget', idea: 'bubble, loop: a book whose letters fly away' },
  buff_hunluan: { art: 'confuse', idea: 'bubble, loop: a spiral turns' },
  buff_xuanyun: { art: 'stun', idea: 'bubble, loop: stars circle' },
  buff_fennu: { art: 'taunt', idea: 'bubble, loop: a throbbing vein' },
} as const;

/**
 * Follows the keys of SKILL_EFFECTS, so a misspelled effect name fails the type check. Each of the
 * six elements has a strike, a burst and an aura, with the element spelled as in the Element type;
 * a name composed as element plus _strike is therefore a valid key for all six. The art value
 * can't be composed the same way: land_strike is drawn by earthStrike, revive by revival,
 * buff_liuxue by bleed. The six keys beginning with buff_ are the ones described as looping
 * bubbles. A new element would need its three entries here before composed names pass the check.
 */
export type SkillEffectName = keyof typeof SKILL_EFFECTS;
