/*
 * Chooses, by the kind of fight, which call on the battle tab brings up the right screen. Kinds
 * that share a screen share one function, and a kind missing from the table has no screen, which
 * the caller learns from the result.
 */
import { BattleType } from '../../core';
import type { BattleTab } from '../../ui';

type Show = (battle: BattleTab) => void;

const betweenPlayers: Show = (battle) => battle.enterPvp();
const againstBeast: Show = (battle) => battle.enterGiantBeast();

const screens: Partial<Record<BattleType, Show>> = {
  [BattleType.PVE_BOSS]: (battle) => battle.awaitBoss(),
  [BattleType.PVE_EXERCISE]: (battle) => {
    battle.awaitBoss();
    battle.initNewPlayerHeros();
  },
  [BattleType.PVE_CRUSADE]: (battle) => battle.enterPveAgentChalleangeBoss(),
  [BattleType.PVP_FRIEND]: betweenPlayers,
  [BattleType.PVP_AREAM]: betweenPlayers,
  [BattleType.PVP_EXPEDITION]: betweenPlayers,
  [BattleType.PVP_PK]: betweenPlayers,
  [BattleType.PVE_GAINT]: againstBeast,
  [BattleType.PVE_CLAN_GAINT]: againstBeast,
};

/** Shows a fight that the server has decided on its screen. Returns false if there is none. */
export function showFight(kind: BattleType, battle: BattleTab | undefined): boolean {
  const show = screens[kind];
  // Without a battle tab even a known kind gives false, and nothing is called.
  if (!battle || !show) return false;
  show(battle);
  return true;
}
