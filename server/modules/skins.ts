/*
 * Keeps a handbook of the skins a player has owned and pays its two kinds of reward. enterDragons
 * compares the player's dragons with the handbook and marks new skins as due, both when the
 * handbook is opened and on the ticks of connected players. A skin's reward then moves from due to
 * claimed. The species rewards share one number, claimed, which is the highest target paid so far.
 */
import { Protocol } from '../../src/net/Protocol.ts';
import { ClientComData } from '../../src/tables/ClientComData.ts';
import type { HeroSkinConfig } from '../../src/tables/rows/HeroSkinConfig.ts';
import type { Player } from '../Player.ts';
import { need, Reason, refuse } from '../Refusal.ts';
import type { Requests } from '../requests.ts';
import { give, goodsOf, RewardState, treasureOf } from '../rules/rewards.ts';
import { section } from '../sections.ts';

/** Skins stay in the handbook after their dragons are gone. */
const handbook = section('handbook', () => ({ skins: {} as Record<string, RewardState>, claimed: 0 }));

const skinRows = ({ world }: Player): HeroSkinConfig[] => world.tables.heroSkinDic.values;

/**
 * Filters the table instead of reading the stored keys, so the skins come in the order of the
 * table.
 */
const knownSkins = (player: Player): HeroSkinConfig[] =>
  skinRows(player).filter(({ sid }) => handbook(player).skins[sid] !== undefined);

/**
 * Two skins of the same species count once.
 */
const kindsWith = (skins: readonly HeroSkinConfig[]): number[] => [...new Set(skins.map((skin) => skin.petConfigId))];

const infoOf = (player: Player, skins: readonly HeroSkinConfig[]) =>
  skins.map(({ sid }) => ({ skinId: sid, state: handbook(player).skins[sid] ?? 0 }));

/** The dragon handbook, with rewards for each new skin and for the number of species. */
export const requests: Requests = {
  [Protocol.REQ_SKIN_INFO](player, { petConfigId }) {
    // Has to come before knownSkins, or skins gained since the last tick would be missing from the
    // answer.
    enterDragons(player);
    const skins = knownSkins(player);
    const due = skins.filter(({ sid }) => handbook(player).skins[sid] === RewardState.DUE);
    player.send(Protocol.RES_SKIN_INFO, {
      petConfigId,
      awardCount: handbook(player).claimed,
      skinList: infoOf(player, skins),
      activateList: kindsWith(skins),
      newMsgList: kindsWith(due),
    });
  },

  [Protocol.REQ_SKIN_PET_INFO](player, { petConfigId }) {
    // Shows what the handbook already holds; new dragons are not entered here.
    const skins = knownSkins(player).filter((skin) => skin.petConfigId === petConfigId);
    player.send(Protocol.RES_SKIN_PET_INFO, { petConfigId, skinList: infoOf(player, skins) });
  },

  [Protocol.REQ_SKIN_AWARD](player, { skinId }) {
    const { skins } = handbook(player);
    const skin = need(player.world.tables.getHeroSkinConfigById(skinId), Reason.NO_REWARD);
    if (skins[skinId] === RewardState.CLAIMED) refuse(Reason.ALREADY_CLAIMED);
    // This also covers a skin that is not in the handbook, whose state is undefined.
    if (skins[skinId] !== RewardState.DUE) refuse(Reason.NOT_EARNED);
    skins[skinId] = RewardState.CLAIMED;
    give(player, goodsOf(skin.award));
    player.send(Protocol.RES_SKIN_AWARD, { skinId });
  },

  [Protocol.REQ_SKIN_ACTIVATE_AWARD](player, { awardCount }) {
    const { handBookTypeTarget, handBookTypeAward } = ClientComData;
    const book = handbook(player);
    // The two lists match by position. An unknown target has index -1, which finds no box and is
    // refused.
    const box = need(handBookTypeAward[handBookTypeTarget.indexOf(awardCount)], Reason.NO_REWARD);
    if (awardCount <= book.claimed) refuse(Reason.ALREADY_CLAIMED);
    // Only the lowest unclaimed target is accepted, which relies on ascending targets. With
    // targets 5 and 10 and nothing claimed, 10 is refused until 5 has been claimed.
    if (awardCount !== handBookTypeTarget.find((target) => target > book.claimed)) refuse(Reason.BAD_REQUEST);
    if (kindsWith(knownSkins(player)).length < awardCount) refuse(Reason.NOT_EARNED);
    book.claimed = awardCount;
    give(player, treasureOf(player, box));
    player.send(Protocol.RES_SKIN_ACTIVATE_AWARD, { awardCount });
  },
};

/** Adds new skins to the handbook. Returns whether there were any. */
function enterDragons(player: Player): boolean {
  const { skins } = handbook(player);
  // A skin is identified by species and image together. A dragon without a matching row adds
  // nothing.
  const owned = player.state.pets.flatMap(
    ({ configId, image }) => skinRows(player).find((row) => row.petConfigId === configId && row.image === image) ?? [],
  );
  const fresh = owned.filter(({ sid }) => skins[sid] === undefined);
  // Called before the first write, and only when there is something to write, so most ticks leave
  // the player alone.
  if (fresh.length > 0) player.edit();
  for (const { sid } of fresh) skins[sid] = RewardState.DUE;
  return fresh.length > 0;
}

/** Notifies players of new skins. */
export function tickPlayer(player: Player): void {
  // The connection is checked first because a skin counts as new only once. Entered while the
  // player is away, it would never be announced; this way it waits for a tick after they connect.
  if (player.connection && enterDragons(player)) player.send(Protocol.RES_SKIN_NEW_MSG);
}
