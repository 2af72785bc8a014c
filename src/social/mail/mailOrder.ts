import type { MailVo } from '../../state';

/**
 * Unread mails first, those without attachments before the others; then unclaimed mails; then the rest, the newest
 * first.
 */
export function mailOrder(mails: readonly MailVo[]): MailVo[] {
  const unread = mails.filter(({ read }) => read === 0).sort((a, b) => b.get - a.get);
  const unclaimed = mails.filter(({ read, get }) => read === 1 && get === 0);
  const finished = mails.filter(({ isFinished }) => isFinished).sort((a, b) => b.time - a.time);
  return [...unread, ...unclaimed, ...finished];
}
