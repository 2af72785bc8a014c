/*
 * Shows the faces in a scrollable-size grid of seven columns and reports the chosen one through a
 * callback. Seven cells of 70 fill the list's width of 490, so a wider cell needs a wider list.
 */
import { layout } from '../../../engine';
import { picture } from '../../../ui/parts';
import { FACES, faceSkin } from '../lines/runsOf';

/** The face picker. It calls `pick` and leaves closing to its owner. */
export class ChatFaceView extends layout({
  type: 'View',
  props: { width: 500, height: 400 },
  child: [
    picture('common/plate_parchment.png', {
      ...{ x: -6, y: -12, width: 512, height: 418, sizeGrid: '22,22,26,22', mouseEnabled: true },
    }),
    {
      type: 'List',
      var: 'listFace',
      props: { x: 5, width: 490, height: 400, repeatX: 7, repeatY: 7 },
      child: [
        {
          type: 'Box',
          renderType: 'render',
          props: { width: 70, height: 57 },
          child: [{ type: 'Image', var: 'imgFace', props: { x: 10, y: 4, width: 50, height: 50 } }],
        },
      ],
    },
  ],
}) {
  constructor(pick: (face: number) => unknown) {
    super();
    // Sets only the skin of a cell; the position and size of the image come from the layout.
    this.listFace.fill(FACES, (cell, face) => Object.assign(cell.imgFace, { skin: faceSkin(face) }), pick);
  }
}
