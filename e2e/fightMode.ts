import { expect } from 'vitest';
import type { Player } from '../server/Player.ts';
import { strengthen } from '../server/testWorld.ts';
import type { RoleAttributeType } from '../src/core/enums/RoleAttributeType.ts';
import type { Game } from './game.ts';

interface FightMode {
  /** The building's control in the village. */
  building: string;
  /** A control that shows once the server has answered. */
  sign: string;
  /** The close button of the screen. */
  exit?: string;
  /** Attributes that unlock the mode. */
  fighter: Partial<Record<RoleAttributeType, number>>;
  /** Gives the player dragons of that strength. */
  arm?: (player: Player, strength: number) => unknown;
}

/** Enters a fight mode as a player of a given strength, and returns to the village. */
export function fightMode(game: Game, { building, sign, exit = 'btn_Close', fighter, arm = strengthen }: FightMode) {
  return {
    async comeWith(name: string, strength: number, prepare: (player: Player) => unknown = () => {}): Promise<void> {
      await game.comeBack(name, fighter, (player) => {
        arm(player, strength);
        prepare(player);
      });
      await game.enter(building, sign);
    },

    async goHome(): Promise<void> {
      await game.tap(exit);
      await game.sees(building);
      expect(game.site.faults).toEqual([]);
    },
  };
}
