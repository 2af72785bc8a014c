/*
 * Sends three mails before the test, two with goods and one with text alone, and takes them
 * through reading, claiming and deleting until the mailbox is empty.
 */
import { beforeEach, expect, test } from 'vitest';
import { sendMail } from '../../server/rules/mails.ts';
import { goodsOf } from '../../server/rules/rewards.ts';
import { Game } from '../game.ts';

const game = await Game.shared();
const { site } = game;

const present = {
  title: '远征补偿',
  content: '路上辛苦了。',
  goodsList: goodsOf('102,500;401041001,30;401011001,5;401031001,3;999,10'),
};
const prize = { title: '竞技奖励', content: '请收下。', goodsList: goodsOf('999,77') };
const notice = { title: '维护公告', content: '今晚二十二点维护。' };

beforeEach(() =>
  game.comeBack('mailer', {}, (player) => {
    for (const mail of [present, prize, notice]) sendMail(player, mail);
  }),
);

test('mails are read, claimed one by one and together, and deleted', async () => {
  await game.enter('btnMail', 'list_Mails');
  await game.tapWords(present.title);
  await game.tap('btn_Get');
  await game.reads('你获得了:金贝×500');
  await game.tap('btn_Close');
  await game.misses('btn_Get');
  // The first mail was claimed on its own, so only `prize` is left to claim. If the 10 of item 999
  // in `present` were paid again, the sum would be 87 instead of 77.
  await game.tap('btn_GetAll');
  await game.reads('你获得了:钻石×77');
  await game.tapWords(notice.title);
  await game.reads(notice.content);
  await game.tap('btn_Close');
  await game.misses('lab_Content');
  await game.tap('btn_DeleteAll');
  await game.reads('暂无邮件');
  expect(site.faults).toEqual([]);
});
