import { BattleType, EventManager, fire } from '../core';
import type { LayoutTree, Sprite } from '../engine';
import { GameDataManager } from '../state';
import { ConfigManager, type ModuleConfig } from '../tables';
import { type BaseMediator, whenModuleCloses } from './BaseMediator';
import { CommonUtil } from './CommonUtil';
import { ModuleRegister } from './ModuleRegister';
import { TipsManager } from './TipsManager';
import { UIManager } from './UIManager';

export interface ModuleScreen {
  new (row: any, datas?: any): BaseMediator;
  /** The screen's layout, if its pictures are to be prepared before it opens for the first time. */
  readonly layout?: { readonly uiView: LayoutTree };
}

/** A screen that can scroll one of its controls into view. */
interface Scrolling {
  moveToComponet(component: Sprite): void;
}

const { playerVillageMediator, mapWorldMediator, heroMediator, bagMediator } = ModuleRegister;
const TABS: readonly number[] = [playerVillageMediator, mapWorldMediator, heroMediator, bagMediator];

const isMainModule = (id: number): boolean =>
  (id >= ModuleRegister.playerVillageMediator && id <= ModuleRegister.bagMediator) ||
  id === ModuleRegister.againstMainMediator;

/** Opens a screen. An open instance with a `refill` method is moved to the front instead. */
function open(screen: ModuleScreen, row: ModuleConfig | undefined, datas: unknown): BaseMediator {
  const existing = [...UIManager.ins.UIObjs].findLast((one) => one.constructor === screen) as BaseMediator | undefined;
  if (!existing?.refill) return new screen(row, datas).open();
  existing.reopen(datas);
  return existing;
}

/** Opens the screens of modules, and returns to the main module when one closes. */
export class ModuleManager {
  static readonly ins = new ModuleManager();

  curMediator: BaseMediator | undefined;
  /** Module that was opened or returned to last. */
  curModuleId = 0;
  /** Bottom tab, or the crusade board, to which a closing module returns; 0 for none. */
  preMainModuleId = 0;

  private readonly screens = new Map<string, ModuleScreen>();
  private isClosingScreens = false;
  private playerVillage: (BaseMediator & Scrolling) | undefined;

  constructor() {
    whenModuleCloses((row) => {
      if (TABS.includes(row.sid)) CommonUtil.disposeMemery();
      if (row.sid !== ModuleRegister.battleSuccessMediator && row.parentSid !== '0') this.backToParentModule();
    });
  }

  /** Registers a screen by name, as used in the module table. */
  register(moduleName: string, screen: ModuleScreen): void {
    this.screens.set(moduleName, screen);
  }

  /** Names of all screens, for tests that open each. */
  get names(): string[] {
    return [...this.screens.keys()];
  }

  /** Opens a module's screen. Callers check first whether the module is unlocked. */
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
    // The screen may have opened another module in `initView`.
    if (this.curModuleId === row.sid) this.curMediator = opened;
    return opened;
  }

  /** Opens a screen without a row in the module table. */
  showScreen(name: string, datas?: unknown): BaseMediator | undefined {
    const screen = this.find(name);
    return screen && open(screen, undefined, datas);
  }

  /** Whether a module has a screen. Shows a message if it has none. */
  hasScreen(moduleId: number): boolean {
    return this.find(ConfigManager.ins.getModuleConfig(moduleId)?.moduleName) !== undefined;
  }

  /** Whether a module is unlocked. If not, the reason is shown at the tapped control. */
  getModuleOpenById(moduleId: unknown, component?: Sprite): boolean {
    const row = ConfigManager.ins.getModuleConfig(moduleId as number);
    return row?.isOpen(component) ?? true;
  }

  /** Screens that the player may open next: the current tab, the modules it leads to, and the other tabs. */
  get nextScreens(): ModuleScreen[] {
    const tab = ConfigManager.ins.getModuleConfig(this.preMainModuleId);
    const ids = [this.preMainModuleId, ...(tab?.subSid.split(',').map(Number) ?? []), ...TABS];
    return ids.flatMap((id) => {
      const row = ConfigManager.ins.getModuleConfig(id);
      return (row?.isOpen() && this.screens.get(row.moduleName)) || [];
    });
  }

  /** Returns from a closing module, or from a fight's result, which never changes the tab. */
  backToParentModule(isResult = false): void {
    if (this.isClosingScreens || this.preMainModuleId <= 0) return;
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
      // The idle fight is visible again. Other tabs are rebuilt when they are selected the next time.
      if (this.curModuleId === ModuleRegister.mapBattleMediator) GameDataManager.showModuleViewInd = this.curModuleId;
    }
  }

  /** Scrolls to a building that the guide points at. */
  playerVillageMoveToComponet(component: Sprite): void {
    this.playerVillage?.moveToComponet(component);
  }

  dispose(): void {
    this.preMainModuleId = 0;
    this.curModuleId = 0;
    this.closeCurrent();
  }

  /** Closes the current module and all windows above the tab, before another screen opens. */
  closeCurrent(): void {
    const current = this.curMediator;
    this.curMediator = undefined;
    // The crusade board can't be returned to once it has closed.
    if (this.preMainModuleId === ModuleRegister.againstMainMediator)
      this.preMainModuleId = ModuleRegister.playerVillageMediator;
    this.closeWithoutReturn(() => {
      current?.dispose();
      UIManager.ins.clearTabUIs();
    });
  }

  /** Closes the windows above the current module or tab. */
  closeWindows(): void {
    this.closeWithoutReturn(() => UIManager.ins.clearTabUIs(this.curMediator));
  }

  /** Suppresses the return to the parent module while screens are being closed. */
  private closeWithoutReturn(close: () => void): void {
    const before = this.isClosingScreens;
    this.isClosingScreens = true;
    try {
      close();
    } finally {
      this.isClosingScreens = before;
    }
  }

  private find(name = ''): ModuleScreen | undefined {
    const screen = this.screens.get(name);
    if (!screen) TipsManager.ins.showNotOpenYet();
    return screen;
  }

  private selectTab(tab: number): void {
    this.curMediator = undefined;
    fire(EventManager.BOTTOM_BTN_SELECT, tab);
    this.curModuleId = tab;
  }
}
