import { RoleAttributeType as Attribute } from '../src/core/enums/RoleAttributeType.ts';
import { consent } from './modules/breeding.ts';
import { agree } from './modules/friends.ts';
import type { Player } from './Player.ts';
import type { Clan } from './PlayerState.ts';
import { need, Reason } from './Refusal.ts';
import { admitAll, clansOf, found, join } from './rules/clans.ts';
import { createDragon, refreshForce } from './rules/dragons.ts';
import { openCells } from './rules/levels.ts';
import { applicantsFor, endWaiting, register } from './rules/market.ts';
import { createPlayer } from './rules/newPlayer.ts';
import { attack, isOn, nextRaid, payHunters, tellRaid } from './rules/raids.ts';
import { tellTrainingNews } from './rules/training.ts';
import type { World } from './World.ts';

const NAMES =
  '云溪,阿岚,小满,白芷,霜降,老船长,青木,南风,豆包,夜航,竹生,石榴,拾光,北斗,阿绿,松果,晚舟,星野,麦芽,听雨,赤砂,桃枝,归雁,半糖';

const TOP_LEVEL = 60;
const FIRST_GATE = 10001;
const DAY = 86_400;
/** Dragons that each of them keeps on the market; together they offer every kind in both genders. */
const OFFERED = 3;
/** Seconds that they take to answer, on average. */
const SLOWNESS = 10;
/** Seconds between two of their fights with giant beasts, on average. */
const REST = 600;

/** The clans of the three strongest, with their terms. Every fourth of the others has none. */
const CLANS: readonly (Partial<Clan> & { name: string })[] = [
  { name: '苍龙之誓', lv: 3, isCheckJoin: true, checkLv: 20, outNotice: '并肩作战，誓守大陆！' },
  { name: '远行商会', lv: 2, checkLv: 5, outNotice: '走遍每一片土地，带回最好的蛋。' },
  { name: '晨曦营地', lv: 1, outNotice: '欢迎刚踏上旅途的驯龙师。' },
];

/** Fills an empty server with people to meet, befriend, fight and breed with. */
export function peopleWorld(world: World): void {
  if (world.all.length === 0) createResidents(world);
  if (clansOf(world).length === 0) world.serve(undefined, () => foundClans(world));
}

function createResidents(world: World): void {
  const names = NAMES.split(',');
  for (const [index, name] of names.entries()) {
    world.serve(undefined, () => {
      const level = 1 + Math.floor((index * TOP_LEVEL) / names.length);
      grow(createPlayer(world, { userId: 0n, serverId: 1, name, gender: index % 2 }), level);
    });
  }
}

function foundClans(world: World): void {
  const residents = world.all.filter(({ state }) => state.userId === 0n).reverse();
  for (const [index, resident] of residents.entries()) {
    world.edit(resident.id);
    const own = CLANS[index];
    const joined = clansOf(world).at(-1 - (index % (CLANS.length + 1)));
    if (own) found(resident, own.name, own);
    else if (joined) join(resident, joined.id);
  }
}

function grow(resident: Player, level: number): void {
  const { state, world } = resident;
  resident.setAttribute(Attribute.LV, level);
  const gate = world.tables.getGateSceneConfig(FIRST_GATE + level);
  resident.setAttribute(Attribute.MAP_SCENE_MAX_ID, gate?.sid ?? FIRST_GATE);
  resident.setAttribute(Attribute.MAP_MAX_ID, gate?.mapId ?? resident.attribute(Attribute.MAP_MAX_ID));
  openCells(resident);
  const rarity = Math.min(4, Math.floor(level / 12));
  const kinds = world.tables.heroTypeDic.values.filter((kind) => kind.rarity === rarity);
  const team = world.chance.some(kinds, state.lineup.length);
  state.pets = team.map(({ sid }) => createDragon(resident, { configId: sid, lv: level }));
  for (const [place, cell] of state.lineup.entries()) cell.petId = state.pets[place]?.petId ?? 0n;
  refreshForce(resident);
  state.leftAt = world.seconds - world.chance.between(0, DAY);
  offerDragons(resident);
}

/** Brings new dragons to the market for those that found a partner or were taken home. */
function offerDragons(resident: Player): void {
  const { state, world } = resident;
  const kinds = world.tables.heroTypeDic.values;
  const first = (Number(resident.id) * OFFERED) % (2 * kinds.length);
  state.pets = state.pets.filter(({ petId }) => isBusy(resident, petId));
  state.eggs = [];
  state.unborn = {};
  for (let at = first; at < first + OFFERED; at++) {
    const configId = kinds[at % kinds.length]?.sid ?? 0;
    const gender = Math.floor(at / kinds.length) % 2;
    if (state.pets.some((pet) => pet.configId === configId && pet.gender === gender && pet.nextRegisterTime)) continue;
    const pet = createDragon(resident, { configId, gender, lv: resident.attribute(Attribute.LV) });
    state.pets.push(pet);
    register(resident, pet, at % 2 === 0, { skillPetId: 0n, attributes: [], paid: 0 });
  }
}

const isBusy = ({ state }: Player, petId: bigint): boolean =>
  [...state.lineup, ...state.registrations].some((one) => one.petId === petId);

/** What happens by itself between two moments. */
export function tick(world: World, from: number, to: number): void {
  world.serve(undefined, () => payHunters(world));
  for (const { id, state } of world.all) {
    world.serve(undefined, () => {
      const player = world.edit(id);
      if (!player) return;
      endWaiting(player);
      tellTrainingNews(player, from, to);
      tellRaid(player, from, to);
      if (state.userId === 0n) answer(player);
    });
  }
  if (!isOn(nextRaid(to), to)) return;
  const eager = world.all.filter(({ state }) => state.userId === 0n && world.chance.next() * REST < 1);
  for (const { id } of eager) world.serve(undefined, () => hunt(need(world.edit(id), Reason.NO_PLAYER)));
}

/** Residents say yes to friends and to partners for their dragons, after a while. */
function answer(resident: Player): void {
  const { state, world } = resident;
  const isReady = () => world.chance.next() * SLOWNESS < 1;
  for (const id of state.applicants) {
    const applicant = isReady() && world.edit(id);
    if (applicant) agree(resident, applicant);
  }
  for (const { petId } of state.registrations) {
    const [asking] = applicantsFor(world, petId);
    if (asking && isReady()) consent(resident, petId, asking.application.petId);
  }
  if (state.registrations.length < OFFERED) offerDragons(resident);
  if (isReady()) admitAll(resident);
}

/** Fights one of the giant beasts; whoever has fought enough is refused like any player. */
function hunt(resident: Player): void {
  const { state, world } = resident;
  const reached = world.tables.bossLocationDic.values.filter(
    ({ mapId }) => mapId <= resident.attribute(Attribute.MAP_MAX_ID),
  );
  attack(resident, state.hunt?.bossId ?? world.chance.pick(reached)?.sid ?? 0);
  state.fight = undefined;
}
