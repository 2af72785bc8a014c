/*
 * Shows the card of a piece that a hero wears and offers four actions on it: lock, take off,
 * change and intensify. The constructor keeps the hero's id and the piece's record in `datas`;
 * `initView` builds the view, wires the buttons and then fills the card through `refill`. The
 * actions read `datas` at the moment of the tap, so `refill` keeps requests and display on the
 * same record. Lock and take-off go to the server, while change and intensify open child screens.
 */
import { EventManager } from '../../core';
import { layout } from '../../engine';
import { ClientSender } from '../../net';
import { type EquipVo, GameDataManager } from '../../state';
import { NewGuideManager, Screen } from '../../ui';
import { button, cover, roundButton, STAGE } from '../../ui/parts';
import { EquipChangeMediator } from '../choice/EquipChangeMediator';
import { EquipIntensifyMediator } from '../intensify/EquipIntensifyMediator';
import { EquipCard } from './EquipCard';

const EquipDetailUI = layout({
  type: 'View',
  props: STAGE,
  child: [
    cover('img_Mask'),
    { type: 'View', runtime: EquipCard, var: 'card', props: { x: 80, y: 190 } },
    button('btn_Disbord', '卸下', 'coral', { x: 106, y: 932, width: 150, height: 78 }),
    button('btn_Change', '更换', 'teal', { x: 268, y: 930, width: 160, height: 82 }),
    button('btnOpenIntensify', '强化', 'gold', { x: 440, y: 920, width: 204, height: 98 }),
    roundButton('btn_Close', 'common/btn_close.png', 634, 164),
  ],
});

interface WornPiece {
  readonly equipvo: EquipVo;
  readonly petId: bigint;
}

/** The card of a worn piece, with its actions. */
export class EquipDetailMediator extends Screen<InstanceType<typeof EquipDetailUI>> {
  constructor(
    _row: undefined,
    private datas: WornPiece,
  ) {
    super();
  }

  protected initView(): void {
    const view = this.show(new EquipDetailUI());
    this.closeBeside();
    this.closeWith(view.btn_Close);
    this.tap(view.card.clip_Lock, () => ClientSender.reqEquipLock(this.datas.petId, this.datas.equipvo.equipId));
    this.tapWithSound(view.btn_Disbord, 'equipment_unload', this.onDisbord);
    this.tapWithSound(view.btn_Change, 'common_click_2', this.onChange);
    this.tap(view.btnOpenIntensify, this.onIntensify);
    // The event carries no record, so the new state shows only if `datas` holds the very object
    // whose `lock` was toggled.
    this.listen(EventManager.EQUIP_LOCK_CHANGE, () => view.card.showLock(this.datas.equipvo));
    this.refill(this.datas);
    this.guideStepDone();
    // If no piece was worn, the previous step has opened the list of pieces, and the guide still waits for the card.
    NewGuideManager.ins.initGuide();
  }

  override refill(datas: WornPiece): void {
    // Stored before drawing, because later taps and lock events read it; drawing alone would leave
    // the buttons acting on the former piece.
    this.datas = datas;
    this.view.card.show(datas.equipvo, { wearer: GameDataManager.ins.getHeroVoByHeroId(datas.petId) });
  }

  private onDisbord(): void {
    const { petId, equipvo } = this.datas;
    ClientSender.reqEquipUnLoading(petId, equipvo.equipId);
    // Closes without waiting for the answer, whose handler moves the piece from the hero to the
    // bag.
    this.dispose();
  }

  /** This card closes when the new piece is worn. */
  private onChange(): void {
    const { petId, equipvo } = this.datas;
    const position = equipvo.getEquipConfig()?.position ?? 0;
    this.openChild(new EquipChangeMediator(undefined, { petId, position }));
    this.guideStepDone();
  }

  private onIntensify(): void {
    const { petId, equipvo } = this.datas;
    // The child passes its current record here on each of its refreshes, so this card shows the
    // new level even if another object has replaced the record.
    const refresh = this.whileOpen((piece: EquipVo) => this.refill({ petId, equipvo: piece }));
    this.openChild(new EquipIntensifyMediator(equipvo, petId, refresh));
    this.guideStepDone();
  }
}
