import type { EggInfo, EquipInfo, Goods, MailBean, WarInfo } from '../../net/messages';
import { BaseVo } from './BaseVo';

/** A mail in the player's mailbox. */
export class MailVo extends BaseVo {
  mailId = 0n;
  title = '';
  content = '';
  /** 1 once it was opened. */
  read = 0;
  /** 1 once what it held was handed out, and for a mail that holds nothing: else it could never be deleted. */
  get = 0;
  /** When it came, in seconds. */
  time = 0;
  goodsList: Goods[] = [];
  equipList: EquipInfo[] = [];
  warList: WarInfo[] = [];
  eggList: EggInfo[] = [];

  constructor(mail?: MailBean) {
    super();
    this.parseBaseData(mail);
    if (mail && !this.hasProp) this.get = 1;
  }

  /** Something came with the mail. */
  get hasProp(): boolean {
    return [this.goodsList, this.equipList, this.warList, this.eggList].some((list) => list.length > 0);
  }

  /** Nothing is left to do with it. */
  get isFinished(): boolean {
    return this.read === 1 && this.get === 1;
  }
}
