/*
 * Shows an activity as a list of tiers, each with a reward box and a claim button. initView sets
 * the fixed texts and registers the claim answers; update takes in a message and redraws.
 * Subclasses describe the rows through tiers, which is called again on each refresh, so the rows
 * follow whatever state the subclass holds.
 */
import { type ActivityConfig, ConfigManager } from '../../../tables';
import type { Award } from '../../GetAwardItem';
import { ActivityPage } from '../ActivityPage';
import { TierPageUI } from './TierPageUI';

export interface Tier {
  title: string;
  /** `sid` of the reward box. */
  box: number;
  state: Award;
  /**
   * Run when the row's button is pressed; the result is ignored, as answers arrive through
   * listenForClaims.
   */
  claim(): unknown;
}

/** An activity with a list of rewards for reaching tiers. */
export abstract class TierPage<M extends { endTime?: number }> extends ActivityPage<M, TierPageUI> {
  /** Id in the activity table. */
  protected abstract readonly activity: number;
  protected abstract readonly title: string;

  protected abstract tiers(): readonly Tier[];
  /** One line about the player's progress. */
  protected abstract progressText(message: M): string;
  /** Registers the answers to claims. */
  protected abstract listenForClaims(): void;

  /**
   * Undefined without a table row, so users fall back to defaults.
   */
  protected get activityConfig(): ActivityConfig | undefined {
    return ConfigManager.ins.getActivityConfig(this.activity);
  }

  protected initView(): void {
    const view = this.show(new TierPageUI());
    view.lab_title.text = this.title;
    view.lab_content.text = `活动内容：${this.activityConfig?.desc ?? ''}`;
    this.showEnd(view.lab_date);
    this.listenForClaims();
  }

  update(message: M): void {
    const { lab_own, lab_date } = this.view;
    // Must come before refresh: subclasses store data from the message in progressText, and tiers
    // reads it.
    lab_own.text = this.progressText(message);
    // Without an end time the date line is hidden and the progress line moves up into its place.
    lab_date.visible = message.endTime !== undefined;
    if (lab_date.visible) this.showEnd(lab_date, message.endTime);
    else lab_own.y = lab_date.y;
    this.refresh();
  }

  protected refresh(): void {
    this.fill(
      this.view.list_award,
      this.tiers(),
      (cell, { title, box, state }) => cell.updateView(title, box, state),
      (tier, hit, cell) => hit === cell.btn_get && tier.claim(),
    );
  }
}
