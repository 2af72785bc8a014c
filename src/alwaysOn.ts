import { type AlwaysOn, GameDataManager } from './state/GameDataManager';

/** What a feature's `handlers.ts` can export. */
export interface Answers {
  /** Handlers of answers that change the player's state, whatever screen is open. They stay registered for the whole run. */
  alwaysOn?: AlwaysOn;
  /** State that the feature keeps of the account. It is cleared together with the account. */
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

/** Registers the store's own handlers and those of all features. */
export function keepStateCurrent(): void {
  GameDataManager.ins.registerComSocketHandler();
  registerFeatures(features);
}
