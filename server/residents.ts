import { RoleAttributeType as Attribute } from '../src/core/enums/RoleAttributeType.ts';
import { consent } from './modules/breeding.ts';
import { agree } from './modules/friends.ts';
import type { Player } from './Player.ts';
import { createDragon, refreshForce } from './rules/dragons.ts';
import { openCells } from './rules/levels.ts';
import { applicantsFor, endWaiting, register } from './rules/market.ts';
import { createPlayer } from './rules/newPlayer.ts';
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

/** Fills an empty server with people to meet, befriend, fight and breed with. */
export function peopleWorld(world: World): void {
  if (world.all.length > 0) return;
  const names = NAMES.split(',');
  for (const [index, name] of names.entries()) {
    world.serve(undefined, () => {
      const level = 1 + Math.floor((index * TOP_LEVEL) / names.length);
      grow(createPlayer(world, { userId: 0n, serverId: 1, name, gender: index % 2 }), level);
    });
  }
}

function grow(resident: Player, level: number): void {
  const { state, world } = resident;
  resident.setAttribute(Attribute.LV, level);
  resident.setAttribute(Attribute.MAP_SCENE_MAX_ID, FIRST_GATE + level);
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

/** What happens by itself, second by second. */
export function tick(world: World): void {
  for (const { id, state } of world.all) {
    world.serve(undefined, () => {
      const player = world.edit(id);
      if (!player) return;
      endWaiting(player);
      if (state.userId === 0n) answer(player);
    });
  }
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
}
