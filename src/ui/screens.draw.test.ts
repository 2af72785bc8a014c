/*
 * Checks the life of screens, windows, modules, dialogs and floating tips on the real stage and
 * layers. The setup reads the real module table first and then serves no files, so that any later
 * picture fails to load. Frames are stepped by hand, while loading runs in real time and is
 * awaited with `vi.waitFor`. Layers, managers and pools are shared by all tests, so each test has
 * to leave them as it found them, and several compare counts before and after.
 */
import { beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { EventManager } from '../core';
import { frames, layout, loader, Sprite, stage, timers } from '../engine';
import { serveFiles } from '../engine/testFiles';
import { tap } from '../engine/testPointer';
import { textureMemory } from '../engine/textureMemory';
import { ConfigManager, type ModuleConfig } from '../tables';
import { BaseMediator } from './BaseMediator';
import { ConfirmationDialog } from './dialogs/ConfirmationDialog';
import { LayerManager } from './LayerManager';
import { lockEntries } from './lockEntries';
import { ModuleLoadingView } from './ModuleLoadingView';
import { ModuleManager } from './ModuleManager';
import { ObjectPoolUtil } from './ObjectPoolUtil';
import { cover } from './parts';
import { shadeOf } from './Shade';
import { TipsManager } from './TipsManager';
import { UIManager } from './UIManager';

const { tipLayer, uiLayer } = LayerManager.ins;

beforeAll(async () => {
  // Created first, so that its pictures are requested before the test's own files replace the real ones.
  ModuleLoadingView.ins.hide();
  await stage.start();
  // The module table has to be read while the real files are still served. The module tests open
  // screens by the ids in it.
  await new Promise<void>((done) => loader.load({ url: 'res/config/module.xml', kind: 'text' }, { done }));
  ConfigManager.ins.parseModuleConfigDic();
  frames.manual();
  LayerManager.ins.init();
  TipsManager.fillPool();
  serveFiles({});
});

// Closes what an earlier test left open, since a remaining window or current module would change
// the counts and the module to return to.
beforeEach(() => {
  UIManager.ins.clearAllUIS();
  ModuleManager.ins.dispose();
});

const isLoading = () => tipLayer.children.includes(ModuleLoadingView.ins);
const box = (width = 100, height = 100) => Object.assign(new Sprite(), { width, height });

/**
 * A window that adds one to `heard` for each event, timer tick and tap, so a single number shows
 * whether any of them still reaches it. With `files` it has to load before it is built; without
 * them it is built at once by `open`.
 */
class Screen extends BaseMediator {
  heard = 0;

  constructor(
    row?: ModuleConfig,
    private readonly files?: readonly string[],
  ) {
    super(row);
  }

  protected override assets() {
    return this.files;
  }

  protected initView(): void {
    this.show(box(), LayerManager.UI_LAYER, { mask: true, many: true });
    this.listen('NEWS', () => this.heard++);
    this.every(10, () => this.heard++);
    this.tap(this.view, () => this.heard++);
  }
}

test('a closed screen releases its listeners, timers and mask, and closes only once', () => {
  // The counts are compared with their own earlier values instead of zero, because the managers
  // may hold listeners and timers of their own.
  const before = [EventManager.ins.count, timers.count, uiLayer.childCount];
  const screen = new Screen().open();
  EventManager.ins.dispatchEvent('NEWS');
  frames.step(10);
  // One from the event and one from the 10 ms timer. After closing, the number must stay at 2
  // although another event is sent and 20 ms pass.
  expect([screen.heard, uiLayer.maskCount]).toEqual([2, 1]);
  screen.dispose();
  screen.dispose();
  EventManager.ins.dispatchEvent('NEWS');
  frames.step(20);
  expect([screen.heard, uiLayer.maskCount]).toEqual([2, 0]);
  expect([EventManager.ins.count, timers.count, uiLayer.childCount]).toEqual(before);
});

// While the textures are not ready, the window keeps alpha 1 even after 500 ms. The first frame
// with textures sets 0.25, and the long frame after it still shows 0.25, so a slow first picture
// uses up none of the entrance. Only the next 30 ms move it on, and 200 ms more complete it.
test("a window's entrance starts with its first picture, however late its textures are", () => {
  const isReady = vi.spyOn(textureMemory, 'isReady').mockReturnValue(false);
  const window = new Screen().open();
  const alphaAfter = (ms: number) => {
    frames.step(ms);
    return window.getView().alpha;
  };
  expect(alphaAfter(500)).toBe(1);
  isReady.mockReturnValue(true);
  const [first, second, third] = [alphaAfter(16), alphaAfter(500), alphaAfter(30)];
  expect([first, second]).toEqual([0.25, 0.25]);
  expect(third).toBeGreaterThan(0.25);
  expect(third).toBeLessThan(1);
  expect(alphaAfter(200)).toBe(1);
  window.dispose();
  isReady.mockRestore();
});

test('a screen closed while loading never appears, and the loading view closes', async () => {
  const screen = new Screen(undefined, ['unpack/nothing.png']).open();
  frames.step(16);
  expect(isLoading()).toBe(true);
  // Closed before its file has been answered. The loading view must then go away by itself, and
  // the late answer must not build the screen.
  screen.dispose();
  await vi.waitFor(() => {
    frames.step(250);
    expect(isLoading()).toBe(false);
  }, 30_000);
  expect(uiLayer.childCount).toBe(0);
});

// Three things fail in one screen: building it, disposing its first child, and its own `closing`.
// Each is reported once, which gives the three errors expected below, and none may stop the rest
// of the cleanup.
test('a screen that fails to build is closed with its children, even if closing fails too', async () => {
  const told = vi.spyOn(console, 'error').mockImplementation(() => {});
  const fails = () => {
    throw new Error('broken');
  };
  const child = new Screen().open();
  const screen = new (class extends Screen {
    protected override initView(): void {
      super.initView();
      // The failing child comes first, so the healthy one after it is disposed only if the loop
      // goes on after an error.
      this.subMediators.push({ dispose: fails }, child);
      fails();
    }
    protected override closing = fails;
  })(undefined, ['unpack/nothing.png']).open();
  await vi.waitFor(() => {
    frames.step(250);
    expect([screen.disposed, tipLayer.maskCount]).toEqual([true, 0]);
  }, 30_000);
  expect([uiLayer.childCount, child.disposed, told.mock.calls.length]).toEqual([0, true, 3]);
  told.mockRestore();
});

test('the loading view appears after a delay, and stays until both screens are loaded', async () => {
  // Shown once until it is fully visible, so that its own pictures are loaded before the delay is
  // measured.
  ModuleLoadingView.ins.show();
  const isComplete = () => {
    frames.step(300);
    expect(ModuleLoadingView.ins.alpha).toBe(1);
  };
  await vi.waitFor(isComplete, { timeout: 30_000 });
  ModuleLoadingView.ins.hide();
  // Nothing is awaited from here to the end, so neither file can be answered in between. Both
  // screens stay in loading until they are disposed.
  const [first, second] = [new Screen(undefined, ['unpack/a.png']), new Screen(undefined, ['unpack/b.png'])];
  first.open();
  second.open();
  frames.step(16);
  frames.step(200);
  // The view is in the layer at once but still transparent after 216 ms. A short load therefore
  // shows no flicker, and only the later frames bring alpha to 1.
  expect([isLoading(), ModuleLoadingView.ins.alpha]).toEqual([true, 0]);
  first.dispose();
  frames.step(300);
  frames.step(300);
  // Closing the first screen must not hide the view, because the second is still waiting.
  expect([isLoading(), ModuleLoadingView.ins.alpha]).toEqual([true, 1]);
  second.dispose();
  frames.step(300);
  expect(isLoading()).toBe(false);
});

test('the shade is always beneath the newest window that needs it', () => {
  const [village, map, list, question] = [box(), box(751, 749), box(), box()];
  // The child directly above the shade, which is the window the shade belongs to.
  const beneath = () => uiLayer.childAt(uiLayer.childIndex(uiLayer.maskSprite ?? stage) + 1);
  uiLayer.add(village);
  uiLayer.add(list, true, true);
  uiLayer.add(question, true, true);
  expect([beneath(), uiLayer.maskCount]).toEqual([question, 2]);
  // Adding a window that is already in the layer brings it to the front, and the shade moves along
  // with it.
  uiLayer.add(list, true, true);
  expect(beneath()).toBe(list);
  list.destroy();
  expect(beneath()).toBe(question);
  LayerManager.ins.addToLayer(map, LayerManager.UI_LAYER);
  // Centred positions are rounded down: (750 - 751) / 2 = -0.5 becomes -1, and (1334 - 749) / 2 =
  // 292.5 becomes 292. The village has been taken out of the layer to make room for the map.
  expect([village.parent, map.x, map.y]).toEqual([undefined, -1, 292]);
  uiLayer.remove(question);
  // Removing a window twice, or removing nothing, must leave the layer and its shade count intact.
  uiLayer.remove(question);
  uiLayer.remove(undefined);
  expect([uiLayer.maskSprite, uiLayer.children]).toEqual([undefined, [map]]);
  uiLayer.remove(map);
});

test.each([
  { shade: 'its own', child: [cover('img_Mask')], mask: false },
  { shade: 'the layer’s', child: [], mask: true },
])(
  'a window with $shade shade takes taps during its entrance; a tap beside it only closes the newest',
  ({ child, mask }) => {
    const close = { type: 'Button', var: 'btn', props: { x: 680, y: 130, width: 64, height: 64 } } as const;
    const View = layout({ type: 'View', props: { width: 750, height: 1334 }, child: [...child, close] });
    // Both windows write to the same list, so a tap that also reached the button of the lower
    // window would be counted twice.
    const heard: string[] = [];
    class Window extends BaseMediator<InstanceType<typeof View>> {
      protected initView(): void {
        this.show(new View(), LayerManager.UI_LAYER, { mask, many: true });
        this.tap(this.view.btn, () => heard.push('button'));
        this.closeBeside();
      }
    }
    const below = new Window().open();
    const window = new Window().open();
    for (let i = 0; i < 6; i++) {
      // The centre of the button: 680 + 32 and 130 + 32. It is tapped at the start and after each
      // 40 ms of the entrance, and each of the six taps must count.
      tap(712, 162);
      const shade = shadeOf(window.getView()) ?? uiLayer.maskSprite;
      const corner = shade?.toStage(0, 0);
      // The shade's corner has to stay at the stage's corner while the window grows, or the edges
      // of the stage would be uncovered during the entrance.
      expect([corner?.x, corner?.y]).toEqual([expect.closeTo(0), expect.closeTo(0)]);
      frames.step(40);
    }
    expect([heard.length, window.getView().scaleX, window.getView().alpha]).toEqual([6, 1, 1]);
    tap(5, 5);
    expect([window.disposed, below.disposed]).toEqual([true, false]);
    below.dispose();
  },
);

// The constructor notes its data as it is, and `refill` notes it after "then". The final list
// therefore tells whether a call created a new card or reused the open one.
test('a screen with `refill` has one instance, even if it is opened again while loading', async () => {
  const seen: unknown[] = [];
  class Card extends Screen {
    protected override readonly groups = ['UIObjs'] as const;

    constructor(_row: ModuleConfig | undefined, datas: string) {
      super(undefined, datas === 'slow' ? ['unpack/nothing.png'] : undefined);
      seen.push(datas);
    }
    override refill(datas: string): void {
      seen.push(`then ${datas}`);
    }
  }
  ModuleManager.ins.register('Card', Card);
  const show = (datas: string) => ModuleManager.ins.showScreen('Card', datas);
  const card = show('one');
  const other = new Screen().open();
  // Opening the card again returns the same object and lifts its view above the other screen.
  expect([show('two'), uiLayer.children.at(-1)]).toEqual([card, card?.getView()]);
  other.dispose();
  card?.dispose();
  const slow = show('slow');
  // The first card is still loading here, so the new data has to reach it without a second card
  // being constructed.
  show('last');
  await vi.waitFor(() => expect(slow?.getView()).toBeDefined(), 30_000);
  expect(seen).toEqual(['one', 'then two', 'slow', 'then last']);
  slow?.dispose();
});

test('closing a module returns to the module it was opened from', () => {
  const tabs: unknown[] = [];
  const owner = {};
  EventManager.ins.addEvent(EventManager.BOTTOM_BTN_SELECT, owner, (tab) => tabs.push(tab));
  for (const name of ['PlayerVillageMediator', 'HouseMainMediator', 'ClanApplyMediator', 'AgainstMainMediator'])
    ModuleManager.ins.register(name, Screen);
  const open = (id: number) => ModuleManager.ins.showModuleMediator(id);

  const village = open(100001);
  open(100013)?.dispose();
  // Module 100013 opens without replacing the village: the village stays current and undisposed,
  // and closing 100013 selects no tab.
  expect([tabs, ModuleManager.ins.curModuleId, village?.disposed]).toEqual([[], 100001, false]);
  open(100007)?.dispose();
  open(100010)?.dispose();
  // Each of these two modules took the village's place, so closing each one selects the village's
  // tab again, which makes two entries.
  expect([tabs, ModuleManager.ins.curModuleId]).toEqual([[100001, 100001], 100001]);
  open(100010);
  open(100007)?.dispose();
  expect(tabs.at(-1)).toBe(100001);
  // Nothing is opened for this id; instead the player gets one tip in the tip layer.
  expect(open(100018)).toBeUndefined();
  expect(tipLayer.childCount).toBe(1);
  village?.dispose();
  EventManager.ins.removeOwner(owner);
});

test('a module that fails to build returns to its parent', () => {
  const told = vi.spyOn(console, 'error').mockImplementation(() => {});
  ModuleManager.ins.register('PlayerVillageMediator', Screen);
  const Broken = class extends Screen {
    protected override initView(): void {
      throw new Error('broken');
    }
  };
  ModuleManager.ins.register('HouseMainMediator', Broken);
  const chosen = vi.fn();
  // The function serves as its own owner, so `removeOwner(chosen)` below is enough to unregister
  // it.
  EventManager.ins.addEvent(EventManager.BOTTOM_BTN_SELECT, chosen, chosen);
  ModuleManager.ins.showModuleMediator(100001);
  ModuleManager.ins.showModuleMediator(100007);
  // The parent's tab is selected exactly once, the failed module does not stay current, and the
  // error is reported once.
  expect([chosen.mock.calls, ModuleManager.ins.curMediator, told.mock.calls.length]).toEqual([
    [[100001]],
    undefined,
    1,
  ]);
  EventManager.ins.removeOwner(chosen);
  told.mockRestore();
});

// Rows 1 to 3 belong to the tab and row 4 to the button. With only row 1 open, two of the four
// labels are hidden, and each row that opens brings one back.
test('entries of locked parts are greyed out, and locked tabs are hidden until they are unlocked', () => {
  const View = layout({
    type: 'View',
    child: [
      { type: 'Tab', var: 'tab', props: { labels: '一,二,三,四' }, child: [{ type: 'Box' }] },
      { type: 'Button', var: 'btn', child: [{ type: 'Box' }] },
    ],
  });
  const open = new Set([1]);
  const row = (sid: number, enterBtnName: string) =>
    ({ sid, enterBtnName, isOpen: () => open.has(sid) }) as unknown as ModuleConfig;
  const rows = [row(1, 'tab'), row(2, 'tab'), row(3, 'tab'), row(4, 'btn')];
  const dic = ConfigManager.ins.moduleConfigDic;
  // A copy, because the shared table is emptied next and has to be refilled with the shipped rows
  // at the end.
  const shipped = [...dic.values];
  dic.clear();
  for (const one of rows) dic.set(one.sid, one);
  const view = new View();
  const labels = () => {
    // Sid 9 has no row in the table and must simply be skipped.
    lockEntries(view, { subSid: '1,2,3,4,9' } as ModuleConfig);
    return view.tab.labels;
  };
  // The labels are read twice because locking again must not remove two more. The button turns
  // grey and carries the sid of its row.
  expect([labels(), labels(), view.btn.gray, view.btn.data]).toEqual(['一,二', '一,二', true, 4]);
  // `Set.add` returns the set, which is truthy, so the labels are read after the row has been
  // opened.
  expect([open.add(2) && labels(), open.add(3) && labels()]).toEqual(['一,二,三', '一,二,三,四']);
  dic.clear();
  for (const one of shipped) dic.set(one.sid, one);
});

test('a question closes before its callback, which may ask again', () => {
  const dialog = ConfirmationDialog.ins;
  const answers: string[] = [];
  dialog.show('old', () => answers.push('old'));
  // Replaces the question `old` without calling its callback, and the layer must still count a
  // single mask.
  dialog.show('first', () => {
    answers.push('first');
    dialog.show('second', undefined, () => answers.push('second'));
  });
  expect(tipLayer.maskCount).toBe(1);
  tap(504, 766);
  // The callback has already asked the next question. If the dialog closed only after its
  // callback, it would close that new question too.
  expect([answers, dialog.lab_Txt.text, tipLayer.maskCount]).toEqual([['first'], 'second', 1]);
  tap(246, 766);
  expect([answers, tipLayer.maskCount]).toEqual([['first', 'second'], 0]);
  dialog.dispose();
  expect(tipLayer.maskCount).toBe(0);
});

// The dialog is one shared object, so hidden buttons would stay hidden for the next question
// unless `show` brings them back. The full-size view added later would catch both taps if the
// dialog were not lifted above it.
test('a question that replaces a notice without buttons has buttons, and is on top', () => {
  const dialog = ConfirmationDialog.ins;
  const popup = vi.fn();
  const answered = vi.fn();
  dialog.show('wait');
  dialog.setVisibleBtn(false);
  const view = box(750, 1334);
  view.on('click', stage, popup);
  tipLayer.add(view, true, true);
  dialog.show('the line is lost', answered, answered);
  tap(20, 20);
  tap(504, 766);
  expect([popup.mock.calls.length, answered.mock.calls.length]).toEqual([0, 1]);
  view.destroy();
});

const playFor = (ms: number) => {
  for (let i = 0; i < ms; i += 20) frames.step(20);
};

test('at most 30 tips are shown, and all return to the pool, even if their screen has closed', () => {
  // Taken out of their class, these methods are called without `this`.
  const { borrowObjcet, idleCount, stillObject, FLOAT_FONT_TIPS } = ObjectPoolUtil;
  const view = uiLayer.addChild(box());
  const tips = () => view.childCount;
  // Gives tips of earlier tests the time to return, so that the pool starts full.
  playFor(2000);
  for (let i = 0; i < 40; i++) TipsManager.ins.showBigger(`${i}`, 20, '#ffffff', view, 100, 100);
  expect([idleCount(FLOAT_FONT_TIPS), tips()]).toEqual([0, 30]);
  // The tips are children of this view when it is destroyed. They must still return, and not as
  // destroyed objects, or the next borrower would get an unusable one.
  view.destroy();
  playFor(1000);
  expect(idleCount(FLOAT_FONT_TIPS)).toBe(30);
  const tip = borrowObjcet<Sprite>(FLOAT_FONT_TIPS);
  expect(tip?.destroyed).toBe(false);
  if (tip) stillObject(FLOAT_FONT_TIPS, tip);
  // A reused tip stays as long as a new one.
  TipsManager.ins.showBigger('again', 20, '#ffffff', uiLayer, 100, 100);
  playFor(100);
  expect(idleCount(FLOAT_FONT_TIPS)).toBe(29);
  playFor(1000);
});

test("gains are shown above the guide's speech bubble", () => {
  for (const line of [...tipLayer.children]) line.destroy();
  const speech = { x: 53, y: 531, width: 643, height: 272 };
  // A line's `y` is its middle, so half the height is added to get its lower edge.
  const lowest = () => Math.max(...tipLayer.children.map(({ y, height }) => y + height / 2));
  TipsManager.ins.showCenterFloatMsg('金贝*5');
  playFor(400);
  // Without an area to avoid, the line reaches below the bubble's upper edge at 531. This proves
  // that the second check passes because of `avoidArea`.
  expect(lowest()).toBeGreaterThan(speech.y);
  TipsManager.ins.avoidArea(speech);
  TipsManager.ins.showCenterFloatMsg('钻石*5');
  playFor(400);
  expect(lowest()).toBeLessThan(speech.y);
  // The manager is shared, so the area has to be cleared for the tests that follow.
  TipsManager.ins.avoidArea();
  playFor(3000);
});

test("lines of gains don't overlap; a repeated message extends the first", () => {
  for (const line of [...tipLayer.children]) line.destroy();
  // Lines sent together each get their own place, even with equal text. At 300 ms apart the third
  // comes after 600 ms, so 900 ms is enough to see all three.
  TipsManager.ins.showCenterFloatMsgsByDelTime(['金贝*5', '金贝*5', '一块很旧的龙鳞*1'], 22, '#EDE8DA', 300);
  playFor(900);
  const lines = tipLayer.children.map(({ y, height }) => ({ top: y - height / 2, bottom: y + height / 2 }));
  expect(lines).toHaveLength(3);
  // The loop starts at the second line, so `lines[i]` is the line before the one whose top is
  // compared.
  for (const [i, { top }] of lines.slice(1).entries()) expect(top).toBeGreaterThan(lines[i]?.bottom ?? 0);
  playFor(2000);
  TipsManager.ins.showCenterFloatMsg('权限不足');
  playFor(1500);
  TipsManager.ins.showCenterFloatMsg('权限不足');
  playFor(1500);
  // The message was repeated after 1500 ms, and at 3000 ms there is still one line rather than
  // two. It is gone 2100 ms after the repetition.
  expect(tipLayer.childCount).toBe(1);
  playFor(600);
  expect(tipLayer.childCount).toBe(0);
});
