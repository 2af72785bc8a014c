/*
 * Checks mailOrder with five mails that cover its three groups.
 */
import { expect, test } from 'vitest';
import { MailVo } from '../../state/values/MailVo';
import { mailOrder } from './mailOrder';

const mail = (mailId: bigint, read: number, get: number, time = 0) =>
  Object.assign(new MailVo(), { mailId, read, get, time });

test('mails are sorted into unread, unclaimed and finished ones, the latter with the newest first', () => {
  // Mail 2 precedes 1 through its higher `get`, and 5 precedes 4 through its later time.
  const mails = [mail(1n, 0, 0), mail(2n, 0, 1), mail(3n, 1, 0), mail(4n, 1, 1, 100), mail(5n, 1, 1, 200)];
  expect(mailOrder(mails).map(({ mailId }) => mailId)).toEqual([2n, 1n, 3n, 5n, 4n]);
});
