import { timers, tween } from '../../engine';
import { RoleSpineAinName } from '../../ui/roles';
import type { BaseRole } from '../display';
import type { Moment } from './Course';

const { STAND, MOVE, INJURED, DEATH } = RoleSpineAinName;

/** Longer than any animation. */
const LONGEST_MOTION = 4000;

/** Callbacks of the previous pose are dropped. */
export function pose(role: BaseRole, name: string, loop = true): void {
  role.setAniCall();
  role.aniPlay(name, loop);
}

/** Plays an animation from its start, then returns to the standing pose. */
function playAnew(role: BaseRole, name: string, caller: object, done: () => unknown): void {
  pose(role, STAND);
  role.aniPlay(name, true, caller, done);
}

/** Plays an animation once. A time limit ends it if the figure is returned to its pool meanwhile. */
export const motion =
  (role: BaseRole, name: string): Moment =>
  (wake, owner) => {
    timers.once(LONGEST_MOTION, owner, wake);
    playAnew(role, name, owner, wake);
  };

/** Runs to a point in a fixed time. */
export const run =
  (role: BaseRole, { x, y }: { readonly x: number; readonly y: number }, ms: number): Moment =>
  (wake, owner) => {
    pose(role, MOVE);
    tween(role, { x, y }, ms, { owner });
    timers.once(ms, owner, wake);
  };

export const stand = (role: BaseRole): void => pose(role, STAND);

export const flinch = (role: BaseRole): void => playAnew(role, INJURED, role, () => {});

export function fall(role: BaseRole): void {
  pose(role, DEATH, false);
  role.setTrueFightDeath();
}

/** Revives a figure and restores its overlays. */
export function rise(role: BaseRole): void {
  role.disposeBattleEndView();
  stand(role);
}
