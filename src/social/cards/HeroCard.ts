import { GameConfig } from '../../core';
import { DragonFigure } from '../../dragons/care/DragonFigure';
import type { Image, List } from '../../engine';
import type { HeroVo } from '../../state';
import { ConfigManager } from '../../tables';
import { CommonUtil, InfoTips, iconOf } from '../../ui';
import { inks } from '../../ui/parts';
import { HeroCardUI } from './HeroCardUI';

const SIZE = 0.82 * CommonUtil.getHeroScale(322, 240);

/** Shows an icon for each table row, with its description on a tap. `icon` is the image's name in a cell. */
function showIcons<Row, Icon extends string>(
  list: List,
  icon: Icon,
  rows: readonly Row[],
  skinOf: (row: Row) => string,
  explain: (row: Row) => unknown,
): void {
  list.renderHandler = (cell: Record<Icon, Image>, index) => {
    const row = rows[index];
    cell[icon].skin = row ? skinOf(row) : '';
  };
  list.mouseHandler = ({ type }, index) => {
    const row = rows[index];
    if (type === 'click' && row) explain(row);
  };
  list.array = [...rows];
}

/** The card of a dragon, on its own or inside another screen. */
export class HeroCard extends HeroCardUI {
  private readonly figure = new DragonFigure(this.boxRoleUI, SIZE);

  updateInfo(heroVo: HeroVo): void {
    heroVo.calQualityData();
    const { attInfo, qualityId } = heroVo;
    const { sourceType = 1, force = 0, hp = 0, atk = 0, defense = 0, speed = 0 } = attInfo ?? {};
    this.img_Ground.skin = `unpack/hero/ground_${sourceType || 1}.jpg`;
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
    const features = featureList.flatMap((id) => tables.getHeroFeatureConfig(id) ?? []);
    const skills = skillList.flatMap(({ skillId }) => tables.getHeroSkillConfig(skillId) ?? []);
    const { listFeature, listSkill } = this;
    showIcons(
      listFeature,
      'imgFeature',
      features,
      ({ icon }) => iconOf.feature(icon),
      (row) => InfoTips.ins.showByFeature(row),
    );
    showIcons(
      listSkill,
      'imgSkill',
      skills,
      ({ icon }) => iconOf.skill(icon),
      (row) => InfoTips.ins.showBySkill(row),
    );
  }
}
