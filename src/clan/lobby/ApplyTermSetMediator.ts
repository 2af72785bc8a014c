/*
 * Lets the player edit a clan's entry terms: whether approval is needed, and the lowest level and
 * force. The current terms are requested on opening and filled in when they arrive. Confirming
 * turns the inputs into numbers, sends all three terms together and closes the window.
 */
import { layout, type TextInput } from '../../engine';
import { ClientSender, Protocol, type ResClansCheckInfo } from '../../net';
import { Screen } from '../../ui';
import { button, filter, framedWindow, inks, STAGE, words } from '../../ui/parts';
import { field } from '../parts';

const TOP_LEVEL = 60;
const MAX_FORCE_DIGITS = 8;

const caption = (text: string, y: number) =>
  words(text, { x: 130, y, width: 130, align: 'right', bold: true, color: inks.head });

const number = { prompt: '无要求', restrict: '0-9', maxChars: 9, align: 'center', bold: true } as const;

const ApplyTermSetUI = layout({
  type: 'View',
  props: STAGE,
  child: [
    ...framedWindow('加入部落申请条件设置', 600, 500),
    caption('审批条件:', 522),
    filter('isCheckJoin', '无需审批,需要审批', { x: 284, y: 500, width: 320, height: 70 }),
    caption('等级需求:', 604),
    ...field('input_Lv', [284, 586, 320, 62], number),
    caption('战力需求:', 682),
    ...field('input_Force', [284, 664, 320, 62], number),
    button('btn_Sure', '确定', 'gold', { x: 265, y: 768, width: 220, height: 86 }),
  ],
});

/** Edits the clan's terms for new members. */
export class ApplyTermSetMediator extends Screen<InstanceType<typeof ApplyTermSetUI>> {
  protected initView(): void {
    const view = this.show(new ApplyTermSetUI());
    this.closeWith(view.btn_Close);
    this.tap(view.btn_Sure, this.onSure);
    this.answer(Protocol.RES_CLANS_CHECK_INFO, this.resTerms);
    ClientSender.reqClansCheckInfo();
  }

  /** If no terms were ever set, the prompts stay visible. */
  private resTerms({ isCheckJoin, checkLv, checkForce }: ResClansCheckInfo): void {
    const { view } = this;
    // Returning early leaves both inputs empty; writing the zeros would hide their prompts.
    if (!isCheckJoin && !checkLv && !checkForce) return;
    // The index follows the order of the filter's captions: 0 is without approval, 1 with it.
    view.isCheckJoin.selectedIndex = isCheckJoin ? 1 : 0;
    view.input_Lv.text = checkLv;
    view.input_Force.text = checkForce;
  }

  private onSure(): void {
    const { isCheckJoin, input_Lv, input_Force } = this.view;
    const checkLv = numberIn(input_Lv);
    // The field accepts nine characters, but nine digits become 0 here, which stands for no
    // requirement; 12345678 is sent as it is. The level is treated alike in the next step: 60 is
    // kept and 61 becomes 0.
    const checkForce = input_Force.text.length <= MAX_FORCE_DIGITS ? numberIn(input_Force) : 0;
    ClientSender.reqClansCheckSetting(isCheckJoin.selectedIndex !== 0, checkLv <= TOP_LEVEL ? checkLv : 0, checkForce);
    this.dispose();
  }
}

/**
 * Empty text or anything but digits gives 0, so a field left blank means no requirement.
 */
const numberIn = ({ text }: TextInput): number => (/^\d+$/.test(text) ? Number(text) : 0);
