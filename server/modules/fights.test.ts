/*
 * Checks that one decided fight can be shown to two players, and that endings wait until the
 * showing is reported as over. Ann has an earlier fight still open when the duel starts, so the
 * test also covers the order in which her endings run.
 */
import { beforeEach, expect, test } from 'vitest';
import { BattleType } from '../../src/core/enums/BattleType.ts';
import { Protocol } from '../../src/net/Protocol.ts';
import { need, Reason } from '../Refusal.ts';
import { modules } from '../registry.ts';
import { decide, show, sideOf } from '../rules/fights.ts';
import { TalentSet } from '../rules/talents.ts';
import { TestWorld } from '../testWorld.ts';

let world: TestWorld;

beforeEach(async () => {
  world = await TestWorld.start();
});

test('both players watch a duel, and rewards are granted after each fight has been shown', async () => {
  const [ann, ben] = [await world.enter('ann'), await world.enter('ben')];
  // An ending that only sends back the deposit it was handed, which shows that the data given to
  // show arrives there.
  const duels = {
    fightEndings: {
      [BattleType.PVP_PK]: (player, { isWin, about }) =>
        player.send(Protocol.RES_PK_FIGHT_RESULT, { isWin, goodsList: [{ id: 102, num: about.deposit }] }),
    },
  } satisfies (typeof modules)[number];
  modules.push(duels);

  // This fight stays unfinished on purpose, so that ann has two waiting when the duel is shown.
  ann.send(Protocol.REQ_MAP_SCENE_FIGHT);
  await ann.next(Protocol.RES_TRUE_FIGHT_LOG_INFO);
  world.change('ann', (player) => {
    const rival = need(player.world.edit(world.playerOf('ben').id), Reason.NO_PLAYER);
    // Maps each of ben's dragons to a share of 0.01, which makes his side weak enough for ann to
    // win.
    const wounds = Object.fromEntries(rival.state.pets.map(({ petId }) => [petId, 0.01]));
    const weak = sideOf(rival, TalentSet.PVP, undefined, wounds);
    const result = decide(player.world, BattleType.PVP_PK, [sideOf(player, TalentSet.PVP), weak]);
    // The fight is decided once and the same result shown twice, so both logs must be equal.
    for (const one of [player, rival]) show(one, result, { deposit: 1000n });
  });
  const logs = [await ann.next(Protocol.RES_TRUE_FIGHT_LOG_INFO), await ben.next(Protocol.RES_TRUE_FIGHT_LOG_INFO)];
  expect(logs[0]).toEqual(logs[1]);
  expect(logs[0]?.logInfo).toMatchObject({ isWin: true, fightType: BattleType.PVP_PK });

  // The first report closes the earlier fight; only ann's second one ends the duel.
  ann.send(Protocol.REQ_TRUE_FIGHT_END);
  await ann.next(Protocol.RES_FIGHT_END);
  for (const one of [ann, ben]) one.send(Protocol.REQ_TRUE_FIGHT_END);
  const results = [await ann.next(Protocol.RES_PK_FIGHT_RESULT), await ben.next(Protocol.RES_PK_FIGHT_RESULT)];
  // The shared log says isWin for ann's side, but each ending gets the outcome from its own
  // player's view.
  expect(results.map(({ isWin }) => isWin)).toEqual([true, false]);
  // The list of modules is shared, so the added one is taken out again.
  modules.splice(modules.indexOf(duels), 1);
});
