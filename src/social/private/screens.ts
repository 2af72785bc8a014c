/*
 * Offers the private chat window under its class name.
 */
import { PrivateChatView } from './PrivateChatView';

export default { PrivateChatView };
