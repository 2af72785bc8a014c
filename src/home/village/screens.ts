/*
 * Exports the village's mediator class under its own name.
 */
import { PlayerVillageMediator } from './PlayerVillageMediator';

export default { PlayerVillageMediator };
