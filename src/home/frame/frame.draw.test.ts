/*
 * Drives the real tab bar with taps and events on a test stage, and checks which screens open,
 * close or get a call. The modules' screens are replaced by ones that write to a shared `log`, so
 * order can be compared as well as content. Each test starts on the village tab, with the battle
 * already created but hidden and the log empty. Much of the state lives in singletons, so a test
 * must put back whatever the setup does not reset.
 */
import { afterEach, beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { BagItemType, BattleType, EventManager, GameButtomTabIndex, GameConfig } from '../../core';
import { frames, Sprite, stage } from '../../engine';
import { tap } from '../../engine/testPointer';
import { GameDataManager, HeroVo } from '../../state';
import { type ModuleConfig, NewGuideConfig } from '../../tables';
import {
  BaseMediator,
  CommonUtil,
  ConfirmationDialog,
  Screen as FeatureScreen,
  LayerManager,
  ModuleManager,
  ModuleRegister,
  NewGuideManager,
} from '../../ui';
import { openStage } from '../testStage';
import { BottomBtnView } from './BottomBtnView';
import { BottomBtnViewUI } from './BottomBtnViewUI';

const { HOME, WORLD_MAP, BATTLE, HERO, BAG } = GameButtomTabIndex;

/** Calls that the screens received, in order. */
let log: string[] = [];

/** Replaces the screen of any module. */
class Screen extends BaseMediator {
  constructor(private readonly row: ModuleConfig) {
    super(row);
  }

  protected initView(): void {
    // TabScreens hangs the notices and entrances on `noticeSpr`, so the replacement screen needs
    // one too.
    this.show(Object.assign(new Sprite(), { noticeSpr: new Sprite() }));
    log.push(`open ${this.row.moduleName}`);
  }

  protected override closing(): void {
    log.push(`close ${this.row.moduleName}`);
  }
}

/**
 * A class of its own, so that the battle calls added below do not appear on the other screens.
 */
class Battle extends Screen {}
const battleCalls = [
  ...['enterMapBattle', 'updateSceneMap', 'chatHideClear', 'awaitBoss', 'initNewPlayerHeros'],
  ...['enterPveAgentChalleangeBoss', 'enterPvp', 'enterGiantBeast'],
];
// Put on the prototype because ModuleManager creates the instance later, from the registered
// class.
for (const name of battleCalls) Object.assign(Battle.prototype, { [name]: () => log.push(name) });

const village = 'PlayerVillageMediator';
const house = 'HouseMainMediator';

beforeAll(async () => {
  await openStage();
  for (const name of [village, 'MapWorldMediator', 'HeroMediator', 'BagMediator', house, 'GrowTaksInfoMediator'])
    ModuleManager.ins.register(name, Screen);
  ModuleManager.ins.register('MapBattleMediator', Battle);
});

let bar: BottomBtnView;
let view: BottomBtnViewUI;

beforeEach(() => {
  const state = GameDataManager.ins;
  // The scene id must be set, or TabScreens refuses to enter the battle. The high level and
  // progress keep the tabs from being locked.
  Object.assign(state.selfPlayerData, { level: 30n, mapSceneId: 10010n, mapSceneMaxId: 10010n });
  state.isChallengeBoss = false;
  GameDataManager.showModuleViewInd = -1;
  // 1206 is the screen height of 1334 less the bar's 128, the same place the bar has in the game.
  view = stage.addChild(Object.assign(new BottomBtnViewUI(), { y: 1206 }));
  bar = new BottomBtnView(view).open();
  // The same order as at login: the battle is created first and then hidden by the village. The
  // log is emptied afterwards, so the tests do not see these calls.
  bar.onBtnBattle();
  bar.onBtnHome();
  log = [];
});

afterEach(() => {
  ModuleManager.ins.dispose();
  bar.dispose();
  view.destroy();
});

/** Taps a tab. */
const choose = (tab: GameButtomTabIndex) => {
  // The last tab, at place 4, is tapped at x = 75 + 4 * 150 = 675. A y of 1260 lies inside the
  // bar, which starts at 1206.
  tap(75 + (tab - HOME) * 150, 1260);
  frames.step(500);
};
/**
 * A selected tab is recognised by its hidden icon.
 */
const lit = () => [HOME, WORLD_MAP, BATTLE, HERO, BAG].filter((_, i) => !iconOf(i).visible);
const iconOf = (place: number) => {
  const button = view.childNamed(place);
  return button?.childNamed('imgIcon') ?? new Sprite();
};

test('a tab’s screen closes when another tab opens; the battle is only hidden', () => {
  // The first battle tap closes the bag and updates the map; the second finds the tab open and
  // only updates the map again. `enterMapBattle` is absent because the battle was created in the
  // setup, and no "close" is logged for it when the village returns.
  for (const tab of [BAG, BATTLE, BATTLE, HOME]) choose(tab);
  expect(log).toEqual([
    ...[`close ${village}`, 'open BagMediator', 'chatHideClear'],
    ...['close BagMediator', 'updateSceneMap', 'updateSceneMap'],
    ...[`open ${village}`, 'chatHideClear'],
  ]);
  expect([GameDataManager.showModuleViewInd, ...lit()]).toEqual([HOME, HOME]);
});

test.each([
  {
    name: 'closing a building returns to the village',
    leave: (building: BaseMediator | undefined) => building?.dispose(),
    expected: [`close ${house}`, `open ${village}`, 'chatHideClear'],
    tab: HOME,
  },
  {
    name: 'a tab opens directly from a building, without the village in between',
    leave: () => choose(BAG),
    expected: [`close ${house}`, 'open BagMediator', 'chatHideClear'],
    tab: BAG,
  },
])('$name', ({ leave, expected, tab }) => {
  // The building opens as a module above the village tab and closes the village's screen, which is
  // why one way of leaving has to open it again.
  const building = ModuleManager.ins.showModuleMediator(ModuleRegister.houseMainMediator);
  expect(log).toEqual([`close ${village}`, `open ${house}`]);
  log = [];
  leave(building);
  expect(log).toEqual(expected);
  expect(GameDataManager.showModuleViewInd).toBe(tab);
});

test('windows above a tab’s screen close with it, and at a tap on the selected tab; dialogs on the tip layer stay', () => {
  class Window extends FeatureScreen {
    protected initView(): void {
      this.show(new Sprite(), LayerManager.UI_LAYER, { mask: true });
    }
  }
  const { uiLayer, tipLayer } = LayerManager.ins;
  // Opens a window with a mask, leaves in the given way, and expects both the window and its mask
  // to be gone.
  const ends = (leave: () => void) => {
    const window = new Window().open();
    leave();
    expect([window.disposed, uiLayer.maskSprite]).toEqual([true, undefined]);
  };
  // The village is already selected here, so this is the repeated tap; the next line covers a real
  // change of tab.
  ends(() => choose(HOME));
  ends(() => choose(BAG));
  ConfirmationDialog.ins.show('?');
  ends(() => EventManager.ins.dispatchEvent(EventManager.BOTTOM_BTN_SELECT, HOME));
  // The dialog was opened before the last window, and its mask on the tip layer must outlive that
  // window's end.
  expect(tipLayer.maskCount).toBe(1);
  ConfirmationDialog.ins.dispose();
});

test('the battle counts as watched again after a window above it has closed', () => {
  choose(BATTLE);
  const window = ModuleManager.ins.showModuleMediator(ModuleRegister.growTaksInfoMediator);
  // While a window covers the battle the index is -1, so GameMediator shows no spoils for the idle
  // waves.
  expect(GameDataManager.showModuleViewInd).toBe(-1);
  window?.dispose();
  expect(GameDataManager.showModuleViewInd).toBe(BATTLE);
});

test('a tap on the open battle tab ends only a guide step that points at it', () => {
  const guide = NewGuideManager.ins;
  choose(BATTLE);
  // The spy starts only after the battle is open, since entering it reports a completed guide step
  // by itself.
  const report = vi.spyOn(guide, 'dispatchCompelteEvent');
  // The unrelated step must come first: the spy adds up its calls, so the count has to be 0 before
  // it becomes 1.
  for (const value of ['btn_Go', 'btnBattle']) {
    guide.curGuideConfig = Object.assign(new NewGuideConfig(), { value });
    choose(BATTLE);
    expect(report).toHaveBeenCalledTimes(value === 'btnBattle' ? 1 : 0);
  }
  // The guide manager is shared, so a step left here would reach the tests that follow.
  guide.curGuideConfig = undefined;
});

test('tabs are blocked during a boss fight, and a quest’s jump is not made up for later', () => {
  GameDataManager.ins.isChallengeBoss = true;
  choose(BAG);
  EventManager.ins.dispatchEvent(EventManager.BOTTOM_BTN_SELECT, BAG);
  // The quest's jump asks for the village and a building in it. Both must be dropped, or the
  // building would open at some later visit.
  CommonUtil.jumpToMainModule(`${HOME},${ModuleRegister.houseMainMediator}`);
  expect([log, lit()]).toEqual([[], [HOME]]);
  expect(GameDataManager.ins.getJumpSubModuleConfig()).toBeUndefined();
});

const { PVE_FALSE, PVE_BOSS, PVE_EXERCISE, PVE_CRUSADE, PVE_GAINT, PVE_CLAN_GAINT } = BattleType;
const { PVP_FRIEND, PVP_AREAM, PVP_PK, PVP_EXPEDITION } = BattleType;

test.each([
  { kinds: [PVE_BOSS], calls: ['awaitBoss'] },
  { kinds: [PVE_EXERCISE], calls: ['awaitBoss', 'initNewPlayerHeros'] },
  { kinds: [PVE_CRUSADE], calls: ['enterPveAgentChalleangeBoss'] },
  { kinds: [PVP_FRIEND, PVP_AREAM, PVP_PK, PVP_EXPEDITION], calls: ['enterPvp'] },
  { kinds: [PVE_GAINT, PVE_CLAN_GAINT], calls: ['enterGiantBeast'] },
  { kinds: [PVE_FALSE, 99], calls: [] },
])('fights of kinds $kinds open their screen', ({ kinds, calls }) => {
  for (const kind of kinds) {
    log = [];
    // The result must be true exactly for kinds that lead to a call. 99 checks a number that is no
    // known kind.
    expect(bar.resTrueFightLogHanlder(kind)).toBe(calls.length > 0);
    expect(log).toEqual(calls);
  }
});

test('the dragons’ tab is marked while one has skill points, until it is tapped', () => {
  expect(view.img_petNew.visible).toBe(false);
  const dragons = GameDataManager.ins.selfPlayerData.heroVoDic;
  dragons.set(1n, Object.assign(new HeroVo(), { skillCount: 1 }));
  // A second bar is needed because the first was opened before the dragon had points. It lies over
  // the first at the same height, so the tap below reaches it.
  const next = stage.addChild(Object.assign(new BottomBtnViewUI(), { y: view.y }));
  const nextBar = new BottomBtnView(next).open();
  // Cleared before the check, which shows that the mark was set on opening and does not follow the
  // list afterwards.
  dragons.clear();
  expect(next.img_petNew.visible).toBe(true);
  choose(HERO);
  expect(next.img_petNew.visible).toBe(false);
  nextBar.dispose();
  next.destroy();
});

test('the bag’s tab is marked for items that arrived before it was built', () => {
  GameConfig.ISNEW_GOODS_ARRAY[BagItemType.EQUIP] = true;
  const next = new BottomBtnViewUI();
  const nextBar = new BottomBtnView(next).open();
  // The array is shared by all tests. It can be emptied here because the new bar has already read
  // it.
  GameConfig.ISNEW_GOODS_ARRAY.fill(false);
  expect([view.img_IsNew.visible, next.img_IsNew.visible]).toEqual([false, true]);
  nextBar.dispose();
  next.destroy();
});

test('the bag’s tab is marked while any kind of item is new', () => {
  const isMarked = (...kinds: BagItemType[]) => {
    // Each call starts from no new items, so the call without kinds checks that the mark goes away
    // again.
    GameConfig.ISNEW_GOODS_ARRAY.fill(false);
    for (const kind of kinds) GameConfig.ISNEW_GOODS_ARRAY[kind] = true;
    EventManager.ins.dispatchEvent(EventManager.BAG_NEW_STATE_UPDATE);
    return view.img_IsNew.visible;
  };
  expect(isMarked(BagItemType.EGG)).toBe(true);
  expect(isMarked()).toBe(false);
});
