import { layout } from '../../engine';
import { emptyNote, framedWindow, guideMarker, STAGE } from '../../ui/parts';
import { EquipPaperItemUI } from './EquipPaperItemUI';

/** A window with a list to choose from. */
export const choiceUI = <const N extends string>(title: string, none: N, nothing: string) =>
  layout({
    type: 'View',
    props: STAGE,
    child: [
      ...framedWindow(title, 694, 980),
      {
        type: 'List',
        var: 'list_Select',
        props: { x: 75, y: 246, width: 600, height: 848, repeatX: 1, spaceY: 15, vScrollBarSkin: '' },
        child: [{ type: 'View', runtime: EquipPaperItemUI, renderType: 'render' }],
      },
      guideMarker('btnGChoiceEquip', 537, 274, 122, 68),
      emptyNote(none, nothing, 700),
    ],
  } as const);
