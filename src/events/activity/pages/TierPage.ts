import { type ActivityConfig, ConfigManager } from '../../../tables';
import { type Award, drawAward } from '../../GetAwardItem';
import { ActivityPage } from '../ActivityPage';
import { TierPageUI } from './TierPageUI';

/** One step of an activity. */
export interface Tier {
  title: string;
  /** The reward box. */
  box: number;
  state: Award;
  claim(): unknown;
}

/** An activity that pays by steps. */
export abstract class TierPage<M extends { endTime?: number }> extends ActivityPage<M, TierPageUI> {
  /** Its row in the table of activities. */
  protected abstract readonly activity: number;
  protected abstract readonly title: string;

  protected abstract tiers(): readonly Tier[];
  /** How far the player is, in a line. */
  protected abstract own(message: M): string;
  /** Binds the answers to claims. */
  protected abstract hearClaims(): void;

  protected get activityConfig(): ActivityConfig | undefined {
    return ConfigManager.ins.getActivityConfig(this.activity);
  }

  protected initView(): void {
    const view = this.show(new TierPageUI());
    view.lab_title.text = this.title;
    view.lab_content.text = `活动内容：${this.activityConfig?.desc ?? ''}`;
    this.showEnd(view.lab_date);
    this.hearClaims();
  }

  update(message: M): void {
    const { lab_own, lab_date } = this.view;
    lab_own.text = this.own(message);
    lab_date.visible = message.endTime !== undefined;
    if (lab_date.visible) this.showEnd(lab_date, message.endTime);
    else lab_own.y = lab_date.y;
    this.refresh();
  }

  protected refresh(): void {
    this.fill(
      this.view.list_award,
      this.tiers(),
      (cell, { title, box, state }) => drawAward(cell, title, box, state),
      (tier, hit, cell) => hit === cell.btn_get && tier.claim(),
    );
  }
}
