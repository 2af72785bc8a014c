/*
 * Translates between the expedition's messages and its rules, which keep the stage, the chests,
 * the team and the damage. The overview of the journey is sent on request and again after each
 * expedition fight, while a separate message describes the dragons on both sides. Fighting only
 * starts here; the result reaches the client through the ending.
 */
import { BattleType } from '../../src/core/enums/BattleType.ts';
import { Protocol } from '../../src/net/Protocol.ts';
import type { Player } from '../Player.ts';
import type { ServerModule } from '../registry.ts';
import type { Requests } from '../requests.ts';
import { lineupDragons } from '../rules/dragons.ts';
import {
  attackCamp,
  chooseTeam,
  foeOf,
  foughtToday,
  hitPointsOf,
  journey,
  openChest,
  teamOf,
} from '../rules/expedition.ts';
import { faceOf } from '../rules/faces.ts';

/** The daily expedition: fifteen stages, each defended by another player's dragons. */
export const requests: Requests = {
  [Protocol.REQ_EXPEDITION_INFO]: sendExpedition,

  [Protocol.REQ_EXPEDITION_ATK_INFO](player) {
    // Without an opponent the enemy list is empty. Hit points come from the expedition's own
    // record for both sides, so earlier damage shows.
    const foe = foeOf(player);
    player.send(Protocol.RES_EXPEDITION_ATK_INFO, {
      enemyPetlist: (foe ? lineupDragons(foe) : []).map((pet) => ({
        configId: pet.configId,
        image: pet.image,
        force: pet.attInfo?.force ?? 0,
        qualityId: pet.qualityId,
        ...hitPointsOf(player, pet),
      })),
      petList: teamOf(player).map(({ petId }) => petId),
      petInfoList: foughtToday(player).map((pet) => ({ petId: pet.petId, currentHp: hitPointsOf(player, pet).hp })),
    });
  },

  [Protocol.REQ_EXPEDITION_CHANGE](player, { petIdList }) {
    chooseTeam(player, petIdList);
    // Reached only if the team was accepted, so the request's list can be sent back as it came.
    player.send(Protocol.RES_EXPEDITION_CHANGE, { petIdList });
  },

  [Protocol.REQ_EXPEDITION_FIGHT](player, { toPlayerId }) {
    attackCamp(player, toPlayerId);
  },

  [Protocol.REQ_EXPEDITION_AWARD](player, { boxId }) {
    openChest(player, boxId);
    player.send(Protocol.RES_EXPEDITION_AWARD, { boxId });
  },
};

/** The client learns that dragons outside the team can be released again. */
export function onMidnight(player: Player): void {
  // Leaves out petInfoList, which the client reads as an empty list: no dragon has fought on the
  // new day.
  player.send(Protocol.RES_EXPEDITION_ATK_INFO, { petList: teamOf(player).map(({ petId }) => petId) });
}

/**
 * The outcome is ignored, because the stage in the message already shows it: it moves on after a
 * victory and stays after a defeat.
 */
export const fightEndings: ServerModule['fightEndings'] = { [BattleType.PVP_EXPEDITION]: sendExpedition };

function sendExpedition(player: Player): void {
  const { camp, chests } = journey(player);
  const foe = foeOf(player);
  // The enemy field is left out when there is no opponent.
  player.send(Protocol.RES_EXPEDITION_INFO, {
    index: camp,
    awardlist: chests,
    ...(foe && { enemy: faceOf(foe) }),
  });
}
