/*
 * Plays the draws on a started stage, stepping the frames by hand, and checks how they end: what
 * leave is called with, which effect opens and which requests go out. The first two tests open an
 * effect directly through begin; the others send a reply to an open GachaMediator. The variable
 * hunt holds the effect that is disposed after each test, and leave is a shared mock whose calls
 * are cleared there.
 */
import { afterEach, beforeAll, expect, test, vi } from 'vitest';
import { frames, stage } from '../../engine';
import { serveFiles } from '../../engine/testFiles';
import { tap } from '../../engine/testPointer';
import { ClientSender, Protocol } from '../../net';
import { receive } from '../../net/testHandlers';
import { GameDataManager, GoodsVo, HeroVo } from '../../state';
import { ConfigManager } from '../../tables';
import { readTables } from '../../tables/testTables';
import { GetHeroView, LayerManager } from '../../ui';
import { GachaMediator } from './GachaMediator';
import { GachaOneEffect } from './GachaOneEffect';
import { GachaOneEffectUI } from './GachaOneEffectUI';
import { GachaTenEffect } from './GachaTenEffect';
import { GachaTenEffectUI } from './GachaTenEffectUI';
import { NORMAL, type Prize } from './hunts';

const leave = vi.fn();
let hunt: GachaOneEffect | GachaTenEffect;

/** All pictures and animations are missing. */
beforeAll(async () => {
  await stage.start();
  await readTables();
  frames.manual();
  LayerManager.ins.init();
  serveFiles({});
  vi.spyOn(console, 'warn').mockImplementation(() => {});
});

afterEach(() => {
  hunt.dispose();
  leave.mockClear();
});

/** Lets files load and the animation run. */
async function pass(ms: number): Promise<void> {
  // pass(8000) makes 160 steps of 50 ms. The real timeout after each step gives pending promises a
  // turn, such as those of file loads, before the next frame.
  for (let i = 0; i < ms / 50; i++) {
    frames.step(50);
    await new Promise((next) => setTimeout(next));
  }
}

async function begin(Hunt: typeof GachaOneEffect | typeof GachaTenEffect, prizes: readonly Prize[]): Promise<void> {
  hunt = new Hunt(LayerManager.ins.uiLayer, prizes, NORMAL, leave).open();
  await pass(8000);
}

const dragon = () =>
  Object.assign(new HeroVo(), { configId: ConfigManager.ins.heroTypeDic.keys[0], image: 11, qualityId: 10005 });

/**
 * Only the goods are filled, so the number of results is exactly count.
 */
const resultsOf = (count: number) => {
  const goodsList = Array.from({ length: count }, () => ({ id: 401011001, num: 1n }));
  return { goodsList, petList: [], equipList: [], warList: [], finalGoodsList: [] };
};

test('a draw without results and without pictures still ends and can be closed', async () => {
  await begin(GachaOneEffect, []);
  // The centre of btnSure: 56 + 280 / 2 and 1010 + 112 / 2.
  tap(196, 1066);
  expect(leave.mock.calls).toEqual([[false]]);
});

test('ten results can be closed even if another dragon’s reveal interrupts them', async () => {
  await begin(GachaTenEffect, [dragon(), new GoodsVo({ id: 401011001, num: 3n })]);
  GetHeroView.ins.show(dragon());
  GetHeroView.ins.btnGetSure.emit('click');
  // The buttons are still hidden, so this tap reaches the page itself and continues with the
  // second result. Only after that card has appeared does the same tap close the page.
  tap(196, 1022);
  expect(leave).not.toHaveBeenCalled();
  await pass(1000);
  tap(196, 1022);
  expect(leave.mock.calls).toEqual([[false]]);
});

test.each([
  [1, GachaOneEffectUI],
  [10, GachaTenEffectUI],
])('%i results are shown as such, even if the screen was reopened before they arrived', async (count, Effect) => {
  // No draw is requested here, so the reply meets a new screen and relies on the module variable
  // drawn.
  const screen = new GachaMediator().open();
  await vi.waitFor(() => expect(screen.getView()).toBeDefined(), 30_000);
  receive(Protocol.RESP_GACHA, resultsOf(count));
  await vi.waitFor(() => {
    // Nothing else advances the frames, so each retry makes one step itself.
    frames.step(50);
    expect(screen.getView().children.at(-1) instanceof Effect).toBe(true);
  }, 30_000);
  screen.dispose();
});

test('drawing again repeats the draw of the results, whatever tab was chosen meanwhile', async () => {
  Object.assign(GameDataManager.ins.selfPlayerData, { gold: 200_000n, gems: 10_000n });
  // Returns true because buy notes the hunt only when the request was accepted.
  const sent = vi.spyOn(ClientSender, 'reqGacha').mockReturnValue(true);
  const screen = new GachaMediator().open();
  await vi.waitFor(() => expect(screen.getView()).toBeDefined(), 30_000);
  const { btnComom, btnElites } = screen.getView();
  // The order matters: the draw is made on the normal tab, and the elite tab is opened before the
  // reply arrives. Both requests must still carry NORMAL.type.
  btnComom.emit('click');
  screen.onBtnBuyTen();
  btnElites.emit('click');
  // Two results are enough to be treated as ten draws, so the second request asks for ten again.
  receive(Protocol.RESP_GACHA, resultsOf(2));
  await pass(10_000);
  tap(534, 1020);
  expect(sent.mock.calls).toEqual([
    [NORMAL.type, 2],
    [NORMAL.type, 2],
  ]);
  screen.dispose();
});
