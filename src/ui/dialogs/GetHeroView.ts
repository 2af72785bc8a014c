/*
 * Runs the reveal of a received dragon as a chain of callbacks. `show` fills the texts and grades,
 * opens the view if needed and starts tweenAni; from there the title leads to the effects, the
 * panel and finally the button, while a separate timer brings in the dragon. The button closes the
 * view and only then calls back. stopReveal can cut the chain at any point, which lets the one
 * instance be reused or closed halfway.
 */
import { GameConfig, SoundsManager } from '../../core';
import { stopTweensOf, timers, tween } from '../../engine';
import type { HeroVo } from '../../state';
import { ConfigManager } from '../../tables';
import { CommonUtil } from '../CommonUtil';
import { NewGuideManager } from '../guide';
import { iconOf } from '../icons/iconOf';
import { LayerManager } from '../LayerManager';
import { inks } from '../parts';
import { FrameAnimation, RoleSpineAinName, UIRole } from '../roles';
import { UIManager } from '../UIManager';
import { GetHeroViewUI } from './GetHeroViewUI';
import { InfoTips } from './InfoTips';

/** Start position of the panel, outside the left edge. */
const PANEL_START = -750;
const MALE = 1;

/** Presents a dragon that the player has just received, on top of everything. The single instance is reused. */
export class GetHeroView extends GetHeroViewUI {
  private static instance: GetHeroView | undefined;
  static get ins(): GetHeroView {
    GetHeroView.instance ??= new GetHeroView();
    return GetHeroView.instance;
  }

  private callBack: (() => unknown) | undefined;
  private uiRole: UIRole | undefined;
  private isOpen = false;

  constructor() {
    super();
    this.btnGetSure.on('click', this, this.onBtnSure);
  }

  /** Calls back immediately if there is nothing to show. */
  show(heroVo: HeroVo, callBack?: () => unknown): void {
    heroVo.calQualityData();
    const kind = heroVo.getHeroTypeConfig();
    if (!kind || !heroVo.qualityStr) {
      callBack?.();
      return;
    }
    SoundsManager.ins.playEffect('dragon_get');
    this.callBack = callBack;
    this.fill(heroVo, kind.name);
    // A call while the view is open refills it and restarts the reveal, but must not register it
    // or add it to the layer a second time.
    if (!this.isOpen) {
      this.isOpen = true;
      UIManager.ins.add(this, ['UIObjs']);
      LayerManager.ins.addToLayer(this, LayerManager.TOP_LAYER, false, true);
    }
    if (kind.dragonRoaring) SoundsManager.ins.playEffect(kind.dragonRoaring);
    this.tweenAni(heroVo);
    NewGuideManager.ins.initGuide();
  }

  dispose(): void {
    // Closing from outside, as UIManager does for its group, drops the callback without calling
    // it.
    this.callBack = undefined;
    if (!this.isOpen) return;
    this.isOpen = false;
    this.stopReveal();
    UIManager.ins.remove(this);
    LayerManager.ins.removeToLayer(this, LayerManager.TOP_LAYER);
  }

  private fill(heroVo: HeroVo, name: string): void {
    this.lblName.text = name;
    this.lblName.color = GameConfig.QUALITY_COLORS[heroVo.getShowQualityInd()] ?? inks.light;
    this.clip_DragonQua.value = CommonUtil.quaTovalue(heroVo.qualityInd);
    this.fontHp.value = CommonUtil.quaTovalue(heroVo.hpQuality);
    this.fontAtk.value = CommonUtil.quaTovalue(heroVo.atkQuality);
    this.fontDef.value = CommonUtil.quaTovalue(heroVo.defQuality);
    this.fontSpd.value = CommonUtil.quaTovalue(heroVo.spdQuality);
    // Source types count from 1 and clip frames from 0, so type 3 selects frame 2.
    this.clip_source.index = (heroVo.attInfo?.sourceType ?? 0) - 1;
    this.clip_gender.index = heroVo.gender === MALE ? 1 : 0;
    this.listFeature.repeatX = heroVo.featureList.length;
    // Feature ids without a table row add nothing to the list, because flatMap flattens the empty
    // array away.
    this.listFeature.fill(
      heroVo.featureList.flatMap((id) => ConfigManager.ins.getHeroFeatureConfig(id) ?? []),
      (cell, { icon }) => Object.assign(cell.img_feature, { skin: iconOf.feature(icon) }),
      (feature) => InfoTips.ins.showByFeature(feature),
    );
    this.lab_NoFeature.visible = heroVo.featureList.length === 0;
  }

  /**
   * The title's animation is followed by the two effects, the panel and the button. The dragon appears independently.
   */
  private tweenAni({ configId, image: look }: HeroVo): void {
    // Must come before the new role is assigned, or the old one could no longer be disposed and
    // its tweens would run into the new reveal.
    this.stopReveal();
    this.uiRole = new UIRole(configId, false, look).prepare();
    this.spr_dragonInfo.x = PANEL_START;
    // Its place is that of a tab, which an impatient player may still be tapping.
    Object.assign(this.btnGetSure, { alpha: 0, mouseEnabled: false });
    scale(this.img_Title, 2);
    scale(this.img_light, 0);
    const done = this.ContinueFrame;
    // The callback is passed unbound and uses `this`. Each tween in this class names the view as
    // owner, the same object that stopReveal hands to stopTweensOf.
    tween(this.img_Title, { scaleX: 1, scaleY: 1 }, 100, { ease: 'elasticOut', owner: this, done });
    // Runs on its own clock, 400 ms after the start, whether or not the title's chain has got
    // further. It is no tween, so stopReveal has to stop it separately.
    timers.once(400, this, this.showDragon);
  }

  private showDragon(): void {
    const size = CommonUtil.getHeroScale(310, 240);
    this.uiRole?.addParent(this.sprDragon, 0, 0, -size, size, false, RoleSpineAinName.z_z_dengchangdongzuo);
    tween(this.img_light, { scaleX: 1, scaleY: 1 }, 200, { owner: this });
    this.turnLight();
  }

  private turnLight(): void {
    // 360 degrees looks the same as 0, so the reset is invisible and the light seems to turn
    // without end, at 9 degrees per second. The method restarts itself until its tween is stopped.
    this.img_light.rotation = 0;
    tween(this.img_light, { rotation: 360 }, 40_000, { owner: this, done: this.turnLight });
  }

  private ContinueFrame(): void {
    new FrameAnimation(this.spr_ani).playAni('gachaFirst', false, this, this.NextFrame);
  }

  private NextFrame(): void {
    new FrameAnimation(this.spr_ani).playAni('gachaSecend', true);
    const enable = () => {
      this.btnGetSure.mouseEnabled = true;
    };
    const showButton = () => tween(this.btnGetSure, { alpha: 1 }, 100, { delay: 100, owner: this, done: enable });
    // Nothing waits for the second effect. The panel arrives after 200 ms, the button has faded in
    // after another 200 ms, and only then does it accept clicks.
    tween(this.spr_dragonInfo, { x: 0 }, 100, { delay: 100, ease: 'backOut', owner: this, done: showButton });
  }

  /** Stops the previous animation at any stage. */
  private stopReveal(): void {
    stopTweensOf(this);
    timers.stop(this, this.showDragon);
    this.uiRole?.dispose();
    // Iterates over a copy, since destroying a child changes the list of children.
    for (const animation of [...this.spr_ani.children]) animation.destroy();
  }

  private onBtnSure(): void {
    SoundsManager.ins.playEffect('determine_click');
    // Taken out first because dispose clears the field. It is called after closing, so a callback
    // that shows the next dragon opens the view anew instead of having it closed again.
    const { callBack } = this;
    this.dispose();
    callBack?.();
    NewGuideManager.ins.dispatchCompelteEvent();
  }
}

function scale(node: { scaleX: number; scaleY: number }, value: number): void {
  node.scaleX = value;
  node.scaleY = value;
}
