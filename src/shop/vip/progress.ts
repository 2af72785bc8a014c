/*
 * Draws the bar with the player's VIP progress and fills it from the player data and the VIP
 * table. The layout entries are spread into the pages that show the bar, and showProgress then
 * writes to the fields those entries name.
 */
import type { FontClip, Image, Label } from '../../engine';
import { GameDataManager } from '../../state';
import { ConfigManager } from '../../tables';
import { image, label, picture } from '../../ui/parts';
import { centred, figures } from '../parts';

/** The width of the full bar. */
const FULL = 301;

/** The player's progress towards the next VIP level. */
export const progress = [
  picture('unpack/vip/velvet.png', { x: 50, y: 200 }),
  centred('vip/img_vip.png', 112, 294, { scaleX: 0.8, scaleY: 0.8 }),
  {
    type: 'FontClip',
    var: 'lab_CurrentLevel',
    props: { x: 146, y: 262, skin: 'vip/clip_font.png', sheet: '0123456789', spaceX: -5, scaleX: 1.1, scaleY: 1.1 },
  },
  picture('common/bar.png', { x: 228, y: 246, width: FULL + 8, height: 38, sizeGrid: '14,15,14,15' }),
  image('img_Progress', { x: 232, y: 251, height: 28, skin: 'common/bar_gold.png', sizeGrid: '9,10,9,10' }),
  label('leb_Progress', { x: 228, y: 252, width: FULL + 8, align: 'center', ...figures, fontSize: 24 }),
  label('lab_NextCost', { x: 232, y: 302, width: 310, ...figures, font: 'text', fontSize: 22, color: '#ffe9a8' }),
] as const;

interface ProgressView {
  readonly lab_CurrentLevel: FontClip;
  readonly leb_Progress: Label;
  readonly img_Progress: Image;
  readonly lab_NextCost: Label;
}

/** The player's row in the VIP table, which is the VIP level + 1. */
export const ownGrade = (): number => Number(GameDataManager.ins.selfPlayerData.vipId || 1n);

export function showProgress(view: ProgressView): void {
  const { vipExp = 0n } = GameDataManager.ins.selfPlayerData;
  const grade = ownGrade();
  const next = ConfigManager.ins.getVipConfig(grade + 1);
  // At the top level there is no next row, so the player's own row supplies the price and the bar
  // is drawn full.
  const price = (next ?? ConfigManager.ins.getVipConfig(grade))?.price ?? 0;
  view.lab_CurrentLevel.value = grade - 1;
  view.leb_Progress.text = `${vipExp}/${price}`;
  view.img_Progress.width = FULL * (next ? Math.min(1, Number(vipExp) / price) : 1);
  // Row grade + 1 is VIP level grade: on row 3 the player is VIP2 and the text names VIP3. BigInt
  // throws on a fraction, so the price must be whole.
  view.lab_NextCost.text = next ? `再充值¥${BigInt(price) - vipExp} 可升级到VIP${grade}` : '';
}
