/*
 * Fills the view of a hatched dragon from its `HeroVo`: traits through `showTraits`, then quality,
 * the four values and the animated figure. Both ways of closing run through `onClose`, which sends
 * `PREVIEW_CLOSE` before disposing the screen; `HouseMainMediator` listens for that event.
 */
import { EventManager, fire, SoundsManager } from '../../core';
import type { HeroVo } from '../../state';
import type { ModuleConfig } from '../../tables';
import { CommonUtil, Screen } from '../../ui';
import { FrameAnimation, UIRole } from '../../ui/roles';
import { ownParent } from '../card/Parent';
import { showTraits } from '../card/traits';
import { GetDragonInfoUI } from './GetDragonInfoUI';

/** Shows a dragon that has just hatched. */
export class GetDragonInfo extends Screen<GetDragonInfoUI> {
  constructor(
    _row: ModuleConfig | undefined,
    private readonly heroVo: HeroVo,
  ) {
    super();
  }

  protected initView(): void {
    const { heroVo } = this;
    const { attInfo, configId, image, qualityId } = heroVo;
    const view = this.show(new GetDragonInfoUI());
    this.closeBeside(this.onClose);
    this.tapWithSound(view.btn_Close, 'close_click', this.onClose);
    SoundsManager.ins.playEffect('dragon_get');
    showTraits(view, ownParent(heroVo));
    // A quality id for which no number comes back falls back to frame 0.
    view.HeroQua.index = CommonUtil.quaIdToNum(qualityId) ?? 0;
    view.HpValue.text = attInfo?.hp;
    view.AtkValue.text = attInfo?.atk;
    view.DefValue.text = attInfo?.defense;
    view.SpdValue.text = attInfo?.speed;
    // One scale, worked out for a box of 290 by 290, serves both axes, so the figure keeps its
    // proportions.
    const size = CommonUtil.getHeroScale(290, 290);
    new UIRole(configId, false, image).addParent(view.spr_Dragon, 0, 0, size, size);
    new FrameAnimation(view.spr_ani).playAni('gachaSecend', true);
  }

  /** Also returns the dragon house to its first tab. */
  private onClose(): void {
    fire(EventManager.PREVIEW_CLOSE);
    this.dispose();
  }
}
