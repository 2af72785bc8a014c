import { GameConfig, SoundsManager } from '../../core';
import { layout, stopTweensOf, timers, tween } from '../../engine';
import type { HeroVo } from '../../state';
import { ConfigManager } from '../../tables';
import { CommonUtil } from '../CommonUtil';
import { iconOf } from '../icons/iconOf';
import { LayerManager } from '../LayerManager';
import { button, card, cover, heading, image, titleStyle, words } from '../parts';
import { FrameAnimation, RoleSpineAinName, UIRole } from '../roles';
import { UIManager } from '../UIManager';
import { InfoTips } from './InfoTips';

const PANEL_START = -590;
const MALE = 1;

const grade = <const V extends string>(name: V, icon: string, title: string, x: number, y: number) =>
  [
    image(`img_${name}`, { x, y, skin: `common/att_${icon}.png` }),
    words(title, { x: x + 62, y: y + 13 }),
    { type: 'FontClip', var: name, props: { x: x + 130, y: y + 8, skin: 'common/clip_sxdj.png', sheet: 'dcbaszxe' } },
  ] as const;

const GetHeroViewUI = layout({
  type: 'View',
  props: { width: 750, height: 1334 },
  child: [
    cover('img_cover', 0.88),
    image('img_light', {
      x: 375,
      y: 560,
      width: 720,
      height: 720,
      anchorX: 0.5,
      anchorY: 0.5,
      skin: 'unpack/mating/img_guangxiao.png',
    }),
    { type: 'Sprite', var: 'spr_ani', props: { x: 375, y: 600 } },
    { type: 'Sprite', var: 'sprDragon', props: { x: 375, y: 730 } },
    image('img_Title', { x: 375, y: 190, anchorX: 0.5, anchorY: 0.5, skin: 'gacha/img_txt_gxhd.png' }),
    {
      type: 'Box',
      var: 'spr_dragonInfo',
      props: { x: 0, y: 770, width: 750, height: 400 },
      child: [
        card(88, 0, 574, 388),
        {
          type: 'FontClip',
          var: 'clip_DragonQua',
          props: { x: 118, y: 16, scaleX: 1.5, scaleY: 1.5, skin: 'common/clip_sxdj.png', sheet: 'dcbaszxe' },
        },
        { type: 'Label', var: 'lblName', props: { x: 200, y: 24, width: 350, align: 'center', ...titleStyle(36) } },
        { type: 'Clip', var: 'clip_source', props: { x: 548, y: 24, skin: 'common/clip_shuxing.png', clipX: 6 } },
        { type: 'Clip', var: 'clip_gender', props: { x: 600, y: 28, skin: 'common/clip_sex.png', clipY: 2 } },
        ...grade('fontHp', 'life', '生命', 128, 90),
        ...grade('fontAtk', 'attack', '攻击', 392, 90),
        ...grade('fontDef', 'defence', '防御', 128, 156),
        ...grade('fontSpd', 'speed', '速度', 392, 156),
        heading('特征', 224),
        {
          type: 'List',
          var: 'listFeature',
          props: { x: 128, y: 272, width: 494, height: 96, repeatX: 8, repeatY: 2, spaceX: 14, spaceY: 8 },
          child: [
            {
              type: 'Box',
              renderType: 'render',
              props: { width: 44, height: 44 },
              child: [{ type: 'Image', var: 'img_feature', props: { name: 'img_feature', width: 44, height: 44 } }],
            },
          ],
        },
      ],
    },
    button('btnGetSure', '确定', 'gold', { x: 265, y: 1196, width: 220, height: 80 }),
  ],
});

let guide = { look(): void {}, stepDone(): void {} };

/** Reveals a dragon that the player has just got: one view for the whole run, shown anew for each. */
export class GetHeroView extends GetHeroViewUI {
  private static instance: GetHeroView | undefined;
  static get ins(): GetHeroView {
    GetHeroView.instance ??= new GetHeroView();
    return GetHeroView.instance;
  }

  /** The guide points at the button of this view and waits for its tap. */
  static guideBy(calls: typeof guide): void {
    guide = calls;
  }

  private heroVo: HeroVo | undefined;
  private callBack: (() => unknown) | undefined;
  private uiRole: UIRole | undefined;
  private secendAni: FrameAnimation | undefined;
  private isOpen = false;

  constructor() {
    super();
    this.btnGetSure.on('click', this, this.onBtnSure);
    this.listFeature.renderHandler = (cell) => {
      const feature = ConfigManager.ins.getHeroFeatureConfig(cell.dataSource);
      cell.img_feature.skin = feature ? iconOf.feature(feature.icon) : '';
    };
    this.listFeature.mouseHandler = ({ type }, index) => {
      const feature = ConfigManager.ins.getHeroFeatureConfig(this.heroVo?.featureList[index] ?? 0);
      if (type === 'click' && feature) InfoTips.ins.showByFeature(feature);
    };
  }

  /** Who waits for the answer is called back at once when there is nothing to show. */
  show(heroVo: HeroVo, callBack?: () => unknown): void {
    const kind = heroVo.getHeroTypeConfig();
    if (!kind) {
      callBack?.();
      return;
    }
    SoundsManager.ins.playEffect('dragon_get');
    this.heroVo = heroVo;
    this.callBack = callBack;
    this.fill(heroVo, kind.name);
    if (!this.isOpen) {
      this.isOpen = true;
      UIManager.ins.add(this, ['UIObjs']);
      LayerManager.ins.addToLayer(this, LayerManager.UI_LAYER, false, true);
    }
    if (kind.dragonRoaring) SoundsManager.ins.playEffect(kind.dragonRoaring);
    this.tweenAni(heroVo);
    guide.look();
  }

  dispose(): void {
    this.callBack = undefined;
    if (!this.isOpen) return;
    this.isOpen = false;
    this.stopReveal();
    UIManager.ins.remove(this);
    LayerManager.ins.removeToLayer(this, LayerManager.UI_LAYER, false, true);
  }

  private fill(heroVo: HeroVo, name: string): void {
    heroVo.calQualityData();
    this.lblName.text = name;
    this.lblName.color = GameConfig.QUALITY_COLORS[heroVo.getShowQualityInd()] ?? '#ffffff';
    this.clip_DragonQua.value = CommonUtil.quaTovalue(heroVo.qualityInd);
    this.fontHp.value = CommonUtil.quaTovalue(heroVo.hpQuality);
    this.fontAtk.value = CommonUtil.quaTovalue(heroVo.atkQuality);
    this.fontDef.value = CommonUtil.quaTovalue(heroVo.defQuality);
    this.fontSpd.value = CommonUtil.quaTovalue(heroVo.spdQuality);
    this.clip_source.index = (heroVo.attInfo?.sourceType ?? 0) - 1;
    this.clip_gender.index = heroVo.gender === MALE ? 1 : 0;
    this.listFeature.array = heroVo.featureList;
  }

  /** The title springs in and sets off the two animations, the panel and the button; the dragon comes on its own. */
  private tweenAni(heroVo: HeroVo): void {
    this.stopReveal();
    this.spr_dragonInfo.x = PANEL_START;
    this.btnGetSure.alpha = 0;
    scale(this.img_Title, 2);
    scale(this.img_light, 0);
    const done = () => this.ContinueFrame();
    tween(this.img_Title, { scaleX: 1, scaleY: 1 }, 100, { ease: 'elasticOut', owner: this, done });
    timers.once(400, this, this.showDragon, [heroVo]);
  }

  private showDragon({ configId, image: look }: HeroVo): void {
    const size = CommonUtil.getHeroScale(310, 240);
    this.uiRole = new UIRole(configId, false, look);
    this.uiRole.addParent(this.sprDragon, 0, 0, -size, size, false, RoleSpineAinName.z_z_dengchangdongzuo);
    tween(this.img_light, { scaleX: 1, scaleY: 1 }, 200, { owner: this });
  }

  private ContinueFrame(): void {
    const reveal = this.heroVo;
    const firstAni = new FrameAnimation(this.spr_ani);
    firstAni.playAni('gachaFirst', false, this, () => {
      if (this.isOpen && this.heroVo === reveal) this.NextFrame();
    });
  }

  private NextFrame(): void {
    this.secendAni = new FrameAnimation(this.spr_ani);
    this.secendAni.playAni('gachaSecend', true);
    const showButton = () => tween(this.btnGetSure, { alpha: 1 }, 100, { delay: 100, owner: this });
    tween(this.spr_dragonInfo, { x: 0 }, 100, { delay: 100, ease: 'backOut', owner: this, done: showButton });
  }

  private stopReveal(): void {
    stopTweensOf(this);
    timers.stop(this, this.showDragon);
    this.uiRole?.dispose();
    this.uiRole = undefined;
    this.secendAni?.dispose();
    this.secendAni = undefined;
    for (const child of [...this.spr_ani.children]) child.destroy();
  }

  private onBtnSure(): void {
    SoundsManager.ins.playEffect('determine_click');
    const { callBack } = this;
    this.dispose();
    callBack?.();
    guide.stepDone();
  }
}

function scale(node: { scaleX: number; scaleY: number }, value: number): void {
  node.scaleX = value;
  node.scaleY = value;
}
