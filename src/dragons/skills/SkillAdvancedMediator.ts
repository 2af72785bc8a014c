/*
 * Sets a skill beside the one its `rankNextId` names and sends the request to advance it.
 * `initView` looks up both configurations and hands them to `compare`, which fills the two halves
 * and finds out whether the cost can be met. `onStart` relies on that finding, then sends the
 * request and closes at once, so the outcome is not shown here.
 */
import { ClientSender } from '../../net';
import { type HeroSkillVo, type HeroVo, pages } from '../../state';
import { ClientComData, ConfigManager, type HeroSkillConfig } from '../../tables';
import { iconOf, Screen, showCost, TipsManager } from '../../ui';
import { SkillAdvancedViewUI } from './SkillAdvancedViewUI';

/**
 * A `cd` of 3 gives "冷却时间:3回合"; 0 or less marks the skill as passive.
 */
export const cdOf = ({ cd }: HeroSkillConfig): string => (cd > 0 ? `冷却时间:${cd}回合` : '被动技能');

/** Advances a fully trained skill to its next rank, with a chance of success. */
export class SkillAdvancedMediator extends Screen<SkillAdvancedViewUI> {
  protected override readonly page = pages.MEDIATOR_PET_SKILL_UP;
  /**
   * Stays false until `compare` has run, so a skill without a next rank can't be advanced from
   * here.
   */
  private hasItem = false;

  constructor(
    private readonly heroVo: HeroVo,
    private readonly skillVo: HeroSkillVo,
  ) {
    super();
  }

  protected initView(): void {
    const view = this.show(new SkillAdvancedViewUI());
    this.closeWith(view.btn_Close);
    this.tap(view.img_Mask, this.dispose);
    this.tapWithSound(view.btnStartAnvanced, 'common_click_2', this.onStart);
    const now = this.skillVo.getHeroSkillConfig();
    const next = now && ConfigManager.ins.getHeroSkillConfig(now.rankNextId);
    if (now && next) this.compare(now, next);
  }

  private compare(now: HeroSkillConfig, next: HeroSkillConfig): void {
    const { view } = this;
    view.img_curSkillIcon.skin = iconOf.skill(now.icon);
    view.curSkillName.text = now.name;
    view.curRankName.text = now.rankSkillName;
    view.lab_cd.text = cdOf(now);
    view.img_NextSkillIcon.skin = iconOf.skill(next.icon);
    view.lblSkillName.text = next.name;
    view.lblRankName.text = next.rankSkillName;
    view.lab_nextCd.text = cdOf(next);
    view.lblDesc.text = next.skillDesc;
    // The probability is stored in hundredths of a percent: 2500 is shown as 25%.
    view.lblSuccessRate.text = `进阶成功率:${now.upRankprobability / 100}%`;
    this.hasItem = showCost([view.goodsIcon], [{ id: ClientComData.skillAdvancedItem, num: 1 }]);
  }

  private onStart(): void {
    if (!this.hasItem) {
      TipsManager.ins.showCenterFloatMsg('进阶道具不够！');
      return;
    }
    ClientSender.reqPetSkillUp(this.heroVo.heroId, this.skillVo.skillId);
    this.dispose();
  }
}
