import type { Player } from './Player.ts';
import type { World } from './World.ts';

type Sections = Record<string, object>;

/** Sections that have got what was added to them since they were saved. */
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
 * What one module keeps of each player, saved with the rest:
 * `const duels = section('duels', () => ({ won: 0 }))`, then `duels(player).won++`.
 */
export const section =
  <T extends object>(name: string, blank: (player: Player) => T) =>
  (player: Player): T =>
    open(player.state.sections, name, () => blank(player));

/** The same for what starts anew each day. */
export const dailySection =
  <T extends object>(name: string, blank: (player: Player) => T) =>
  (player: Player): T =>
    open(player.state.today.sections, name, () => blank(player));

/** What belongs to nobody alone, such as a table of ranks. */
export const worldSection =
  <T extends object>(name: string, blank: (world: World) => T) =>
  (world: World): T =>
    open(world.common.use(name), name, () => blank(world));
