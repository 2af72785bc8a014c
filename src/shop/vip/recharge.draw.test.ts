/*
 * Opens the recharge page on a fake shell and checks which payment calls reach it and how long the
 * waiting dialog stays. The tables are loaded once; each test then calls enter for a platform,
 * taps packs and reads the outcome through payments and isWaiting. The shell and the screen are
 * shared variables that enter replaces and afterEach takes down.
 */
import { afterEach, beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { AndroidJSCallUtil, EventManager, GameConfig, SysTemPlatformType } from '../../core';
import { frames, provideShell } from '../../engine';
import { FakeShell } from '../../engine/platform/fakeShell';
import { openStage } from '../../home/testStage';
import { Protocol } from '../../net';
import { receive } from '../../net/testHandlers';
import { GameDataManager } from '../../state';
import { ConfigManager } from '../../tables';
import { ConfirmationDialog } from '../../ui';
import type { reChargeUI } from './reChargeUI';
import { EnterType, VipRechargeEnterMediator } from './VipRechargeEnterMediator';

let shell: FakeShell;
let screen: VipRechargeEnterMediator;

beforeAll(async () => {
  await openStage('pay', 'vip_data');
  ConfigManager.ins.parsePay();
  ConfigManager.ins.parseVip();
});

function enter(os: 'android' | 'ios'): void {
  shell = new FakeShell(os);
  provideShell(shell);
  AndroidJSCallUtil.registerMethod(() => {});
  GameConfig.SYS_PLATFORM_TYPE = os === 'ios' ? SysTemPlatformType.IOS : SysTemPlatformType.Android;
  // The page is chosen in the constructor because a tap on its tab would only show a tip.
  screen = new VipRechargeEnterMediator(undefined, EnterType.RECHARGE).open();
}

beforeEach(() => {
  Object.assign(GameDataManager.ins.selfPlayerData, { vipId: 16n, vipExp: 60_000n });
});

afterEach(() => {
  screen.dispose();
  provideShell(undefined);
  vi.restoreAllMocks();
});

/**
 * The first child of spr_Page is the recharge page as long as no other page was opened before it.
 */
const button = (name: 'btn_recharge0' | 'btn_recharge8') => {
  const [page] = screen.getView().spr_Page.children;
  return (page as reChargeUI)[name];
};
/**
 * Matches by the start of the name, so longer names with the same beginning count too.
 */
const payments = () => shell.calls.filter(([, name]) => String(name).startsWith('showPayView'));
const isWaiting = () => ConfirmationDialog.ins.parent !== undefined;

test('an order is paid with its own pack, whatever was tapped; without a number it is not paid', () => {
  enter('android');
  button('btn_recharge0').emit('click');
  button('btn_recharge8').emit('click');
  const order = { backUrl: '', infos: 'more', argList: [] };
  // This number is 2^53 + 1, which a plain number cannot hold, so the expected text also proves
  // that the id stays exact.
  receive(Protocol.RES_PAY, { ...order, payId: 6, payOrderId: 9_007_199_254_740_993n });
  receive(Protocol.RES_PAY, { ...order, payId: 648, payOrderId: 0n });
  expect(payments().map(([, , text]) => JSON.parse(String(text)))).toEqual([
    {
      ...{ goodsID: ConfigManager.ins.getpay(6)?.product_id, goodsName: '60', count: '60', amount: '6' },
      ...{ cpOrderID: '9007199254740993', extrasParams: 'more' },
    },
  ]);
});

// No RES_PAY arrives here, so the one payment comes from the tap alone. In the last case the
// screen is disposed again by afterEach, so dispose has to bear a second call.
test.each<[end: string, happens: () => unknown]>([
  ['the money has come', () => EventManager.ins.dispatchEvent(EventManager.UPDATE_PAY_INFO)],
  ['the player is back from the payment', () => EventManager.ins.dispatchEvent(EventManager.APP_IN_FRONT)],
  ['nothing was heard for a minute', () => frames.step(60_000)],
  ['the page closes', () => screen.dispose()],
])('the shell for iOS pays at once; the notice goes when %s', (_, happens) => {
  enter('ios');
  button('btn_recharge0').emit('click');
  expect([payments().length, isWaiting()]).toEqual([1, true]);
  happens();
  expect(isWaiting()).toBe(false);
});

test('in a browser on iOS no waiting dialog opens', () => {
  enter('ios');
  // The platform type stays iOS; only the bridge is gone.
  AndroidJSCallUtil.bridge = undefined;
  button('btn_recharge0').emit('click');
  expect(isWaiting()).toBe(false);
});
