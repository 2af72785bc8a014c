import { type ClansInfo, ClientSender } from '../../net';
import { GameDataManager } from '../../state';
import { ConfigManager } from '../../tables';
import { TipsManager } from '../../ui';

/** Why the player cannot join a clan; `wait` is how long he still has to stay without one, in seconds. */
export function whyUnfit({ checkLv, checkForce }: ClansInfo, wait: number): string | undefined {
  const { level = 0n, force = 0n } = GameDataManager.ins.selfPlayerData;
  if (wait > 0) return '暂时不能加入部落';
  if (level < checkLv) return '等级不满足该帮派条件';
  return force < checkForce ? '战力不满足该帮派条件' : undefined;
}

export function whyFull({ lv, memberNum }: ClansInfo): string | undefined {
  const most = ConfigManager.ins.getClanLevel(lv)?.maxNum;
  return most !== undefined && memberNum >= most ? '该帮派人数已满,请选择其他帮派申请' : undefined;
}

/** Asks to join, unless there is a reason not to, which the player reads. */
export function applyFor({ clansId }: ClansInfo, refusal: string | undefined): boolean {
  TipsManager.ins.showCenterFloatMsg(refusal ?? '已申请');
  if (refusal === undefined) ClientSender.reqClansApplyJoin(clansId);
  return refusal === undefined;
}
