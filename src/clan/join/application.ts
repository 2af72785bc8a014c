import { stage } from '../../engine';
import { type ClansInfo, ClientSender } from '../../net';
import { GameDataManager } from '../../state';
import { ConfigManager } from '../../tables';
import { ModuleManager, ModuleRegister, TipsManager } from '../../ui';

/** Returns why the player can't join a clan. */
function refusalReason({ lv, memberNum, checkLv, checkForce }: ClansInfo, wait: number): string | undefined {
  const { clanId = 0n, level = 0n, force = 0n } = GameDataManager.ins.selfPlayerData;
  if (clanId !== 0n) return '已有部落！';
  if (wait > 0) return '暂时不能加入部落';
  if (level < checkLv) return '等级不满足该帮派条件';
  if (force < checkForce) return '战力不满足该帮派条件';
  const max = ConfigManager.ins.getClanLevel(lv)?.maxNum;
  return max !== undefined && memberNum >= max ? '该帮派人数已满,请选择其他帮派申请' : undefined;
}

/**
 * Sends an application, or shows why the player can't join the clan. `wait` is the time in seconds until the player may
 * join any. Returns whether the application was sent.
 */
export function applyFor(clan: ClansInfo, wait = 0): boolean {
  // The rankings also lead here, and open before clans are unlocked.
  if (!ModuleManager.ins.getModuleOpenById(ModuleRegister.clanApplyMediator, stage)) return false;
  const refusal = refusalReason(clan, wait);
  TipsManager.ins.showCenterFloatMsg(refusal ?? '已申请');
  if (refusal === undefined) ClientSender.reqClansApplyJoin(clan.clansId);
  return refusal === undefined;
}
