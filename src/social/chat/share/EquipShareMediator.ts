/*
 * Fills the share screen with the player's equipment. ShareMediator handles selection, sharing and
 * the board; the overrides here supply the pieces, draw a cell with its selection frame, and show
 * the selected piece as a card. Worn pieces come before those in the bag, so the first worn one is
 * selected at the start if there is one.
 */
import { layout } from '../../../engine';
import { EquipCard } from '../../../items/card/EquipCard';
import { type EquipVo, pages } from '../../../state';
import { EquipIconUI, iconOf } from '../../../ui';
import { image } from '../../../ui/parts';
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

/** Lets the player choose a piece of equipment to share. */
export class EquipShareMediator extends ShareMediator<EquipVo, EquipCell> {
  protected override readonly page = pages.MEDIATOR_SHARE_EQUIP;
  private card: EquipCard | undefined;

  protected things(): readonly EquipVo[] {
    return ownEquipment();
  }

  protected newCell(): EquipCell {
    return new EquipCell();
  }

  protected drawCell({ equipIcon, selectBox }: EquipCell, piece: EquipVo, isChosen: boolean): void {
    const row = piece.getEquipConfig();
    // A piece without a table row gets an empty icon and quality 0, so a cell that is drawn again
    // keeps nothing from its previous piece.
    equipIcon.img_equip.skin = row ? iconOf.equip(row.icon) : '';
    equipIcon.clip_qua.index = row?.quality ?? 0;
    selectBox.visible = isChosen;
  }

  protected showThing(piece: EquipVo): void {
    // The card is created for the first selected piece and then reused, so choosing again doesn't
    // stack cards in the box.
    this.card ??= this.view.box_Card.addChild(new EquipCard());
    this.card.show(piece, { isOwn: false });
  }
}
