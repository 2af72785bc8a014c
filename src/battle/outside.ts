/** What the end of a fight opens in other features. */
export interface Outside {
  /** How a sparring fight or one of the expedition has ended, without rank and spoils. */
  showSettlement(isWin: boolean): void;
  /** The way on after a lost gate boss. */
  showDefeat(): void;
}

export const outside: Outside = {
  showSettlement() {},
  showDefeat() {},
};

/** Their owners take them over at the start. */
export function tellBattle(parts: Partial<Outside>): void {
  Object.assign(outside, parts);
}
