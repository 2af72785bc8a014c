/*
 * Sells draws that yield either goods or a dragon, for gold or for gems. A request is paid first,
 * then drawn once or ten times, and only then are the results added to the player and sent. Each
 * currency has its own free draw and its own countdown to a guaranteed dragon, both kept in player
 * attributes. New dragons are also noted in a section of the player, from which `tickPlayer`
 * announces them later.
 */
import { RoleAttributeType as Attribute } from '../../src/core/enums/RoleAttributeType.ts';
import type { Goods, PetInfo } from '../../src/net/messages.ts';
import { Protocol } from '../../src/net/Protocol.ts';
import { NoticeKind } from '../../src/social/notice/NoticeKind.ts';
import { ClientComData } from '../../src/tables/ClientComData.ts';
import type { Player } from '../Player.ts';
import { need, Reason, refuse } from '../Refusal.ts';
import type { Requests } from '../requests.ts';
import { propOf, takeProp } from '../rules/bag.ts';
import { announceDragon } from '../rules/chatNotices.ts';
import { pay } from '../rules/currencies.ts';
import { createDragon } from '../rules/dragons.ts';
import { count, Goal } from '../rules/goals.ts';
import { drawItems } from '../rules/idle.ts';
import { give } from '../rules/rewards.ts';
import { section } from '../sections.ts';

enum Times {
  FREE = 0,
  ONCE = 1,
  TEN = 2,
}

interface Hunt {
  currency: Attribute;
  /**
   * Attribute with the time, in world milliseconds, from which the next free draw is allowed.
   */
  freeTime: Attribute;
  /**
   * Attribute that counts down the draws until the guaranteed dragon.
   */
  draws: Attribute;
  /** Milliseconds between two free draws. */
  pause: number;
  /**
   * Prices and tickets are functions, so the table is read at each draw and not when this module
   * is loaded.
   */
  one: () => number;
  ten: () => number;
  ticket: () => number;
  /** Chance of a dragon in ten-thousandths, and weights of the dragons' rarities. */
  dragons: number;
  /**
   * The index is the rarity. With 50, 30, 18, 2 a dragon has rarity 3 in 2 of 100 cases, and a
   * rarity without an entry has weight 0.
   */
  rarities: readonly number[];
  /** Minimum rarity of every tenth draw. */
  sure: number;
  goods: string;
}

const HOUR = 3_600_000;
const SURE_AFTER = 10;

const hunts: readonly Hunt[] = [
  {
    currency: Attribute.GOLD,
    freeTime: Attribute.GACHA_GOLD_FREE_TIME,
    draws: Attribute.GACHA_GOLD_FREE_NUM,
    pause: 8 * HOUR,
    one: () => ClientComData.gachaGoldOne,
    ten: () => ClientComData.gachaGoldTen,
    ticket: () => ClientComData.gachaGoldOneItem,
    dragons: 2500,
    rarities: [50, 30, 18, 2],
    sure: 3,
    goods: '401011001,5,30;401011002,2,20;401031001,5,25;401021001,5,20;401021002,3,10;401071001,3,8;401071004,3,8',
  },
  {
    currency: Attribute.GEMS,
    freeTime: Attribute.GACHA_GEMS_FREE_TIME,
    draws: Attribute.GACHA_GEMS_FREE_NUM,
    pause: 48 * HOUR,
    one: () => ClientComData.gachaGemsOne,
    ten: () => ClientComData.gachaGemsTen,
    ticket: () => ClientComData.gachaGemsOneItem,
    dragons: 4500,
    rarities: [0, 35, 35, 25, 5],
    sure: 4,
    goods: '401011004,2,30;401041001,3,20;401031001,20,25;409991003,1,10;409991104,1,10;401071003,3,8;401071014,3,8',
  },
];

/** Drawn dragons that are announced once the client has shown them. */
const unannounced = section('drawn', () => ({ petIds: [] as bigint[], at: 0 }));
/** Duration of the draw animation in milliseconds. */
const REVEALED = 10_000;

/** The draws of the dragon egg market. */
export const requests: Requests = {
  [Protocol.REQ_GACHA](player, { type, numType }) {
    const hunt = need(hunts[type], Reason.BAD_REQUEST);
    // Payment comes first, so a refusal happens before any counter moves or any reward is drawn.
    payDraw(player, hunt, numType);
    const drawn = Array.from({ length: numType === Times.TEN ? 10 : 1 }, () => draw(player, hunt));
    count(player, Goal.DRAW, drawn.length);
    // Not summed, as the client shows a card for each draw.
    const goodsList = drawn.flatMap(({ goods }) => goods);
    give(player, goodsList);
    const petList = drawn.flatMap(({ pets }) => pets);
    // `draw` only creates the dragons; they join the player's collection here.
    player.state.pets.push(...petList);
    const news = unannounced(player);
    news.petIds.push(...petList.map(({ petId }) => petId));
    // One time is shared by all waiting dragons, so another draw within the ten seconds delays the
    // earlier ones as well.
    news.at = player.world.now() + REVEALED;
    player.send(Protocol.RESP_GACHA, { goodsList, petList });
  },
};

export function tickPlayer(player: Player): void {
  const news = unannounced(player);
  if (news.petIds.length === 0 || news.at > player.world.now()) return;
  // Looks the dragons up again by id, so one that has left the collection in the meantime is not
  // announced.
  const drawn = player.edit().state.pets.filter(({ petId }) => news.petIds.includes(petId));
  for (const pet of drawn) announceDragon(player, NoticeKind.DRAWN, pet);
  news.petIds = [];
}

/**
 * Ten draws cost currency even if the player holds tickets. A single draw takes a ticket if there
 * is one and currency otherwise.
 */
function payDraw(player: Player, hunt: Hunt, times: Times): void {
  const now = player.world.now();
  if (times === Times.TEN) pay(player, hunt.currency, hunt.ten());
  else if (times === Times.FREE) {
    if (player.attribute(hunt.freeTime) > now) refuse(Reason.BAD_REQUEST);
    player.setAttribute(hunt.freeTime, now + hunt.pause);
  } else if (propOf(player, hunt.ticket())) takeProp(player, hunt.ticket(), 1);
  else pay(player, hunt.currency, hunt.one());
}

function draw(player: Player, hunt: Hunt): { goods: Goods[]; pets: PetInfo[] } {
  const { chance } = player.world;
  const left = player.attribute(hunt.draws);
  // From 10, nine draws bring the counter to 1; the tenth finds it at 1, is guaranteed and sets it
  // back to 10. A dragon won by luck in between does not restart the count.
  player.setAttribute(hunt.draws, left > 1 ? left - 1 : SURE_AFTER);
  if (left > 1 && !chance.happens(hunt.dragons)) return { goods: drawItems(player, hunt.goods, 1), pets: [] };
  // The guaranteed draw skips the weights and takes exactly the rarity in `sure`.
  const rarity = left > 1 ? chance.weighted([0, 1, 2, 3, 4], (one) => hunt.rarities[one] ?? 0) : hunt.sure;
  const kinds = player.world.tables.heroTypeDic.values.filter((kind) => kind.rarity === rarity);
  // Fails if the table has no dragon of the drawn rarity, so each rarity with a weight needs at
  // least one row.
  const kind = need(chance.pick(kinds), Reason.FAULT);
  return { goods: [], pets: [createDragon(player, { configId: kind.sid })] };
}
