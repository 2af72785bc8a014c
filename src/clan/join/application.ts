import { type ClansInfo, ClientSender } from '../../net';
import { GameDataManager } from '../../state';
import { ConfigManager } from '../../tables';
import { TipsManager } from '../../ui';

/** Returns why the player can't join a clan. `wait` is the time in seconds until the player may join any. */
export function unfitReason({ checkLv, checkForce }: ClansInfo, wait: number): string | undefined {
  const { level = 0n, force = 0n } = GameDataManager.ins.selfPlayerData;
  if (wait > 0) return '暂时不能加入部落';
  if (level < checkLv) return '等级不满足该帮派条件';
  return force < checkForce ? '战力不满足该帮派条件' : undefined;
}

export function fullReason({ lv, memberNum }: ClansInfo): string | undefined {
  const max = ConfigManager.ins.getClanLevel(lv)?.maxNum;
  return max !== undefined && memberNum >= max ? '该帮派人数已满,请选择其他帮派申请' : undefined;
}

/** Shows `refusal`, or sends the application if there is none. Returns whether it was sent. */
export function applyFor({ clansId }: ClansInfo, refusal: string | undefined): boolean {
  TipsManager.ins.showCenterFloatMsg(refusal ?? '已申请');
  if (refusal === undefined) ClientSender.reqClansApplyJoin(clansId);
  return refusal === undefined;
}
