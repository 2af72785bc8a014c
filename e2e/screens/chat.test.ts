/*
 * Lets the player in the browser chat with a friend who is only a network client. Lines go both
 * ways through the server: what the friend sends must appear on the page, and what is typed on the
 * page is read from the friend's messages. Shared dragons and equipment travel as links inside a
 * line, and their ids are then used to ask for the details. Every test gets a new friend, so no
 * messages are left over from the one before.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { sendFriends } from '../../server/modules/friends.ts';
import { createDragon } from '../../server/rules/dragons.ts';
import { createEquip } from '../../server/rules/equipment.ts';
import { enterGame, type TestClient } from '../../server/testClient.ts';
import { RoleAttributeType } from '../../src/core/enums/index.ts';
import { Protocol } from '../../src/net/Protocol.ts';
import { Game } from '../game.ts';

const { LV, MAP_MAX_ID, MAP_SCENE_MAX_ID } = RoleAttributeType;
const WORLD = 1;
const HELMET = 414100511;

const game = await Game.shared();
const { site, server } = game;

/** Another player, connected by a client without a page. */
let friend: TestClient;
let friendId: bigint;
/**
 * Gives every friend a name of its own: 云朵1 in the first test, 云朵2 in the second.
 */
let round = 0;

beforeEach(async () => {
  const grown = { [LV]: 20, [MAP_MAX_ID]: 1002, [MAP_SCENE_MAX_ID]: 10020 };
  await game.comeBack('talker', grown, (player) => player.state.equips.push(createEquip(player, HELMET)));
  const name = `云朵${++round}`;
  friend = await enterGame(server.port, name);
  // The id is looked up by name after the friend has entered, since the character must exist in
  // the world by then.
  friendId = server.world.all.find(({ state }) => state.name === name)?.id ?? 0n;
  game.change((player) => {
    // The friendship is entered on both sides, and only then is the player's list sent to the
    // page.
    player.state.friends.push({ id: friendId, near: 0 });
    player.world.edit(friendId)?.state.friends.push({ id: player.id, near: 0 });
    sendFriends(player);
  });
  // Vitest runs the returned function after each test, which closes this friend's connection.
  return () => friend.close();
});

const self = () => game.player?.id ?? 0n;

/** The player's next line that the friend receives. */
async function nextLine(): Promise<string> {
  for (;;) {
    const { chatInfo } = await friend.next(Protocol.RES_CHAT);
    // Lines by other players are skipped, so a test sees only what was sent from the page.
    if (chatInfo?.playerId === self()) return chatInfo.content;
  }
}

/** Composes Chinese text like the input methods of phones and desktops: first letters, then the word. */
async function compose(field: string, letters: string, word: string): Promise<void> {
  await game.tap(field);
  // Composition events can't be produced with plain key presses, so they go through Chromium's
  // debugging protocol.
  const keyboard = await site.page.context().newCDPSession(site.page);
  const end = letters.length;
  await keyboard.send('Input.imeSetComposition', { text: letters, selectionStart: end, selectionEnd: end });
  // Letters that are still being composed must not count as text. Only the inserted word does.
  expect(await site.read(field, 'text')).toBe('');
  await keyboard.send('Input.insertText', { text: word });
  await keyboard.detach();
}

/** Parses the link in a received line. */
const linkIn = (line: string) => JSON.parse(line.slice(line.indexOf('[:') + 2, line.indexOf(']')));

test('two players chat, and share a dragon and a piece of equipment', async () => {
  await game.tap('btnBattle');
  friend.send(Protocol.REQ_CHAT, { type: WORLD, contents: '今晚有人吗' });
  await game.reads('今晚有人吗');
  await compose('inputChat', 'nihao', '你好');
  await game.tap('btnSend');
  expect(await nextLine()).toBe('你好');
  await game.reads('你好');

  await game.tap('btnShare');
  await game.tap('btnShareHero');
  await game.sees('list_Things');
  await game.tap('btnShare');
  await game.misses('list_Things');
  await game.tap('btnFace');
  await game.tap('listFace');
  await game.misses('listFace');
  await game.tap('btnSend');
  const dragon = await nextLine();
  // The line must end with the link and then the face, as in `[:{"tId":"7"}][:3]`. `linkIn` reads
  // up to the first closing bracket, so it gets `{"tId":"7"}` and ignores the face.
  expect(dragon).toMatch(/\]\[:\d+\]$/);
  const { pId, tId } = linkIn(dragon);
  // The ids are strings in the link because JSON has no bigint, so they are converted back.
  const look = { toPlayerId: BigInt(pId), petId: BigInt(tId) };
  const { petInfo } = await friend.ask(Protocol.REQ_CHAT_LOOK_PET, look, Protocol.RES_CHAT_LOOK_PET);
  expect(petInfo?.petId).toBe(game.player?.state.pets[0]?.petId);

  await game.tap('btnShare');
  await game.tap('btnShareEquip');
  await game.sees('list_Things');
  await game.tap('btnShare');
  await game.misses('list_Things');
  await game.tap('btnSend');
  const piece = { toPlayerId: self(), equipId: BigInt(linkIn(await nextLine()).tId) };
  const { equip } = await friend.ask(Protocol.REQ_CHAT_LOOK_EQUIP, piece, Protocol.RES_CHAT_LOOK_EQUIP);
  expect(equip?.equipId).toBe(piece.equipId);
  expect(site.faults).toEqual([]);
});

test('a tap on a shared dragon requests its details', async () => {
  await game.tap('btnBattle');
  // The dragon is given to the friend, not to the player, so the page can learn its details only
  // from the server.
  server.world.runTransaction(undefined, () => {
    const player = server.world.edit(friendId);
    if (player) player.state.pets.push(createDragon(player, { configId: 110000002, lv: 30 }));
  });
  // The dragon was added last, so it is the one at the end of the list.
  const pet = server.world.all.find(({ id }) => id === friendId)?.state.pets.at(-1);
  const link = { pId: String(friendId), type: 1, tId: String(pet?.petId), cId: 110000002, qua: 3 };
  friend.send(Protocol.REQ_CHAT, { type: WORLD, contents: `看！[:${JSON.stringify(link)}]` });
  const name = `[${server.world.tables.getHeroTypeConfig(110000002)?.name}]`;
  await game.reads(name);
  // Set up before the tap, so that the answer can't slip by. Each recorded call holds the message
  // id first and its content second.
  const sent = game.player ? vi.spyOn(game.player, 'send') : undefined;
  await game.tapWords(name);
  await expect
    .poll(() => sent?.mock.calls.find(([id]) => id === Protocol.RES_CHAT_LOOK_PET)?.[1])
    .toMatchObject({
      petInfo: { petId: pet?.petId },
    });
  expect(site.faults).toEqual([]);
});

test('friends chat in private', async () => {
  friend.send(Protocol.REQ_FRIEND_CHAT, { toPlayerId: self(), msg: '悄悄告诉你' });
  await game.tap('btnNewChat');
  await game.reads('悄悄告诉你');
  await game.type('inputChat', 'hello');
  await game.tap('btnSend');
  // The friend's own message comes back first, so the player's reply is the second one to arrive.
  expect((await friend.next(Protocol.RES_FRIEND_CHAT)).msg).toBe('悄悄告诉你');
  expect((await friend.next(Protocol.RES_FRIEND_CHAT)).msg).toBe('hello');
  await game.reads('hello');
  await game.tap('btnClose');
  await game.misses('listIcon');
  // The messages have been read, so closing the window must not bring back the button for new
  // ones.
  expect(await site.isShown('btnNewChat')).toBe(false);
  expect(site.faults).toEqual([]);
});
