import type { ServerInfoVo } from '../tables/records/ServerInfoVo';
import type { HeroVo } from './values/HeroVo';

/** Functions that the player's state calls and upper layers provide. */
export interface StateHooks {
  currentServer(): ServerInfoVo | undefined;
  /** Continues the guide at the step saved by the server. */
  guideSaved(step: number): void;
  /** Called when an action that a guide step may be waiting for is done. */
  guideStepDone(): void;
  /** Reveals a dragon that the player has just received. */
  showNewDragon(hero: HeroVo): void;
  /** Shows the earnings of the idle fight. */
  showEarnings(): void;
  /** Called when the player's own message has arrived in a chat channel. */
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

/** Overrides some of the hooks. */
export function provideStateHooks(parts: Partial<StateHooks>): void {
  Object.assign(hooks, parts);
}
