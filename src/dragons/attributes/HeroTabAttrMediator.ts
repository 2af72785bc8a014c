import { LG } from '../../core';
import type { HeroVo } from '../../state';
import { ConfigManager } from '../../tables';
import { CommonUtil } from '../../ui';
import { DragonView } from '../DragonView';
import { GROWTH_WIDTH, HeroTabAttrViewUI } from './HeroTabAttrViewUI';

/** Suffix of each row's controls, and the fields of its value, grade, growth and the grade's maximum growth. */
const rows = [
  ['Hp', 'hp', 'hpQuality', 'hpGrow', 'hpMax'],
  ['Atk', 'atk', 'atkQuality', 'atkGrow', 'atkMax'],
  ['Def', 'defense', 'defQuality', 'defGrow', 'defMax'],
  ['Speed', 'speed', 'spdQuality', 'spdGrow', 'spdMax'],
] as const;

/** Minimum width at which the ends of a bar keep their shape. */
const MIN_BAR = 8;

/** Rounds up to whole percents. Values come in ten-thousandths; without the inner rounding 7 % would read 8 %. */
const percentOf = (fraction: number): number => Math.ceil(Math.round(fraction * 10_000) / 100);

/** Attributes and growth of the selected dragon. */
export class HeroTabAttrMediator extends DragonView<HeroTabAttrViewUI> {
  protected initView(): void {
    this.show(new HeroTabAttrViewUI(), this.heroMediator.middleBoxView);
    if (this.heroVo) this.updateProperty(this.heroVo);
  }

  updateProperty(heroVo: HeroVo): void {
    this.heroVo = heroVo;
    for (const row of rows) this.showRow(heroVo, row);
    const special = heroVo.attInfo?.getSpecialAttributes();
    this.fill(this.view.listSpecial, special?.keys ?? [], (row, id) => {
      row.lblAttr.text = `${LG.getTXT(`hero.attribute${id}`)}:${percentOf(special?.get(id) ?? 0)}%`;
    });
  }

  private showRow(heroVo: HeroVo, [name, value, quality, grow, max]: (typeof rows)[number]): void {
    const { view } = this;
    const grade = heroVo.getHeroTypeConfig()?.quality.split(',')[heroVo[quality]];
    const maxGrowth = ConfigManager.ins.getHeroPropertyConfig(grade)?.[max] ?? 0;
    const share = maxGrowth ? Math.min(1, heroVo[grow] / maxGrowth) : 0;
    view[`font${name}`].text = heroVo.attInfo?.[value] ?? 0;
    view[`${name}Qua`].value = CommonUtil.quaTovalue(heroVo[quality]) ?? '';
    view[`img${name}`].width = MIN_BAR + share * (GROWTH_WIDTH - MIN_BAR);
    view[`lab_${name}`].text = `${heroVo[grow]}/${maxGrowth}`;
  }
}
