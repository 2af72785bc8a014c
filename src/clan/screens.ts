/*
 * Gathers three of the clan's screens in one default export, keyed by class name.
 */
import { ClanMainMediator } from './hall/ClanMainMediator';
import { ClanApplyMediator } from './join/ClanApplyMediator';
import { ClanDetailMediator } from './join/ClanDetailMediator';

export default { ClanApplyMediator, ClanDetailMediator, ClanMainMediator };
