import { type AlwaysOn, GameDataManager } from './state/GameDataManager';

/** Exports of a feature's `handlers.ts`. */
export interface Answers {
  /**
   * Handlers of answers that change the player's state, whether or not a screen is open. They are never unregistered.
   */
  alwaysOn?: AlwaysOn;
  /** Account data that the feature stores itself. It is cleared together with the account. */
  accountState?: { clear(): void };
}

const features = Object.values(import.meta.glob<Answers>('./*/**/handlers.ts', { eager: true }));

export const alwaysOn: AlwaysOn = features.flatMap((feature) => feature.alwaysOn ?? []);

export function registerFeatures(all: readonly Answers[]): void {
  for (const { alwaysOn = [], accountState } of all) {
    GameDataManager.ins.registerHandlers(alwaysOn);
    if (accountState) GameDataManager.ins.clearWithAccount(accountState);
  }
}

/** Registers the permanent handlers of the player's state and of all features. */
export function keepStateCurrent(): void {
  GameDataManager.ins.registerComSocketHandler();
  registerFeatures(features);
}
