/*
 * Lays out the board in its folded state, with the filters hidden and the background 346 high.
 * Unfolding changes the sizes of these same nodes, so the numbers for the list and the background
 * also occur in DragonBoard and have to be changed together.
 */
import { type LayoutProps, layout } from '../../engine';
import { IconView } from '../../ui';
import { button, guideMarker, image, picture } from '../../ui/parts';

/** An icon with its labels inside the row, so that two rows fit into the folded board. */
class DragonIcon extends IconView {
  /**
   * The labels and marks belong to IconView, so they can be moved only after its constructor has
   * run.
   */
  constructor() {
    super();
    this.lab_name.y = 97;
    this.lab_lv.y = 72;
    this.img_New.y = 3;
    Object.assign(this.img_petNew, { x: 13, y: 2 });
  }
}

const SLAB = { y: 42, width: 200, height: 72 } as const;
/**
 * A negative scale on both axes turns the arrow by 180 degrees; the centred anchor keeps it in
 * place.
 */
const arrow = picture('common/handle_arrow.png', {
  x: 176,
  y: 35,
  anchorX: 0.5,
  anchorY: 0.5,
  scaleX: -0.8,
  scaleY: -0.8,
});
/**
 * Borrows the look of a button but builds a ComboBox from it. The extra props are spread last and
 * can override the shared ones. The first label serves as the caption and stands at index 0, the
 * value for no filter.
 */
const choice = <const V extends string>(name: V, labels: string, x: number, more?: LayoutProps) => {
  const { props } = button(name, '', 'teal', { x, ...SLAB, labelPadding: '0,36,6,12' });
  return { type: 'ComboBox', var: name, props: { ...props, labels, ...more }, child: [arrow] } as const;
};

/** The list of dragons. Unfolded, it is taller and shows filters. */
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
    guideMarker('btnGHeroChoice', 40, 56, 100),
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
        choice('box_Species', '物种', 510, { columns: 4, visibleNum: 9 }),
      ],
    },
  ],
}) {}
