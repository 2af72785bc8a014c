import type { HeroVo } from '../../state';
import type { LineupGridVo } from '../../tables/records/LineupGridVo';
import { CommonUtil } from '../../ui';
import { UIRole } from '../../ui/roles';
import type { LineupGridViewUI } from './LineupViewUI';

const SIZE = CommonUtil.getHeroScale(225, 188);
/** Opacity of a dragon while it is dragged. */
const DRAGGED_ALPHA = 0.35;

/** Adds a dragon's figure to a container, facing right. */
export function addFigure({ configId, image }: HeroVo, place: UIRoleParent): UIRole {
  const role = new UIRole(configId, false, image);
  role.addParent(place, 0, 0, -SIZE, SIZE);
  return role;
}
type UIRoleParent = Parameters<UIRole['addParent']>[0];

/** A place of the lineup and its dragon. */
export class LineupGridMediator {
  /** The place's record in the lineup; undefined while the place is locked. */
  lineupVo: LineupGridVo | undefined;
  heroVo: HeroVo | undefined;
  private uiRole: UIRole | undefined;

  constructor(readonly view: LineupGridViewUI) {}

  setUpHero(heroVo: HeroVo): void {
    if (heroVo.heroId === this.heroVo?.heroId) return;
    this.revokeUpHero();
    this.heroVo = heroVo;
    this.uiRole = addFigure(heroVo, this.view.spr_Role);
  }

  revokeUpHero(): void {
    this.heroVo = undefined;
    this.uiRole?.dispose();
  }

  setClipShadowIndex(index: 0 | 1): void {
    this.view.clipShadow.index = index;
  }

  setDragged(isDragged: boolean): void {
    this.view.spr_Role.alpha = isDragged ? DRAGGED_ALPHA : 1;
  }
}
