/*
 * Exports the activity screen in an object keyed by class name.
 */
import { ActivityMediator } from './ActivityMediator';

export default { ActivityMediator };
