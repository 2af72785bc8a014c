/*
 * Turns the list of skill effect names into animation recipes, one for each name and in the same
 * order. Two tables pair a name with its length, its looping and its draw function: one for small
 * bubbles, one for effects on bodies. The export looks in the bubble table first and takes the
 * body table when nothing is found there. The table that matches decides the frame, the scale and
 * the rate.
 */
import { SKILL_EFFECTS, type SkillEffectName } from '../../scripts/tables/names/effects.ts';
import { zoom } from '../kit/svg.ts';
import type { Recipe } from '../pipeline/recipe.ts';
import { animation } from './animation.ts';
import { bite, claws, critical, drain } from './blows.ts';
import { BUBBLES } from './bubbles.ts';
import type { Effect, ElementPlays } from './effect.ts';
import { dark } from './elements/dark.ts';
import { earth } from './elements/earth.ts';
import { fire } from './elements/fire.ts';
import { light } from './elements/light.ts';
import { water } from './elements/water.ts';
import { wind } from './elements/wind.ts';
import { cleanse, dispel, heal, rally, revival, shield, weaken } from './spells.ts';

/** The three effects of an element, named as in the skill tables. */
const ofElement = <Name extends string>(name: Name, { strike, burst, aura }: ElementPlays) =>
  ({
    [`${name}_strike`]: { seconds: 0.7, draw: strike },
    [`${name}_burst`]: { seconds: 1, draw: burst },
    [`${name}_aura`]: { seconds: 1.2, loop: true, draw: aura },
  }) as Record<`${Name}_${'strike' | 'burst' | 'aura'}`, Effect>;

/**
 * The prefix alone sorts the names. One that starts with buff_ must have an entry in inBubbles,
 * any other in onBodies, and the compiler reports a name that has none.
 */
type BubbleName = Extract<SkillEffectName, `buff_${string}`>;

/**
 * The first argument of ofElement becomes part of the keys, so it must be spelled as in the skill
 * tables: the earth plays are filed under land.
 */
const onBodies: Record<Exclude<SkillEffectName, BubbleName>, Effect> = {
  common_attack: { seconds: 0.45, draw: claws },
  common_bite: { seconds: 0.4, draw: bite },
  ...ofElement('fire', fire),
  ...ofElement('land', earth),
  ...ofElement('wind', wind),
  ...ofElement('water', water),
  ...ofElement('dark', dark),
  ...ofElement('light', light),
  heal: { seconds: 1, draw: heal },
  shield: { seconds: 1, draw: shield },
  revive: { seconds: 1.4, draw: revival },
  critical: { seconds: 0.6, draw: critical },
  cleanse: { seconds: 0.9, draw: cleanse },
  dispel: { seconds: 0.8, draw: dispel },
  rally: { seconds: 0.9, draw: rally },
  weaken: { seconds: 0.9, draw: weaken },
  drain: { seconds: 0.9, draw: drain },
};

const inBubbles: Record<BubbleName, Effect> = {
  buff_liuxue: { seconds: 1.2, loop: true, draw: BUBBLES.bleeding },
  buff_zhongdu: { seconds: 1.2, loop: true, draw: BUBBLES.poison },
  buff_yiwang: { seconds: 1.6, loop: true, draw: BUBBLES.forgetting },
  buff_hunluan: { seconds: 1.2, loop: true, draw: BUBBLES.confusion },
  buff_xuanyun: { seconds: 1.2, loop: true, draw: BUBBLES.stun },
  buff_fennu: { seconds: 1.2, loop: true, draw: BUBBLES.fury },
};

/** These play on the acting figure and face like it. The others hit the target from the front. */
const isOfActor = (name: SkillEffectName) => name === 'common_attack' || name.endsWith('_aura');

/**
 * The cast hides that the lookup gives undefined for names of the body table. The check below
 * depends on that.
 */
export default SKILL_EFFECTS.map((name): Recipe => {
  const bubble = inBubbles[name as BubbleName];
  if (bubble) {
    // The entry is copied with a wrapped draw function, so the table keeps the play at full size.
    const small = { ...bubble, draw: (t: number) => zoom(0.56, bubble.draw(t)) };
    // The bubble's centre is slightly below its attachment point.
    return animation(name, small, {
      width: 84,
      height: 72,
      middle: [42, 36],
      origin: [0.5, 0.36],
      rate: 12,
      scale: 1.5,
      isSkill: true,
    });
  }
  // Only names without a bubble get here, which is what makes this cast hold.
  const effect = onBodies[name as Exclude<SkillEffectName, BubbleName>];
  return animation(name, effect, {
    width: 360,
    height: 360,
    middle: [180, 205],
    rate: effect.loop ? 12 : 16,
    scale: 0.72,
    isSkill: true,
    turned: isOfActor(name),
  });
});
