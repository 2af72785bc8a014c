import { layout } from '../../engine';
import { IconView } from '../../ui';
import { button, guideSpot, image, inks, picture } from '../../ui/parts';

/** An icon that keeps within its row, so that two rows fit into the folded board. */
class DragonIcon extends IconView {
  constructor() {
    super();
    this.lab_name.y = 97;
    this.lab_lv.y = 72;
    this.img_New.y = 3;
    Object.assign(this.img_petNew, { x: 13, y: 2 });
  }
}

const SLAB = { y: 42, width: 200, height: 72 } as const;
const arrow = picture('common/handle_arrow.png', {
  x: 176,
  y: 35,
  anchorX: 0.5,
  anchorY: 0.5,
  scaleX: -0.8,
  scaleY: -0.8,
});
const slab = <const V extends string>(name: V, caption: string, x: number) =>
  ({ ...button(name, caption, 'teal', { x, ...SLAB, labelPadding: '0,36,6,12' }), child: [arrow] }) as const;

const choice = <const V extends string>(name: V, labels: string, x: number) => {
  const { props, child } = slab(name, '', x);
  return { type: 'ComboBox', var: name, props: { ...props, labels }, child } as const;
};

/** The list of dragons on its board, folded in; folded out it shows more of them, and filters above. */
export class DragonBoardUI extends layout({
  type: 'View',
  props: { width: 750, height: 346 },
  child: [
    image('img_dragonBoard', {
      ...{ x: -2, width: 754, height: 346, skin: 'common/tray.png', sizeGrid: '40,40,44,40', mouseEnabled: true },
    }),
    {
      type: 'List',
      var: 'listIcon',
      props: { x: 25, y: 52, width: 700, height: 245, repeatX: 6, spaceX: -16, spaceY: -5, vScrollBarSkin: '' },
      child: [{ type: 'View', renderType: 'render', runtime: DragonIcon }],
    },
    guideSpot('btnGHeroChoice', 40, 56, 100),
    {
      type: 'Button',
      var: 'btn_switchBoard',
      props: { x: 319, y: -22, skin: 'common/handle.png' },
      child: [image('img_btn', { x: 56, y: 27, anchorX: 0.5, anchorY: 0.5, skin: 'common/handle_arrow.png' })],
    },
    {
      type: 'Box',
      var: 'box_Filters',
      props: { visible: false },
      child: [
        choice('isCheckSex', '性别,雄,雌', 40),
        choice('isCheckType', '类型,攻,防,速,血', 275),
        slab('box_Species', '物种', 510),
      ],
    },
    {
      type: 'Box',
      var: 'pan_DragonVars',
      props: { x: 225, y: 116, width: 485, height: 330, mouseEnabled: true, visible: false },
      child: [
        picture('common/card.png', { width: 485, height: 330, sizeGrid: '22,22,26,22' }),
        {
          type: 'List',
          var: 'list_DragonVars',
          props: { x: 12, y: 12, width: 461, height: 302, repeatX: 4, spaceX: 3, vScrollBarSkin: '' },
          child: [
            {
              type: 'Box',
              renderType: 'render',
              props: { width: 113, height: 60 },
              child: [
                {
                  type: 'Label',
                  var: 'lab_Name',
                  props: {
                    ...{ width: 113, height: 60, align: 'center', valign: 'middle', fontSize: 23, color: inks.ink },
                    ...{ overflow: 'fit', bold: true },
                  },
                },
              ],
            },
          ],
        },
      ],
    },
  ],
}) {}
