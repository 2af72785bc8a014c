/*
 * Exports the friends screen under its class name.
 */
import { FriendMainMediator } from './FriendMainMediator';

export default { FriendMainMediator };
