import type { PlayerData } from '../../state/PlayerData';
import { priceAfter } from '../../state/purse';
import { ClientComData } from '../../tables/ClientComData';
import { ConfigManager } from '../../tables/ConfigManager';
import type { VipConfig } from '../../tables/rows';

const vipRow = (player: PlayerData, levels = 0): VipConfig | undefined =>
  ConfigManager.ins.getVipConfig(Number(player.vipId ?? 1n) + levels);

/** The next quick adventure: its bonus minutes, how many are left today, and the price. */
export function quickAdventure(player: PlayerData): { extra: number; left: number; price: number } {
  const { quickFightAddTime, quickFightTimeLimit, quickFightPrice, quickFightPriceLimit } = ClientComData;
  const { fightSpeedTotalNum = 0n, fightSpeedNum = 0n } = player;
  const today = Number(fightSpeedNum);
  return {
    extra: Math.min(quickFightAddTime * Number(fightSpeedTotalNum), quickFightTimeLimit),
    left: Math.max(0, (vipRow(player)?.quickTimes ?? 0) - today),
    price: priceAfter(today, quickFightPrice, quickFightPriceLimit),
  };
}

/**
 * Sweeps that can be bought today at the player's VIP level, and at the next one. The highest level counts as its own
 * next.
 */
export function sweepOffer(player: PlayerData) {
  const bought = Number(player.sweepBuyNum ?? 0n);
  const vip = vipRow(player);
  const next = vipRow(player, 1) ?? vip;
  const limit = vip?.sweepTimes ?? 0;
  return {
    vip: vip?.level ?? 0,
    bought,
    limit,
    left: Math.max(0, limit - bought),
    price: priceAfter(bought, ClientComData.sweepPrice, ClientComData.sweepPriceLimit),
    nextVip: next?.level ?? 0,
    nextLimit: next?.sweepTimes ?? 0,
  };
}

/** Shown when no more can be bought today. */
export const SOLD_OUT = '本日购买次数已达上限请达到更高贵族等级或明日再试';
