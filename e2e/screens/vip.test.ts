/*
 * Plays a purchase from the tap on an offer to the claimed gifts, without a payment provider. A
 * fake shell in the page records what the game passes to it. The test reads the order from there
 * and gives its id to the server's own `settle`. It then compares the player's attributes on the
 * server with the texts on the screen.
 */
import { beforeEach, expect, test } from 'vitest';
import { settle } from '../../server/rules/recharge.ts';
import { RoleAttributeType } from '../../src/core/enums/index.ts';
import { Game } from '../game.ts';

const { GEMS, VIP } = RoleAttributeType;
const RECHARGE_PAGE = 2;
const game = await Game.shared();
const { site } = game;

// The tests compare absolute amounts of gems, so the player has to start with none.
beforeEach(() => game.comeBack('patron', { [GEMS]: 0 }));

/** Simulates a native shell. */
const installShell = () =>
  site.page.evaluate(`Promise.all([
    import('/src/engine/index.ts'), import('/src/engine/platform/fakeShell.ts'), import('/src/core/index.ts'),
  ]).then(([{ provideShell }, { FakeShell }, { AndroidJSCallUtil }]) => {
    globalThis.shell = new FakeShell('android');
    provideShell(shell);
    AndroidJSCallUtil.registerMethod(() => {});
  })`);

/** The payment order passed to the shell. */
const paymentOrder = () =>
  site.page.evaluate(`shell.calls.find(([, name]) => name === 'showPayView')?.[2]`) as Promise<string | undefined>;

test('a payment through the shell brings gems and a VIP level, whose gifts can be claimed', async () => {
  // Has to come before the purchase, because `paymentOrder` reads the global `shell` that is
  // created here.
  await installShell();
  await site.openScreen('VipRechargeEnterMediator', RECHARGE_PAGE);
  await game.reads('0/6');
  await game.tap('btn_recharge0');
  // The order can reach the shell some time after the tap. Until then `paymentOrder` gives
  // undefined.
  await expect.poll(paymentOrder).toBeDefined();
  const order = JSON.parse((await paymentOrder()) ?? '');
  expect(order).toMatchObject({ goodsName: '60', amount: '6' });
  // Ordering alone grants nothing: gems and level change only after `settle`.
  expect([game.player?.attribute(GEMS), game.player?.attribute(VIP)]).toEqual([0, 1]);

  // The id is text in the order's JSON, while `settle` takes a bigint.
  game.change((player) => settle(player, BigInt(order.cpOrderID), 'T1'));
  await game.reads('充值成功,获得120钻石');
  // The payment of 6 fills the first goal, 0/6, and the count goes on towards the next one, 6/18.
  await game.reads('6/18');
  expect([game.player?.attribute(GEMS), game.player?.attribute(VIP)]).toEqual([120, 2]);
  await game.tap('btn_Sure');
  await game.tap('btn_Exit');

  await game.tap('btn_Recharge');
  await game.reads('VIP1');
  // A claimed gift's button becomes disabled, possibly later than the tap returns, hence the poll.
  for (const gift of ['btn_GetDaily', 'btn_GetVip']) {
    await game.tap(gift);
    await expect.poll(() => site.read(gift, 'disabled')).toBe(true);
  }
  await game.tap('btn_Right');
  await game.reads('VIP2');
  await game.tap('btn_Left');
  await game.reads('VIP1');
  expect(site.faults).toEqual([]);
});
