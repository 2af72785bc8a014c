import { GameDataManager } from '../../state';
import { AgainstMainMediator } from './AgainstMainMediator';
import { outcome } from './outcome';

export default { AgainstMainMediator };

export const join = (): unknown => GameDataManager.ins.hearAlways(outcome);
