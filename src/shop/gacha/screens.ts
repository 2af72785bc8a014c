/*
 * Exports this folder's screen class under its own name.
 */
import { GachaMediator } from './GachaMediator';

export default { GachaMediator };
