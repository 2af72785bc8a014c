/*
 * Shows duration, gains and price of three kinds of training for one dragon, and requests the one
 * that the player confirms. A kind is the index of its card plus 1, and this number selects the
 * table row, the grade in the question and the training in the request.
 */
import { ClientSender } from '../../net';
import type { HeroVo } from '../../state';
import { ConfigManager, goodsName } from '../../tables';
import { ConfirmationDialog, canPay, Screen } from '../../ui';
import { TrainningInfoUI } from './TrainningInfoUI';

const GRADES = ['初', '中', '高'] as const;

/** Offers three kinds of training for a dragon. */
export class TrainingInfoMedator extends Screen<TrainningInfoUI> {
  constructor(
    private readonly grid: number,
    private readonly heroVo: HeroVo,
  ) {
    super();
  }

  protected initView(): void {
    const { heroVo } = this;
    const view = this.show(new TrainningInfoUI());
    this.closeWith(view.btn_Exit);
    view.infoUi.updateInfo(heroVo);
    const cards = [
      [view.label_JuniorTime, view.label_JuniorGet, view.lab_JuniorPrice, view.btn_Junior],
      [view.label_MiddleTime, view.label_MiddleGet, view.lab_MiddlePrice, view.btn_Middle],
      [view.label_HeightTime, view.label_HeightGet, view.lab_HeightPrice, view.btn_High],
    ] as const;
    for (const [i, [time, gains, price, button]] of cards.entries()) {
      const row = ConfigManager.ins.getTrainingConfig(i + 1);
      // A kind without a row gets no tap handler, so its card does nothing.
      if (!row) continue;
      // The table counts in minutes: 120 gives 2 hours.
      time.text = `${row.trainingTime / 60}小时`;
      // Gains are stored per minute, so 5 over 120 minutes shows 600.
      gains.text = `${row.dragonExp * row.trainingTime}\n${row.dragonskillExp * row.trainingTime}`;
      price.text = row.moneyAmount;
      this.tapWithSound(button, 'common_click_2', () => this.onClick(i + 1));
    }
  }

  private onClick(kind: number): void {
    const row = ConfigManager.ins.getTrainingConfig(kind);
    if (!row) return;
    const { grid, heroVo } = this;
    const { moneyType, moneyAmount } = row;
    const price = `${moneyAmount}的${goodsName(moneyType) ?? ''} `;
    ConfirmationDialog.ins.show(`将消耗${price},对${heroVo.name}进行${GRADES[kind - 1]}级训练?`, () => {
      // Payment is checked on confirmation, not when the dialog opens, as the balance can change
      // in between.
      if (canPay(moneyType, moneyAmount)) ClientSender.reqDrillPet(grid, heroVo.heroId, kind);
    });
  }
}
