/*
 * Offers the result screen for fights between players by name.
 */
import { settleMediator } from './settleMediator';

export default { settleMediator };
