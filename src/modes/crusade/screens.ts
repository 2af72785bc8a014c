/*
 * Hands out the crusade screen by name, together with the fight's handler.
 */
import { AgainstMainMediator } from './AgainstMainMediator';

export default { AgainstMainMediator };

export { alwaysOn } from './outcome';
