import type { Sprite } from '../engine';
import type { EquipVo, GoodsVo, WarInfoVo } from '../state';
import type { Disposable } from './UIManager';

/** The screen of the battle tab. It is made once for each visit of the game and then only hidden. */
export interface BattleTab extends Disposable {
  getView(): Sprite & { readonly noticeSpr: Sprite };
  enterMapBattle(): void;
  /** Shows the current gate's map; `isInit` when the tab comes up again. */
  updateSceneMap(isInit?: boolean): void;
  chatHideClear(): void;
  setBtnChallengeVisible(isVisible: boolean): void;
  enterPveAgentChalleangeBoss(): void;
  enterPvp(): void;
  enterGiantBeast(): void;
}

/** A gain of the idle fight as the battle report tells it. */
export interface ReportedGain {
  readonly name: string;
  readonly num: string;
  readonly qualityInd: number;
}

/** What the main screen sets off in the fights. */
export interface Fights {
  /** The idle fight brings on the boss of the log that has arrived, and then plays the log. */
  awaitBoss(): void;
  /** The new player's dragons are those of the log. */
  initNewPlayerHeros(): void;
  /** The result of a gate's boss. */
  showBossBattleResultView(items: readonly (GoodsVo | EquipVo | WarInfoVo)[]): void;
  reportGains(gains: readonly ReportedGain[]): void;
  /** The player's own figure on the field. */
  playerRole(): Sprite | undefined;
  /** The game is left: all fights end, one that waits is forgotten, and the figures go back to their pools. */
  dispose(): void;
}

export const fights: Fights = {
  awaitBoss() {},
  initNewPlayerHeros() {},
  showBossBattleResultView() {},
  reportGains() {},
  playerRole: () => undefined,
  dispose() {},
};

/** The battle takes its part over at the start. */
export function tellFights(parts: Partial<Fights>): void {
  Object.assign(fights, parts);
}
