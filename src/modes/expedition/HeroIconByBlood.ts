/*
 * Shows a dragon as a small icon with its portrait, quality frame, name, force and hit points. Two
 * entry points, one for the player's own dragons and one for opponents, bring their different data
 * into the same form and pass it to showDragon and showBlood. Selection and greying of the
 * player's own are set separately through updateIconState.
 */
import { ExpeditionHeroState, GameConfig } from '../../core';
import { layout } from '../../engine';
import type { ExpeditionEnemyPetInfo } from '../../net';
import type { HeroVo } from '../../state';
import { ConfigManager, type HeroTypeConfig } from '../../tables';
import { showPortrait } from '../../ui';
import { image, inks, label, nameStyle, picture } from '../../ui/parts';

/**
 * Full width of the bar in pixels, used by the layout and by showBlood.
 */
const BAR = 96;
/** At or below this share of hit points the bar is red. */
const DANGER = 0.2;

const HeroIconByBloodUI = layout({
  type: 'View',
  props: { width: 120, height: 160 },
  child: [
    {
      type: 'Clip',
      var: 'clip_quailty',
      props: { x: 11, width: 98, height: 98, skin: 'unpack/comp/clip_wpk.png', clipX: 7 },
      child: [image('img_dragon', { x: 9, y: 9, width: 80, height: 80 })],
    },
    {
      type: 'Image',
      var: 'img_bloodMax',
      props: { x: 12, y: 92, width: BAR, height: 18, skin: 'common/bar.png', sizeGrid: '8,10,8,10' },
      child: [image('img_blood', { y: 3, width: BAR, height: 12, skin: 'comp/img_greenblood.png' })],
    },
    label('lab_Name', { y: 112, width: 120, align: 'center', fontSize: 18, ...nameStyle }),
    picture('common/img_zls.png', { x: 16, y: 133, width: 26, height: 26 }),
    label('lab_Force', {
      ...{ x: 40, y: 134, width: 70, align: 'center', fontSize: 20, font: 'digits', color: '#ffe27a' },
      ...nameStyle,
    }),
    image('img_Select', { x: 72, y: 50, skin: 'expedition/img_cz.png', visible: false }),
  ],
});

/** A dragon with a bar for its remaining hit points. */
export class HeroIconByBlood extends HeroIconByBloodUI {
  /** One of the player's own. */
  setData(hero: HeroVo, currentHp: number): void {
    hero.calQualityData();
    this.showDragon(hero.getHeroTypeConfig(), hero.image, hero.getShowQualityInd(), hero.attInfo?.force);
    this.showBlood(currentHp, hero.attInfo?.hp ?? 0);
  }

  /**
   * An opponent's dragon is greyed here from its hit points, whereas setData leaves gray alone.
   */
  setExpeditionEnemyData({ configId, image, force, hp, maxHp, qualityId }: ExpeditionEnemyPetInfo): void {
    const tables = ConfigManager.ins;
    // The table's property is one higher than the frame index: 3 gives 2. A missing row or a 0
    // would give -1, so the result is raised to 0.
    const quality = Math.max(0, (tables.getHeroQualityConfig(qualityId)?.property ?? 0) - 1);
    this.showDragon(tables.getHeroTypeConfig(configId), image, quality, force);
    this.showBlood(hp, maxHp);
    this.gray = hp <= 0;
  }

  updateIconState(state: ExpeditionHeroState): void {
    this.img_Select.visible = state === ExpeditionHeroState.CHECKED;
    this.gray = state === ExpeditionHeroState.DEAD || state === ExpeditionHeroState.CANTCHOSE;
  }

  /**
   * The quality picks both the frame and the name's colour; without a colour for it the name is
   * light.
   */
  private showDragon(kind: HeroTypeConfig | undefined, look: number, quality: number, force = 0): void {
    this.clip_quailty.index = quality;
    this.lab_Name.text = kind?.name;
    this.lab_Name.color = GameConfig.QUALITY_COLORS[quality] ?? inks.light;
    this.lab_Force.text = force;
    showPortrait(this.img_dragon, kind?.icon, look);
  }

  private showBlood(hp: number, maxHp: number): void {
    // The share stays between 0 and 1, and a maximum of 0 gives an empty bar instead of a division
    // by zero. With 30 of 120 the share is 0.25, so the bar is 24 wide and green; with 24 of 120
    // it is 0.2 and red.
    const share = maxHp > 0 ? Math.min(1, Math.max(0, hp / maxHp)) : 0;
    this.img_blood.width = BAR * share;
    this.img_blood.skin = share > DANGER ? 'comp/img_greenblood.png' : 'comp/img_redblood.png';
  }
}
