/*
 * Collects the map's two screens, keyed by their class names.
 */
import { GateListMediator } from './GateListMediator';
import { MapWorldMediator } from './MapWorldMediator';

export default { GateListMediator, MapWorldMediator };
