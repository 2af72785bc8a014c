/*
 * Tests learning, advancing and forgetting skills with the first dragon of a new player. Both
 * tests make chance.happens return false, which has opposite effects: a draw when learning is then
 * never empty, while an attempt to advance fails. Results are checked both in the answers and in
 * the player's state.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { RoleAttributeType } from '../../src/core/enums/RoleAttributeType.ts';
import { Protocol } from '../../src/net/Protocol.ts';
import { ClientComData } from '../../src/tables/ClientComData.ts';
import { Reason } from '../Refusal.ts';
import { addProp } from '../rules/bag.ts';
import { sideOf } from '../rules/fights.ts';
import { TalentSet } from '../rules/talents.ts';
import type { TestClient } from '../testClient.ts';
import { TestWorld } from '../testWorld.ts';

const { GEMS } = RoleAttributeType;
/** A skill that any dragon can learn, at the highest level of its rank. */
const skillId = 131110115;

let world: TestWorld;
let ann: TestClient;

beforeEach(async () => {
  world = await TestWorld.start();
  ann = await world.enter('ann');
});

test('a learned skill costs a point and is used in the next fight', async () => {
  const player = world.playerOf('ann');
  const [{ petId = 0n } = {}] = player.state.pets;
  // Builds the fighting side anew at each call, so the comparison shows that a learned skill
  // reaches the fight.
  const skills = () => sideOf(player, TalentSet.PVE).fighters[0]?.skills.length ?? 0;
  const before = skills();
  vi.spyOn(player.world.chance, 'happens').mockReturnValue(false);
  const answer = await ann.ask(Protocol.REQ_PET_STUDY_SKILL, { petId }, Protocol.RES_PET_STUDY_SKILL);
  // A new dragon has one point, which this request spends, so the second request is refused.
  expect(answer.skillCount).toBe(0);
  expect(answer.skill?.skillId).toBeGreaterThan(0);
  expect(skills()).toBe(before + 1);
  expect(await ann.refused(Protocol.REQ_PET_STUDY_SKILL, { petId })).toBe(Reason.NO_SKILL_POINTS);
});

test('forgetting skills costs gems and returns their points; each attempt to advance one uses up a fruit', async () => {
  const player = world.playerOf('ann');
  const [{ petId = 0n, skillList = [] } = {}] = player.state.pets;
  vi.spyOn(player.world.chance, 'happens').mockReturnValue(false);
  world.change('ann', () => {
    player.setAttribute(GEMS, 1000);
    addProp(player, ClientComData.skillAdvancedItem, 1);
    // The list is the dragon's own, so the push changes its state. Type 3 marks the skill as
    // learned; a reset would keep one of type 1.
    skillList.push({ skillId, exp: 0, type: 3, upCount: 0 });
  });
  // The attempt fails but still uses the only fruit, so the next one lacks materials.
  await ann.ask(Protocol.REQ_PET_SKILL_UP, { petId, skillId }, Protocol.RES_PET_SKILL_UP);
  expect(await ann.refused(Protocol.REQ_PET_SKILL_UP, { petId, skillId })).toBe(Reason.TOO_FEW_MATERIALS);
  const { skillCount } = await ann.ask(Protocol.REQ_PET_RESET_SKILL, { petId }, Protocol.RES_PET_RESET_SKILL);
  // The point from the start and the one returned make 2. Without locked skills the reset costs
  // 100 of the 1000 gems.
  expect([skillCount, player.attribute(GEMS)]).toEqual([2, 900]);
});
