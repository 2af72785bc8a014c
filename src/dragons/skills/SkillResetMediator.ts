/*
 * Lets the player lock skills and pay to reset the others. The set of locked records is the shared
 * state: a tap on a lock changes it, and the row pictures, the price and the request are derived
 * from it. The reset button checks the gems, then asks for confirmation, and the request goes out
 * from there. The screen stays open until the server's answer for this dragon arrives.
 */
import { RoleAttributeType, SoundsManager } from '../../core';
import { ClientSender, Protocol } from '../../net';
import { CollectionDataManager, type HeroSkillVo, type HeroVo, moduleEvents } from '../../state';
import { ClientComData } from '../../tables';
import { ConfirmationDialog, canPay, iconOf, Screen } from '../../ui';
import { rowSkins } from '../../ui/parts';
import { showSkillLevel } from '../showSkillLevel';
import { resetPrice } from './resetPrice';
import { type ResetRow, SkillResetViewUI } from './SkillResetViewUI';

const LOCK = { open: 'common/img_bg_clock.png', closed: 'comp/img_bg_sd.png' } as const;

/** Resets a dragon's learned skills except the locked ones. Each lock raises the price. */
export class SkillResetMediator extends Screen<SkillResetViewUI> {
  /** In the order of locking. Holds records, because the ids change when skills level up while the screen is open. */
  private readonly locked = new Set<HeroSkillVo>();

  constructor(
    private readonly heroVo: HeroVo,
    /** The skills that can be reset. */
    private readonly skills: readonly HeroSkillVo[],
  ) {
    super();
  }

  /**
   * Calculated anew at each read, so it follows the locks. With two locks it is the exchange
   * factor times (4a + 2b + c).
   */
  private get price(): number {
    return resetPrice(this.locked.size, ClientComData);
  }

  protected initView(): void {
    const view = this.show(new SkillResetViewUI());
    this.tapWithSound(view.btn_Close, 'cancel_click', this.dispose);
    this.tapWithSound(view.btnReset, 'common_click_2', this.onBtnReset);
    this.answer(Protocol.RES_PET_RESET_SKILL, this.showResulet);
    this.fill(view.listItem, this.skills, this.onListItemHanlder, this.onListItemMouse);
    view.lab_usr.text = this.price;
  }

  private onListItemHanlder(row: ResetRow, skill: HeroSkillVo): void {
    // A skill without a configuration gets empty texts and level 0 instead of stopping the whole
    // list.
    const { icon = '', name = '', skillDesc = '', lv = 0, rankLv = 0 } = skill.getHeroSkillConfig() ?? {};
    const isLocked = this.locked.has(skill);
    row.imgIcon.skin = iconOf.skill(icon);
    row.lblSkillName.text = name;
    row.lblLvDesc.text = skillDesc;
    showSkillLevel(row, lv, rankLv);
    row.img_Row.skin = isLocked ? rowSkins.due : rowSkins.open;
    row.btnLock.skin = isLocked ? LOCK.closed : LOCK.open;
    row.clipLock.index = isLocked ? 1 : 0;
    row.img_IsLock.visible = isLocked;
  }

  private onListItemMouse(skill: HeroSkillVo, hit: unknown, row: ResetRow): void {
    // The list reports taps anywhere in a row; those beside the lock button are ignored.
    if (hit !== row.btnLock) return;
    SoundsManager.ins.playEffect('lock_click');
    // `delete` returns false if the skill was not in the set, so one line toggles the lock. A
    // skill locked again moves to the end of the order.
    if (!this.locked.delete(skill)) this.locked.add(skill);
    this.view.listItem.refresh();
    this.view.lab_usr.text = this.price;
  }

  private onBtnReset(): void {
    const { price, locked, heroVo } = this;
    if (!canPay(RoleAttributeType.GEMS, price)) return;
    // The ids are read when this runs, not when the dialog opens, so a skill that has levelled up
    // in between is sent with its new id.
    const ask = () =>
      ClientSender.reqPetResetSkill(
        heroVo.heroId,
        [...locked].map(({ skillId }) => skillId),
      );
    ConfirmationDialog.ins.show(`消耗${price}钻石 进行重置`, ask);
    const data = [-1, -1, -1, locked.size, heroVo.skillList.length];
    CollectionDataManager.ins.moduleEventSend(moduleEvents.ID_PET_SKILL, data.join('_'));
  }

  private showResulet({ petId }: { petId: bigint }): void {
    // An answer about another dragon leaves the screen open.
    if (petId === this.heroVo.heroId) this.dispose();
  }
}
