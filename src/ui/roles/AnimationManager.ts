import { GameConfig, LoopManager } from '../../core';
import { Animation, type Point, type Sprite, timers, tween } from '../../engine';
import { LayerManager } from '../LayerManager';
import { ObjectPoolUtil } from '../ObjectPoolUtil';
import { bossBanner } from './bossBanner';
import { FrameAnimation } from './FrameAnimation';
import type { Skill } from './Skill';
import type { Tableau } from './Tableau';
import { UISpine } from './UISpine';

const MIDDLE_X = GameConfig.STAGE_WIDTH / 2;
const MIDDLE_Y = GameConfig.STAGE_HEIGHT / 2;

/** Effects that are not part of a single screen. */
export class AnimationManager {
  static readonly ins = new AnimationManager();

  readonly loopKey = 'AnimationManager';
  private rainFrameAni: FrameAnimation | undefined;
  private mouseClickAni: Animation | undefined;
  private pveBossAni: Tableau | undefined;
  private searchBossSpine: UISpine | undefined;

  /** Scales a view up from the middle of the stage. */
  popCenterLittleToBig(view: Sprite, time = 100): void {
    const x = (GameConfig.STAGE_WIDTH - view.width) >> 1;
    const y = (GameConfig.STAGE_HEIGHT - view.height) >> 1;
    Object.assign(view, { scaleX: 0, scaleY: 0, x: MIDDLE_X, y: MIDDLE_Y });
    tween(view, { scaleX: 1, scaleY: 1, x, y }, time);
  }

  /** Shows rain over the battle for some seconds. Another call restarts the timer. */
  addBattleRainEffect(showTime: number): void {
    if (showTime <= 0) return;
    this.rainFrameAni ??= new FrameAnimation(
      LayerManager.ins.getLayer(LayerManager.BG_EFFECT_LAYER),
      MIDDLE_X,
      MIDDLE_Y,
    );
    this.rainFrameAni.playAni('rain_01', true);
    LoopManager.ins.addLoop(showTime * 1000, this, this.removeBattleRainEffect, undefined, true);
  }

  removeBattleRainEffect(): void {
    this.rainFrameAni?.aniStop(false);
  }

  /** Shows a tap effect at the pointer. There is only one, which restarts at the new position. */
  addMouseClickEffect(): void {
    const { tipLayer } = LayerManager.ins;
    const { x, y } = tipLayer.pointer();
    const click = this.mouseClickAni ?? this.makeClickAni();
    click.x = x;
    click.y = y;
    tipLayer.addChild(click);
    click.play();
  }

  /**
   * Plays a skill effect after a delay, at the point's position by then. It is skipped if all effects are in use, or if
   * the timers of its owner, by default the container, are stopped before.
   */
  laterPlaySkillAni(
    modelId: string,
    targetPoint: Readonly<Point>,
    disParent: Sprite,
    laterTime = 1000,
    scale = 1,
    dicScaleX = 1,
    owner: object = disParent,
  ): void {
    if (laterTime <= 0) return;
    const play = () => {
      const skill = ObjectPoolUtil.borrowObjcet<Skill>(ObjectPoolUtil.SKILL);
      skill?.playSkill(modelId, disParent, targetPoint.x, targetPoint.y, scale, dicScaleX);
    };
    timers.once(laterTime, owner, play);
  }

  /** Announces the boss of the idle fight. */
  showPveBossAni(isShow: boolean): void {
    this.pveBossAni?.destroy();
    this.pveBossAni = undefined;
    if (!isShow) return;
    this.pveBossAni = LayerManager.ins.getLayer(LayerManager.TOP_LAYER).addChild(bossBanner(MIDDLE_X, MIDDLE_Y));
    this.showPveSearchBossSpine(false);
  }

  /** Banner above the battle while the player waits for a boss. */
  showPveSearchBossSpine(isShow: boolean): void {
    this.searchBossSpine?.dispose();
    this.searchBossSpine = undefined;
    if (!isShow) return;
    this.searchBossSpine = new UISpine('shoulingsouxunzhong', 'battle');
    this.searchBossSpine.addParent(LayerManager.ins.tipLayer, MIDDLE_X, 260);
  }

  private makeClickAni(): Animation {
    const click = new Animation();
    click.source = 'res/ani/click.ani';
    click.on('end', click, click.removeSelf);
    this.mouseClickAni = click;
    return click;
  }
}
