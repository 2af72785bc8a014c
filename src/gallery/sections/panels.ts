/*
 * Shows panels that scroll both ways when nested, panels whose content fits or overflows, and one
 * that only clips. The nodes are built as the module loads, and the constructor adds just the
 * tween that slides the clipped strip to and fro.
 */
import { type LayoutNode, layout, tween } from '../../engine';
import { board, card, heading, inks, picture, well, words } from '../../ui/parts';
import { dragons, portrait } from '../dragons';
import { PAGE, type Section } from '../section';

/**
 * Each dragon adds a cell and then its portrait, so the portrait lies on top, inset by 7 because
 * (104 - 90) / 2 = 7. The six shelves and the clipped strip share this array, so a change here
 * shows in all seven.
 */
const faces = dragons.flatMap(([model], i) => [
  picture('common/cell.png', { x: i * 112, width: 104, height: 104 }),
  picture(portrait(model), { x: i * 112 + 7, y: 7, width: 90, height: 90 }),
]);

/** A horizontally scrolling row of dragons inside the vertically scrolling page. */
const shelf = (title: string, i: number): LayoutNode => ({
  type: 'Box',
  props: { y: i * 186, width: 606, height: 176 },
  child: [
    card(0, 0, 606, 176),
    words(title, { x: 20, y: 14, font: 'title', fontSize: 26, color: inks.head }),
    {
      type: 'Panel',
      props: { x: 16, y: 58, width: 574, height: 104, hScrollBarSkin: '', elastic: true },
      child: faces,
    },
  ],
});

const steps = Array.from({ length: 12 }, (_, i) => i * 40);

class Page extends layout({
  type: 'View',
  props: PAGE,
  child: [
    heading('面板', 0),
    well(0, 46, 642, 590),
    {
      type: 'Panel',
      props: { x: 12, y: 58, width: 624, height: 566, vScrollBarSkin: 'comp/vscroll.png', elastic: true },
      child: ['火焰', '流水', '大地', '疾风', '光明', '黑暗'].map(shelf),
    },

    heading('放得下', 656),
    well(0, 700, 310, 150),
    { type: 'Panel', props: { x: 12, y: 712, width: 286, height: 126, vScrollBarSkin: '' }, child: [say('不会滚动')] },
    well(332, 700, 310, 150),
    {
      type: 'Panel',
      props: { x: 344, y: 712, width: 286, height: 126, vScrollBarSkin: 'comp/vscroll.png' },
      child: steps.map((y, i) => words(`第 ${i + 1} 步`, { x: 16, y, fontSize: 24 })),
    },

    heading('只裁剪', 870),
    board(0, 914, 642, 120),
    {
      type: 'Panel',
      props: { x: 10, y: 922, width: 622, height: 104 },
      child: [{ type: 'Box', var: 'box_Strip', child: faces }],
    },
  ],
}) {
  /**
   * The target aligns the strip's right edge with that of the 622-wide panel: a strip of 1000
   * would move to x -378. Change both widths together.
   */
  constructor() {
    super();
    // A panel without a scroll bar, whose content is moved by code.
    tween(this.box_Strip, { x: 622 - this.box_Strip.width }, 8000, { yoyo: true });
  }
}

/**
 * Has to stay a function declaration: the layout above calls it while the module loads, before a
 * constant down here would have a value.
 */
function say(text: string) {
  return words(text, { width: 286, height: 126, align: 'center', valign: 'middle', color: inks.quiet });
}

export default { title: '面板', order: 5, page: Page } satisfies Section;
