/*
 * Checks through a running test world that claiming skips mails too large for the bag, and that
 * residents end up without mails. The first test builds a mailbox directly in the player's state,
 * and then claims it as a client would.
 */
import { expect, test } from 'vitest';
import { Protocol } from '../../src/net/Protocol.ts';
import { Reason } from '../Refusal.ts';
import { createEgg } from '../rules/eggs.ts';
import { sendMail } from '../rules/mails.ts';
import { rewardKiller } from '../rules/raidRewards.ts';
import { TestWorld } from '../testWorld.ts';

const EGG = 431111001;
const BEAST = 500211001;

test('claiming all mails with a full bag claims those that fit and keeps the rest', async () => {
  const world = await TestWorld.start();
  const ann = await world.enter('ann');
  world.change('ann', (player) => {
    player.state.mails = [];
    // Fills up to 29 eggs, which leaves one place: the mail with two eggs can't fit, the mail with
    // one can, and the third holds goods that take no egg place.
    while (player.state.eggs.length < 29) player.state.eggs.push(createEgg(player, EGG));
    const title = { title: 'title', content: 'content' };
    sendMail(player, { ...title, goodsList: [{ id: EGG, num: 2n }] });
    sendMail(player, { ...title, eggList: [createEgg(player, EGG)] });
    sendMail(player, { ...title, goodsList: [{ id: 102, num: 5n }] });
  });
  const [large, ...others] = world.playerOf('ann').state.mails.map(({ mailId }) => mailId);
  const { mailIdList } = await ann.ask(Protocol.REQ_MAIL_AWARD, { mailId: 0n }, Protocol.RES_MAIL_AWARD);
  expect(mailIdList).toEqual(others);
  // The reply is followed by a failure message, which makes waiting for another award reject with
  // its code.
  await expect(ann.next(Protocol.RES_MAIL_AWARD)).rejects.toThrow(`${Reason.BAG_FULL}`);
  expect(await ann.refused(Protocol.REQ_MAIL_AWARD, { mailId: large })).toBe(Reason.BAG_FULL);
  expect(world.playerOf('ann').state.eggs).toHaveLength(30);
});

test('residents keep no mails', async () => {
  const world = await TestWorld.start(undefined, { hasResidents: true });
  const { all } = world.server.world;
  for (const { state } of all) world.change(state.name, (resident) => rewardKiller(resident, BEAST));
  expect(all.flatMap(({ state }) => state.mails)).toEqual([]);
});
