import { ClientComData } from '../../tables/ClientComData';
import { ConfigManager } from '../../tables/ConfigManager';
import type { EquipIntensifyConfig } from '../../tables/rows';

const CERTAIN = 10_000;

/**
 * The row for a piece's level. Costs depend on the series, the seventh digit of the piece's id: a mutated piece costs
 * no more than the plain one. The bonus depends on the quality.
 */
export const stepOf = (configId: number, level: number): EquipIntensifyConfig | undefined =>
  ConfigManager.ins.getEquipIntensifyConfig(((Math.floor(configId / 100) % 10) + 1) * 1000 + level);

/** Bonus of luck stones to the success rate, in ten-thousandths. */
export const luckBonus = (stones: number): number => stones * Number(ClientComData.equipLuckyProb);

/** Whether another luck stone can be added: only while the success rate is below 100 %. */
export const canAddStone = (probability: number, chosen: number, owned: number): boolean =>
  chosen < Math.min(owned, ClientComData.luckyLimitNum) && probability + luckBonus(chosen) < CERTAIN;
