import type { Sprite } from '../../engine';
import type { PlayerData } from '../../state';
import { ConfigManager } from '../../tables';

/** How far the player is on the way to the next level; at the top the way is 0 long and counts as gone. */
export function experience({ level = 0n, exp = 0n }: PlayerData): { exp: bigint; needed: number; share: number } {
  const needed = ConfigManager.ins.getRoleLevelConfig(Number(level))?.exp ?? 0;
  return { exp, needed, share: needed > 0 ? Math.min(1, Number(exp) / needed) : 1 };
}

/** Shows the share of a full bar from its left end. */
export function fillBar(bar: Sprite, share: number): void {
  const { width, height } = bar;
  bar.scrollRect = { x: 0, y: 0, width: width * share, height };
}
