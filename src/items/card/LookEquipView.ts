/*
 * Shows the card of a given piece on a screen of its own, with closing as the one action it wires.
 * The piece arrives through the constructor, and `initView` draws it through `refill`, which also
 * accepts another piece later.
 */
import { layout } from '../../engine';
import type { EquipVo } from '../../state';
import { Screen } from '../../ui';
import { cover, roundButton, STAGE } from '../../ui/parts';
import { EquipCard } from './EquipCard';

const LookEquipViewUI = layout({
  type: 'View',
  props: STAGE,
  child: [
    cover('img_Mask', 0.7),
    { type: 'View', runtime: EquipCard, var: 'card', props: { x: 80, y: 260 } },
    roundButton('btnClose', 'common/btn_close.png', 634, 234, { name: 'btnClose' }),
  ],
});

/** The card of a piece that was linked in the chat or in a notice. */
export class LookEquipView extends Screen<InstanceType<typeof LookEquipViewUI>> {
  constructor(
    _row: undefined,
    private readonly piece: EquipVo,
  ) {
    super();
  }

  protected initView(): void {
    const view = this.show(new LookEquipViewUI());
    this.closeBeside();
    this.closeWith(view.btnClose);
    // Has to come after `show`, because `refill` draws on the view.
    this.refill(this.piece);
  }

  override refill(piece: EquipVo): void {
    this.view.card.show(piece, { isOwn: false });
  }
}
