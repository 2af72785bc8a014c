/*
 * Drives three dialogs on a started stage and checks what they show, which taps they take and when
 * they call back. The setup reads the tables and prepares the layers before the first test, and
 * time then passes through `pass`. The tests share one player and the single instances of the
 * managers, so what one test sets remains for the next unless it is set again.
 */
import { beforeAll, expect, test, vi } from 'vitest';
import { VipBuyType } from '../../core';
import { frames, stage } from '../../engine';
import { serveFiles } from '../../engine/testFiles';
import { tap } from '../../engine/testPointer';
import { GameDataManager, HeroVo } from '../../state';
import { ConfigManager } from '../../tables';
import { readTables } from '../../tables/testTables';
import { LayerManager } from '../LayerManager';
import { TipsManager } from '../TipsManager';
import { UIManager } from '../UIManager';
import { BuybyVipDialog } from './BuybyVipDialog';
import { GetHeroView } from './GetHeroView';
import { NoMoneyTip } from './NoMoneyTip';

const player = GameDataManager.ins.selfPlayerData;

beforeAll(async () => {
  await stage.start();
  await readTables();
  frames.manual();
  LayerManager.ins.init();
  serveFiles({});
});

/**
 * `place` picks the row of the dragon and also the number of its features: `hero(3)` carries the
 * first three, `hero(0)` none.
 */
const hero = (place: number) =>
  Object.assign(new HeroVo(), {
    ...{ configId: ConfigManager.ins.heroTypeDic.values[place]?.sid, image: 11, qualityId: 10005 },
    featureList: ConfigManager.ins.heroFeatureDic.values.slice(0, place).map(({ sid }) => sid),
  });

/** Runs frames for that long while files load. */
async function pass(ms: number): Promise<void> {
  // 600 ms make 12 steps of 50. The timeout after each step lets waiting promises and loads go on
  // before the next frame.
  for (let i = 0; i < ms / 50; i++) {
    frames.step(50);
    await new Promise((next) => setTimeout(next));
  }
}

test('a new dragon replaces the previous one, whose callback is dropped', async () => {
  const view = GetHeroView.ins;
  const told: string[] = [];
  view.show(hero(0), () => told.push('first'));
  await pass(600);
  view.show(hero(3), () => told.push('second'));
  // The button takes no taps before it is visible.
  for (let i = 0; i < 60; i++) {
    // Taps on the spot of the button while it is still fading in. If one were taken, the callback
    // would run early and the final tap would find the view closed.
    if (view.btnGetSure.alpha < 1) tap(375, 1220);
    await pass(50);
  }
  // One child each for dragon and animation shows that nothing of the first dragon is left; the
  // three features are those of `hero(3)`.
  const shown = [view.sprDragon, view.spr_ani, view.listFeature].map(({ childCount }) => childCount);
  expect([shown, view.spr_dragonInfo.x, view.btnGetSure.alpha]).toEqual([[1, 1, 3], 0, 1]);
  tap(375, 1220);
  expect([told, view.parent, UIManager.ins.UIObjs.size]).toEqual([['second'], undefined, 0]);
});

test('an unknown dragon calls back immediately', () => {
  const told = vi.fn();
  // Only the quality differs from a usual dragon, so it is what makes the view skip the display
  // and call back.
  GetHeroView.ins.show(Object.assign(hero(1), { qualityId: 1 }), told);
  expect([told.mock.calls.length, GetHeroView.ins.parent]).toEqual([1, undefined]);
});

// `shown` holds the current level, bought and allowed purchases, the next level's two values if
// there is one, and the price. Row 16 has no next level, hence three values. At 1/1 the limit is
// reached and the button takes no taps. Missing values count as row 1 with nothing bought.
test.each([
  { vipId: 1n, bought: 0, shown: ['0', '0/1', '1', '可购买2次)', '10'], isOpen: true },
  { vipId: 1n, bought: 1, shown: ['0', '1/1', '1', '可购买2次)', '20'], isOpen: false },
  { vipId: 16n, bought: 9, shown: ['15', '9/16', '300'], isOpen: true },
  { vipId: undefined, bought: undefined, shown: ['0', '0/1', '1', '可购买2次)', '10'], isOpen: true },
])('row $vipId of the VIP table with $bought bought', ({ vipId, bought, shown, isOpen }) => {
  player.vipId = vipId;
  const dialog = new BuybyVipDialog(VipBuyType.ARENA);
  dialog.updateView(bought);
  const { cur_vip, cur_buyTime, box_Next, next_vip, next_buyTime, lab_Gems, btn_Sure } = dialog;
  const next = box_Next.visible ? [next_vip.value, next_buyTime.text] : [];
  expect([cur_vip.value, cur_buyTime.text, ...next, lab_Gems.text]).toEqual(shown);
  expect(btn_Sure.takesTaps).toBe(isOpen);
});

test('the money dialog is available from the seventh gate, and blocks taps beside it', () => {
  const tip = vi.spyOn(TipsManager.ins, 'showCenterFloatMsg').mockImplementation(() => {});
  player.mapSceneMaxId = 10006n;
  NoMoneyTip.ins.show(0);
  expect([tip.mock.lastCall, NoMoneyTip.ins.parent]).toEqual([['到达边陲之地7后解锁'], undefined]);
  player.mapSceneMaxId = 10007n;
  NoMoneyTip.ins.show(1);
  const beneath = vi.fn();
  // Listens on a layer under the dialog, so a tap that got through would be counted.
  LayerManager.ins.uiLayer.on('click', stage, beneath);
  tap(20, 20);
  // Hits the dialog's button, which for currency 1 answers with the message expected below.
  tap(375, 740);
  expect([beneath.mock.calls, tip.mock.lastCall]).toEqual([[], ['该功能暂未开放', 28, '#ffffff']]);
  // Clearing the registered screens must also take the dialog off the stage.
  UIManager.ins.clearAllUIS();
  expect(NoMoneyTip.ins.parent).toBeUndefined();
});
