/*
 * Exports the training ground's mediator in an object keyed by its name.
 */
import { TrainingMainMediator } from './TrainingMainMediator';

export default { TrainingMainMediator };
