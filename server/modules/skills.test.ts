import { beforeEach, expect, test, vi } from 'vitest';
import { Protocol } from '../../src/net/Protocol.ts';
import { Reason } from '../Refusal.ts';
import { sideOf } from '../rules/fights.ts';
import { TalentSet } from '../rules/talents.ts';
import type { TestClient } from '../testClient.ts';
import { TestWorld } from '../testWorld.ts';

let world: TestWorld;
let ann: TestClient;

beforeEach(async () => {
  world = await TestWorld.start();
  ann = await world.enter('ann');
});

test('a learned skill costs a point and is used in the next fight', async () => {
  const player = world.playerOf('ann');
  const [{ petId = 0n } = {}] = player.state.pets;
  const skills = () => sideOf(player, TalentSet.PVE).fighters[0]?.skills.length ?? 0;
  const before = skills();
  vi.spyOn(player.world.chance, 'happens').mockReturnValue(false);
  const answer = await ann.ask(Protocol.REQ_PET_STUDY_SKILL, { petId }, Protocol.RES_PET_STUDY_SKILL);
  expect(answer.skillCount).toBe(0);
  expect(answer.skill?.skillId).toBeGreaterThan(0);
  expect(skills()).toBe(before + 1);
  expect(await ann.refused(Protocol.REQ_PET_STUDY_SKILL, { petId })).toBe(Reason.NO_SKILL_POINTS);
});
