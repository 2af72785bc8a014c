import type { Sprite } from '../../engine';
import type { PlayerData } from '../../state';
import { ConfigManager } from '../../tables';

/** Progress towards the next level. At the highest level `needed` is 0 and the bar is full. */
export function experience({ level = 0n, exp = 0n }: PlayerData): { exp: bigint; needed: number; share: number } {
  const needed = ConfigManager.ins.getRoleLevelConfig(Number(level))?.exp ?? 0;
  return { exp, needed, share: needed > 0 ? Math.min(1, Number(exp) / needed) : 1 };
}

/** Crops a full bar to a share of its width. */
export function fillBar(bar: Sprite, share: number): void {
  const { width, height } = bar;
  bar.scrollRect = { x: 0, y: 0, width: width * share, height };
}
