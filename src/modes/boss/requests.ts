import { ClientSender } from '../../net';
import type { BossVo } from './BossVo';

const ofTheWorld = {
  info: ClientSender.reqBossInfo,
  challenge: ClientSender.reqBossChallenge,
  rank: ClientSender.reqBossRank,
};

const ofClans: typeof ofTheWorld = {
  info: ClientSender.reqClansBossInfo,
  challenge: ClientSender.reqClansBossChallenge,
  rank: ClientSender.reqClansBossRank,
};

/** Sends a boss request; clan bosses have their own messages. */
export const ask = (what: keyof typeof ofTheWorld, { isClan, bossId }: BossVo): unknown =>
  (isClan ? ofClans : ofTheWorld)[what](bossId);
