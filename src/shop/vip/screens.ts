/*
 * Exports the VIP and recharge screen under its class name.
 */
import { VipRechargeEnterMediator } from './VipRechargeEnterMediator';

export default { VipRechargeEnterMediator };
