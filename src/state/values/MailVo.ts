import type { EggInfo, EquipInfo, Goods, MailBean, WarInfo } from '../../net/messages';
import { BaseVo } from './BaseVo';

export class MailVo extends BaseVo {
  mailId = 0n;
  title = '';
  content = '';
  /** 1 if the mail was opened. */
  read = 0;
  /** 1 if the attachments are claimed, or if there are none. */
  get = 0;
  /** Time of arrival in seconds. */
  time = 0;
  goodsList: Goods[] = [];
  equipList: EquipInfo[] = [];
  warList: WarInfo[] = [];
  eggList: EggInfo[] = [];

  constructor(mail?: MailBean) {
    super();
    this.parseBaseData(mail);
  }

  /** Whether the mail has attachments. */
  get hasProp(): boolean {
    return [this.goodsList, this.equipList, this.warList, this.eggList].some((list) => list.length > 0);
  }

  /** Whether the mail is read and claimed. */
  get isFinished(): boolean {
    return this.read === 1 && this.get === 1;
  }
}
