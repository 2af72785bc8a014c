/*
 * Lets the page's player and a second, pageless client become friends, send gifts, block, fight
 * and look at each other's cards. What the friend does goes through protocol messages, and its
 * effect is then awaited on the page. For steps in the other direction the test reads the friend's
 * incoming messages or the server's state. A new friend joins before each test and is disconnected
 * after it, so relations from earlier tests don't concern it.
 */
import { beforeEach, expect, test } from 'vitest';
import { createDragon } from '../../server/rules/dragons.ts';
import { enterGame, type TestClient } from '../../server/testClient.ts';
import { FriendAct, LookPlayerType, RoleAttributeType } from '../../src/core/enums/index.ts';
import { Protocol } from '../../src/net/Protocol.ts';
import { Game } from '../game.ts';

const { LV, GEMS, MAP_MAX_ID, MAP_SCENE_MAX_ID } = RoleAttributeType;
const FLAMETAIL = 110000002;
const WORLD = 1;

const game = await Game.shared();
const { site, server } = game;

/** Another player, connected by a client without a page. */
let friend: TestClient;
let name = '';
let friendId = 0n;
let round = 0;

beforeEach(async () => {
  await game.comeBack('neighbour', { [LV]: 20, [GEMS]: 1000, [MAP_MAX_ID]: 1002, [MAP_SCENE_MAX_ID]: 10020 });
  // The counter gives each test its own friend: the first meets 石头1, the second 石头2.
  name = `石头${++round}`;
  friend = await enterGame(server.port, name);
  // The id becomes known only once the friend has entered the world, so this has to follow
  // `enterGame`.
  friendId = server.world.all.find(({ state }) => state.name === name)?.id ?? 0n;
  // Vitest runs a function returned from `beforeEach` as the cleanup after the test.
  return () => friend.close();
});

const self = () => game.player?.id ?? 0n;

/**
 * Acts in the friend's name towards the page's player, and resolves with the server's answer.
 */
const friendActs = (type: FriendAct) =>
  friend.ask(Protocol.REQ_FRIEND_OPERATION, { type, toPlayerId: self() }, Protocol.RES_FRIEND_OPERATION);

test('two players become friends and exchange gifts', async () => {
  await game.tap('btn_friend');
  await game.reads('暂无好友');
  await game.tap('btn_Search');
  await game.type('input_Id', String(friendId));
  await game.tap('btn_Search');
  await game.reads(name);
  // Forgets earlier messages, so that `next` can't return a friend list from before the
  // application.
  friend.heard.length = 0;
  await game.tap('btnAddFriend');
  const { applyList } = await friend.next(Protocol.RES_FRIEND_ALL_INFO);
  expect(applyList.map(({ playerId }) => playerId)).toEqual([self()]);
  await friendActs(FriendAct.AGREE);
  await game.tap('btnClose');
  await game.misses('btnAddFriend');
  await game.tap('btn_Close');
  await game.misses('input_Id');
  await game.reads('1/50');

  await game.tap('btn_FreeGift');
  expect((await friend.next(Protocol.RES_MAIL_INFO)).mailList[0]?.title).toBe('好友赠礼');
  await game.tap('btn_UseMoney');
  await game.tap('btn_Give');
  await game.reads('赠送次数:1/3');
  // The paid gift took 200 of the 1000 gems, and the free one took nothing.
  expect(game.player?.attribute(GEMS)).toBe(800);
  await game.tap('btn_Close');
  await game.misses('btn_Give');
  await game.tap('btn_Close');
  await game.misses('pan_FriendList');

  // The friend sends a gift in return, so that the page's player has a mail to open.
  await friend.ask(Protocol.REQ_FRIEND_GIFT, { giftId: 1, toPlayerId: self() }, Protocol.RES_FRIEND_GIFT);
  await game.enter('btnMail', 'list_Mails');
  await game.tapWords('好友赠礼');
  await game.tap('btn_Get');
  await game.reads('你获得了:金贝×500');
  expect(site.faults).toEqual([]);
});

test('an applicant is accepted, blocked from the player card, and unblocked', async () => {
  await friend.ask(Protocol.REQ_FRIEND_APPLY, { toPlayerId: self() }, Protocol.RES_FRIEND_APPLY);
  await game.tap('btn_friend');
  await game.tap('btn_friendApply');
  await game.tap('btn_Agree');
  await game.reads('暂无好友申请');
  await game.tap('btn_friendList');
  await game.sees('btn_Talk');
  await game.tapCell('pan_FriendList', 0, 'spr_headIcon');
  await game.tap('btnBlackMenu');
  await game.tap('btnClose');
  // Blocking also ends the friendship, so the list of friends is empty before the blocked player
  // is looked up.
  await game.reads('暂无好友');
  await game.tap('btn_blackList');
  await game.reads(name);
  await game.tap('btn_Cancel');
  await game.reads('黑名单是空的');
  // Unblocking doesn't bring the friendship back: all three lists end up empty.
  expect(game.player?.state).toMatchObject({ friends: [], blocked: [], applicants: [] });
  expect(site.faults).toEqual([]);
});

test('a friend can be challenged from the player card', async () => {
  game.change((player) => {
    // The friendship is entered on both sides, as agreeing to an application would otherwise have
    // to do it.
    player.state.friends.push({ id: friendId, near: 0 });
    player.world.edit(friendId)?.state.friends.push({ id: player.id, near: 0 });
  });
  await game.tap('btn_friend');
  await game.sees('btn_Talk');
  await game.tapCell('pan_FriendList', 0, 'spr_headIcon');
  await game.tap('btnChallenge');
  await game.skipFight('btn_Sure');
  await game.tap('btn_Sure');
  await game.sees('btnHome');
  expect(site.faults).toEqual([]);
});

test('a shared dragon and its owner show their cards', async () => {
  // The change concerns the friend and not the page's player, so it runs as a transaction of the
  // world without a player.
  server.world.runTransaction(undefined, () => {
    const player = server.world.edit(friendId);
    player?.state.pets.push(createDragon(player, { configId: FLAMETAIL, lv: 30 }));
  });
  // The new dragon was pushed last, so it is the final element.
  const pet = server.world.all.find(({ id }) => id === friendId)?.state.pets.at(-1);
  const kind = server.world.tables.getHeroTypeConfig(FLAMETAIL)?.name ?? '';
  // The ids are written as text because JSON has no form for a bigint and `JSON.stringify` would
  // throw.
  const link = { pId: String(friendId), type: 1, tId: String(pet?.petId), cId: FLAMETAIL, qua: 3 };
  await game.tap('btnBattle');
  // The chat is opened before the friend speaks. The link travels as JSON between `[:` and `]`,
  // and the page shows the dragon's name in brackets instead.
  friend.send(Protocol.REQ_CHAT, { type: WORLD, contents: `看！[:${JSON.stringify(link)}]` });
  await game.reads(`[${kind}]`);
  await game.tapWords(`[${kind}]`);
  await game.reads(String(pet?.attInfo?.force));
  await game.tapCell('listSkill', 0);
  await game.reads(server.world.tables.getHeroSkillConfig(pet?.skillList[0]?.skillId)?.name ?? '');
  await site.tapAt(375, 1180);
  await game.tap('btnClose');
  await game.misses('listSkill');
  // The code runs inside the page, so the values are written into its text. The `n` after the id
  // makes it a bigint literal there.
  await site.page.evaluate(
    `import('/src/net/index.ts').then((net) => net.ClientSender.reqFriendMoreInfo(${LookPlayerType.CHAT}, ${friendId}n))`,
  );
  await game.reads(name);
  await game.tap('btnPK');
  await game.sees('btnFree');
  await game.tap('btnClose');
  await game.misses('btnFree');
  expect(site.faults).toEqual([]);
});
