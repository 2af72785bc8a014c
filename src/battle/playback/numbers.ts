import { CommonUtil } from '../../ui';
import type { RoleValue } from '../display';

/** The pictures of a floating number: its digits, its background and the characters of the digit sheet. */
type NumberStyle = readonly [fontSkin: string, bgSkin?: string | undefined, sheet?: string];

export const PLAIN: NumberStyle = ['main/font_common.png', undefined, '0123456789-'];
export const HEALING: NumberStyle = ['main/font_addblood.png', undefined, '0123456789+'];
const CRITICAL: NumberStyle = ['main/font_crit.png', 'main/img_crit_font.png'];
const STRONG: NumberStyle = ['main/font_suppress.png', 'main/img_suppress_font.png'];
const WEAK: NumberStyle = ['main/font_resist.png', 'main/img_resist_font.png'];

/** Critical hits have their own look; other hits depend on the elements. */
export function damageStyle(
  attacker: RoleValue | undefined,
  target: RoleValue | undefined,
  isCritical: boolean,
): NumberStyle {
  if (isCritical) return CRITICAL;
  const [own, other] = [attacker?.sourceType, target?.sourceType];
  if (own === undefined || other === undefined) return PLAIN;
  if (CommonUtil.isOriginAttrRestraint(own, other)) return STRONG;
  return CommonUtil.isOriginAttrRestraint(other, own, true) ? WEAK : PLAIN;
}
