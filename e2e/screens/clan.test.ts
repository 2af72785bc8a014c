/*
 * Drives the clan screens in a browser page while reading and changing the same player in the
 * server's memory. The tests share one game, and each begins with a visit by `member`, whose
 * attributes are set for it. Further players come from `meet` and act through protocol requests or
 * direct changes of the world. Taps are mostly followed by a wait for a control or text to appear
 * or go, so that the next tap doesn't land on a screen that is still closing.
 */
import { beforeEach, expect, test } from 'vitest';
import type { Player } from '../../server/Player.ts';
import { ClanJob } from '../../server/PlayerState.ts';
import { type Clan, clanOf, found, jobOf, leaderOf } from '../../server/rules/clans.ts';
import { enterGame } from '../../server/testClient.ts';
import { RoleAttributeType } from '../../src/core/enums/index.ts';
import { Protocol } from '../../src/net/Protocol.ts';
import { Game } from '../game.ts';

const { LV, GOLD, GEMS, FORCE, MAP_SCENE_MAX_ID } = RoleAttributeType;
const SHOP_PRICE = 3000;

const game = await Game.shared();
const { site } = game;

// The scene 10_030 is the same progress that `meet` gives to other players to unlock clans.
beforeEach(() => game.comeBack('member', { [LV]: 20, [GOLD]: 50_000, [GEMS]: 1000, [MAP_SCENE_MAX_ID]: 10_030 }));

/**
 * Reads the player at the moment of the call, so nothing is kept from before a reconnection.
 */
const self = () => game.player as Player;

/** Creates another player who has unlocked clans, connected by a client without a page. */
async function meet(name: string) {
  const { port, world } = game.server;
  // The number of players keeps names apart while the world grows: with 12 players, `friend`
  // enters as `friend12`.
  const free = `${name}${world.all.length}`;
  const client = await enterGame(port, free);
  // The lookup goes by name, so it has to follow `enterGame`, which brings the player into the
  // world.
  const player = world.all.find(({ state }) => state.name === free) as Player;
  world.runTransaction(player, () => player.setAttribute(MAP_SCENE_MAX_ID, 10_030));
  return { client, player, name: free };
}

/**
 * Merges at the top level only, so a nested object such as `today` has to be passed whole. For a
 * player without a clan the values go into a temporary object and have no effect.
 */
const changeClan = (state: Partial<Clan>) => game.change((player) => Object.assign(clanOf(player) ?? {}, state));

test('a leader founds a clan, manages it, and hands it over', async () => {
  await game.enter('btn_Clan', 'btn_Search');
  await game.tap('btn_Create');
  await game.type('input_ClanName', `星辉${game.server.world.all.length}`);
  await game.tap('btn_Create');
  await game.reads('公会创建成功');
  await game.misses('btn_Search');

  // Requires approval for new members, and approves an applicant.
  await game.tap('btn_ClanLobby');
  await game.tap('btn_ApplyList');
  await game.tap('btn_ApplySet');
  await game.tap('isCheckJoin');
  await game.tapWords('需要审批');
  await game.tap('btn_Sure');
  await game.misses('isCheckJoin');
  await game.tap('btn_Close');
  await game.misses('list_apply');
  const friend = await meet('friend');
  // Kept for the end of the test, when the founder has left and `clanOf` no longer leads to this
  // clan.
  const clansId = BigInt(clanOf(self())?.id ?? 0);
  // Waiting for the success answer ensures that the application exists before the list is opened.
  await friend.client.ask(Protocol.REQ_CLANS_APPLY_JOIN, { clansId }, Protocol.RESP_OPREATE_SUCCESS);
  await game.tap('btn_ApplyList');
  await game.reads(friend.name);
  await game.tap('btn_Agree');
  await game.reads('暂无申请');
  await game.tap('btn_Close');
  await game.misses('list_apply');

  // The list of members is requested when the lobby opens.
  await game.tap('btn_Close');
  await game.misses('list_Member');
  await game.tap('btn_ClanLobby');
  await game.reads(friend.name);
  await game.tapWords(friend.name);
  await game.tap('btn_UpPost');
  await expect.poll(() => jobOf(friend.player)).toBe(ClanJob.ELDER);
  await game.tap('btn_Close');
  await game.misses('btn_UpPost');
  await game.tap('btn_Close');
  await game.misses('list_Member');

  // One donation is then enough for the first chest, and for the price of the shop.
  changeClan({ money: SHOP_PRICE - 100, today: { ...(clanOf(self()) as Clan).today, progress: 24 } });
  await game.tap('btn_Board');
  await game.tap('btn_NormalDon');
  await game.reads('剩余次数:2');
  await game.tap('img_box_0');
  await game.reads('您获得了金贝*5000');
  await game.tap('btn_Close');
  await game.misses('btn_NormalDon');

  await game.tap('btn_BuildCenter');
  await game.reads(String(SHOP_PRICE));
  // The clan can pay by now, so the refusal is about its level and not about money.
  await game.tapWords('升级');
  await game.reads('需要2级公会');
  await game.tap('btn_Close');
  await game.misses('pan_Builds');

  await game.tap('btn_Tasks');
  await game.reads('1/1');
  await game.tapCell('listItem', 0, 'btnGo');
  await game.reads('活跃度*20');
  await game.tap('btnBack');
  await game.misses('listItem');

  await game.tap('btn_ClanLobby');
  await game.reads(friend.name);
  await game.tapWords(friend.name);
  await game.tap('btn_BossTrans');
  await game.tap('btnConfirSure');
  // The founder may go on to quit only after the server has changed the leader. Quitting then
  // leaves the clan in place under the friend, which the lookup by `clansId` confirms.
  await expect.poll(() => jobOf(friend.player)).toBe(ClanJob.LEADER);
  await game.tap('btn_Close');
  await game.misses('list_Member');
  await game.tap('btn_ClanLobby');
  await game.tap('btn_Quit');
  await game.tap('btnConfirSure');
  await game.misses('btn_ClanLobby');
  await game.sees('btn_Clan');
  await expect.poll(() => clanOf(self())).toBe(undefined);
  expect(leaderOf(game.server.world, Number(clansId))).toBe(friend.player);
  friend.client.close();
  expect(site.faults).toEqual([]);
});

/** Creates the top-ranked clan, which is open to everyone. */
async function foreignClan(): Promise<Clan> {
  const { player, client } = await meet('founder');
  // The founder's connection isn't needed any longer, since the rest happens directly in the
  // server's world.
  client.close();
  let clan: Clan | undefined;
  game.server.world.runTransaction(player, () => {
    // The huge force is what puts the clan at index 0 of the ranking, where the joining test taps.
    Object.assign(player.state.attributes, { [FORCE]: 1e9 });
    clan = found(player, `云岭${game.server.world.all.length}`);
  });
  // The variable is filled inside the callback, which the compiler can't follow, hence the cast.
  // It relies on the transaction having run its callback before it returns.
  return clan as Clan;
}

test('joining a clan from the ranking opens it', async () => {
  const { name } = await foreignClan();
  await game.tap('btn_rank');
  await game.tapCell('list_title', 2);
  await game.reads(name);
  await game.tapCell('list_rank', 0, 'btn_info');
  await game.tap('btn_Apply');
  await game.sees('btn_ClanLobby');
  await game.misses('pnl_clans');
  expect(site.faults).toEqual([]);
});

test('losing the connection before confirming to dissolve a clan keeps the clan', async () => {
  game.change((player) => found(player, `星海${player.world.all.length}`));
  // Stops at the open confirmation without answering it. It runs once before the connection is
  // lost and once after the new login.
  const visit = async () => {
    await game.enter('btn_Clan', 'btn_ClanLobby');
    await game.tap('btn_ClanLobby');
    await game.tap('btn_Dissolve');
    await game.sees('btnConfirSure');
  };
  await visit();
  game.server.disconnect();
  // The notice is confirmed with a button of the same name as the one that dissolves the clan.
  // Waiting for this text first makes sure that the tap answers the notice.
  await game.reads('服务器断开连接，请重新登录！');
  await game.tap('btnConfirSure');
  await game.misses('btn_ClanLobby');
  await game.play(self().state.name);
  expect(clanOf(self())).toBeDefined();
  await visit();
  await game.tap('btnConfirDeny');
  await game.tap('btn_Close');
  await game.misses('btn_Dissolve');
  // A donation after declining shows that the clan still works, beyond merely being present in the
  // state.
  await game.tap('btn_Board');
  await game.tap('btn_NormalDon');
  await game.reads('剩余次数:2');
  expect(site.faults).toEqual([]);
});
