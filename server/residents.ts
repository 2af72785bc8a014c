/*
 * Fills a world with simulated players, their clans and a chat history, within a single
 * transaction. Residents are created from the weakest to the strongest, and the later steps rely
 * on this order: the clans go through them backwards, and the chat announces dragons of the last
 * few. A world that already has players gets no new residents or talk, but still receives clans if
 * it has none.
 */
import { RoleAttributeType as Attribute } from '../src/core/enums/RoleAttributeType.ts';
import { NoticeKind } from '../src/social/notice/NoticeKind.ts';
import type { Player } from './Player.ts';
import { ClanJob } from './PlayerState.ts';
import { Channel, say } from './rules/chat.ts';
import { announceDragon } from './rules/chatNotices.ts';
import { smallTalk } from './rules/chatWords.ts';
import { giveByChance } from './rules/clanDonations.ts';
import { type Clan, clansOf, found, join, membersOf } from './rules/clans.ts';
import { createDragon, refreshForce } from './rules/dragons.ts';
import { openCells } from './rules/levels.ts';
import { createPlayer } from './rules/newPlayer.ts';
import { offerDragons } from './rules/showcase.ts';
import type { World } from './World.ts';

/**
 * The order matters, because a name's position decides its resident's level: the first is the
 * weakest and the last the strongest.
 */
const NAMES =
  '云溪,阿岚,小满,白芷,霜降,老船长,青木,南风,豆包,夜航,竹生,石榴,拾光,北斗,阿绿,松果,晚舟,星野,麦芽,听雨,赤砂,桃枝,归雁,半糖';

/** Number of strongest residents with a dragon announced recently. */
const LUCKY = 4;
const TOP_LEVEL = 60;
const FIRST_GATE = 10001;
const HOUR = 3600;

/** Clans founded by the three strongest residents. Of the others, every fourth stays without a clan. */
const CLANS: readonly (Partial<Clan> & { name: string })[] = [
  { name: '苍龙之誓', lv: 3, isCheckJoin: true, checkLv: 20, outNotice: '并肩作战，誓守大陆！' },
  { name: '远行商会', lv: 2, checkLv: 5, outNotice: '走遍每一片土地，带回最好的蛋。' },
  { name: '晨曦营地', lv: 1, outNotice: '欢迎刚踏上旅途的驯龙师。' },
];

/** Jobs of the first members, by the number of members before them. */
const JOBS: Partial<Record<number, ClanJob>> = { 1: ClanJob.VICE_LEADER, 2: ClanJob.ELDER };

/** Adds residents to an empty server: simulated players who chat, trade, fight and breed with the player. */
export function populateWorld(world: World): void {
  world.runTransaction(undefined, () => {
    // Remembered before residents are created, since the world is no longer empty when the talk is
    // added.
    const isNew = world.all.length === 0;
    if (isNew) createResidents(world);
    if (clansOf(world).length === 0) foundClans(world);
    if (isNew) rememberTalk(world);
  });
}

/** Fills the chat history, so that the first player does not find it empty. */
function rememberTalk(world: World): void {
  const residents = world.all;
  // Lines with a placeholder address somebody by name, which makes no sense without a listener.
  const lines = smallTalk.filter((line) => !line.includes('{name}'));
  for (const [i, line] of lines.entries()) {
    // Steps of 7 give consecutive lines different speakers. With 24 residents they are 0, 7, 14,
    // 21, 4 and so on, and nobody speaks twice within 24 lines.
    const speaker = residents[(i * 7) % residents.length];
    if (speaker) say(speaker, Channel.WORLD, line);
  }
  for (const resident of residents.slice(-LUCKY)) {
    const [pet] = resident.state.pets;
    if (pet) announceDragon(resident, NoticeKind.HATCHED, pet);
  }
}

function createResidents(world: World): void {
  const names = NAMES.split(',');
  for (const [index, name] of names.entries()) {
    // Spreads the levels evenly: of 24 names the first gets level 1, the second 1 + 2 = 3, and the
    // last 1 + 57 = 58.
    const level = 1 + Math.floor((index * TOP_LEVEL) / names.length);
    grow(createPlayer(world, { userId: 0n, serverId: 1, name, gender: index % 2 }), level);
  }
}

function foundClans(world: World): void {
  // Strongest first. `filter` returns a new array, so reversing it does not disturb the world's
  // own order.
  const residents = world.all.filter((one) => one.isResident).reverse();
  for (const [index, resident] of residents.entries()) {
    resident.edit();
    const own = CLANS[index];
    // Counts back from the newest clan. With three clans the remainders 0 to 2 each pick one,
    // while 3 reaches past the beginning and gives undefined, so residents 3, 7 and 11 stay
    // without a clan.
    const joined = clansOf(world).at(-1 - (index % (CLANS.length + 1)));
    if (own) found(resident, own.name, own);
    else if (joined) join(resident, joined.id, JOBS[membersOf(world, joined.id).length]);
  }
  for (const clan of clansOf(world)) rememberGifts(world, clan);
}

/** Fills the list of donations. */
function rememberGifts(world: World, clan: Clan): void {
  for (const member of membersOf(world, clan.id)) giveByChance(member.edit(), clan);
  // The times are in seconds. Entry 0 moves back by up to an hour and entry 2 by two to three
  // hours, so the donations look as if made over time, with the first entry the most recent.
  for (const [at, entry] of clan.donations.entries()) entry.time -= world.chance.between(at, at + 1) * HOUR;
}

function grow(resident: Player, level: number): void {
  const { state, world } = resident;
  resident.setAttribute(Attribute.LV, level);
  // Progress follows the level: level 10 leads to gate 10011. Without such a row the resident
  // stays at the first gate and keeps the current map.
  const gate = world.tables.getGateSceneConfig(FIRST_GATE + level);
  resident.setAttribute(Attribute.MAP_SCENE_MAX_ID, gate?.sid ?? FIRST_GATE);
  resident.setAttribute(Attribute.MAP_MAX_ID, gate?.mapId ?? resident.attribute(Attribute.MAP_MAX_ID));
  openCells(resident);
  // One step per 12 levels: level 11 gives 0, level 12 gives 1, and from level 48 on it is 4, the
  // highest used here.
  const rarity = Math.min(4, Math.floor(level / 12));
  const kinds = world.tables.heroTypeDic.values.filter((kind) => kind.rarity === rarity);
  // One dragon is wanted for each cell of the lineup, and all are of the chosen rarity.
  const team = world.chance.some(kinds, state.lineup.length);
  state.pets = team.map(({ sid }) => createDragon(resident, { configId: sid, lv: level }));
  // If there are fewer dragons than cells, the remaining cells get 0n and stay empty.
  for (const [place, cell] of state.lineup.entries()) cell.petId = state.pets[place]?.petId ?? 0n;
  // Comes after the dragons and the lineup are in place, as the force depends on them.
  refreshForce(resident);
  offerDragons(resident);
}
