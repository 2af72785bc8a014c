import { GameConfig } from '../../../core';
import { layout } from '../../../engine';
import { type EquipVo, pages } from '../../../state';
import { EquipIconUI, iconOf } from '../../../ui';
import { image, inks } from '../../../ui/parts';
import { ownEquipment } from './ownEquipment';
import { ShareMediator } from './ShareMediator';

class EquipCell extends layout({
  type: 'View',
  props: { width: 116, height: 111 },
  child: [
    { type: 'View', var: 'equipIcon', runtime: EquipIconUI, props: { x: 5, y: 2, scaleX: 1.4, scaleY: 1.4 } },
    image('selectBox', { x: 1, y: -2, width: 114, height: 114, skin: 'hero/img_bg_kuangxz.png' }),
  ],
}) {}

function drawIcon({ img_equip, clip_qua }: EquipIconUI, piece: EquipVo): void {
  const row = piece.getEquipConfig();
  img_equip.skin = row ? iconOf.equip(row.icon) : '';
  clip_qua.index = row?.quality ?? 0;
}

/** Picks one of the player's pieces of equipment. */
export class EquipShareMediator extends ShareMediator<EquipVo, EquipCell> {
  protected override readonly page = pages.MEDIATOR_SHARE_EQUIP;
  private icon: EquipIconUI | undefined;

  protected things(): readonly EquipVo[] {
    return ownEquipment();
  }

  protected newCell(): EquipCell {
    return new EquipCell();
  }

  protected drawCell({ equipIcon, selectBox }: EquipCell, piece: EquipVo, isChosen: boolean): void {
    drawIcon(equipIcon, piece);
    selectBox.visible = isChosen;
  }

  protected showThing(piece: EquipVo): void {
    const { view } = this;
    const row = piece.getEquipConfig();
    view.img_Ground.skin = 'unpack/hero/ground_1.jpg';
    view.lab_Name.text = `${row?.name ?? ''}${piece.addLv > 0 ? `+${piece.addLv}` : ''}`;
    view.lab_Name.color = GameConfig.QUALITY_COLORS[row?.quality ?? 0] ?? inks.light;
    view.lab_About.text = row?.desc;
    this.icon ??= view.box_Thing.addChild(
      Object.assign(new EquipIconUI(), { x: -95, y: -225, scaleX: 2.5, scaleY: 2.5 }),
    );
    drawIcon(this.icon, piece);
  }
}
