/*
 * Shows one bag piece at a time, with buttons to intensify or split it and a lock that can be
 * toggled. `UpdateEquipInfo` supplies the piece, and no request is sent before one has been given.
 * Both buttons lead to `hide`, but splitting first stops at a message for a locked piece and at a
 * confirmation for a levelled or high-quality one.
 */
import { BagItemType, EventManager, GameConfig, SoundsManager } from '../../core';
import { layout, type Sprite } from '../../engine';
import { ClientSender } from '../../net';
import { type EquipVo, GameDataManager } from '../../state';
import { Page, TipsManager } from '../../ui';
import { button } from '../../ui/parts';
import { ChildConfirmation } from '../ChildConfirmation';
import { EquipIntensifyMediator } from '../intensify/EquipIntensifyMediator';
import { EquipCard } from './EquipCard';

/** From this quality on, splitting a piece needs a confirmation. */
const CONFIRM_QUALITY = 3;

const EquipInfoInBagUI = layout({
  type: 'View',
  props: { width: 590, height: 825 },
  child: [
    { type: 'View', runtime: EquipCard, var: 'card' },
    button('btn_Resolve', '分解', 'teal', { x: 52, y: 738, width: 190, height: 82 }),
    button('btn_Intensify', '强化', 'gold', { x: 262, y: 728, width: 276, height: 97 }),
  ],
});

/** The card of a piece in the bag, with its actions. The bag reuses one card for all pieces. */
export class EquipInfoInBagMediator extends Page<InstanceType<typeof EquipInfoInBagUI>> {
  /**
   * Undefined until the first `UpdateEquipInfo`, so the handlers have to allow for a missing
   * piece.
   */
  private equipVo: EquipVo | undefined;

  constructor(
    host: Sprite,
    /** Hides the card. */
    private readonly hide: () => unknown,
  ) {
    super(host);
  }

  protected initView(): void {
    const view = this.show(new EquipInfoInBagUI());
    this.tapWithSound(view.btn_Intensify, 'window_popup', this.onIntensify);
    this.tapWithSound(view.btn_Resolve, 'equipment_breakdown', this.onResolve);
    // The id 0 stands for the bag: with it, the handler of the answer searches the bag instead of
    // a hero's equipment.
    this.tap(view.card.clip_Lock, () => this.equipVo && ClientSender.reqEquipLock(0n, this.equipVo.equipId));
    this.listen(EventManager.EQUIP_LOCK_CHANGE, this.onLockChange);
  }

  UpdateEquipInfo(equipVo: EquipVo): void {
    this.equipVo = equipVo;
    this.view.card.show(equipVo);
  }

  private onIntensify(): void {
    if (this.equipVo) this.openChild(new EquipIntensifyMediator(this.equipVo));
    this.hide();
  }

  private onResolve(): void {
    const { equipVo } = this;
    if (!equipVo) return;
    // The lock is tested first, so a locked piece gets the message whatever its level or quality.
    // After that, a piece at +1 with quality 1 asks for confirmation, while one at +0 with quality
    // 2 is split at once.
    if (equipVo.lock === 1) TipsManager.ins.showCenterFloatMsg('请解锁后再分解', 28, GameConfig.DISABLE_COLOR);
    else if (equipVo.addLv > 0 || (equipVo.getEquipConfig()?.quality ?? 0) >= CONFIRM_QUALITY)
      this.openChild(new ChildConfirmation('确认分解?', () => this.split()));
    else this.split();
  }

  private split(): void {
    // Reads the field again instead of taking the piece from the tap: a lock change during the
    // confirmation may have put a newer record there.
    if (this.equipVo) ClientSender.reqEquipSplit([this.equipVo.equipId]);
    this.hide();
  }

  /** The piece may have been replaced by a newer record, or removed from the bag. */
  private onLockChange(): void {
    const piece = GameDataManager.ins.getBagItem(BagItemType.EQUIP, this.equipVo?.equipId);
    if (!piece) return;
    this.equipVo = piece;
    this.view.card.showLock(piece);
    SoundsManager.ins.playEffect('lock_click');
  }
}
