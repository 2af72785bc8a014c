/*
 * Exports the mailbox's mediator under its own name.
 */
import { MailMainMediator } from './MailMainMediator';

export default { MailMainMediator };
