/*
 * Tests the profile window on a real stage, with taps at stage coordinates, and the list of gifts
 * that `giftsOf` makes from an answer. The tests share the singletons of the game, so the windows
 * are closed and the spies restored after each one. The player's data is not reset, which is why
 * each window test sets `mapSceneMaxId` itself.
 */
import { afterEach, beforeAll, expect, test, vi } from 'vitest';
import { frames, stage } from '../../engine';
import { tap } from '../../engine/testPointer';
import { ClientSender } from '../../net';
import { GameDataManager } from '../../state';
import { LayerManager, TipsManager, UIManager } from '../../ui';
import { giftsOf, RoleInfoMediator } from './RoleInfoMediator';

beforeAll(async () => {
  frames.manual();
  await stage.start();
  LayerManager.ins.init();
});
afterEach(() => {
  UIManager.ins.clearAllUIS();
  vi.restoreAllMocks();
});

/**
 * Read while the module loads, before `beforeAll` runs, so the layer must exist before `init` and
 * stay the same object.
 */
const layer = LayerManager.ins.uiLayer;

test('the profile opens from gate 7 on, only once, and closes with the tab', () => {
  const showTip = vi.spyOn(TipsManager.ins, 'showCenterFloatMsg').mockImplementation(() => {});
  const player = GameDataManager.ins.selfPlayerData;
  player.mapSceneMaxId = 10006n;
  RoleInfoMediator.show();
  expect(showTip).toHaveBeenCalledWith('到达边陲之地7后开放');
  player.mapSceneMaxId = 10007n;
  RoleInfoMediator.show();
  RoleInfoMediator.show();
  expect(UIManager.ins.tabUIObjs.size).toBe(1);
  UIManager.ins.clearTabUIs();
  expect(layer.childCount).toBe(0);
});

test('a gift code is sent as typed; an empty field sends nothing', () => {
  const sent = vi.spyOn(ClientSender, 'reqCdkReward').mockReturnValue(true);
  GameDataManager.ins.selfPlayerData.mapSceneMaxId = 10007n;
  RoleInfoMediator.show();
  const redeem = () => {
    // Hits `btn_conversion`, which starts at x 474, y 750 and is 168 wide.
    tap(557, 786);
    frames.step(500);
  };
  // The field is still empty here. The exact list of calls at the end proves that this tap sent
  // nothing.
  redeem();
  const view = layer.children.at(-1) as unknown as { input_cdk: { text: string } };
  view.input_cdk.text = ' 龙谷666 ';
  redeem();
  expect(sent.mock.calls).toEqual([[' 龙谷666 ']]);
});

test.each([
  { name: 'nothing', answer: {}, gifts: [] },
  {
    name: 'goods, then one of each piece of equipment and pattern',
    answer: { goods: [{ id: 102, num: 500n }], equipConfigidList: [414100011, 414100012], warConfigidList: [7] },
    gifts: [
      [102, 500n],
      [414100011, 1],
      [414100012, 1],
      [7, 1],
    ],
  },
])('a gift of $name', ({ answer, gifts }) => {
  // Lists that a case leaves out become empty, because `answer` is spread last and replaces only
  // what it names.
  const whole = { goods: [], equipConfigidList: [], warConfigidList: [], ...answer };
  expect(giftsOf(whole).map(({ id, num }) => [id, num])).toEqual(gifts);
});
