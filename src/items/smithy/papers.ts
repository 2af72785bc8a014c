import { PropType } from '../../core/enums';
import type { PropVo } from '../../state';

const qualityOf = (paper: PropVo): number => paper.getPropConfig()?.quality ?? 0;
/** The mastery that a blueprint asks for. */
export const levelOf = (paper: PropVo): number => paper.getPropConfig()?.number3 ?? 0;

/** The blueprints among goods: first those that the smith has mastered, the best of each first. */
export function blueprints(goods: readonly PropVo[], mastery: number): PropVo[] {
  const papers = goods.filter((prop) => prop.getPropConfig()?.effect === PropType.MAKE_DRAWING);
  const isAbove = (paper: PropVo) => Number(levelOf(paper) > mastery);
  return papers.sort((a, b) => isAbove(a) - isAbove(b) || qualityOf(b) - qualityOf(a));
}
