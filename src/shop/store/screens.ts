/*
 * Exports the shop's screen class under its own name.
 */
import { ShopMediator } from './ShopMediator';

export default { ShopMediator };
