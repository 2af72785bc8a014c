/*
 * Opens a mail with five goods, one more than MailDetailMediator's VISIBLE_ICONS.
 */
import { MailVo } from '../../state';
import { MailDetailMediator } from './MailDetailMediator';

const mail = Object.assign(new MailVo(), { goodsList: Array(5).fill({ id: 102, num: 3n }) });

export default { MailDetailMediator: () => new MailDetailMediator(mail).open() };
