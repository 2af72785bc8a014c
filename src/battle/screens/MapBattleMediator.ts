/*
 * Runs the battle tab and switches between the idle fight and separate fight screens. Gate bosses
 * are played within the idle fight by `awaitBoss`, while the other fights open a `FightScreen` on
 * top, at most one at a time. Both take their log from `FightLogs.ins.current` and do nothing
 * without one. The event `CHALLENGE_BOSS` leads back to the idle loop. Whether the tab is visible
 * follows from `isSelected` and `fightScreen`, so a change to either has to be followed by
 * `refresh`.
 */
import { BattleType, EventManager, fire, GameButtomTabIndex, GameConfig, MusicBGType, SoundsManager } from '../../core';
import type { Sprite } from '../../engine';
import { ClientSender } from '../../net';
import { CollectionDataManager, GameDataManager, pages } from '../../state';
import { ConfigManager, type GateSceneConfig } from '../../tables';
import {
  BaseMediator,
  type BattleTab,
  CommonUtil,
  GetHeroView,
  LayerManager,
  ModuleManager,
  NewGuideManager,
  overlays,
} from '../../ui';
import { AnimationManager } from '../../ui/roles';
import { LoopBattleEngine } from '../idle/LoopBattleEngine';
import type { FightLogInfo } from '../log/FightLogInfo';
import { FightLogs } from '../log/FightLogs';
import { MapManager } from '../map/MapManager';
import { ChallegenBossMediator } from './ChallegenBossMediator';
import { type FightScreen, showBars } from './FightScreen';
import { GiantBeastComeInMediator } from './GiantBeastComeInMediator';
import { MapBattleViewUI } from './MapBattleViewUI';
import { PVPMediator } from './PVPMediator';

const EXERCISE_LOG = 0n;
/** Map and figures are moved up, so that the chat doesn't cover the nearest row. */
const LIFT = 40;
const { BATTLE, HOME } = GameButtomTabIndex;

/**
 * The battle tab with the idle fight and gate bosses. It also opens the screens of all other fights. It exists as long as the
 * game is open, and is only hidden behind other tabs and fights.
 */
export class MapBattleMediator extends BaseMediator<MapBattleViewUI> implements BattleTab {
  private readonly idle = new LoopBattleEngine();
  /**
   * Set only while a fight screen is in use; `refresh` hides the tab as long as it is.
   */
  private fightScreen: FightScreen | undefined;
  private isSelected = false;
  /**
   * The visibility that was last applied. It starts undefined, so that the first `refresh` takes
   * effect whichever value it finds.
   */
  private isShown: boolean | undefined;

  get playerRole(): Sprite | undefined {
    return this.idle.roleMgr.playerRole;
  }

  enterMapBattle(): void {
    this.enterMap();
    // A new player has no figures yet. They are created by `initNewPlayerHeros` once the requested
    // log has arrived, but the idle engine is started in both cases.
    if (GameConfig.isNewPlayer) ClientSender.reqFightLogInfo(EXERCISE_LOG);
    else this.idle.roleMgr.initHeros();
    this.idle.run();
  }

  updateSceneMap(isInit = false): void {
    this.updateHandInfo();
    this.enterMap();
    if (isInit) this.setSelected(true);
    ModuleManager.ins.curModuleId = BATTLE;
    NewGuideManager.ins.initGuide();
  }

  /**
   * Only the display is hidden; the idle fight goes on behind the other tabs.
   */
  chatHideClear(): void {
    this.setSelected(false);
  }

  awaitBoss(): void {
    const log = FightLogs.ins.current;
    if (!log) return;
    // The tab has to be in front before the boss appears, as this fight has no screen of its own.
    this.selectBattleTab();
    this.idle.awaitBoss(log);
    this.setBtnChallengeVisible(false);
  }

  initNewPlayerHeros(): void {
    const log = FightLogs.ins.current;
    if (log) this.idle.roleMgr.initNewPlayerHeros(log);
  }

  enterPveAgentChalleangeBoss(): void {
    this.enterFight(ChallegenBossMediator, MusicBGType.PVE_BATTLE);
  }

  enterPvp(): void {
    this.enterFight(PVPMediator, MusicBGType.PVP_BATTLE);
  }

  enterGiantBeast(): void {
    this.enterFight(GiantBeastComeInMediator, MusicBGType.PVE_BATTLE);
  }

  protected initView(): void {
    const view = this.show(new MapBattleViewUI(), LayerManager.UI_LAYER, { many: true });
    const { bgLayer, roleLayer, bgNearLayer } = LayerManager.ins;
    // The layers are shared and lie outside this view, so they have to be lifted separately. The
    // offset is assigned, not added, so opening again doesn't move them further.
    for (const layer of [bgLayer, roleLayer, bgNearLayer]) layer.y = -LIFT;
    view.bloodView.initView();
    this.tap(view.btnChallengeBoss, this.onBtnChallengeBoss);
    this.listen(EventManager.CHALLENGE_BOSS, this.challegenBossHandler);
    // The shade at the top belongs to the head bar.
    this.listen(EventManager.TOP_VIEW_SHOW, (isShown) => {
      view.img_fenwei.visible = isShown;
    });
  }

  protected override closing(): void {
    for (const panel of overlays.battlePanels) panel.hide();
    this.fightScreen?.dispose();
    this.idle.dispose();
    MapManager.ins.dispose();
    AnimationManager.ins.showPveSearchBossSpine(false);
  }

  private get gate(): GateSceneConfig | undefined {
    return ConfigManager.ins.getGateSceneConfig(GameDataManager.ins.selfPlayerData.mapSceneId);
  }

  private enterMap(): void {
    if (this.gate) MapManager.ins.enterMap(this.gate.mapId);
    else MapManager.ins.backLoopMap();
  }

  private updateHandInfo(): void {
    const { gate, view } = this;
    const map = ConfigManager.ins.getMapConfig(gate?.mapId ?? 0);
    // If no map is found, the current music is left alone.
    if (map) SoundsManager.ins.playLoopMapBgMusic(map.map_sound);
    view.lblSceneName.text = gate?.gateName;
    // Without a gate the text is undefined instead of a line that starts with the word
    // "undefined".
    view.lblGold.text = gate && `${gate.fakeMoney}/小时`;
    view.lblGems.text = gate && `${gate.fakeExp}/小时`;
  }

  private onBtnChallengeBoss(): void {
    SoundsManager.ins.playEffect('common_click_2');
    ClientSender.reqMapSceneFight();
  }

  /** Shows the search sign while a boss is pending. */
  private setBtnChallengeVisible(isShown: boolean): void {
    this.view.imgLoopInfo.visible = isShown;
    AnimationManager.ins.showPveSearchBossSpine(!isShown);
  }

  /** Returns to the battle tab if the player has left it before the boss arrived. */
  private selectBattleTab(): void {
    if (this.isSelected) return;
    const state = GameDataManager.ins;
    // The flag locks the tabs during a fight, so it is lifted just for this switch and set again
    // right after it.
    state.isChallengeBoss = false;
    fire(EventManager.BOTTOM_BTN_SELECT, BATTLE);
    state.isChallengeBoss = true;
  }

  private enterFight(Screen: new (log: FightLogInfo) => FightScreen, music: MusicBGType): void {
    const log = FightLogs.ins.current;
    if (!log) return;
    // The old screen must close before the new one opens. Its `closing` shows the bars again, and
    // in the reverse order they would appear over the new fight.
    this.fightScreen?.dispose();
    this.fightScreen = new Screen(log);
    // `fightScreen` is already set, so this hides the tab before the fight opens.
    this.refresh();
    SoundsManager.ins.playerMusicByEnum(music);
    this.fightScreen.open();
  }

  /** Cleans up after a fight. */
  private challegenBossHandler(): void {
    const log = FightLogs.ins.current;
    if (!log) return;
    const kind = log.fightType;
    this.fightScreen?.dispose();
    // Has to be cleared before `refresh` below, which would otherwise keep the tab hidden.
    this.fightScreen = undefined;
    this.idle.loopBattleRun();
    this.setBtnChallengeVisible(true);
    this.refresh();
    // Only a gate boss leads to new values in the info box: the scene name, the income and the
    // music of the map.
    if (kind === BattleType.PVE_BOSS) this.updateHandInfo();
    if (kind === BattleType.PVE_EXERCISE) this.endExercise();
    FightLogs.ins.showModes(log);
  }

  /** After the practice fight a new player gets a dragon and continues in the village. */
  private endExercise(): void {
    fire(EventManager.BOTTOM_BTN_SELECT, HOME);
    GameConfig.isNewPlayer = false;
    const [hero] = GameDataManager.ins.selfPlayerData.upHeroVos;
    // With a dragon to present, the bars stay hidden until its reveal is closed. Without one they
    // return at once.
    showBars(hero === undefined);
    if (hero) GetHeroView.ins.show(hero, () => showBars(true));
  }

  private setSelected(isSelected: boolean): void {
    this.isSelected = isSelected;
    this.refresh();
  }

  /** Shows the tab if it is selected and no fight screen is open. */
  private refresh(): void {
    const isShown = this.isSelected && !this.fightScreen;
    // Panels, scrolling and memory are touched only on a real change. Selecting a tab behind an
    // open fight, for example, leaves the result at false and ends here.
    if (isShown === this.isShown) return;
    this.isShown = isShown;
    this.view.visible = isShown;
    LayerManager.ins.roleLayer.visible = isShown;
    MapManager.ins.setBattleScroll(isShown);
    for (const panel of overlays.battlePanels) {
      if (isShown) panel.show(this.view.chatSpr);
      else panel.hide();
    }
    CommonUtil.disposeMemery();
    if (isShown) CollectionDataManager.ins.setCurrentPage(pages.MEDIATOR_COMBAT);
  }
}
