import { timers, tween } from '../../engine';
import { RoleSpineAinName } from '../../ui/roles';
import type { BaseRole } from '../display';
import type { Moment } from './Course';

const { STAND, MOVE, INJURED, DEATH } = RoleSpineAinName;

/** No motion of any figure lasts as long. */
const LONGEST_MOTION = 4000;

/** Whoever waited for the end of the pose before is not told any more. */
export function pose(role: BaseRole, name: string, loop = true): void {
  role.setAniCall();
  role.aniPlay(name, loop);
}

/** Plays a motion from its start, also where the figure is in the middle of it, and then stands. */
function playAnew(role: BaseRole, name: string, caller: object, done: () => unknown): void {
  pose(role, STAND);
  role.aniPlay(name, true, caller, done);
}

/** A motion up to its first end. A figure that is taken apart meanwhile tells nothing; then the time decides. */
export const motion =
  (role: BaseRole, name: string): Moment =>
  (wake, owner) => {
    timers.once(LONGEST_MOTION, owner, wake);
    playAnew(role, name, owner, wake);
  };

/** Runs to a point. The time alone decides when the figure is there. */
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

/** A fallen figure stands again; what hung over it was hidden and is made anew. */
export function rise(role: BaseRole): void {
  role.disposeBattleEndView();
  stand(role);
}
