import { AgainstMainMediator } from './AgainstMainMediator';

export default { AgainstMainMediator };
