import { ClientComData } from '../../tables/ClientComData';
import { ConfigManager } from '../../tables/ConfigManager';
import type { EquipIntensifyConfig } from '../../tables/rows';

const CERTAIN = 10_000;

/**
 * The row of a piece's level. What a step takes goes by the series, the seventh digit of the piece's id: a mutated piece
 * costs no more than the plain one. (What it gives goes by its quality.)
 */
export const stepOf = (configId: number, level: number): EquipIntensifyConfig | undefined =>
  ConfigManager.ins.getEquipIntensifyConfig(((Math.floor(configId / 100) % 10) + 1) * 1000 + level);

/** What luck stones add to the chance, in ten-thousandths. */
export const luckOf = (stones: number): number => stones * Number(ClientComData.equipLuckyProb);

/** Whether one more luck stone would be of use; the last one may bring more than is needed. */
export const takesStone = (probability: number, chosen: number, owned: number): boolean =>
  chosen < Math.min(owned, ClientComData.luckyLimitNum) && probability + luckOf(chosen) < CERTAIN;
