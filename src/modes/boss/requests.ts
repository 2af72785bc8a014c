/*
 * Sends boss requests through one of two tables, chosen by the kind of boss.
 */
import { ClientSender } from '../../net';
import type { BossVo } from './BossVo';

const worldRequests = {
  info: ClientSender.reqBossInfo,
  challenge: ClientSender.reqBossChallenge,
  rank: ClientSender.reqBossRank,
};

/**
 * Typed after the world table, so a request added there must be added here too.
 */
const clanRequests: typeof worldRequests = {
  info: ClientSender.reqClansBossInfo,
  challenge: ClientSender.reqClansBossChallenge,
  rank: ClientSender.reqClansBossRank,
};

/** Sends a boss request; clan bosses have their own messages. */
export const ask = (what: keyof typeof worldRequests, { isClan, bossId }: BossVo): unknown =>
  (isClan ? clanRequests : worldRequests)[what](bossId);
