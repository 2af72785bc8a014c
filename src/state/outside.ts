import type { ServerInfoVo } from '../tables/records/ServerInfoVo';
import type { HeroVo } from './values/HeroVo';

/** What the values ask of the store, and what the state sets off on the floors above it. */
export interface Outside {
  currentServer(): ServerInfoVo | undefined;
  /** The guide goes on at the step that the server saved. */
  guideSaved(step: number): void;
  /** Something that the guide may have waited for has happened. */
  guideStepDone(): void;
  /** Reveals a dragon that the player has just got. */
  showNewDragon(hero: HeroVo): void;
  /** Shows what the idle fight has earned. */
  showEarnings(): void;
  /** The player's own line has arrived in a channel. */
  saidInChat(channel: number, text: string): void;
}

export const outside: Outside = {
  currentServer: () => undefined,
  guideSaved() {},
  guideStepDone() {},
  showNewDragon() {},
  showEarnings() {},
  saidInChat() {},
};

/** The floors above take some of it over at the start. */
export function tellState(parts: Partial<Outside>): void {
  Object.assign(outside, parts);
}
