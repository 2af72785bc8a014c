import type { Player } from './Player.ts';
import type { World } from './World.ts';

type Sections = Record<string, object>;

/** Sections that already have all current fields. Saved sections may lack new ones. */
const complete = new WeakSet<object>();

function open<T extends object>(sections: Sections, name: string, blank: () => T): T {
  const known = sections[name];
  if (known && complete.has(known)) return known as T;
  const section = { ...blank(), ...known };
  complete.add(section);
  sections[name] = section;
  return section;
}

/**
 * Declares state that a module stores for each player: `const duels = section('duels', () => ({ won: 0 }))`, then
 * `duels(player).won++`.
 */
export const section =
  <T extends object>(name: string, blank: (player: Player) => T) =>
  (player: Player): T =>
    open(player.state.sections, name, () => blank(player));

/** Like `section`, but reset every day. */
export const dailySection =
  <T extends object>(name: string, blank: (player: Player) => T) =>
  (player: Player): T =>
    open(player.state.today.sections, name, () => blank(player));

/** Declares state that is shared by all players, such as a ranking. */
export const worldSection =
  <T extends object>(name: string, blank: (world: World) => T) =>
  (world: World): T =>
    open(world.common.use(name), name, () => blank(world));
