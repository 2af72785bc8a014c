import type { HeroVo } from '../../state';
import type { LineupGridVo } from '../../tables/records/LineupGridVo';
import { CommonUtil } from '../../ui';
import { UIRole } from '../../ui/roles';
import type { LineupGridViewUI } from './LineupViewUI';

const SIZE = CommonUtil.getHeroScale(225, 188);
/** As pale as a dragon is while a finger carries it. */
const AWAY = 0.35;

/** Puts a dragon's figure into a container; those of the lineup look to the right. */
export function stand({ configId, image }: HeroVo, place: UIRoleParent): UIRole {
  const role = new UIRole(configId, false, image);
  role.addParent(place, 0, 0, -SIZE, SIZE);
  return role;
}
type UIRoleParent = Parameters<UIRole['addParent']>[0];

/** One place of the lineup, with the dragon that stands there. */
export class LineupGridMediator {
  /** What the player's lineup holds of it; none for a place that is not open yet. */
  lineupVo: LineupGridVo | undefined;
  heroVo: HeroVo | undefined;
  private uiRole: UIRole | undefined;

  constructor(readonly view: LineupGridViewUI) {}

  setUpHero(heroVo: HeroVo): void {
    if (heroVo.heroId === this.heroVo?.heroId) return;
    this.revokeUpHero();
    this.heroVo = heroVo;
    this.uiRole = stand(heroVo, this.view.spr_Role);
  }

  revokeUpHero(): void {
    this.heroVo = undefined;
    this.uiRole?.dispose();
  }

  setClipShadowIndex(index: 0 | 1): void {
    this.view.clipShadow.index = index;
  }

  setAway(isAway: boolean): void {
    this.view.spr_Role.alpha = isAway ? AWAY : 1;
  }
}
