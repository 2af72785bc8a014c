/*
 * Exports both quest screens in an object keyed by class name.
 */
import { GrowTaksInfoMediator } from './GrowTaksInfoMediator';
import { QuestMediator } from './QuestMediator';

export default { GrowTaksInfoMediator, QuestMediator };
