/*
 * Checks through a test client that a dragon can be put into an open cell and that the answer
 * repeats the change.
 */
import { beforeEach, expect, test } from 'vitest';
import { RoleAttributeType } from '../../src/core/enums/RoleAttributeType.ts';
import { Protocol } from '../../src/net/Protocol.ts';
import { createDragon } from '../rules/dragons.ts';
import { openCells } from '../rules/levels.ts';
import type { TestClient } from '../testClient.ts';
import { TestWorld } from '../testWorld.ts';

let world: TestWorld;
let ann: TestClient;

beforeEach(async () => {
  world = await TestWorld.start();
  ann = await world.enter('ann');
});

test('a dragon is added to a free cell, and the answer contains the cell', async () => {
  world.change('ann', (player) => {
    player.setAttribute(RoleAttributeType.LV, 20);
    // Opens the cells for the new level, so that cell 2 exists.
    openCells(player);
    player.state.pets.push(createDragon(player, { configId: 110000002 }));
  });
  const petId = world.playerOf('ann').state.pets.at(-1)?.petId ?? 0n;
  const asked = { type: 1, gridList: [{ gridId: 2, petId }] };
  // Takes the grid message caused by the setup, so that `ask` does not mistake it for the answer.
  await ann.next(Protocol.RESP_PET_GRID_INFO);
  const answer = await ann.ask(Protocol.REQ_PET_ALTER_GRID, asked, Protocol.RESP_PET_GRID_INFO);
  expect(answer.gridList).toEqual(asked.gridList);
});
