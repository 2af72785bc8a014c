import { GoodsVo } from '../../state/values/GoodsVo';
import { HeroVo } from '../../state/values/HeroVo';
import { ConfigManager } from '../../tables/ConfigManager';
import type { Prize } from './hunts';

/** The quality of currencies, which have no table row. */
const PLAIN = 1;

/** The quality that the hint shows. */
export function qualityOf(prize: Prize): number {
  if (prize instanceof GoodsVo) return ConfigManager.ins.getPropConfig(prize.id)?.quality ?? PLAIN;
  if (!(prize instanceof HeroVo)) return PLAIN;
  prize.calQualityData();
  return prize.getShowQualityInd();
}

const byQuality = (prizes: readonly Prize[]): Prize[] => [...prizes].sort((a, b) => qualityOf(a) - qualityOf(b));

const CAGES = 3;

/** The three results of lowest quality, dragons before goods; none if there are fewer than three. */
export function hintsOf(prizes: readonly Prize[]): Prize[] {
  const dragons = prizes.filter((prize) => prize instanceof HeroVo);
  const goods = prizes.filter((prize) => prize instanceof GoodsVo);
  const hints = [...byQuality(dragons), ...byQuality(goods)].slice(0, CAGES);
  return hints.length === CAGES ? hints : [];
}
