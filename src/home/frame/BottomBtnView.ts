import { type BattleType, EventManager, GameButtomTabIndex, GameConfig, LG } from '../../core';
import type { Button, Sprite } from '../../engine';
import { GameDataManager } from '../../state';
import { BaseMediator, ModuleManager, TipsManager } from '../../ui';
import { UISpine } from '../../ui/roles';
import type { BottomBtnViewUI } from './BottomBtnViewUI';
import { showFight } from './fightRouting';
import { TabScreens } from './TabScreens';

const { HOME, WORLD_MAP, BATTLE, HERO, BAG } = GameButtomTabIndex;

/** Animation of each tab while it is selected. */
const animations: Record<GameButtomTabIndex, string> = {
  [HOME]: 'cunluo',
  [WORLD_MAP]: 'ditu',
  [BATTLE]: 'zhandou',
  [HERO]: 'chongwu',
  [BAG]: 'beibao',
};

const isTab = (id: number): id is GameButtomTabIndex => id in animations;

/** The five tabs at the bottom of the game. */
export class BottomBtnView extends BaseMediator<BottomBtnViewUI> {
  private readonly screens = new TabScreens();
  private btnSpine: UISpine | undefined;

  constructor(view: BottomBtnViewUI) {
    super();
    this.view = view;
  }

  onBtnHome(): void {
    this.screens.enter(HOME);
    this.highlight(HOME);
  }

  onBtnBattle(): void {
    this.screens.enter(BATTLE);
  }

  /** `childName` is a window of the dragons' screen that opens with it. */
  onBtnHero(childName?: string): void {
    const isShown = GameDataManager.showModuleViewInd === HERO;
    if (isShown || ModuleManager.ins.getModuleOpenById(HERO, this.view.btnHero)) this.screens.enter(HERO, childName);
  }

  /** Shows a fight that the server has decided. Returns false if no screen can show it. */
  resTrueFightLogHanlder(kind: BattleType): boolean {
    return showFight(kind, this.screens.battle);
  }

  /** The player's figure in the idle fight. */
  get playerRole(): Sprite | undefined {
    return this.screens.battle?.playerRole;
  }

  protected initView(): void {
    for (const tab of [HOME, WORLD_MAP, BATTLE, HERO, BAG]) this.tap(this.buttonOf(tab), this.onBtnClick, tab);
    this.listen(EventManager.BOTTOM_BTN_SELECT, this.onBottomBtnSelectUpdate);
    this.listen(EventManager.OPEN_HERO_AND_CHILD_VIEW, this.onBtnHero);
    this.listen(EventManager.BAG_NEW_STATE_UPDATE, this.onBagNewStateUpdate);
    const dragons = GameDataManager.ins.selfPlayerData.heroVoDic.values;
    this.view.img_petNew.visible = dragons.some(({ skillCount }) => skillCount > 0);
    // Items may have arrived while the game was loading.
    this.onBagNewStateUpdate();
  }

  protected override closing(): void {
    this.screens.dispose();
    this.btnSpine?.dispose();
  }

  private onBtnClick(tab: GameButtomTabIndex): void {
    if (this.isBlockedByFight()) return;
    ModuleManager.ins.closeWindows();
    this.highlight(tab);
    this.enter(tab);
    if (tab === HERO) this.view.img_petNew.visible = false;
  }

  /** Another screen switches to a tab. */
  private onBottomBtnSelectUpdate(id: number): void {
    if (!isTab(id)) return;
    if (this.isBlockedByFight()) {
      // Otherwise the next visit to the village would open the module of a refused jump.
      GameDataManager.ins.jumpSubModuleConfigs = [];
      return;
    }
    this.enter(id);
    this.highlight(id);
  }

  private onBagNewStateUpdate(): void {
    this.view.img_IsNew.visible = GameConfig.ISNEW_GOODS_ARRAY.includes(true);
  }

  private enter(tab: GameButtomTabIndex): void {
    if (tab === HERO) this.onBtnHero();
    else this.screens.enter(tab);
  }

  /** Tabs are blocked during a boss fight. */
  private isBlockedByFight(): boolean {
    const { isChallengeBoss } = GameDataManager.ins;
    if (isChallengeBoss) TipsManager.ins.showCenterFloatMsg(LG.getTXT('client.notice0'));
    return isChallengeBoss;
  }

  /** The selected tab shows an animation instead of its picture. */
  private highlight(chosen: GameButtomTabIndex): void {
    for (const tab of [HOME, WORLD_MAP, BATTLE, HERO, BAG]) {
      const icon = this.buttonOf(tab).childNamed('imgIcon');
      if (icon) icon.visible = tab !== chosen;
    }
    const { x, width, height } = this.buttonOf(chosen);
    this.btnSpine?.dispose();
    this.btnSpine = new UISpine(animations[chosen]);
    this.btnSpine.addParent(this.view.btnSpineSpr, x + width / 2, height - 5);
  }

  private buttonOf(tab: GameButtomTabIndex): Button {
    const { btnHome, btnWorldMap, btnBattle, btnHero, btnBag } = this.view;
    return { [HOME]: btnHome, [WORLD_MAP]: btnWorldMap, [BATTLE]: btnBattle, [HERO]: btnHero, [BAG]: btnBag }[tab];
  }
}
