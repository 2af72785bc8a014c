import { BattleEngine, FightLogs } from '../../battle';
import { BattleType } from '../../core';
import { on, Protocol } from '../../net';
import type { AlwaysOn } from '../../state';
import { ConfirmationDialog } from '../../ui';

/** Registered for the whole run: the boss screen may be closed before its fight ends. */
const endOf =
  (kind: BattleType) =>
  ({ isFightEnd }: { isFightEnd: boolean }): void => {
    if (!isFightEnd) return;
    const fight = FightLogs.ins.resultOf(kind);
    const battleOver = () => BattleEngine.ins.challegenBossFastEnd(fight);
    ConfirmationDialog.ins.show('战斗完成！', battleOver, battleOver);
  };

export const alwaysOn: AlwaysOn = [
  on(Protocol.RES_BOSS_INFO, endOf(BattleType.PVE_GAINT)),
  on(Protocol.RES_CLANS_BOSS_INFO, endOf(BattleType.PVE_CLAN_GAINT)),
];
