/*
 * Exports the main screen of the expedition under its class name.
 */
import { ExpeditionMainMediator } from './ExpeditionMainMediator';

export default { ExpeditionMainMediator };
