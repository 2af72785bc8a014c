/*
 * Exports the arena's screen together with the handlers that outlive it.
 */
import { ArenaMediator } from './ArenaMediator';

export default { ArenaMediator };

export { alwaysOn } from './outcome';
