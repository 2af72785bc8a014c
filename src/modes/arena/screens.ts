import { ArenaMediator } from './ArenaMediator';

export default { ArenaMediator };
