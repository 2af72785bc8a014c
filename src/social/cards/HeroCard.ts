/*
 * Fills the dragon card from a HeroVo: background, qualities, values, figure, features and skills.
 * updateInfo may be called again for another dragon, since it writes to the same controls each
 * time, and it ends with showTalents for the two lists.
 */
import { GameConfig } from '../../core';
import { DragonFigure } from '../../dragons/care/DragonFigure';
import type { HeroVo } from '../../state';
import { ConfigManager } from '../../tables';
import { CommonUtil, InfoTips, iconOf } from '../../ui';
import { inks } from '../../ui/parts';
import { HeroCardUI } from './HeroCardUI';

const SIZE = 0.82 * CommonUtil.getHeroScale(322, 240);

/** The card of a dragon, on its own or inside another screen. */
export class HeroCard extends HeroCardUI {
  /**
   * Field initialisers run after the base constructor, so boxRoleUI has to be built there.
   */
  private readonly figure = new DragonFigure(this.boxRoleUI, SIZE);

  updateInfo(heroVo: HeroVo): void {
    // Runs before the qualities are read below, so the card shows them as they are after this
    // calculation.
    heroVo.calQualityData();
    const { attInfo, qualityId } = heroVo;
    const { sourceType = 1, force = 0, hp = 0, atk = 0, defense = 0, speed = 0 } = attInfo ?? {};
    // The default above covers only a missing value, so || also turns 0 into ground_1.
    this.img_Ground.skin = `unpack/hero/ground_${sourceType || 1}.jpg`;
    // A quality without a number gives index -1.
    this.clip_heroQua.index = CommonUtil.quaIdToNum(qualityId) ?? -1;
    this.clipOrigin.index = sourceType - 1;
    this.clipGrender.index = heroVo.gender;
    this.lblName.text = heroVo.getHeroTypeConfig()?.name;
    this.lblName.color = GameConfig.QUALITY_COLORS[heroVo.getShowQualityInd()] ?? inks.light;
    this.lblPower.text = force;
    this.fontHp.text = hp;
    this.fontAtk.text = atk;
    this.fontDef.text = defense;
    this.fontSpeed.text = speed;
    this.clipHpQuality.index = heroVo.hpQuality;
    this.clipAtkQuality.index = heroVo.atkQuality;
    this.clipDefQuality.index = heroVo.defQuality;
    this.clipSpeedQuality.index = heroVo.spdQuality;
    this.figure.show(heroVo);
    this.showTalents(heroVo);
  }

  private showTalents({ featureList, skillList }: HeroVo): void {
    const tables = ConfigManager.ins;
    // An id without a row in the table yields an empty array, which flatMap drops: three ids with
    // one unknown give two cells and no gap.
    const features = featureList.flatMap((id) => tables.getHeroFeatureConfig(id) ?? []);
    const skills = skillList.flatMap(({ skillId }) => tables.getHeroSkillConfig(skillId) ?? []);
    this.listFeature.fill(
      features,
      (cell, { icon }) => Object.assign(cell.imgFeature, { skin: iconOf.feature(icon) }),
      (row) => InfoTips.ins.showByFeature(row),
    );
    this.listSkill.fill(
      skills,
      (cell, { icon }) => Object.assign(cell.imgSkill, { skin: iconOf.skill(icon) }),
      (row) => InfoTips.ins.showBySkill(row),
    );
  }
}
