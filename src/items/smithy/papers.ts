import { PropType } from '../../core/enums';
import type { PropVo } from '../../state';

const qualityOf = (paper: PropVo): number => paper.getPropConfig()?.quality ?? 0;
/** Mastery level that a blueprint requires. */
export const levelOf = (paper: PropVo): number => paper.getPropConfig()?.number3 ?? 0;

/** The blueprints among the goods: usable ones first, both groups sorted by quality. */
export function blueprints(goods: readonly PropVo[], mastery: number): PropVo[] {
  const papers = goods.filter((prop) => prop.getPropConfig()?.effect === PropType.MAKE_DRAWING);
  const isAbove = (paper: PropVo) => Number(levelOf(paper) > mastery);
  return papers.sort((a, b) => isAbove(a) - isAbove(b) || qualityOf(b) - qualityOf(a));
}
