/*
 * Maps the name of a screen to its class.
 */
import { QuickAdventureMediator } from './QuickAdventureMediator';

export default { QuickAdventureMediator };
