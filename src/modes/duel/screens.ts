import { on, Protocol } from '../../net';
import type { AlwaysOn } from '../../state';
import { NoticeBtnViewMgr } from '../../ui';
import { PKManager } from './PKManager';

const duels = PKManager.ins;

export const accountState = duels;

export const alwaysOn: AlwaysOn = [
  // The player may have closed the deposit window before the answer.
  on(Protocol.RES_PK_APPLY, ({ time }) => duels.showApplyTimerView(time)),
  on(Protocol.RES_PK_TARGET_APPLY, (invitation) => duels.resPkTargetApplyHandler(invitation)),
  on(Protocol.RES_PK_CANCEL, () => duels.clear()),
  on(Protocol.RES_PK_FIGHT_RESULT, (result) => duels.showResultView(result)),
];

export function join(): void {
  NoticeBtnViewMgr.ins.duels = duels;
}
