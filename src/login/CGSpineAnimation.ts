import { GameConfig, MusicBGType, SoundsManager } from '../core';
import { Sprite } from '../engine';
import { LayerManager } from '../ui';
import { UISpine } from '../ui/roles';

const modelIds = ['CG1', 'CG2', 'CG3', 'CG4'];

/** Background colour from which each clip fades in and to which it fades out. */
const DARK = '#1c0d18';

/** The opening story of a new player: four clips in sequence. */
export class CGSpineAnimation extends Sprite {
  private uiSpine: UISpine | undefined;

  constructor(private readonly callBack: () => void) {
    super();
    const { STAGE_WIDTH: width, STAGE_HEIGHT: height } = GameConfig;
    this.draw.rect(-width / 2, -height / 2, width, height, DARK);
  }

  show(): this {
    LayerManager.ins.addToLayer(this, LayerManager.TIP_LAYER);
    this.nextAni(0);
    SoundsManager.ins.playerMusicByEnum(MusicBGType.CG_BG);
    return this;
  }

  private nextAni(ind: number): void {
    this.uiSpine?.dispose();
    const modelId = modelIds[ind];
    if (!modelId) {
      this.callBack();
      LayerManager.ins.removeToLayer(this, LayerManager.TIP_LAYER);
      this.destroy();
      return;
    }
    this.uiSpine = new UISpine(modelId, 'cg');
    this.uiSpine.addParent(this, 0, 0, 1, 1, () => this.nextAni(ind + 1));
  }
}
