/*
 * Connects duels to the game: one `PKManager` answers both server messages, is exported as the
 * account state and, once `join` has run, serves the notice buttons.
 */
import { on, Protocol } from '../../net';
import type { AlwaysOn } from '../../state';
import { NoticeBtnViewMgr } from '../../ui';
import { PKManager } from './PKManager';

const duels = PKManager.ins;

export const accountState = duels;

export const alwaysOn: AlwaysOn = [
  on(Protocol.RES_PK_TARGET_APPLY, (invitation) => duels.resPkTargetApplyHandler(invitation)),
  on(Protocol.RES_PK_FIGHT_RESULT, (result) => duels.showResultView(result)),
];

export function join(): void {
  NoticeBtnViewMgr.ins.duels = duels;
}
