import type { Image } from '../engine';

type Stars = { readonly [K in `lv_${1 | 2 | 3 | 4 | 5}`]: Image };
type Ranks = { readonly [K in `rank_${1 | 2 | 3 | 4}`]: Image };

/** Shows a skill's level in stars, and its rank in marks. */
export function showSkillLevel(cell: Stars & Ranks, lv: number, rankLv: number): void {
  for (const [i, star] of [cell.lv_1, cell.lv_2, cell.lv_3, cell.lv_4, cell.lv_5].entries())
    star.skin = i < lv ? 'common/star.png' : 'common/star_off.png';
  for (const [i, mark] of [cell.rank_1, cell.rank_2, cell.rank_3, cell.rank_4].entries()) mark.visible = i < rankLv;
}
