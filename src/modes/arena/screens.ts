import { GameDataManager } from '../../state';
import { ArenaMediator } from './ArenaMediator';
import { outcome } from './outcome';

export default { ArenaMediator };

export const join = (): unknown => GameDataManager.ins.hearAlways(outcome);
