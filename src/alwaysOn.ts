import { type AlwaysOn, GameDataManager } from './state/GameDataManager';

/** What a feature's `handlers.ts` can bring: it only has to export it under one of these names. */
interface Handlers {
  /** Answers that change what is known of the player. They are heard from the start of the client to its end. */
  alwaysOn?: AlwaysOn;
  /** What the feature itself keeps of the account; it is forgotten together with the account. */
  accountState?: { clear(): void };
}

const features = Object.values(import.meta.glob<Handlers>('./*/**/handlers.ts', { eager: true }));

export const alwaysOn: AlwaysOn = features.flatMap((feature) => feature.alwaysOn ?? []);

/** Lets the store hear the server, and hands it the features' answers and what they keep of the account. */
export function keepStateCurrent(): void {
  GameDataManager.ins.registerComSocketHandler();
  GameDataManager.ins.hearAlways(alwaysOn);
  for (const { accountState } of features) if (accountState) GameDataManager.ins.clearsToo(accountState);
}
