/*
 * Builds the state from which every player starts. `World.add` uses it for new players, and
 * `World.load` lays a saved state over it, so each value here is also the default for older saves
 * that lack the field. That merge is shallow except for `today`: a new entry in `attributes`, for
 * example, does not reach players who already have attributes saved. Times differ in unit:
 * `createTime` and `leftAt` are in seconds, `idlePaid` in milliseconds.
 */
import { RoleAttributeType as Attribute } from '../src/core/enums/RoleAttributeType.ts';
import type { PlayerState } from './PlayerState.ts';
import { dayOf, newDay } from './rules/days.ts';
import type { World } from './World.ts';

/**
 * A whole `PlayerState` fits too, which is how `World.load` passes a saved one. The fields listed
 * below then replace its values in the blank state.
 */
export type Identity = Pick<PlayerState, 'id' | 'userId' | 'serverId' | 'name' | 'gender'>;

/**
 * Serves as both the current and the highest gate, as `FIRST_MAP` does for maps, so a new player
 * has nothing further unlocked.
 */
const FIRST_GATE = 10001;
const FIRST_MAP = 1001;
const FIRST_QUEST = 1000001;

/** The state of a new player without dragons or items. */
export const blankState = (world: World, identity: Identity): PlayerState => ({
  ...identity,
  createTime: world.seconds,
  leftAt: world.seconds,
  attributes: {
    [Attribute.FORCE]: 0,
    [Attribute.EXP_HERO]: 0,
    [Attribute.GOLD]: 50_000,
    [Attribute.GEMS]: 500,
    [Attribute.LV]: 1,
    [Attribute.MAP_ID]: FIRST_MAP,
    [Attribute.MAP_MAX_ID]: FIRST_MAP,
    [Attribute.MAP_SCENEID]: FIRST_GATE,
    [Attribute.MAP_SCENE_MAX_ID]: FIRST_GATE,
    // The guide leads new players to their first draw, which must yield a dragon.
    [Attribute.GACHA_GEMS_FREE_NUM]: 1,
    [Attribute.GACHA_GOLD_FREE_NUM]: 10,
    [Attribute.EQUIP_SMELT]: 0,
    [Attribute.ARENA_COIN]: 0,
    [Attribute.CLAN_COIN]: 0,
    [Attribute.EXPEDITION_COIN]: 0,
    [Attribute.DRAGON_FRIENDSHIP_COIN]: 0,
    [Attribute.GACHA_GEMS_FREE_TIME]: 0,
    [Attribute.GACHA_GOLD_FREE_TIME]: 0,
    [Attribute.FIGHT_SPEED_TOTAL_NUM]: 0,
    [Attribute.EQUIP_MAKE_LV]: 1,
    [Attribute.EQUIP_MAKE_EXP]: 0,
    [Attribute.SHOP_MYSTERY_END_TIME]: 0,
    [Attribute.GUIDEID]: 0,
    [Attribute.MONEY]: 0,
    [Attribute.VIP]: 1,
    [Attribute.VIP_EXP]: 0,
    [Attribute.FIRSTPAY]: 0,
  },
  lastId: 0,
  pets: [],
  lineup: [],
  props: [],
  equips: [],
  eggs: [],
  unborn: {},
  altarLevel: 0,
  training: {},
  talents: { learned: [], spent: 0, sets: {} },
  registrations: [],
  applications: [],
  mails: [],
  friends: [],
  applicants: [],
  blocked: [],
  membership: undefined,
  leftClanAt: 0,
  idlePaid: world.now(),
  fights: [],
  goals: {},
  growthQuest: FIRST_QUEST,
  // Yesterday, so that the first day is started like any other.
  today: newDay(dayOf(world.now()) - 1),
  claimed: {},
  online: { sid: 1, left: world.tables.getOnlineReward(1)?.time ?? 0, since: 0 },
  isRejectPk: 0,
  spentGems: 0,
  paid: { times: {}, days: [] },
  offers: { period: 0, bought: {} },
  loginDays: 0,
  signed: { month: 0, days: 0, lastDay: 0 },
  sections: {},
});
