/*
 * Exports the gold exchange screen in an object keyed by class name.
 */
import { GemToGoldMediator } from './GemToGoldMediator';

export default { GemToGoldMediator };
