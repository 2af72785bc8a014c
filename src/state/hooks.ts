import type { ServerInfoVo } from '../tables/records/ServerInfoVo';
import type { HeroVo } from './values/HeroVo';

/** Functions that the player's state calls and upper layers provide. */
export interface StateHooks {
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

export const hooks: StateHooks = {
  currentServer: () => undefined,
  guideSaved() {},
  guideStepDone() {},
  showNewDragon() {},
  showEarnings() {},
  saidInChat() {},
};

/** Replaces some of the hooks. */
export function provideStateHooks(parts: Partial<StateHooks>): void {
  Object.assign(hooks, parts);
}
