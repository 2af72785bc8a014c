/*
 * Fills a list with the features of the selected dragon, once on opening and again whenever
 * `updateProperty` gets a record, and opens the help pages from a button.
 */
import type { HeroVo } from '../../state';
import { ConfigManager } from '../../tables';
import { iconOf } from '../../ui';
import { DragonView } from '../DragonView';
import { HeroTabFeatureHelpDialog } from './HeroTabFeatureHelpDialog';
import { HeroTabFeatureViewUI } from './HeroTabFeatureViewUI';

const PLACES = 6;
const FAINT = 0.45;

/** The selected dragon's features with their descriptions. */
export class HeroTabFeatureMediator extends DragonView<HeroTabFeatureViewUI> {
  protected initView(): void {
    const view = this.show(new HeroTabFeatureViewUI(), this.heroMediator.middleBoxView);
    this.tapWithSound(view.btn_help, 'close_click', () => this.openChild(new HeroTabFeatureHelpDialog()));
    if (this.heroVo) this.updateProperty(this.heroVo);
  }

  updateProperty(heroVo: HeroVo): void {
    this.heroVo = heroVo;
    // An id without a row in the table is dropped and leaves no gap.
    const features = heroVo.featureList.flatMap((id) => ConfigManager.ins.getHeroFeatureConfig(id) ?? []);
    // Two features give six places, the last four undefined and drawn faint; eight features give
    // eight places.
    const places = Array.from({ length: Math.max(PLACES, features.length) }, (_, i) => features[i]);
    this.fill(this.view.listItem, places, (cell, feature) => {
      cell.img_Place.alpha = feature ? 1 : FAINT;
      // Empty places are written too, or a cell used again would keep the former feature.
      cell.imgIcon.skin = feature ? iconOf.feature(feature.icon) : '';
      cell.lblName.text = feature?.name ?? '';
      cell.lbDesc.text = feature?.desc ?? '';
    });
  }
}
