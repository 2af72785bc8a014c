import { BattleType, EventManager } from '../core';
import type { LayoutTree, Sprite } from '../engine';
import { GameDataManager } from '../state';
import { ConfigManager, type ModuleConfig } from '../tables';
import { type BaseMediator, whenModuleCloses } from './BaseMediator';
import { ModuleRegister } from './ModuleRegister';
import { TipsManager } from './TipsManager';
import { UIManager } from './UIManager';

export interface ModuleScreen {
  new (row: any, datas?: any): BaseMediator;
  /** The screen's layout, if its pictures are to be unpacked before it opens for the first time. */
  readonly layout?: { readonly uiView: LayoutTree };
}

/** A screen that can bring one of its controls into view. */
interface Scrolling {
  moveToComponet(component: Sprite): void;
}

const { playerVillageMediator, mapWorldMediator, heroMediator, bagMediator } = ModuleRegister;
const TABS = [playerVillageMediator, mapWorldMediator, heroMediator, bagMediator];

const isMainModule = (id: number): boolean =>
  (id >= ModuleRegister.playerVillageMediator && id <= ModuleRegister.bagMediator) ||
  id === ModuleRegister.againstMainMediator;

/** Opens a screen, or brings the one that stands to the top if it is refilled. */
function open(screen: ModuleScreen, row: ModuleConfig | undefined, datas: unknown): BaseMediator {
  const known = [...UIManager.ins.UIObjs].findLast((one) => one.constructor === screen) as BaseMediator | undefined;
  if (!known?.refill) return new screen(row, datas).open();
  known.comeAgain(datas);
  return known;
}

/** Opens the screens of modules and leads back to the main module when one closes. */
export class ModuleManager {
  static readonly ins = new ModuleManager();

  curMediator: BaseMediator | undefined;
  /** The module last opened or returned to. */
  curModuleId = 0;
  /** The bottom tab, or the crusade board, to which a closing module returns; 0 for none. */
  preMainModuleId = 0;
  /** Told when a window has closed and its tab, which stood beneath it, is what the player sees. */
  onReturn: (() => unknown) | undefined;

  private readonly screens = new Map<string, ModuleScreen>();
  private isMakingRoom = false;
  private playerVillage: (BaseMediator & Scrolling) | undefined;

  constructor() {
    whenModuleCloses((row) => {
      if (row.sid !== ModuleRegister.battleSuccessMediator && row.parentSid !== '0') this.backToParentModule();
    });
  }

  /** Makes a screen known under its name, which is also the one that its rows in the module table give. */
  register(moduleName: string, screen: ModuleScreen): void {
    this.screens.set(moduleName, screen);
  }

  /** The names of all screens; for tests that open each. */
  get names(): string[] {
    return [...this.screens.keys()];
  }

  /** Opens a module's screen; whether the player has reached it is asked before. */
  showModuleMediator(moduleId: number, datas?: unknown): BaseMediator | undefined {
    const row = ConfigManager.ins.getModuleConfig(moduleId);
    const screen = this.find(row?.moduleName);
    if (!row || !screen) return undefined;
    if (row.sid === ModuleRegister.battleSuccessMediator) {
      this.curModuleId = row.sid;
      return open(screen, row, datas);
    }
    GameDataManager.showModuleViewInd = -1;
    if (row.fullScreen === 1 && this.preMainModuleId !== ModuleRegister.mapBattleMediator) this.closeCurrent();
    if (isMainModule(row.sid)) this.preMainModuleId = row.sid;
    this.curModuleId = row.sid;
    const opened = open(screen, row, datas);
    if (row.sid === ModuleRegister.playerVillageMediator) this.playerVillage = opened as BaseMediator & Scrolling;
    // While it built itself the screen may have gone on to a further module.
    if (this.curModuleId === row.sid) this.curMediator = opened;
    return opened;
  }

  /** Opens a screen that has no row in the module table. */
  showScreen(name: string, datas?: unknown): BaseMediator | undefined {
    const screen = this.find(name);
    return screen && open(screen, undefined, datas);
  }

  /** Whether there is a screen for a module; the player is told when there is none. */
  hasScreen(moduleId: number): boolean {
    return this.find(ConfigManager.ins.getModuleConfig(moduleId)?.moduleName) !== undefined;
  }

  /** Whether the player may open a module; a control that was tapped gets the reason shown. */
  getModuleOpenById(moduleId: unknown, component?: Sprite): boolean {
    const row = ConfigManager.ins.getModuleConfig(moduleId as number);
    return row?.isOpen(component) ?? true;
  }

  /** Whether a tap on the way to a screen or a module would open it; nobody is told. */
  canOpen(which: string | number): boolean {
    const row = typeof which === 'number' ? ConfigManager.ins.getModuleConfig(which) : undefined;
    return this.screens.has(row?.moduleName ?? String(which)) && (row?.isOpen() ?? true);
  }

  /** The screens that the player can open next: the tab itself, what it leads to, and the other tabs. */
  get nextScreens(): ModuleScreen[] {
    const tab = ConfigManager.ins.getModuleConfig(this.preMainModuleId);
    const ids = [this.preMainModuleId, ...(tab?.subSid.split(',').map(Number) ?? []), ...TABS];
    return ids.flatMap((id) => {
      const row = ConfigManager.ins.getModuleConfig(id);
      return (row?.isOpen() && this.screens.get(row.moduleName)) || [];
    });
  }

  /** The way back from a closing module, or from a fight's result, which never changes the tab. */
  backToParentModule(isResult = false): void {
    if (this.isMakingRoom || this.preMainModuleId <= 0) return;
    if (isResult) {
      const kind = GameDataManager.ins.fightLogInfo?.fightType;
      if (kind === BattleType.PVE_CRUSADE) this.curModuleId = ModuleRegister.againstMainMediator;
      return;
    }
    if (this.curModuleId === ModuleRegister.againstMainMediator) this.selectTab(ModuleRegister.playerVillageMediator);
    else if (ConfigManager.ins.getModuleConfig(this.curModuleId)?.fullScreen === 1)
      this.selectTab(this.preMainModuleId);
    else {
      this.curModuleId = this.preMainModuleId;
      this.onReturn?.();
    }
  }

  /** Brings a building that the guide points at into view. */
  playerVillageMoveToComponet(component: Sprite): void {
    this.playerVillage?.moveToComponet(component);
  }

  dispose(): void {
    this.preMainModuleId = 0;
    this.curModuleId = 0;
    this.closeCurrent();
  }

  /** Makes room for another screen: the module on the stage and all windows over the tab close. */
  closeCurrent(): void {
    const current = this.curMediator;
    this.curMediator = undefined;
    // The crusade board cannot be returned to once it has gone.
    if (this.preMainModuleId === ModuleRegister.againstMainMediator)
      this.preMainModuleId = ModuleRegister.playerVillageMediator;
    this.makeRoom(() => {
      current?.dispose();
      UIManager.ins.clearTabUIs();
    });
  }

  /** Closes the windows over the module or the tab that is shown. */
  closeWindows(): void {
    this.makeRoom(() => UIManager.ins.clearTabUIs(this.curMediator));
  }

  /** What closes meanwhile leads nobody back. */
  private makeRoom(close: () => void): void {
    const before = this.isMakingRoom;
    this.isMakingRoom = true;
    try {
      close();
    } finally {
      this.isMakingRoom = before;
    }
  }

  private find(name = ''): ModuleScreen | undefined {
    const screen = this.screens.get(name);
    if (!screen) TipsManager.ins.showNotOpenYet();
    return screen;
  }

  private selectTab(tab: number): void {
    this.curMediator = undefined;
    EventManager.ins.dispatchEvent(EventManager.BOTTOM_BTN_SELECT, tab);
    this.curModuleId = tab;
  }
}
