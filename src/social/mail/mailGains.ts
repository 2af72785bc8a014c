/*
 * Joins a mail's three attachment lists into one list of gains, goods first.
 */
import { RoleAttributeType } from '../../core';
import type { MailVo } from '../../state';
import { type Gain, gainsOf } from '../../ui';

const names = { [RoleAttributeType.EXP_HERO]: '人物经验', [RoleAttributeType.EQUIP_SMELT]: '精炼值' };
const before = '你获得了:';

/** The attachments of a claimed mail, as floating texts. */
export function mailGains({ goodsList, equipList, eggList }: MailVo): Gain[] {
  // Equipment and eggs count as one each, so two alike stay two entries here.
  const pieces = [...equipList, ...eggList].map(({ configId }) => ({ id: configId, num: 1 }));
  return [...gainsOf(goodsList, { before, times: '×', names }), ...gainsOf(pieces, { before })];
}
