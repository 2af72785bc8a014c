import { timers, tween } from '../../engine';
import { RoleSpineAinName } from '../../ui/roles';
import type { BaseRole } from '../display';
import type { AsyncStep } from './Sequence';

const { STAND, MOVE, INJURED, DEATH } = RoleSpineAinName;

/** Longer than any animation. */
const MAX_MOTION = 4000;

/** Callbacks of the previous pose are dropped. */
export function pose(role: BaseRole, name: string, loop = true): void {
  role.setAniCall();
  role.aniPlay(name, loop);
}

/** Plays an animation from its start, then returns to the standing pose. */
function restartAnimation(role: BaseRole, name: string, caller: object, done: () => unknown): void {
  pose(role, STAND);
  role.aniPlay(name, true, caller, done);
}

/** Plays an animation once. A time limit ends it if the figure is returned to its pool meanwhile. */
export const motion =
  (role: BaseRole, name: string): AsyncStep =>
  (resume, owner) => {
    timers.once(MAX_MOTION, owner, resume);
    restartAnimation(role, name, owner, resume);
  };

/** Runs to a point in a fixed time. */
export const run =
  (role: BaseRole, { x, y }: { readonly x: number; readonly y: number }, ms: number): AsyncStep =>
  (resume, owner) => {
    pose(role, MOVE);
    tween(role, { x, y }, ms, { owner });
    timers.once(ms, owner, resume);
  };

export const stand = (role: BaseRole): void => pose(role, STAND);

export const flinch = (role: BaseRole): void => restartAnimation(role, INJURED, role, () => {});

export function fall(role: BaseRole): void {
  pose(role, DEATH, false);
  role.setTrueFightDeath();
}

/** Revives a figure and restores its overlays. */
export function rise(role: BaseRole): void {
  role.disposeBattleEndView();
  stand(role);
}
