import { afterEach, beforeAll, expect, test, vi } from 'vitest';
import { frames, stage } from '../../engine';
import { serveFiles } from '../../engine/testFiles';
import { tap } from '../../engine/testPointer';
import { ClientSender, Protocol } from '../../net';
import { receive } from '../../net/testHandlers';
import { GameDataManager, GoodsVo, HeroVo, PropVo } from '../../state';
import { ConfigManager } from '../../tables';
import { readTables } from '../../tables/testTables';
import { GetHeroView, LayerManager } from '../../ui';
import { GachaMediator } from './GachaMediator';
import { GachaOneEffect } from './GachaOneEffect';
import { GachaOneEffectUI } from './GachaOneEffectUI';
import { GachaTenEffect } from './GachaTenEffect';
import { GachaTenEffectUI } from './GachaTenEffectUI';
import { GoodsOneView } from './GoodsOneView';
import { ELITE, NORMAL, type Prize } from './hunts';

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

test('a draw without results and without pictures still ends and can be closed', async () => {
  await begin(GachaOneEffect, []);
  tap(196, 1066);
  expect(leave.mock.calls).toEqual([[false]]);
});

test('ten results can be closed even if another dragon’s reveal interrupts them', async () => {
  await begin(GachaTenEffect, [dragon(), new GoodsVo({ id: 401011001, num: 3n })]);
  GetHeroView.ins.show(dragon());
  GetHeroView.ins.btnGetSure.emit('click');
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
  const screen = new GachaMediator().open();
  await vi.waitFor(() => expect(screen.getView()).toBeDefined(), 30_000);
  const goodsList = Array.from({ length: count }, () => ({ id: 401011001, num: 1n }));
  const answer = { goodsList, petList: [], equipList: [], warList: [], finalGoodsList: [] };
  receive(Protocol.RESP_GACHA, answer);
  await vi.waitFor(() => {
    frames.step(50);
    expect(screen.getView().children.at(-1) instanceof Effect).toBe(true);
  }, 30_000);
  screen.dispose();
});

test.each([
  ['gold', NORMAL],
  ['gems', ELITE],
])('a ticket replaces the price in %s, also without any', async (_, kind) => {
  const { selfPlayerData, bagGoodsDic } = GameDataManager.ins;
  const later = 9_000_000_000_000n;
  Object.assign(selfPlayerData, { gold: 0n, gems: 0n, gachaGoldFreeTime: later, gachaGemsFreeTime: later });
  const sent = vi.spyOn(ClientSender, 'reqGacha').mockReset();
  const screen = new GachaMediator().open();
  await vi.waitFor(() => expect(screen.getView()).toBeDefined(), 30_000);
  screen.getView()[kind === NORMAL ? 'btnComom' : 'btnElites'].emit('click');
  screen.onBtnBuyOne();
  expect(sent).not.toHaveBeenCalled();
  bagGoodsDic.set(1n, new PropVo({ propId: 1n, configId: kind.ticket, num: 1 }));
  screen.onBtnBuyOne();
  expect(sent.mock.calls).toEqual([[kind.type, 1]]);
  const result = new GoodsOneView(LayerManager.ins.uiLayer, [], kind, leave).open();
  expect(result.getView().lab_Price.text).toBe('1');
  result.dispose();
  screen.dispose();
  bagGoodsDic.clear();
});
