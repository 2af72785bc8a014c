/*
 * Exports the altar screen under the name of its class.
 */
import { AltarMediator } from './AltarMediator';

export default { AltarMediator };
