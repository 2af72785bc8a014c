import { beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { EventManager } from '../core';
import { frames, layout, loader, Sprite, stage, timers } from '../engine';
import { serveFiles } from '../engine/testFiles';
import { tap } from '../engine/testPointer';
import { ConfigManager, type ModuleConfig } from '../tables';
import { BaseMediator } from './BaseMediator';
import { ConfirmationDialog } from './dialogs/ConfirmationDialog';
import { LayerManager } from './LayerManager';
import { lockEntries } from './lockEntries';
import { ModuleManager } from './ModuleManager';
import { ObjectPoolUtil } from './ObjectPoolUtil';
import { TipsManager } from './TipsManager';
import { UIManager } from './UIManager';

const { tipLayer, uiLayer } = LayerManager.ins;

beforeAll(async () => {
  await stage.start();
  await new Promise<void>((done) => loader.load({ url: 'res/config/module.xml', kind: 'text' }, { done }));
  ConfigManager.ins.parseModuleConfigDic();
  frames.manual();
  LayerManager.ins.init();
  TipsManager.fillPool();
  serveFiles({});
});

beforeEach(() => {
  UIManager.ins.clearAllUIS();
  ModuleManager.ins.dispose();
});

const box = (width = 100, height = 100) => Object.assign(new Sprite(), { width, height });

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

test('a closed screen hears nothing more, closes once, and gives its mask back', () => {
  const before = [EventManager.ins.count, timers.count, uiLayer.childCount];
  const screen = new Screen().open();
  EventManager.ins.dispatchEvent('NEWS');
  frames.step(10);
  expect([screen.heard, uiLayer.maskCount]).toEqual([2, 1]);
  screen.dispose();
  screen.dispose();
  EventManager.ins.dispatchEvent('NEWS');
  frames.step(20);
  expect([screen.heard, uiLayer.maskCount]).toEqual([2, 0]);
  expect([EventManager.ins.count, timers.count, uiLayer.childCount]).toEqual(before);
});

test('a screen that is closed while it loads never appears, and the loading view goes', async () => {
  const screen = new Screen(undefined, ['unpack/nothing.png']).open();
  frames.step(16);
  expect(tipLayer.maskCount).toBe(1);
  screen.dispose();
  await vi.waitFor(() => {
    frames.step(250);
    expect(tipLayer.maskCount).toBe(0);
  });
  expect(uiLayer.childCount).toBe(0);
});

test('a screen that fails to build or to close leaves nothing standing, and the loading view goes', async () => {
  vi.spyOn(console, 'error').mockImplementation(() => {});
  const fails = () => {
    throw new Error('broken');
  };
  const child = new Screen().open();
  const screen = new (class extends Screen {
    protected override initView(): void {
      super.initView();
      this.subMediators.push({ dispose: fails }, child);
      fails();
    }
    protected override closing = fails;
  })(undefined, ['unpack/nothing.png']).open();
  await vi.waitFor(() => {
    frames.step(250);
    expect([screen.getView()?.parent, tipLayer.maskCount]).toEqual([uiLayer, 0]);
  });
  screen.dispose();
  expect([uiLayer.childCount, child.disposed]).toEqual([0, true]);
});

test('modal views share one mask, which goes with the last; a single view takes the place of the one before', () => {
  const [first, second, popup] = [box(), box(751, 749), box()];
  uiLayer.add(first);
  uiLayer.add(popup, true, true);
  LayerManager.ins.addToLayer(second, LayerManager.UI_LAYER, true);
  expect([first.parent, second.x, second.y, uiLayer.maskCount]).toEqual([undefined, -1, 292, 2]);
  uiLayer.remove(popup, true, true);
  expect(uiLayer.maskSprite).toBeDefined();
  uiLayer.remove(second, true);
  uiLayer.remove(undefined, true);
  expect([uiLayer.maskSprite, uiLayer.maskCount, uiLayer.childCount]).toEqual([undefined, 0, 0]);
});

test('a module leads back to where the player came from', () => {
  const tabs: unknown[] = [];
  const owner = {};
  EventManager.ins.addEvent(EventManager.BOTTOM_BTN_SELECT, owner, (tab) => tabs.push(tab));
  for (const name of ['PlayerVillageMediator', 'HouseMainMediator', 'ClanApplyMediator', 'AgainstMainMediator'])
    ModuleManager.ins.register(name, Screen);
  const open = (id: number) => ModuleManager.ins.showModuleMediator(id);

  const village = open(100001);
  open(100013)?.dispose();
  expect([tabs, ModuleManager.ins.curModuleId, village?.disposed]).toEqual([[], 100001, false]);
  open(100007)?.dispose();
  open(100010)?.dispose();
  expect([tabs, ModuleManager.ins.curModuleId]).toEqual([[100001, 100001], 100001]);
  expect(open(100018)).toBeUndefined();
  expect(TipsManager.ins.running).toBe(1);
  village?.dispose();
  EventManager.ins.removeOwner(owner);
});

test('locked parts grey their entry and take tabs from the end, again and again the same', () => {
  const View = layout({
    type: 'View',
    child: [
      { type: 'Tab', var: 'tab', props: { labels: '一,二,三,四' }, child: [{ type: 'Box' }] },
      { type: 'Button', var: 'btn', child: [{ type: 'Box' }] },
    ],
  });
  const row = (sid: number, enterBtnName: string, isOpen: boolean) =>
    ({ sid, enterBtnName, isOpen: () => isOpen }) as unknown as ModuleConfig;
  const rows = [row(1, 'tab', true), row(2, 'tab', false), row(3, 'tab', false), row(4, 'btn', false)];
  const dic = ConfigManager.ins.moduleConfigDic;
  const shipped = [...dic.values];
  dic.clear();
  for (const one of rows) dic.set(one.sid, one);
  const view = new View();
  const module = { subSid: '1,2,3,4,9' } as ModuleConfig;
  for (let i = 0; i < 3; i++) lockEntries(view, module);
  expect([view.tab.labels, view.btn.gray, view.btn.data]).toEqual(['一,二', true, 4]);
  dic.clear();
  for (const one of shipped) dic.set(one.sid, one);
});

test('the answer closes the question before it acts, so that it may ask again', () => {
  const dialog = ConfirmationDialog.ins;
  const answers: string[] = [];
  dialog.show('old', () => answers.push('old'));
  dialog.show('first', () => {
    answers.push('first');
    dialog.show('second', undefined, () => answers.push('second'));
  });
  expect(tipLayer.maskCount).toBe(1);
  tap(504, 766);
  expect([answers, dialog.lab_Txt.text, tipLayer.maskCount]).toEqual([['first'], 'second', 1]);
  tap(246, 766);
  expect([answers, tipLayer.maskCount]).toEqual([['first', 'second'], 0]);
  dialog.dispose();
  expect(tipLayer.maskCount).toBe(0);
});

test('the 31st tip is not shown; all come back to the pool, also from a screen that has closed under them', async () => {
  const { borrowObjcet, idleCount, stillObject, FLOAT_FONT_TIPS } = ObjectPoolUtil;
  const view = uiLayer.addChild(box());
  const tips = () => view.childCount;
  await vi.waitFor(() => expect(idleCount(FLOAT_FONT_TIPS)).toBe(30), { timeout: 5000 });
  for (let i = 0; i < 40; i++) TipsManager.ins.showBigger(`${i}`, 20, '#ffffff', view, 100, 100);
  expect([idleCount(FLOAT_FONT_TIPS), tips()]).toEqual([0, 30]);
  view.destroy();
  await vi.waitFor(() => expect(idleCount(FLOAT_FONT_TIPS)).toBe(30), { timeout: 5000 });
  const tip = borrowObjcet<Sprite>(FLOAT_FONT_TIPS);
  expect(tip?.destroyed).toBe(false);
  if (tip) stillObject(FLOAT_FONT_TIPS, tip);
});
