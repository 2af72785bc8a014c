/*
 * Presents a new egg with sound and animation and, on a tap, asks the server to hatch it by its
 * id. The background picture and the button share one handler.
 */
import { SoundsManager } from '../../core';
import { ClientSender } from '../../net';
import type { ModuleConfig } from '../../tables';
import { Screen } from '../../ui';
import { FrameAnimation } from '../../ui/roles';
import { BreedSuccessUI } from './BreedSuccessUI';

const BREATH = 1000;

/** Shows an egg from breeding; a tap anywhere hatches it. The screen below shows the dragon, on `OPEN_EGG`. */
export class BreedSuccess extends Screen<BreedSuccessUI> {
  constructor(
    _row: ModuleConfig | undefined,
    private readonly eggInfo: { readonly eggId: bigint },
  ) {
    super();
  }

  protected initView(): void {
    const view = this.show(new BreedSuccessUI());
    this.tap(view.img_Mask, this.onOpen);
    this.tap(view.btnGOpenEgg, this.onOpen);
    SoundsManager.ins.playEffect('egg_get');
    const shine = () => new FrameAnimation(view.spr_ani).playAni('gachaSecend', true);
    new FrameAnimation(view.spr_ani).playAni('gachaFirst', false, this, this.whileOpen(shine));
    // `img_Egg` is anchored at 0.87 of its height, so it swells mostly upwards from near its base,
    // by 2% in width and 4% in height.
    this.move(view.img_Egg, { scaleX: 1.02, scaleY: 1.04 }, BREATH, { yoyo: true });
  }

  private onOpen(): void {
    ClientSender.reqPetHatch(this.eggInfo.eggId);
    this.guideStepDone();
  }
}
