import { SettleMediator } from './SettleMediator';

export default { settleMediator: SettleMediator };
