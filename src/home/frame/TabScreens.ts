import { consoleLog, GameButtomTabIndex, MusicBGType, SoundsManager } from '../../core';
import type { Sprite } from '../../engine';
import { ClientSender } from '../../net';
import { GameDataManager } from '../../state';
import {
  type BaseMediator,
  type BattleTab,
  ModuleManager,
  NewGuideManager,
  NoticeBtnViewMgr,
  overlays,
  UIManager,
} from '../../ui';

const { HOME, WORLD_MAP, BATTLE, HERO, BAG } = GameButtomTabIndex;

const musics: Partial<Record<GameButtomTabIndex, MusicBGType>> = {
  [HOME]: MusicBGType.PLAYER_VILLAGE,
  [WORLD_MAP]: MusicBGType.WORLD_MAP,
  [HERO]: MusicBGType.UI_BG,
  [BAG]: MusicBGType.UI_BG,
};

/** The screens behind the bottom tabs. One is open at a time; the battle's screen is only hidden. */
export class TabScreens {
  battle: BattleTab | undefined;
  private current: BaseMediator | undefined;

  /** Shows a tab. `datas` is passed to its screen. */
  enter(tab: GameButtomTabIndex, datas?: unknown): void {
    SoundsManager.ins.playEffect('common_click_1');
    if (GameDataManager.showModuleViewInd === tab) this.enterAgain(tab);
    else if (tab === BATTLE) this.enterBattle();
    else this.enterScreen(tab, datas);
  }

  dispose(): void {
    this.current?.dispose();
    this.battle?.dispose();
  }

  private enterAgain(tab: GameButtomTabIndex): void {
    if (tab === BATTLE) {
      this.battle?.updateSceneMap();
      // The player may already be here when the guide points at the tab. It would do so for ever.
      if (NewGuideManager.ins.curGuideConfig?.value === 'btnBattle') NewGuideManager.ins.dispatchCompelteEvent();
    }
    if (tab !== HOME) return;
    this.current?.jumpModuleHandler();
    NewGuideManager.ins.initGuide();
  }

  private enterScreen(tab: GameButtomTabIndex, datas: unknown): void {
    const modules = ModuleManager.ins;
    if (!modules.hasScreen(tab)) return;
    this.leave();
    this.current = modules.showModuleMediator(tab, datas);
    // While the player follows a quest, the screen may already have opened another module.
    if (modules.curModuleId === tab) GameDataManager.showModuleViewInd = tab;
    SoundsManager.ins.playerMusicByEnum(musics[tab] ?? MusicBGType.UI_BG);
    this.battle?.chatHideClear();
    overlays.showNotices();
    this.showEntrances(tab === HOME || tab === WORLD_MAP);
    UIManager.ins.clearBattleUIs();
    if (tab === HOME) NewGuideManager.ins.initGuide();
  }

  private enterBattle(): void {
    if (GameDataManager.ins.selfPlayerData.mapSceneId === undefined) {
      consoleLog('请先选择关卡信息');
      return;
    }
    if (!this.battle && !ModuleManager.ins.hasScreen(BATTLE)) return;
    this.leave();
    ModuleManager.ins.dispose();
    this.openBattle();
    this.battle?.updateSceneMap(true);
    GameDataManager.showModuleViewInd = BATTLE;
    this.showEntrances(false);
    const host = this.battle?.getView().noticeSpr;
    if (host) NoticeBtnViewMgr.ins.addToParent(host);
    NewGuideManager.ins.dispatchCompelteEvent();
    UIManager.ins.clearCommonUIs();
  }

  private openBattle(): void {
    const modules = ModuleManager.ins;
    if (this.battle) {
      modules.preMainModuleId = BATTLE;
      modules.curModuleId = BATTLE;
      return;
    }
    this.battle = modules.showModuleMediator(BATTLE) as unknown as BattleTab;
    // The battle's screen must not close when another module opens.
    modules.curMediator = undefined;
    this.battle.enterMapBattle();
  }

  /** Closes the tab's screen and the module above it. */
  private leave(): void {
    ModuleManager.ins.closeCurrent();
    this.current?.dispose();
    this.current = undefined;
  }

  private showEntrances(isShown: boolean): void {
    const view = this.current?.getView() as (Sprite & { noticeSpr?: Sprite }) | undefined;
    const host = isShown ? view?.noticeSpr : undefined;
    for (const overlay of overlays.entrances) {
      if (host) overlay.show(host);
      else overlay.hide();
    }
    if (!host) return;
    NoticeBtnViewMgr.ins.addToParent(host);
    ClientSender.ReqActivityList();
  }
}
