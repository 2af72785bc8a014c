import { RoleAttributeType } from '../core';
import { ownedCount } from '../state';
import { NoMoneyTip } from './dialogs/NoMoneyTip';

const { GOLD, GEMS } = RoleAttributeType;

/**
 * Whether the player can pay. Who is short of gold or gems is shown the way to more; other currencies are the server's to
 * refuse.
 */
export function canPay(currency: number, price: number | bigint): boolean {
  if ((currency !== GOLD && currency !== GEMS) || ownedCount(currency) >= price) return true;
  NoMoneyTip.ins.show(currency === GOLD ? 0 : 1);
  return false;
}
