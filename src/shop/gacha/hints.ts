import { GoodsVo } from '../../state/values/GoodsVo';
import { HeroVo } from '../../state/values/HeroVo';
import { ConfigManager } from '../../tables/ConfigManager';
import type { Prize } from './hunts';

/** Currencies have no row in the table of goods. */
const PLAIN = 1;

/** In which colour a prize shows itself. */
export function qualityOf(prize: Prize): number {
  if (prize instanceof GoodsVo) return ConfigManager.ins.getPropConfig(prize.id)?.quality ?? PLAIN;
  if (!(prize instanceof HeroVo)) return PLAIN;
  prize.calQualityData();
  return prize.getShowQualityInd();
}

const byQuality = (prizes: readonly Prize[]): Prize[] => [...prizes].sort((a, b) => qualityOf(a) - qualityOf(b));

const CAGES = 3;

/** The three plainest of ten prizes, dragons before goods: the best ones are a surprise. Fewer than three show nothing. */
export function hintsOf(prizes: readonly Prize[]): Prize[] {
  const dragons = prizes.filter((prize) => prize instanceof HeroVo);
  const goods = prizes.filter((prize) => prize instanceof GoodsVo);
  const hints = [...byQuality(dragons), ...byQuality(goods)].slice(0, CAGES);
  return hints.length === CAGES ? hints : [];
}
