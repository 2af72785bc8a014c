/*
 * Lists the bag pieces that fit one equipment slot and asks the server to put the chosen one on.
 * The list is built once in `initView`, strongest piece first; `onRender` fills a row from its
 * piece, and `onSelectClick` reacts to taps in a row. The swap does not happen here: the screen
 * closes after the request, and the handler of the answer moves the pieces between bag and hero.
 */
import { BagItemType, GameConfig, LG, SoundsManager } from '../../core';
import type { Sprite } from '../../engine';
import { ClientSender } from '../../net';
import { type EquipVo, GameDataManager, pages } from '../../state';
import { Screen } from '../../ui';
import { inks } from '../../ui/parts';
import { amountOf, attributeName } from '../attributes';
import { setOf } from '../sets';
import { choiceUI } from './ChoiceUI';
import type { EquipPaperItemUI } from './EquipPaperItemUI';
import { fittingPieces } from './fittingPieces';
import { showRowName } from './showRowName';

const EquipChangeUI = choiceUI('更换装备', 'lab_NoneEqu', '暂无可更换的装备');

/** Chooses a piece from the bag for a dragon's equipment slot. */
export class EquipChangeMediator extends Screen<InstanceType<typeof EquipChangeUI>> {
  protected override readonly page = pages.MEDIATOR_EQUIP_CHANGE;

  constructor(
    _row: undefined,
    private readonly datas: { readonly petId: bigint; readonly position: number },
  ) {
    super();
  }

  protected initView(): void {
    const view = this.show(new EquipChangeUI());
    this.closeWith(view.btn_Close);
    this.guideStepDone();
    const pieces = fittingPieces(GameDataManager.ins.bagEquipDic.values, this.datas.position);
    this.fill(view.list_Select, pieces, this.onRender, this.onSelectClick);
    view.lab_NoneEqu.text = LG.getTXT('equip.equipchange.noneequip');
    view.lab_NoneEqu.visible = pieces.length === 0;
  }

  private onRender(row: EquipPaperItemUI, piece: EquipVo): void {
    const config = piece.getEquipConfig();
    const { type = 0, value = 0 } = piece.att ?? {};
    row.view_Icon.setData(BagItemType.EQUIP, { id: piece.configId }, true, true);
    const level = piece.addLv > 0 ? `+${piece.addLv}` : '';
    // A piece without a config row counts as quality 0, and a quality without a colour gets the
    // light ink.
    const color = GameConfig.QUALITY_COLORS[config?.quality ?? 0] ?? inks.light;
    showRowName(row, `${config?.name ?? ''}${level}`, color, setOf(config)?.name);
    // The row layout also serves blueprints; a count and a mastery hint have no use for a single
    // piece.
    row.box_Count.visible = false;
    row.lab_MasteryTip.text = '';
    row.lab_attTip.text = `${attributeName(type)}+${value}`;
    row.lab_BaseProperty.text = piece.addLv > 0 ? `(+${piece.bonusAt()})` : '';
    // Places the bonus 10 behind the base value, so the text of `lab_attTip` has to be set before.
    row.lab_BaseProperty.x = row.lab_attTip.x + row.lab_attTip.textWidth + 10;
    // Goes through the labels and not the attributes, so a label without an attribute is emptied.
    // A fifth attribute is not listed in the row.
    for (const [i, label] of [row.lab_extPro0, row.lab_extPro1, row.lab_extPro2, row.lab_extPro3].entries()) {
      const extra = piece.attList[i];
      label.text = extra ? `${attributeName(extra.type)}+${amountOf(extra)}` : '';
    }
    row.btn_Chose.disabled = false;
  }

  private onSelectClick({ equipId }: EquipVo, hit: Sprite | undefined, row: EquipPaperItemUI): void {
    // Taps elsewhere in the row arrive here too, and only the button may equip the piece.
    if (hit !== row.btn_Chose) return;
    SoundsManager.ins.playEffect('equipment_equip');
    ClientSender.reqEquipLoading(this.datas.petId, equipId);
    this.dispose();
    this.guideStepDone();
  }
}
