import { RoleAttributeType } from '../core';
import { ownedCount } from '../state';
import { NoMoneyTip } from './dialogs/NoMoneyTip';

const { GOLD, GEMS } = RoleAttributeType;

/**
 * Whether the player can pay a price. If gold or gems are missing, a dialog offers more. Other currencies are checked
 * by the server alone.
 */
export function canPay(currency: number, price: number | bigint): boolean {
  if ((currency !== GOLD && currency !== GEMS) || ownedCount(currency) >= price) return true;
  NoMoneyTip.ins.show(currency === GOLD ? 0 : 1);
  return false;
}
