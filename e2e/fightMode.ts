import { expect } from 'vitest';
import type { Player } from '../server/Player.ts';
import { strengthen } from '../server/testWorld.ts';
import type { RoleAttributeType } from '../src/core/enums/RoleAttributeType.ts';
import type { Game } from './game.ts';

interface Place {
  /** In the village. */
  building: string;
  /** Stands on the screen behind it as soon as the server has answered. */
  sign: string;
  /** Closes that screen. */
  exit?: string;
  /** What a player has who may enter. */
  fighter: Partial<Record<RoleAttributeType, number>>;
  /** Gives the player dragons of some strength. */
  arm?: (player: Player, strength: number) => unknown;
}

/** A building where fights wait: the way in as a player of some strength, and home again. */
export function fightMode(game: Game, { building, sign, exit = 'btn_Close', fighter, arm = strengthen }: Place) {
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
