import { RoleAttributeType as Attribute } from '../../src/core/enums/RoleAttributeType.ts';
import type { Player } from '../Player.ts';
import type { PlayerState } from '../PlayerState.ts';
import type { World } from '../World.ts';
import { dayOf, newDay, startDay } from './days.ts';
import { createDragon, refreshForce } from './dragons.ts';
import { openCells } from './levels.ts';
import { sendMail } from './mails.ts';
import { give, goodsOf } from './rewards.ts';

type Identity = Pick<PlayerState, 'userId' | 'serverId' | 'name' | 'gender'>;

const FIRST_GATE = 10001;
const FIRST_MAP = 1001;
const FIRST_QUEST = 1000001;

/** Food, materials, a chest, an egg and fragments that make a dragon: something for every tab of the bag. */
const BELONGINGS =
  '401011001,20;401011002,5;401031001,30;401021001,10;401141001,2;401091001,1;409993001,5;401071010,10;414100211,1;431111001,1';

const blank = (world: World, identity: Identity): PlayerState => ({
  ...identity,
  id: world.freeId,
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
    [Attribute.GACHA_GEMS_FREE_NUM]: 10,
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
  registrations: [],
  applications: [],
  mails: [],
  friends: [],
  applicants: [],
  blocked: [],
  idlePaid: world.now(),
  fight: undefined,
  goals: {},
  growthQuest: FIRST_QUEST,
  // The day before, so that the first day starts like any other.
  today: newDay(dayOf(world.now()) - 1),
  claimed: {},
  online: { sid: 1, left: world.tables.getOnlineReward(1)?.time ?? 0, since: 0 },
  isRejectPk: 0,
  spentGems: 0,
  paid: { times: {}, days: [] },
  offers: { period: 0, bought: {} },
  loginDays: 0,
  signed: { month: 0, days: 0, lastDay: 0 },
});

/** A player with two dragons in the lineup and enough to try everything that is open. */
export function createPlayer(world: World, identity: Identity): Player {
  const player = world.add(blank(world, identity));
  startDay(player);
  openCells(player);
  for (const [cell, configId] of [110000001, 110000004].entries()) {
    const pet = createDragon(player, { configId, gender: cell === 0 ? 1 : 0 });
    player.state.pets.push(pet);
    const place = player.state.lineup[cell];
    if (place) place.petId = pet.petId;
  }
  refreshForce(player);
  give(player, goodsOf(BELONGINGS));
  sendMail(player, {
    title: '欢迎来到龙之大陆',
    content: '亲爱的驯龙师：\n这是村长为你准备的见面礼，收好它，去结识更多伙伴吧！',
    goodsList: goodsOf('102,10000;999,50;401011002,5'),
  });
  return player;
}
