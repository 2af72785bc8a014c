/*
 * Draws three entrances and opens the matching reward window on a tap. A single instance is
 * shared, and show and hide attach it to a host and detach it again. While it is shown, a timer
 * redraws the online time and the gift each second, whereas the power reward is redrawn on show
 * and on its own event. The values are read from the managers and not changed here.
 */
import { EventManager, TimerManager } from '../../core';
import { type Sprite, timers } from '../../engine';
import { ENTRIES_UPDATE, GameDataManager } from '../../state';
import type { Overlay } from '../../ui';
import { FrameAnimation } from '../../ui/roles';
import { ActivityManager } from '../activity/ActivityManager';
import { nextForceTarget, ownForce } from './nextForceTarget';
import { onlineRewardsViewUI } from './onlineRewardsViewUI';
import { ReceiveRewardView } from './ReceiveRewardView';
import { RewardMainView, RewardPage } from './RewardMainView';

/**
 * Applied again on each show, relative to whichever host the overlay is added to.
 */
const POSITION = { x: 680, y: 100 } as const;
const SECOND = 1000;

/** Entrances over the village and the map: rewards for time online and for power, and the first recharge gift. */
export class OnlineRewardsView extends onlineRewardsViewUI implements Overlay {
  /**
   * Created on first use, so the listeners in the constructor are registered once.
   */
  private static instance: OnlineRewardsView | undefined;
  static get ins(): OnlineRewardsView {
    OnlineRewardsView.instance ??= new OnlineRewardsView();
    return OnlineRewardsView.instance;
  }

  constructor() {
    super();
    // The same instance is added and removed repeatedly, so it has to outlast its removal from a
    // host.
    this.keepAlive = true;
    this.clip_force.on('click', this, () => new RewardMainView(RewardPage.FORCE).open());
    this.clip_limitRewards.on('click', this, () => new RewardMainView(RewardPage.FIRST_GIFT).open());
    this.clip_online.on('click', this, () => new ReceiveRewardView().open());
    // These listeners are not removed in hide, so updates also reach the overlay while it is
    // detached.
    EventManager.ins.addEvent(EventManager.UPDATE_FORCE_REWARD, this, this.updateForce);
    EventManager.ins.addEvent(EventManager.UPDATE_ONLINE_REWARD, this, this.update);
    EventManager.ins.addEvent(ENTRIES_UPDATE, this, this.update);
    new FrameAnimation(this.spr_forceAni).playAni('forceReward', true);
    new FrameAnimation(this.spr_onlineAni).playAni('forceReward', true);
  }

  show(host: Sprite): void {
    Object.assign(host.addChild(this), POSITION);
    // Both parts are drawn at once; otherwise old values would stand until the first tick or
    // event.
    this.updateForce();
    this.update();
    timers.every(SECOND, this, this.update);
  }

  hide(): void {
    // The timer is found by the same owner and method as in show, so the two calls must match.
    timers.stop(this, this.update);
    this.removeSelf();
  }

  private update(): void {
    this.updateTime();
    this.updateFirstActivity();
  }

  private updateFirstActivity(): void {
    const { firstActivityId } = ActivityManager.ins;
    this.spr_limitRewards.visible = firstActivityId === ActivityManager.ACTIVITY_FIRST_RECHARGE_GIFT;
  }

  private updateTime(): void {
    const { OnlineRewardId, OnlineRewardTime } = GameDataManager.ins;
    // Zero or less means the reward is ready: the light, the mark and the animation replace the
    // clock. The countdown itself is not done here.
    const isDue = OnlineRewardTime <= 0;
    this.spr_online.visible = OnlineRewardId !== 0;
    for (const mark of [this.img_online_light, this.img_received, this.spr_onlineAni]) mark.visible = isDue;
    this.lab_time.visible = !isDue;
    this.lab_time.text = TimerManager.toHourMinSecond(OnlineRewardTime);
  }

  private updateForce(): void {
    const target = nextForceTarget();
    // A target of 5000 is due at a power of exactly 5000. Without a target the whole entrance is
    // hidden.
    const isDue = target !== undefined && ownForce() >= target.power;
    this.spr_force.visible = target !== undefined;
    for (const mark of [this.img_forceLight, this.img_F_receive, this.spr_forceAni]) mark.visible = isDue;
    for (const mark of [this.font_force, this.img_force]) mark.visible = !isDue;
    this.font_force.text = target?.power ?? '';
  }
}
