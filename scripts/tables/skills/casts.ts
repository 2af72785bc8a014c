import type { Action, Element, SkillEffectName, SkillSound } from '../names.ts';

/** Animations, effects and sounds of a skill. Times are in ten-thousandths of a second. */
export interface Cast {
  readonly modelId: SkillEffectName | '0';
  readonly modelType: number;
  readonly modelTime: number;
  readonly subModelId: SkillEffectName;
  readonly subModelType: number;
  readonly subModelTime: number;
  readonly action: Action | '0';
  readonly sound: SkillSound | '0';
}

/** Bone points where effects are shown. */
const POINTS = { head: 1, claw: 2, tail: 3, foot: 4, body: 5 };

const CONTACTS: Record<Action, { point: number; time: number }> = {
  z_z_yao: { point: POINTS.head, time: 4500 },
  z_z_saowei: { point: POINTS.tail, time: 5000 },
  z_z_caidi: { point: POINTS.foot, time: 5500 },
  z_z_touchui: { point: POINTS.head, time: 5000 },
  z_z_buff: { point: POINTS.body, time: 6000 },
};

export function cast(action: Action, own: SkillEffectName | '0', theirs: SkillEffectName, sound: SkillSound): Cast {
  const { point, time } = CONTACTS[action];
  return {
    modelId: own,
    // An aura surrounds the whole figure.
    modelType: own.endsWith('_aura') ? POINTS.body : point,
    modelTime: 1500,
    subModelId: theirs,
    subModelType: POINTS.body,
    subModelTime: time,
    action,
    sound,
  };
}

/** An attack of an element. `isWide` selects the effect for several targets. */
export const attack = (element: Element, action: Action, isWide = false): Cast =>
  cast(action, `${element}_aura`, `${element}_${isWide ? 'burst' : 'strike'}`, `skill_${element}`);

/** A supporting skill. The caster gets the aura of its element, the targets the given effect. */
export const support = (element: Element, theirs: SkillEffectName, sound: SkillSound = 'skill_blessing'): Cast =>
  cast('z_z_buff', `${element}_aura`, theirs, sound);

/** For passive skills, which are never cast. */
export const NO_CAST: Cast = {
  modelId: '0',
  modelType: 0,
  modelTime: 0,
  subModelId: 'common_bite',
  subModelType: 0,
  subModelTime: 0,
  action: '0',
  sound: '0',
};
