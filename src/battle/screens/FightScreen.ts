/*
 * Puts the figures of a fight log on a map and hands them to the battle engine, which plays the
 * log. Opening builds the view, resets the speed, casts both sides and starts the playback;
 * closing returns the figures to their pools and brings the bars back. Subclasses choose the grid
 * and may replace the casting of enemies, but each figure they borrow has to go through
 * `registerFigure`, or it won't be returned.
 */
import { type BattleType, EventManager, fire, GameConfig } from '../../core';
import { BaseRoleVo, GameDataManager } from '../../state';
import { ConfigManager } from '../../tables';
import { BaseMediator, CommonUtil, InfoTips, LayerManager } from '../../ui';
import { RoleSpineAinName } from '../../ui/roles';
import { BattleEngine } from '../BattleEngine';
import { type BaseRole, borrowEnemy, borrowHero, type Enemy, giveBack, type Hero } from '../display';
import type { FightLogInfo } from '../log/FightLogInfo';
import { ChallengeBossViewUI } from './ChallengeBossViewUI';

const AVATAR_SLOT = 5;
const FULL_ENERGY = 6;
const FASTEST = 3;
const ENTRANCE = 160;

/** The player data that figures need. */
type Player = Pick<GameDataManager['selfPlayerData'], 'playerId' | 'playerName' | 'gender'>;

/** Shows or hides the head bar and the bottom tabs. */
export const showBars = (isShown: boolean): void => {
  fire(EventManager.BOTTOM_BTN_VIEW_SHOW, isShown);
  fire(EventManager.TOP_VIEW_SHOW, isShown);
};

/** Base of the fight screens: creates the figures of a log and plays it. Closed when the fight is removed. */
export abstract class FightScreen extends BaseMediator<ChallengeBossViewUI> {
  /** The fight kind whose grid places the player's figure. */
  protected abstract readonly playerGrid: BattleType;
  /**
   * Holds every registered figure of both sides until the screen closes.
   */
  private readonly figures: BaseRole[] = [];

  constructor(protected readonly log: FightLogInfo) {
    super();
  }

  protected initView(): void {
    const view = this.show(new ChallengeBossViewUI(), LayerManager.UI_LAYER, { many: true });
    // A gate without a scene config falls back to the map that the player is on.
    const mapId =
      ConfigManager.ins.getGateSceneConfig(this.log.gateId)?.mapId ?? GameDataManager.ins.selfPlayerData.mapId;
    view.imgMiddle.skin = `res/outside/map/${mapId}/boss_middle.jpg`;
    view.imgNear.skin = `res/outside/map/${mapId}/boss_near.png`;
    view.alpha = 0;
    this.move(view, { alpha: 1 }, ENTRANCE);
    this.tap(view.btnTimes, this.onBtnTimes);
    this.tap(view.btnFast, this.onBtnFast);
    this.tap(view.img_property, () => InfoTips.ins.showBypropertyRes());
    // The speed is global and would otherwise carry over from the previous fight, so it is reset
    // before the playback starts.
    GameConfig.BATTLE_ADDSPEED_TIMES = 1;
    // The view must exist by now, since casting places the figures in its `sprRole`.
    BattleEngine.ins.challegenBoss(this.castHeroes(), this.castEnemies(), this.log);
    showBars(false);
  }

  protected override closing(): void {
    // `splice(0)` empties the list while passing its content on, so no figure can be returned
    // twice. Pooled figures may be borrowed again, so nothing should hold on to them after this.
    giveBack(this.figures.splice(0));
    for (const { skin } of [this.view.imgMiddle, this.view.imgNear]) CommonUtil.disposeTexture(skin);
    showBars(true);
  }

  protected castEnemies(): Enemy[] {
    return this.log.toChallengePetList.map((pet, index) => {
      const enemy = this.registerFigure(borrowEnemy());
      enemy.initRole(pet, index, 1, this.view.sprRole, true);
      enemy.aniPlay(RoleSpineAinName.STAND);
      return enemy;
    });
  }

  /** A player's own figure, with all its energy. */
  protected castPlayer<T extends BaseRole>(role: T, { playerId, playerName, gender }: Player, isEnemy = false): T {
    const value = Object.assign(new BaseRoleVo(), { roleId: String(playerId), name: playerName, isEnemy });
    // Gender 1 takes the second model; any other value takes the first.
    value.modelId = GameConfig.DEFAULT_PLAYER_MODEL[gender === 1 ? 1 : 0];
    value.lineupGrid = AVATAR_SLOT;
    value.initRowColPos(this.playerGrid);
    role.initRole(value, 1, isEnemy ? -1 : 1, this.view.sprRole, !isEnemy, true);
    role.aniPlay(RoleSpineAinName.STAND);
    role.updateEnergyView(FULL_ENERGY);
    return role;
  }

  /** Registers a figure that returns to its pool when the screen closes. */
  protected registerFigure<T extends BaseRole>(figure: T): T {
    this.figures.push(figure);
    return figure;
  }

  protected onBtnTimes(): void {
    // Cycles 1, 2, 3 and back to 1: 3 % 3 + 1 = 1. The clip below counts its frames from 0, so
    // speed 1 shows frame 0.
    GameConfig.BATTLE_ADDSPEED_TIMES = (GameConfig.BATTLE_ADDSPEED_TIMES % FASTEST) + 1;
    this.view.clipTimes.index = GameConfig.BATTLE_ADDSPEED_TIMES - 1;
  }

  protected onBtnFast(): void {
    BattleEngine.ins.fastEndBattle();
  }

  private castHeroes(): Hero[] {
    const dragons = this.log.challengePetList.map((pet, index) => {
      const hero = this.registerFigure(borrowHero());
      hero.initRole(pet, index, -1, this.view.sprRole, true);
      hero.aniPlay(RoleSpineAinName.STAND);
      return hero;
    });
    // The player comes first in the list although the dragons are borrowed earlier. A lineup
    // without dragons still gives one figure.
    return [this.castPlayer(this.registerFigure(borrowHero()), GameDataManager.ins.selfPlayerData), ...dragons];
  }
}
