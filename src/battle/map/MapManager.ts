import { BattleType, GameConfig, MapType } from '../../core';
import { frames, loader, timers } from '../../engine';
import { battleLayout, GameDataManager } from '../../state';
import { LayerManager } from '../../ui';
import { MapLoopEngine, mapPictures } from './MapLoopEngine';

/** Milliseconds per scroll step. */
const STEP = 30;
/** The bottom edge of the near strip. */
const NEAR_BOTTOM = 880;
/** Pixels that the middle strip and the enemies on it move per step. */
const GROUND_SPEED = 3;

/** The prefixes of the grid settings of each fight family. */
const families = [
  ['', BattleType.PVE_FALSE],
  ['BOSS_', BattleType.PVE_BOSS],
  ['PVP_', BattleType.PVP_FRIEND],
  ['GIANTBEAST_', BattleType.PVE_GAINT],
  ['PVE_AGAINST_', BattleType.PVE_CRUSADE],
] as const;

/** The scrolling background of the battle tab. */
export class MapManager {
  static readonly ins = new MapManager();

  /** The map that is shown; 0 for none. */
  curLoopMapId = 0;
  /** Off during attacks, when nothing scrolls. */
  mapScrollSwitch = true;
  /** On while enemies scroll in. */
  enemyMoveSwitch = false;
  /** Moves the enemies of the idle fight with the ground. */
  enemyMoveByMap: (way: number) => void = () => {};
  /** Off while the battle tab is hidden. Enemies still move. */
  private battleScroll = true;
  private strips: MapLoopEngine[] = [];

  /** Writes the grid settings of all fight families. Called once at the start. */
  initGridMapConfig(): void {
    for (const [family, fight] of families) {
      const layout = battleLayout(fight);
      if (!layout) continue;
      GameConfig[`${family}BATTLE_INIT_Y`] = layout.battleInitY;
      GameConfig[`${family}BATTLE_SCENE_HEIGHT`] = layout.battleSceneH;
      GameConfig[`${family}LINEUP_GRID_WIDTH`] = layout.gw;
      GameConfig[`${family}LINEUP_GRID_HEIGHT`] = layout.gh;
    }
  }

  /** Shows a map from its beginning, unless it is shown already. */
  enterMap(mapID: number): void {
    if (mapID === this.curLoopMapId) return;
    this.removeStrips();
    this.curLoopMapId = mapID;
    this.addStrip(MapType.FAR_MAP, 1, LayerManager.BG_LAYER);
    this.addStrip(MapType.BACKGROUND_MAP, GROUND_SPEED, LayerManager.BG_LAYER);
    this.addStrip(MapType.NEAR_MAP, 5, LayerManager.BG_NEAR_LAYER, NEAR_BOTTOM);
    timers.everyFrames(1, this, this.mapMoveLoop);
    GameDataManager.ins.calMapRowColPosPoint();
  }

  /** Preloads the map of the idle fight. After the last gate of a map it is another one. */
  prepareLoopMap(): void {
    const { mapId } = GameDataManager.ins.selfPlayerData;
    if (mapId) loader.load(mapPictures(Number(mapId)).map((url) => ({ url, priority: 2 })));
  }

  /** Returns to the map of the idle fight, which may have changed. */
  backLoopMap(): void {
    const { mapId } = GameDataManager.ins.selfPlayerData;
    if (mapId) this.enterMap(Number(mapId));
  }

  setBattleScroll(isShown: boolean): void {
    this.battleScroll = isShown;
    for (const strip of this.strips) strip.visible = isShown;
  }

  dispose(): void {
    timers.stopOwner(this);
    this.removeStrips();
    this.curLoopMapId = 0;
  }

  private mapMoveLoop(): void {
    if (!this.mapScrollSwitch) return;
    const steps = frames.delta / STEP;
    if (this.battleScroll) for (const strip of this.strips) strip.onScroll(strip.scrollXSpeed * steps);
    if (this.enemyMoveSwitch) this.enemyMoveByMap(GROUND_SPEED * steps);
  }

  private addStrip(kind: MapType, speed: number, layer: number, y = 0): void {
    const strip = new MapLoopEngine(kind, speed);
    strip.y = y;
    strip.visible = this.battleScroll;
    strip.initMap(this.curLoopMapId);
    LayerManager.ins.addToLayer(strip, layer, false, true, false);
    this.strips.push(strip);
  }

  private removeStrips(): void {
    for (const strip of this.strips) strip.destroy();
    this.strips = [];
  }
}
