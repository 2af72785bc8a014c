import { beforeAll, expect, test, vi } from 'vitest';
import { keepStateCurrent } from './alwaysOn';
import { EventManager, LoopManager } from './core';
import { frames, loader, type Sprite, stage, timers } from './engine';
import { CreateRoleMediator } from './login/CreateRoleMediator';
import { EnterGameMediator } from './login/EnterGameMediator';
import { LoginMediator } from './login/LoginMediator';
import { HookEarningsMediator } from './main/earnings/HookEarningsMediator';
import { RoleInfoMediator } from './main/head/RoleInfoMediator';
import { WebSocketManager } from './net';
import { registerScreens } from './screens';
import { MailDetailMediator } from './social/mail/MailDetailMediator';
import { GameDataManager, HeroVo, MailVo } from './state';
import { ClientComData, ConfigManager } from './tables';
import * as ui from './ui';
import { Skill } from './ui/roles';

const TIMES = 50;

const load = (list: string[]) => new Promise<void>((done) => loader.load(list, { done }));

/** Drawn as small as a stamp, fifty rounds of everything take seconds. */
const stamp = document.body.appendChild(document.createElement('div'));
stamp.style.cssText = 'width: 45px; height: 80px';

beforeAll(async () => {
  await stage.start({ parent: stamp });
  await load(Object.keys(import.meta.glob('/res/config/*.xml')).map((path) => path.slice(1)));
  frames.manual();
  ui.LayerManager.ins.init();
  ConfigManager.ins.parseAll();
  ClientComData.parseConfig();
  keepStateCurrent();
  ui.TipsManager.fillPool();
  Skill.fillPool();
  registerScreens();
  Object.assign(GameDataManager.ins.selfPlayerData, { level: 30n, mapSceneMaxId: 10030n, mapId: 10012n, vipId: 1n });
  vi.spyOn(WebSocketManager.ins, 'connect').mockReturnValue();
});

const nodes = (node: Sprite): number => node.children.reduce((sum, child) => sum + nodes(child), 1);

const left = () => ({
  listeners: EventManager.ins.count,
  handlers: WebSocketManager.ins.handlerCount,
  loops: LoopManager.ins.count,
  timers: timers.count,
  nodes: nodes(stage),
});

type Open = () => ui.Disposable | undefined;
type Visit = readonly [name: string, open: Open];

/** A feature's screen joins by being registered. */
function registeredScreens(): Visit[] {
  const modules = ui.ModuleManager.ins;
  const ids = new Map(ConfigManager.ins.moduleConfigDic.values.map(({ moduleName, sid }) => [moduleName, sid]));
  return modules.names.map((name) => {
    const id = ids.get(name);
    return [name, () => (id ? modules.showModuleMediator(id) : modules.showScreen(name))];
  });
}

const shown = <D extends ui.Disposable>(dialog: D, show: (dialog: D) => unknown): D => {
  show(dialog);
  return dialog;
};

const goods = [{ id: 102, num: 3n }];
const report = { type: 1, offTime: 60, sceneId: 10003, goodsList: goods, equipList: [], warList: [] };

/** What is opened by its class. */
const directly: Record<string, Open> = {
  LoginMediator: () => new LoginMediator().open(),
  EnterGameMediator: () => new EnterGameMediator().open(),
  CreateRoleMediator: () => new CreateRoleMediator(() => {}).open(),
  HookEarningsMediator: () => new HookEarningsMediator(report as never).open(),
  RoleInfoMediator: () => new RoleInfoMediator().open(),
  MailDetailMediator: () =>
    new MailDetailMediator(Object.assign(new MailVo(), { goodsList: Array(5).fill(goods[0]) })).open(),
  ConfirmationDialog: () => shown(ui.ConfirmationDialog.ins, (dialog) => dialog.show('?')),
  NotifyDialog: () => shown(ui.NotifyDialog.ins, (dialog) => dialog.show('!', '?')),
  NoMoneyTip: () => shown(ui.NoMoneyTip.ins, (dialog) => dialog.show(0)),
  GoStrengthenDialog: () => shown(ui.GoStrengthenDialog.ins, (dialog) => dialog.show()),
  InfoTips: () => shown(ui.InfoTips.ins, (dialog) => dialog.showBypropertyRes()),
  GoodsPreviewDialog: () => new ui.GoodsPreviewDialog('?', goods).open(),
  ExplainTip: () => new ui.ExplainTip(6).open(),
  GetHeroView: () => {
    const configId = ConfigManager.ins.heroTypeDic.values[0]?.sid;
    return shown(ui.GetHeroView.ins, (view) => view.show(Object.assign(new HeroVo(), { configId, qualityId: 10005 })));
  },
};

/** Opens a screen, lets it live for some frames, closes it, and lets what was on its way arrive. */
async function visit([name, open]: Visit): Promise<void> {
  const before = nodes(stage);
  const screen = open();
  await vi.waitFor(() => expect(nodes(stage), name).toBeGreaterThan(before), { interval: 1, timeout: 20_000 });
  for (let i = 0; i < 3; i++) frames.step(50);
  screen?.dispose();
  ui.ModuleManager.ins.dispose();
  for (let i = 0; i < 20; i++) frames.step(50);
}

test('no screen leaves anything behind, however often it is opened', async () => {
  for (const screen of [...registeredScreens(), ...Object.entries(directly)]) {
    for (let i = 0; i < 3; i++) await visit(screen);
    const before = left();
    for (let i = 0; i < TIMES; i++) await visit(screen);
    expect(left(), screen[0]).toEqual(before);
  }
}, 300_000);
