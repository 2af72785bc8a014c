import type { HeroVo } from '../../state';
import { ConfigManager } from '../../tables';
import { iconOf } from '../../ui';
import { DragonView } from '../DragonView';
import { HeroTabFeatureHelpDialog } from './HeroTabFeatureHelpDialog';
import { HeroTabFeatureViewUI } from './HeroTabFeatureViewUI';

/** The chosen dragon's features, each with its effect in words. */
export class HeroTabFeatureMediator extends DragonView<HeroTabFeatureViewUI> {
  protected initView(): void {
    const view = this.show(new HeroTabFeatureViewUI(), this.heroMediator.middleBoxView);
    this.tapWithSound(view.btn_help, 'close_click', () => this.openChild(new HeroTabFeatureHelpDialog()));
    if (this.heroVo) this.updateProperty(this.heroVo);
  }

  updateProperty(heroVo: HeroVo): void {
    this.heroVo = heroVo;
    const features = heroVo.featureList.flatMap((id) => ConfigManager.ins.getHeroFeatureConfig(id) ?? []);
    this.fill(this.view.listItem, features, (cell, { icon, name, desc }) => {
      cell.imgIcon.skin = iconOf.feature(icon);
      cell.lblName.text = name;
      cell.lbDesc.text = desc;
    });
  }
}
