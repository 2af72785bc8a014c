/*
 * Answers the requests about talents: listing them, learning or raising them, resetting them, and
 * placing them in the slots of a set. The state lives in `player.state.talents`, as the learned
 * row ids, the points spent, and one array of row ids per set, indexed by slot position. `learn`
 * handles one change at a time and replaces a raised talent's row id both in the learned list and
 * in the sets, so a slot keeps its talent. `placesOf` derives the open slots from the player's
 * level, and listing and altering both work on its result.
 */
import { RoleAttributeType } from '../../src/core/enums/RoleAttributeType.ts';
import type { GridInfo, SkillUpInfo } from '../../src/net/messages.ts';
import { Protocol } from '../../src/net/Protocol.ts';
import { ClientComData } from '../../src/tables/ClientComData.ts';
import type { RoleSkillConfig } from '../../src/tables/rows/RoleSkillConfig.ts';
import type { Player } from '../Player.ts';
import { need, Reason, refuse } from '../Refusal.ts';
import type { Requests } from '../requests.ts';
import { propOf, takeProp } from '../rules/bag.ts';
import { pay } from '../rules/currencies.ts';
import { isActive, TalentSet, talentPoints } from '../rules/talents.ts';

/** Player levels that unlock the slots of a set. */
const PLACES = [1, 10, 20, 30];

/** The last two digits of a talent's row id are its tier and level. */
const lineOf = (sid: number): number => Math.floor(sid / 100);
const tierOf = (sid: number): number => Math.floor(sid / 10) % 10;
const FIRST_ROW = 11;

/** Learning talents and selecting them for fights. */
export const requests: Requests = {
  [Protocol.REQ_ALL_SKILL_INFO](player) {
    player.send(Protocol.RESP_ALL_SKILL_INFO, {
      skillCount: talentPoints(player),
      skillId: player.state.talents.learned,
    });
  },

  // The changes are applied in the order sent, so a later one can build on an earlier one, and
  // each is checked against the points that the previous ones left.
  [Protocol.REQ_UP_SKILL](player, { skillList }) {
    for (const change of skillList) learn(player, change);
    player.send(Protocol.RESP_UP_SKILL, { skillCount: talentPoints(player), skillList });
  },

  [Protocol.REQ_RESET_SKILL](player) {
    const { restSkillFreeLevel, restSkillPropId, restSkillPrice } = ClientComData;
    // Comes before the payment, so that a player with nothing to reset is not charged.
    if (player.state.talents.learned.length === 0) refuse(Reason.NO_SKILL);
    if (player.attribute(RoleAttributeType.LV) >= restSkillFreeLevel) {
      // From the free level on, a reset costs one item if the player holds it, and gems only
      // otherwise.
      if (propOf(player, restSkillPropId)) takeProp(player, restSkillPropId, 1);
      else pay(player, RoleAttributeType.GEMS, restSkillPrice);
    }
    // The sets are emptied as well, since their slots would otherwise refer to talents that are no
    // longer learned.
    player.state.talents = { learned: [], spent: 0, sets: {} };
    player.send(Protocol.RESP_RESET_SKILL, { skillCount: talentPoints(player) });
  },

  [Protocol.REQ_FIGHT_SKILL_LIST](player) {
    player.send(Protocol.RESP_FIGHT_SKILL_LIST, {
      pveGridList: placesOf(player, TalentSet.PVE),
      pvpGridList: placesOf(player, TalentSet.PVP),
    });
  },

  [Protocol.REQ_ALTER_GRID_SKILL](player, { type, grid }) {
    const { learned, sets } = player.state.talents;
    const places = placesOf(player, type);
    // Slots above the player's level are not in `places`, so a locked slot and an unknown id both
    // give -1.
    const place = places.findIndex(({ gridId }) => gridId === grid?.gridId);
    if (!grid || place < 0) return refuse(Reason.CELL_CLOSED);
    const { skillId } = grid;
    // A `skillId` of 0 empties the slot and skips both checks. A talent can be in a set only once,
    // and choosing the one that is already in this slot is refused too.
    if (skillId && places.some((one) => one.skillId === skillId)) refuse(Reason.SKILL_IN_USE);
    if (skillId && !(learned.includes(skillId) && isActive(player, skillId))) refuse(Reason.NO_SKILL);
    // The array is rebuilt from the open slots, which fills those never used with 0. With three
    // open slots and nothing selected, putting 12311 into the second gives [0, 12311, 0].
    sets[type] = places.map((one, at) => (at === place ? skillId : one.skillId));
    player.send(Protocol.RESP_ALTER_GRID_SKILL, { type, grid: { gridId: grid.gridId, skillId } });
  },
};

/** Learns a talent, raises its level, or changes a talent at its highest level into one of its advanced forms. */
function learn(player: Player, { skillId, toSkillId }: SkillUpInfo): void {
  const { state, world } = player;
  const { learned, sets } = state.talents;
  // 0 if nothing of this line is learned. The request must name the same id as its starting point,
  // so one based on an outdated state is refused below.
  const held = learned.find((sid) => lineOf(sid) === lineOf(toSkillId)) ?? 0;
  const to = need(world.tables.getRoleSkillConfig(toSkillId), Reason.NO_SKILL);
  const from = world.tables.getRoleSkillConfig(held);
  // A learned talent can move to its next level or to one of two linked rows. A new one can only
  // start at the first row of its line.
  const steps = from ? [from.nextSkillId, from.skillLink1, from.skillLink2] : [100 * lineOf(toSkillId) + FIRST_ROW];
  // The preceding talents matter only when a line is started, not when it is raised.
  if (held !== skillId || !steps.includes(toSkillId) || !(from || isUnlocked(player, to))) refuse(Reason.BAD_REQUEST);
  if (talentPoints(player) < to.skillPoints) refuse(Reason.NO_SKILL_POINTS);
  state.talents.spent += to.skillPoints;
  // Drops the old row id while adding the new one, which keeps a single row per line.
  state.talents.learned = [...learned.filter((sid) => sid !== held), toSkillId];
  for (const set of Object.values(sets)) if (set.includes(held)) set[set.indexOf(held)] = toSkillId;
}

/** Requires that a preceding talent is at its highest level or has an advanced form. */
const isUnlocked = ({ state }: Player, { preSkillId }: RoleSkillConfig): boolean =>
  preSkillId === '0' ||
  preSkillId
    .split(',')
    .map(Number)
    .some((before) =>
      state.talents.learned.some(
        (sid) => lineOf(sid) === lineOf(before) && (sid === before || tierOf(sid) > tierOf(before)),
      ),
    );

/** The unlocked slots of a set. */
function placesOf(player: Player, set: TalentSet): GridInfo[] {
  const open = PLACES.filter((level) => level <= player.attribute(RoleAttributeType.LV));
  // The slots open in ascending order, so an index in `open` is also the slot's position. At level
  // 25 there are three, and for player 7 and set 2 their ids are 720, 721 and 722.
  return open.map((_, at) => ({
    gridId: player.id * 100n + BigInt(10 * set + at),
    skillId: player.state.talents.sets[set]?.[at] ?? 0,
  }));
}
