import { BattleEngine, FightLogs } from '../../battle';
import { BattleType } from '../../core';
import { Protocol } from '../../net';
import { type AlwaysOn, changeOf } from '../../state';
import { ConfirmationDialog } from '../../ui';

/** The player may have left the beast's screen, or its time may be over, before the fight is. */
const endOf =
  (kind: BattleType) =>
  ({ isFightEnd }: { isFightEnd: boolean }): void => {
    if (!isFightEnd) return;
    const fight = FightLogs.ins.claimResult(kind);
    const battleOver = () => BattleEngine.ins.challegenBossFastEnd(fight);
    ConfirmationDialog.ins.show('战斗完成！', battleOver, battleOver);
  };

export const fightEnds: AlwaysOn = [
  [Protocol.RES_BOSS_INFO, changeOf('ResBossInfo', endOf(BattleType.PVE_GAINT))],
  [Protocol.RES_CLANS_BOSS_INFO, changeOf('ResClansBossInfo', endOf(BattleType.PVE_CLAN_GAINT))],
];
