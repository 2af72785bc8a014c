import { LG } from '../core/LG';
import { EquipAttVo } from '../tables/EquipAttVo';

/** An attribute of a piece or a set, as messages and tables tell of it. */
export interface Attribute {
  readonly type: number;
  readonly value: number;
}

export const attributeName = (type: number): string => LG.getTXT(`hero.attribute${type}`);

/** Percentages count in ten-thousandths; how many places they are given differs from screen to screen. */
export const amountOf = (attribute: Attribute, write: (percent: number) => string | number = String): string =>
  new EquipAttVo(attribute).IsPer ? `${write(attribute.value / 100)}%` : String(attribute.value);
