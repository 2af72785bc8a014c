/*
 * Shows what a dragon gained in a training: its name, experience, skill experience and the time
 * spent. The result is handed over complete at construction and written into the labels once,
 * right after the view is shown, so the popup never updates itself. The button closes it.
 */
import { TimerManager } from '../../core';
import { layout } from '../../engine';
import { Screen } from '../../ui';
import { banner, button, card, cover, inks, label, page, STAGE, titleStyle } from '../../ui/parts';

/**
 * Shared by the four labels, which add their own y. The column runs from 190 to 560, centred
 * within the card from 160 to 590.
 */
const line = { x: 190, width: 370, align: 'center', fontSize: 28, color: inks.ink } as const;

const TrainingPopupUI = layout({
  type: 'View',
  props: STAGE,
  child: [
    cover('img_Mask'),
    page(115, 440, 520, 440),
    ...banner('lab_title', '训练获得', 394, 'middle'),
    card(160, 512, 430, 230),
    label('lab_Dname', { ...line, y: 530, ...titleStyle(32) }),
    label('lab_exp', { ...line, y: 590 }),
    label('lab_skillExp', { ...line, y: 636 }),
    label('lab_time', { ...line, y: 682 }),
    button('btnSure', '确定', 'jade', { x: 275, y: 764, width: 200, height: 80 }),
  ],
});

interface Result {
  name: string;
  exp: number;
  skillExp: number;
  /** In seconds. */
  time: number;
}

/** Shows the experience from a finished training. */
export class TrainingPopupMediator extends Screen<InstanceType<typeof TrainingPopupUI>> {
  constructor(private readonly result: Result) {
    super();
  }

  protected initView(): void {
    const { name, exp, skillExp, time } = this.result;
    const view = this.show(new TrainingPopupUI());
    this.tapWithSound(view.btnSure, 'determine_click', this.dispose);
    view.lab_Dname.text = name;
    view.lab_exp.text = `经验：${exp}`;
    view.lab_skillExp.text = `技能经验：${skillExp}`;
    view.lab_time.text = `耗时：${TimerManager.toHourMin(time)}`;
  }
}
