import { LG } from '../core/LG';
import { EquipAttVo } from '../tables/EquipAttVo';

/** An attribute of a piece of equipment or of a set. */
export interface Attribute {
  readonly type: number;
  readonly value: number;
}

export const attributeName = (type: number): string => LG.getTXT(`hero.attribute${type}`);

/** Percentages are stored in ten-thousandths. Screens format them with different numbers of decimals. */
export const amountOf = (attribute: Attribute, format: (percent: number) => string | number = String): string =>
  new EquipAttVo(attribute).IsPer ? `${format(attribute.value / 100)}%` : String(attribute.value);
