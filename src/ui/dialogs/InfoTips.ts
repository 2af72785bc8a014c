/*
 * Shows a card with icon, title and text, or one large picture instead, on the tip layer. The
 * `showBy` methods for skills, features and items turn a table row into an `Info`; `showCard`
 * writes it into the card, `location` fits the card to the text and `place` opens the view. Hiding
 * keeps the instance for the next call, so each call must reset what an earlier one has changed.
 * Only `dispose` destroys it.
 */
import { GameConfig, PropType } from '../../core';
import { layout } from '../../engine';
import type { HeroFeatureConfig, HeroSkillConfig, PropConfig } from '../../tables';
import { iconOf } from '../icons/iconOf';
import { LayerManager } from '../LayerManager';
import { cover, image, label, titleStyle, well } from '../parts';
import { UIManager } from '../UIManager';

/**
 * Serves as the top of the text in the layout and as part of the card's height in `location`, so
 * both move together.
 */
const CONTENT_Y = 112;
const MIN_HEIGHT = 198;
/** Padding of the name on each side, and the maximum width of its background. */
const NAME_PADDING = 34;
const MAX_NAME_WIDTH = 252;

const InfoTipsUI = layout({
  type: 'View',
  props: { width: 750, height: 1334 },
  child: [
    cover('img_Mask'),
    {
      type: 'Sprite',
      var: 'spr_Info',
      props: { x: 186, mouseEnabled: true, width: 388, height: MIN_HEIGHT },
      child: [
        image('img_Bg', { width: 388, height: MIN_HEIGHT, skin: 'common/card.png', sizeGrid: '22,22,26,22' }),
        well(24, 20, 80, 80),
        image('img_NameBg', { x: 116, y: 38, height: 44, skin: 'common/board.png', sizeGrid: '16,18,16,18' }),
        label('lab_Title', { x: 128, y: 45, align: 'center', ...titleStyle(25) }),
        image('img_Icon', { x: 34, y: 30, width: 60, height: 60 }),
        image('img_paper', { x: 34, y: 30, width: 60, height: 60, skin: 'bag/equip_paper.png', visible: false }),
        image('img_paperIcon', { x: 49, y: 45, width: 30, height: 30, visible: false }),
        image('img_debris', { x: 74, y: 14, skin: 'bag/debris.png', visible: false }),
        label('lab_content', { x: 32, y: CONTENT_Y, width: 324, fontSize: 23, wordWrap: true, leading: 4 }),
      ],
    },
    image('img_bykz', { skin: 'unpack/hero/bysxkz.png', centerX: 0, centerY: 0, visible: false }),
  ],
});

interface Info {
  title: string;
  text: string;
  icon: string;
  /** A blueprint shows its equipment on paper, a fragment its dragon with a badge. */
  kind?: 'paper' | 'debris' | undefined;
}

/** Explains a skill, a feature, an item, or which element counters which. */
export class InfoTips extends InfoTipsUI {
  private static instance: InfoTips | undefined;
  static get ins(): InfoTips {
    InfoTips.instance ??= new InfoTips();
    return InfoTips.instance;
  }

  constructor() {
    super();
    this.on('beside', this, this.onHide);
  }

  showBySkill(skill: HeroSkillConfig): void {
    this.showCard({ title: skill.name, text: skill.skillDesc, icon: iconOf.skill(skill.icon) });
  }

  showByFeature(feature: HeroFeatureConfig): void {
    this.showCard({ title: feature.name, text: feature.desc, icon: iconOf.feature(feature.icon) });
  }

  /**
   * The effect decides which lookup turns `icon` into a skin. Items with other effects get no
   * `kind`, which hides both the paper and the badge.
   */
  showByGood({ name, desc, icon, effect }: PropConfig): void {
    const info = { title: name, text: desc };
    if (effect === PropType.HERO_DEBRIS) this.showCard({ ...info, icon: iconOf.dragon(icon), kind: 'debris' });
    else if (effect === PropType.MAKE_DRAWING) this.showCard({ ...info, icon: iconOf.equip(icon), kind: 'paper' });
    else this.showCard({ ...info, icon: iconOf.prop(icon) });
  }

  /**
   * Swaps the card for the picture; `showCard` makes the opposite swap, as either may have been
   * shown last.
   */
  showBypropertyRes(): void {
    this.spr_Info.visible = false;
    this.img_bykz.visible = true;
    this.place();
  }

  onHide(): void {
    UIManager.ins.remove(this);
    LayerManager.ins.removeToLayer(this, LayerManager.TIP_LAYER);
  }

  dispose(): void {
    this.onHide();
    if (InfoTips.instance === this) InfoTips.instance = undefined;
    this.destroy();
  }

  private showCard({ title, text, icon, kind }: Info): void {
    this.img_bykz.visible = false;
    this.spr_Info.visible = true;
    // Clears the width that `location` fixed for the previous title, so that the new one is not
    // laid out in it.
    Object.assign(this.lab_Title, { width: undefined, text: title });
    this.lab_content.text = text;
    // Both icon images get the same skin below, and `kind` decides which of them is seen.
    this.img_Icon.visible = kind !== 'paper';
    this.img_Icon.skin = icon;
    this.img_paper.visible = kind === 'paper';
    this.img_paperIcon.visible = kind === 'paper';
    this.img_paperIcon.skin = icon;
    this.img_debris.visible = kind === 'debris';
    // Must follow the texts, because it measures them.
    this.location();
    this.place();
  }

  /** Adjusts the card to the length of its text and centres it. */
  private location(): void {
    // The text area ends 28 above the card's lower edge. A text 58 high gives exactly the minimum,
    // 112 + 58 + 28 = 198; one 100 high gives 240.
    const height = Math.max(MIN_HEIGHT, CONTENT_Y + this.lab_content.textHeight + 28);
    this.spr_Info.height = height;
    this.img_Bg.height = height;
    this.spr_Info.y = (GameConfig.STAGE_HEIGHT - height) / 2;
    // A title 100 wide gets a background of 168; from 184 on the background stays at 252.
    const width = Math.min(this.lab_Title.textWidth + 2 * NAME_PADDING, MAX_NAME_WIDTH);
    this.img_NameBg.width = width;
    // The label starts 12 to the right of its background, so taking off 24 leaves 12 on either
    // side and keeps the title centred.
    this.lab_Title.width = width - 24;
  }

  private place(): void {
    UIManager.ins.add(this, ['UIObjs']);
    LayerManager.ins.addToLayer(this, LayerManager.TIP_LAYER, false, true);
  }
}
