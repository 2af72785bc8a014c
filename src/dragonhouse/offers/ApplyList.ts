/*
 * Shows one dragon's traits and portrait above the applications it was given, and hands the
 * applicant that the player picks to the `chosen` callback. It requests nothing itself: the list
 * is fixed when the window is created.
 */
import type { PetOthersApplyInfo } from '../../net';
import type { HeroVo } from '../../state';
import { showPortrait } from '../../ui';
import { ownParent } from '../card/Parent';
import { showTraits } from '../card/traits';
import { ApplyListUI } from './ApplyListUI';
import { OffersScreen } from './OffersScreen';

/** Applications for one of the player's dragons. */
export class ApplyList extends OffersScreen<ApplyListUI> {
  constructor(
    private readonly heroInfo: HeroVo,
    private readonly applyList: readonly PetOthersApplyInfo[],
    private readonly chosen: (applicant: PetOthersApplyInfo) => unknown,
  ) {
    super();
  }

  protected initView(): void {
    const { heroInfo, applyList } = this;
    const view = this.show(new ApplyListUI());
    this.bindSwitch();
    this.closeWith(view.btn_Close);
    showTraits(view, ownParent(heroInfo), true);
    view.clip_heroQua.index = heroInfo.getShowQualityInd();
    // The type config may be missing; the icon is then passed on as undefined instead of raising
    // an error.
    showPortrait(view.onOpenList, heroInfo.getHeroTypeConfig()?.icon, heroInfo.image);
    this.showOffers(applyList, this.chosen);
    view.lab_NullTip.visible = applyList.length === 0;
  }
}
